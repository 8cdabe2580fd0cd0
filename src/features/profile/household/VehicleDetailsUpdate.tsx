/*
 * Shows one vehicle's data in read-only rows and offers to delete it. The Delete action combines
 * what deletionOf allows for this vehicle with whether the screen has settled, and the deletion
 * itself goes through useSave.
 */
import { ScrollView } from 'react-native'
import { mmDateYear } from '@/core/dates'
import { useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { picture } from '@/flows/details/values'
import { deleteVehicle } from '@/server/actions/profile'
import { DetailRows } from '@/ui/DetailRows'
import { useIsSettled } from '@/ui/hooks/useIsSettled'
import { Sheet } from '@/ui/sheets/Sheet'
import { useSave, type Ways } from '../useSave'
import { useSheetHeight } from '../useSheetHeight'
import { deletionOf, type Vehicle } from './vehicles'

/**
 * A '0' counts as not given, just like an empty text: '2019' stays '2019', while '0' and '' become
 * '---'.
 */
const shown = (value: string) => (value && value !== '0' ? value : '---')

/** All that is known of one vehicle. It cannot be changed, only deleted. */
export function VehicleDetailsUpdate({ vehicle, onClose, onSaved }: Ways & { vehicle: Vehicle }) {
  const { id_user } = useAppState(({ user }) => user.data)
  const height = useSheetHeight()
  const remove = useSave(deleteVehicle, { saved: 'Saved', onSaved })
  const isSettled = useIsSettled()
  return (
    <Sheet
      open
      title="Vehicle Details"
      action={{
        title: 'Delete',
        color: theme.colors.red,
        // The order of what follows matters. deletionOf first sets disabled and faded, then an
        // unsettled screen overrides disabled with true. Once settled, nothing is spread there and
        // deletionOf's answer stands.
        onPress: () => remove({ id_vehicle: vehicle.id_property_parking, id_user }),
        ...deletionOf(vehicle),
        ...(!isSettled && { disabled: true }),
      }}
      {...{ height, onClose }}
    >
      <ScrollView contentContainerStyle={{ padding: 20 }}>
        <DetailRows
          rows={[
            ['Unit Number', shown(vehicle.unit_name)],
            ['Vehicle No', shown(vehicle.vehicle_no)],
            ['Vehicle Plate Source', shown(vehicle.plate_source)],
            ['Vehicle Plate Code', shown(vehicle.plate_code)],
            ['Year Of Make', shown(vehicle.make_year)],
            ['Vehicle Model', shown(vehicle.vehicle_model)],
            ['Vehicle Color', shown(vehicle.vehicle_color)],
            ['Vehicle Expiry', shown(mmDateYear(vehicle.vehicle_expiry))],
            ['Status', vehicle.is_acknowledge === 'Y' ? 'Acknowleged' : 'Open'],
            ['Image', vehicle.file_attachment && picture(vehicle.file_attachment)],
          ]}
        />
      </ScrollView>
    </Sheet>
  )
}
