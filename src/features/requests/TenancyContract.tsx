/*
 * Collects the period and the papers of a tenancy contract, shows the terms and sends it all as a
 * 'tenancy_extension' request. `earliestEnd` links the two dates: it limits the end picker and,
 * when the start moves, decides whether a chosen end may stay. `RequestForm` hands the body its
 * values, unit and user; the files go as data URLs.
 */
import { dayjs, yearDayMonth } from '@/core/dates'
import { RequestForm } from '@/flows/request/RequestForm'
import { myServiceReqNOCAction } from '@/server/actions/services'
import { useForm } from '@/ui/hooks/useForm'
import { noFile } from '@/ui/forms/FormFields'
import { dataUrl } from '@/ui/uploads/UploadItem'

const required = { isRequired: true }
const hint = 'Only PDF, GIF, JPG, and PNG files are allowed'
const terms = `
<p>1. The tenant must make sure that the tenancy contract and the Tawtheeq / Ejari contract are issued or renewed with the owner or the owner’s property manager, and updated in the portal.</p>
<p>2. The Tawtheeq / Ejari contract is issued at the request and with the consent of the owner. Morlen bears no liability for it: every financial, legal and other responsibility lies with the owner or the property manager.</p>
<p>3. The tenant must fulfil the obligations towards the owner that the contract contains.</p>`

/** A new contract runs for fifteen days at least. */
const earliestEnd = (start: string) => yearDayMonth(start ? dayjs(start).add(15, 'day') : dayjs())

/** A tenant whose contract runs out hands in the new one. */
export default function TenancyContract() {
  // `registered` has to be given, so the body may use `registered!`; `contract` can be left out
  // and then goes as ''.
  const form = useForm({ start: {}, end: {}, registered: noFile, contract: noFile })
  const { start, end } = form.values
  return (
    <RequestForm
      title=" Tenancy Contract"
      form={form}
      fields={{
        start: {
          kind: 'date',
          label: 'Contract Start Date',
          rules: required,
          errorText: 'Please Select Contract Start Date',
          minDate: yearDayMonth(dayjs().subtract(31, 'day')),
          // `start` still holds the old day here, so the new `day` is used. With 17 February the
          // earliest end in 2026 is 4 March, and an end on 4 March stays; with 18 February it is 5
          // March, and 4 March is emptied. The days are compared as texts, which needs the year
          // first, then the month and the day.
          also: (day) => (end && end < earliestEnd(day) ? { end: '' } : {}),
        },
        end: {
          kind: 'date',
          label: 'Contract End Date',
          rules: required,
          errorText: 'Please Select Contract End Date',
          minDate: earliestEnd(start),
        },
        registered: { kind: 'file', label: 'Upload Tawtheeq / Ejari Contract', rules: required, hint },
        contract: { kind: 'file', label: 'Tenancy Contract (Optional)', hint },
      }}
      send={myServiceReqNOCAction}
      body={({ start, end, registered, contract }, { id_precinct, id_unit }, { id_user }) => ({
        id_user,
        id_precinct,
        id_unit,
        req_type: 'tenancy_extension',
        end_date: end,
        start_date: start,
        file_attachment: dataUrl(registered!),
        file_attachment_2: contract ? dataUrl(contract) : '',
      })}
      terms={terms}
      accepted="Request aadded successfully!."
      refused={{ title: 'Fail', message: 'Request Failed' }}
    />
  )
}
