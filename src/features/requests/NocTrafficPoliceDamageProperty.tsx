/*
 * Shows a request form for one chosen unit, sends it with four uploaded papers and leads on to the
 * payment. `useUnitChoice` gives the unit row, `useForm` holds its value next to the papers and
 * the comment, and `RequestForm` ties them together: for sending it takes the body from
 * `trafficBody`, and `mustBePaid` brings the test that an answer has to pass. From the answer
 * `transactionOf` takes the transaction id, which goes to the payment together with the unit and
 * the user.
 */
import type { UnitRecord, UserRecord } from '@/core/records'
import { useAppState } from '@/core/store'
import { getAppFont } from '@/core/theme'
import { useUnitChoice } from '@/flows/place/useUnitChoice'
import { RequestForm } from '@/flows/request/RequestForm'
import { myServiceReqNOCAction } from '@/server/actions/services'
import { CustomText } from '@/ui/CustomText'
import { noFile } from '@/ui/forms/FormFields'
import { useForm, type FormValues } from '@/ui/hooks/useForm'
import { Note } from '@/ui/Note'
import { isRequired, someWords } from './fields'
import { mustBePaid, transactionOf } from './transaction'

/**
 * The keys are the same as in `fields` below. A paper starts as `noFile`, and `trafficBody` reads
 * `.img` with a `!`, so it relies on the `isRequired` rules to hold back a form that lacks one.
 */
const blank = { licence: noFile, report: noFile, registration: noFile, proof: noFile, comment: {} }

/** This request alone takes its files bare, without a word about their type. */
export const trafficBody = (damage: FormValues<typeof blank>, unit: UnitRecord, { id_user }: UserRecord) => ({
  id_user,
  id_precinct: Number(unit.id_precinct),
  id_unit: unit.id_property,
  req_type: 'noc_traffic_police',
  comment: damage.comment,
  file_attachment: damage.licence!.img,
  file_attachment_2: damage.report!.img,
  file_attachment_3: damage.registration!.img,
  file_attachment_4: damage.proof!.img,
})

/** Asks for the certificate that the traffic police wants after a car has damaged something, and pays for it. */
export default function NocTrafficPoliceDamageProperty() {
  const user = useAppState((state) => state.user.data)
  const units = useUnitChoice()
  const form = useForm({ unit: units.start, ...blank })
  // Looked up again on each render, so that the body and the payment name the unit that the form
  // now holds. The body asserts with `unit!` that one was found.
  const unit = units.find(form.values.unit)
  return (
    <RequestForm
      title=" NOC for Traffic Police Damage to Property "
      form={form}
      fields={{
        unit: { ...units.row, label: 'Unit' },
        licence: { kind: 'file', label: 'Driving License', rules: isRequired },
        report: { kind: 'file', label: 'Local Authority/ Representative Accident Report', rules: isRequired },
        registration: { kind: 'file', label: 'Vehicle Registration Copy', rules: isRequired },
        proof: { kind: 'file', label: 'Proof of Payment', rules: isRequired },
        comment: { kind: 'text', label: 'Comment (Max. 2000 characters)', multiline: true, rules: someWords },
      }}
      send={myServiceReqNOCAction}
      body={(damage) => trafficBody(damage, unit!, user)}
      waiting="Uploading Files"
      {...mustBePaid}
      payment={(answer) => ({
        title: 'nocTraffic',
        unit,
        paymentBookings: { id_user: user.id_user, transaction_id: transactionOf(answer), amount: '' },
      })}
      accepted="Service request has been submitted!"
    >
      <Note>
        Administration Fee <CustomText style={getAppFont('Bold')}>AED 150 + VAT</CustomText>
      </Note>
    </RequestForm>
  )
}
