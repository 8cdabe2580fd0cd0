/*
 * Sends the tenant's answer by one of three calls and decides from the reply whether it counts,
 * whether a payment must follow and what to say. The path picks the steps, and useRequest is given
 * them together with the callbacks for payment, refusal and success. Said names the parts of a
 * reply that these decisions rest on.
 */
import type { Fields, ServerReply, UnitRecord } from '@/core/records'
import { asIs, id, part, read, readAnswer, text, within } from '@/core/shapes'
import { useAppState, type Thunk } from '@/core/store'
import { useBackToRequests } from '@/flows/request/useBackToRequests'
import { useRequest, type RequestSteps } from '@/flows/request/useRequest'
import { notReview, willReniew, willReniewFAB } from '@/server/actions/rental'
import type { Outcome } from '@/server/call'
import { isFailure } from '@/server/request'
import { isGranted, isRefusal } from '@/server/words'
import { refusalOf } from '../answers'
import type { Path } from './plan'

const recurringPaymentTermsHtml = `<body>
<ol>
<li>The tenant acknowledges that the pre-authorised rent instalments registered through the MORLEN portal or app will be honoured and cleared by their due dates under the lease agreement.</li>
<li>Paying through the Morlen portal or app:</li>
</ol>
<div>(i) does not prejudice any of Morlen’s rights under the agreement, including the right to terminate it for unpaid instalments; and</div>
<div>(ii) does not release the tenant from any liability under the lease. If the online payments fail, Morlen may, in addition to its other rights, cash the guarantee cheques without warning the tenant.</div>
</body>`

const Said = part({
  status: asIs,
  msg: text,
  update_LOI_status: asIs,
  payment_trans_id: id,
  data: within('payment_trans_id', id),
})

/** The payment that an answer asks for, at whichever depth it names it. */
function transactionIn(answer: ServerReply) {
  const { data: inner, payment_trans_id } = read(Said, answer)
  // The nested id wins; the outer one serves when data is absent or holds none.
  return inner || payment_trans_id
}

/** These calls may say yes without any `data`. */
const evenIfEmpty =
  (send: RequestSteps['send']) =>
  (body: Fields): Thunk<Promise<Outcome>> =>
  async (dispatch) => {
    const { reply } = await dispatch(send(body))
    // Only the reply is kept from send. Its own verdict is replaced, so a reply without data still
    // counts unless isFailure says otherwise.
    return { ok: !isFailure(reply), reply }
  }

type Steps = Pick<RequestSteps, 'send' | 'accepts' | 'terms'>

const objection: Steps = {
  send: evenIfEmpty(notReview),
  // A plain yes is enough. Without one, a reply that is no refusal passes if its content says
  // 'success'.
  accepts: (reply) => isGranted(reply) || (!isRefusal(reply) && readAnswer(Said, reply).status === 'success'),
}
const byCard: Steps = {
  send: evenIfEmpty(willReniewFAB),
  accepts: isGranted,
  terms: recurringPaymentTermsHtml,
}
const onPaper: Steps = {
  send: willReniew,
  accepts: (reply) => {
    const { status, update_LOI_status, payment_trans_id } = readAnswer(Said, reply)
    // A yes must also carry a status, an update_LOI_status or a transaction. An update_LOI_status
    // of 0 counts, since only undefined is ruled out; a yes with empty data does not.
    return isGranted(reply) && (status !== undefined || update_LOI_status !== undefined || !!payment_trans_id)
  },
}

/**
 * No path falls to onPaper as well, but nothing is sent then: submit in useRenewal returns before
 * it calls the request.
 */
const stepsOf = (path?: Path) =>
  path === 'decline' || path === 'terms' ? objection : path === 'online' ? byCard : onPaper

/** Sends the tenant's answer, takes the payment that it may ask for, and only then tells of a success. */
export function useRenewalRequest(path: Path | undefined, unit: UnitRecord, onResume: () => void) {
  const id_user = useAppState(({ user }) => user.data.id_user)
  const backToRequests = useBackToRequests()
  return useRequest({
    ...stepsOf(path),
    subject: `rent renewal ${unit.id_property}`,
    onResume,
    payment: (answer) => {
      const transaction_id = transactionIn(answer)
      // Without a transaction there is nothing to pay, and the answer is complete as it stands.
      if (!transaction_id) return undefined
      return path === 'online'
        ? { unit, title: 'rentalOnline', paymentBookings: { id_user, transaction_id } }
        : { unit, title: 'rental', paymentBookings: { id_user, transaction_id, amount: '' } }
    },
    paymentFailed: 'Failed',
    refused: refusalOf,
    accepted: (answer) => ({
      message: transactionIn(answer) ? 'Paymet Successful' : read(Said, answer).msg || 'Saved successfully.',
    }),
    // Not every answer names its unit.
    onDone: () => backToRequests(unit.id_property),
  })
}
