/*
 * Registers a vehicle for one of the resident's units. Picking a unit starts a parking check,
 * whose outcome decides what the unit row objects to, and submitting sends vehicleBody's result
 * through useSave. A check that was lost on its way can be repeated with a button under the row.
 */
import { getTodaysDate, getYear } from '@/core/dates'
import type { ServerReply } from '@/core/records'
import { useAppState } from '@/core/store'
import { vehicleAdd } from '@/server/actions/profile'
import { isFailure } from '@/server/request'
import { objectionOf, reasonOf } from '@/server/words'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { emirates, optionsOf } from '@/ui/forms/commonRows'
import { FormSheet } from '@/ui/forms/FormSheet'
import { useForm } from '@/ui/hooks/useForm'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { useSave, type Ways } from '../useSave'
import { useSheetHeight } from '../useSheetHeight'
import { noUploads, photoRow, requiredChoice, unitAmong, unitRow } from './rows'
import { useParkingCheck } from './useParkingCheck'
import { vehicleBody } from './vehicles'

/**
 * Counts down from the current year, both ends included: in 2030 it gives 2030 to 2000.
 */
const years = () => Array.from({ length: 31 }, (_, age) => Number(getYear()) - age)

const required = (maxLengthLetter: number) => ({ isRequired: true, maxLengthLetter })

/** A bare no means that the spaces are taken. A call that failed on its way means nothing of the kind. */
const failure = (reply: ServerReply) =>
  isFailure(reply) || reply.data
    ? { message: objectionOf(reply) }
    : { icon: 'warning' as const, title: 'Exceeded', message: reasonOf(reply) ?? 'Limit Exceeded!' }

/** Registers a vehicle for a unit that has a parking space left. */
export function VehicleAdd({ onClose, onSaved }: Ways) {
  const { id_user } = useAppState(({ user }) => user.data)
  const { units } = useKeptSelection()
  const height = useSheetHeight()
  const form = useForm({
    unit: {},
    number: {},
    source: {},
    code: {},
    make: {},
    model: {},
    color: {},
    expiry: {},
    year: { value: '' as string | number },
    photo: noUploads,
  })
  // Looked up again on each render from the value held in the form. It is undefined until a unit
  // is chosen, and onSubmit sends nothing without it.
  const unit = unitAmong(units, form.values.unit)
  const parking = useParkingCheck()
  const save = useSave(vehicleAdd, { saved: 'Saved!', onSaved, failure })

  return (
    <FormSheet
      title="Add Vehicle"
      action="Submit"
      onSubmit={(values) => unit && save(vehicleBody(values, unit, id_user))}
      {...{ form, height, onClose }}
      disabled={parking.isChecking}
      fields={{
        unit: {
          ...unitRow(units),
          // With no unit it asks for a choice. During a check it stays silent, as the submit
          // button is disabled then. Afterwards it gives the refusal, or "" when a space is left.
          check: () => (unit ? !parking.isChecking && parking.fault : requiredChoice.errorText),
          onSelect: ({ value }) => {
            const picked = unitAmong(units, value)
            // Here `unit` is still the one chosen before this pick. Picking the same unit again
            // asks the server only if the last check was lost, since an answer that did arrive
            // still stands.
            if (picked && (picked !== unit || parking.isLost)) void parking.run(picked)
          },
          below: unit && parking.isLost && (
            <KeldButton
              title="Try again"
              onPress={() => parking.run(unit)}
              parentStyle={{ marginBottom: 16 }}
            />
          ),
        },
        number: { kind: 'text', label: 'Vehicle No.', rules: required(10) },
        source: { ...requiredChoice, label: 'Vehicle No. plate Source', options: emirates },
        code: { kind: 'text', label: 'Vehicle No. plate code', rules: required(10) },
        make: { kind: 'text', label: 'Vehicle Make', rules: required(19) },
        model: { kind: 'text', label: 'Vehicle Model', rules: { maxLengthLetter: 15 } },
        color: { kind: 'text', label: 'Vehicle Color', rules: { maxLengthLetter: 15 } },
        expiry: { kind: 'date', label: 'Vehicle Expiry Date', minDate: getTodaysDate() },
        year: { kind: 'choice', label: 'Making Year', options: optionsOf(years()) },
        photo: photoRow,
      }}
    />
  )
}
