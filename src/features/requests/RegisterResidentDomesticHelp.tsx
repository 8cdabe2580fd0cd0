/*
 * Sends the name, phone number and period of a domestic helper for the unit of the kept selection,
 * so the form has no unit row. `useForm` holds the four values, the two date rows depend on each
 * other, and `domesticHelpBody` joins the values with the unit's numbers and the user's id.
 */
import type { UnitRecord, UserRecord } from '@/core/records'
import { RequestForm } from '@/flows/request/RequestForm'
import { myServiceRequestAction } from '@/server/actions/services'
import { isRefusal } from '@/server/words'
import { useForm, type FormValues } from '@/ui/hooks/useForm'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { isRequired, numbersOf, someWords } from './fields'

const blank = { name: {}, contact: {}, start: {}, end: {} }

export const domesticHelpBody = (
  helper: FormValues<typeof blank>,
  unit: UnitRecord,
  { id_user }: UserRecord,
) => ({
  id_user,
  ...numbersOf(unit),
  req_type: 'domestic_help',
  domestic_name: helper.name,
  domestic_mobile: helper.contact,
  domestic_start_date: helper.start,
  domestic_end_date: helper.end,
})

const dateRow = { kind: 'date', asterisk: false, rules: isRequired } as const

/** Tells the community who helps in the current unit, and for how long. */
export default function RegisterResidentDomesticHelp() {
  // There may be no unit yet: `isReady` is false until there is one, and `unit!` in the body
  // relies on that.
  const { unit } = useKeptSelection()
  const form = useForm(blank)
  const { start, end } = form.values
  return (
    <RequestForm
      title=" Register Resident Domestic Help"
      form={form}
      fields={{
        name: { kind: 'text', label: 'Name of Domestic Helper', asterisk: false, rules: someWords },
        contact: { kind: 'text', label: 'Contact Number', keyboardType: 'numeric', rules: { phone: true } },
        start: {
          ...dateRow,
          label: 'Start Date',
          errorText: 'Please Select Start Date',
          // Runs with the newly picked day, while `end` is still the earlier choice. An end on 4
          // March is emptied when the start moves to 5 March; an end on the same day as the start
          // stays.
          also: (day) => (end < day ? { end: '' } : {}),
        },
        end: {
          ...dateRow,
          label: 'Last Date',
          errorText: 'Please Select End Date',
          minDate: start || undefined,
        },
      }}
      isReady={Boolean(unit)}
      send={myServiceRequestAction}
      body={(helper, _, user) => domesticHelpBody(helper, unit!, user)}
      // Nothing is known of this answer but how it would say no.
      accepts={(reply) => !isRefusal(reply)}
      accepted={() => ({ message: 'Record Inserted' })}
    />
  )
}
