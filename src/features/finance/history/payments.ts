import { amount, maybe, record, requiredId, rows, text, type Read } from '@/core/shapes'

const Payment = record({
  id: requiredId,
  transaction_no: text,
  created: text,
  paid_amount: amount,
  unit_name: text,
  receipt_no: text,
  post_type: text,
  document_no: maybe(text),
  trtype: text,
})
export type Payment = Read<typeof Payment>
export const Payments = rows(Payment)

export const PaymentTotals = record({ totalPaid: amount, monthPaid: amount, yearPaid: amount })

/** Two kinds of posting have a receipt only once it was given a number. */
export const hasReceipt = ({ post_type, document_no, trtype }: Payment) =>
  trtype !== 'PSC' && !(['AR', 'LT'].includes(post_type) && document_no === null)
