import { sameId } from '@/core/records'
import { amount, asIs, id, mapped, pairs, part, read, record, requiredId, rows, text } from '@/core/shapes'
import type { Read } from '@/core/shapes'

const Bank = record({ id: text, bank_name: text })

const Reason = mapped(record({ id_notice_reason: requiredId, description: text }), (reason) => ({
  value: String(reason.id_notice_reason),
  title: reason.description,
}))

/** What the tenant is offered, and has answered so far. Codes stay as they came: null is not missing, nor 66 "66". */
export const Offer = record({
  userDetails: part({
    id,
    id_property: id,
    end_date: text,
    existing_rent: amount,
    existing_installments: amount,
    current_rent: amount,
    current_installments: amount,
    response_rent: amount,
    response_installments: amount,
    loi_amount: amount,
    loi_image: text,
    loi_service_req_id: asIs,
    renewal_choice: asIs,
    is_replied: amount,
    is_agreed_to_renew: amount,
    is_cheque_uploaded: asIs,
    sr_status: asIs,
    req_payment_status: asIs,
    remarks: text,
  }),
  propertyUsers: part({ end_date: text, is_grouped: asIs, security_deposit: amount }),
  fee: part({ value: amount }),
  banks: pairs(Bank),
  account: part({ bank_id: text, micr: text, account_number: text, account_holder: text }),
  aramex_charge: text,
  unit_address: text,
  notice_reasons: rows(Reason),
  reasons: amount,
  reasons_details: part({ rejection_reason: text, value: text }),
  message: text,
  shortTermRequested: amount,
  nextPayment: amount,
})
export type Offer = Read<typeof Offer>

export const bankOptions = ({ banks }: Offer) =>
  banks.map(([key, bank]) => ({ value: bank.id || key, title: bank.bank_name }))

/** How a renewal is settled, as `renewal_choice` has it. */
export const settledBy = { cheques: 1, letter: 2, card: 3, shortPeriod: 5 } as const

/** What an offer says about how far its renewal is. */
export function flagsOf({ userDetails, propertyUsers, reasons, nextPayment }: Offer) {
  const { renewal_choice, sr_status, is_cheque_uploaded, is_agreed_to_renew: agreed } = userDetails
  const { loi_amount = -1, current_installments = 0, response_installments = 0 } = userDetails
  const choice = read(amount, renewal_choice)

  const hasReplied = userDetails.is_replied === 1
  const hasDeclined = hasReplied && agreed === 0
  const hasLoi = loi_amount > 0
  const hasReasons = (reasons ?? 0) > 0
  const hasCheques = sameId(is_cheque_uploaded, 1)
  const nothingUploaded = is_cheque_uploaded == null
  const chequesNotUploaded = nothingUploaded || sameId(is_cheque_uploaded, 0)
  const isDecided = sr_status === '66' || sr_status === '67'
  const loiReviewed = hasLoi && isDecided && chequesNotUploaded
  const agreedEarlier = hasReplied && agreed === 1 && nothingUploaded
  const installments = Math.max(current_installments, response_installments)
  const isPaidByCard =
    choice === settledBy.card && userDetails.req_payment_status === 'Y' && installments <= 1
  const answerLocked =
    isPaidByCard ||
    (sr_status !== null &&
      (choice === settledBy.card
        ? userDetails.req_payment_status !== 'N' && !nothingUploaded
        : !sameId(sr_status, 66) && !sameId(sr_status, 67)))
  const chargesDue = nextPayment === 0

  return {
    choice,
    hasReplied,
    /** The tenant has said that the contract ends: there is nothing more to send. */
    hasDeclined,
    /** The tenant has agreed on an earlier visit, and has handed nothing in since. */
    owesSettlement: agreedEarlier && !hasLoi,
    /** All of the rent: nothing is left for a cheque either. */
    isPaidByCard,
    chargesDue,
    loiReviewed,
    answerLocked,
    chequesNotUploaded,
    /** The tenant chooses between cheques and a wire transfer. */
    isGrouped: propertyUsers.is_grouped === 'Y',
    shortPeriodSet: choice === settledBy.shortPeriod,
    chequesAwaited: agreedEarlier && loi_amount < 0 && reasons === 0,
    otherTermsNoReasons: agreed === 2 && reasons === 0,
    choiceLocked: renewal_choice !== null && reasons === 0,
    loiAccepted:
      sameId(sr_status, 66) &&
      choice === settledBy.letter &&
      hasLoi &&
      userDetails.loi_service_req_id != null,
    /** The answer is with the office, or behind it. */
    isOnRecord: loiReviewed || hasReasons || hasCheques || (sr_status != null && !isDecided),
    /** A cheque has to stand in for card payments that are still to come. */
    needsGuarantee: chargesDue && installments > 1,
    showReplyMessage:
      hasReplied &&
      (agreed === 1
        ? hasCheques || (nothingUploaded && hasLoi)
        : (agreed === 2 && hasCheques) || ((agreed === 2 || agreed === 0) && nothingUploaded && hasReasons)),
  }
}
