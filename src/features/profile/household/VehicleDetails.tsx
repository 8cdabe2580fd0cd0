/*
 * Lists the household's vehicles, each card titled with its unit and showing the vehicle number
 * below. Pressing one hands the full record to onOpen.
 */
import { ListSheet, type ListProps } from './ListSheet'
import { RecordCard } from './RecordCard'
import type { Vehicle } from './vehicles'

type VehicleDetailsProps = ListProps<Vehicle> & { onOpen: (vehicle: Vehicle) => void }

/** The list of the household's vehicles. */
export const VehicleDetails = ({ onOpen, ...list }: VehicleDetailsProps) => (
  <ListSheet
    {...list}
    title="Vehicle List"
    add="Add Vehicle"
    none="No Vehicles"
    card={(vehicle) => (
      <RecordCard title={vehicle.unit_name} lines={[vehicle.vehicle_no]} onPress={() => onOpen(vehicle)} />
    )}
  />
)
