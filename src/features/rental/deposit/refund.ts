import type { Fields } from '@/core/records'
import { amount, asIs, id, mapped, part, present, record, requiredId, rows, text } from '@/core/shapes'
import type { Read } from '@/core/shapes'
import type { UploadItem } from '@/ui/uploads/UploadItem'
import { attachment } from '../attachment'

const Nationality = mapped(record({ id_nationality: requiredId, country: text }), (one) => ({
  value: String(one.id_nationality),
  title: one.country,
}))

/** Where the refund of a deposit stands. Of the bank details only whether they are on file is read. */
export const Refund = record({
  userDetails: part({ start_date: text, end_date: text }),
  movingDetails: part({ moveout_time: text }),
  is_requested: part({ count: amount, status: amount }),
  sdDocuments: rows(record({ id, doc_name: text, each_status: asIs, each_reason: text })),
  g_clearance: amount,
  iban_details: part({
    iban_number: present,
    account_number: present,
    account_holder_name: present,
    swift_code: present,
    country: present,
  }),
  nationalities: rows(Nationality),
  show_deficit: amount,
  deficit: part({ total_damage: amount, security_deposit: amount, outstanding: amount, pending: amount }),
  inspectionBreakDown: rows(record({ label: text, attachment: text })),
  pending: amount,
})
export type Refund = Read<typeof Refund>

const [approved, rejected] = ['66', '67']

/** The server knows a document by its name and by its place in this list. */
const documents = [
  ['electricity', 'Electricity & Water Clearance'],
  ['cooling', 'District Cooling Clearance'],
  ['gas', 'Gas Clearance'],
  ['ibanForm', 'IBAN Details', 'IBAN (Bank Account) details'],
] as const

/** Each field of the account by the name it is sent under, and the name it is on file under. */
const bankFields = [
  ['iban_number', 'iban_number', 'IBAN Number'],
  ['account_number', 'account_number', 'Account Number'],
  ['account_holder_name', 'account_holder_name', 'Account Holder Name'],
  ['swift_code', 'swift_code', 'Swift Code'],
  ['nationality_id', 'country', 'Nationality'],
] as const

export type Claim = Record<(typeof documents)[number][0], UploadItem | null> &
  Record<(typeof bankFields)[number][0], string>

export const isUnclaimed = ({ is_requested }: Refund) => is_requested.count === 0

/** Whether there is something to hand in: everything, or what was rejected. */
export const takesDocuments = (refund: Refund) =>
  isUnclaimed(refund) || refund.sdDocuments.some(({ each_status }) => each_status === rejected)

export const slotsOf = (refund: Refund) =>
  documents.map(([name, doc_name, label = doc_name]) => {
    const filed = refund.sdDocuments.filter((one) => one.doc_name === doc_name)
    const isRejected = filed.some(({ each_status }) => each_status === rejected)
    return {
      name,
      doc_name,
      label,
      first: filed.at(0),
      isRejected,
      isApproved: filed.some(({ each_status }) => each_status === approved),
      isOffered: (isUnclaimed(refund) || isRejected) && (name !== 'gas' || refund.g_clearance === 1),
    }
  })
export type Slot = ReturnType<typeof slotsOf>[number]

/** What the server lacks of the account. */
export const bankFieldsOf = ({ iban_details }: Refund) =>
  bankFields.filter(([, onFile]) => !iban_details[onFile]).map(([name, , label]) => ({ name, label }))

/** A first claim names all four documents. A later one sends only those that take another's place. */
export function claimBody(refund: Refund, claim: Claim, ids: { id_user: unknown; id_unit: unknown }): Fields {
  const isFirst = refund.sdDocuments.length === 0
  const papers = slotsOf(refund).flatMap(({ name, doc_name, first, isOffered }, slot) => {
    const file = isOffered && claim[name]
    if (!isFirst && !(file && first)) return []
    return [
      [`doc_name[${slot}]`, doc_name],
      [`refund_document[${slot}]`, file ? attachment(file) : ''],
      ...(first ? [[`doc_id[${slot}]`, first.id]] : []),
    ]
  })
  return {
    ...ids,
    ...Object.fromEntries(papers),
    ...(isFirst && { submit: 'submit' }),
    ...Object.fromEntries(bankFieldsOf(refund).map(({ name }) => [name, claim[name]])),
  }
}

/** How far a claim is, once there is one. */
export function progressOf({ is_requested: { count = 0, status }, pending = 0 }: Refund) {
  if (count <= 0) return undefined
  if (status !== 66)
    return 'Your Security Deposit refund request has been received and we will be in touch shortly'
  return pending > 0
    ? 'Clarence Documents are submitted, Please make payment to complete the process.'
    : 'Your Security Deposit refund request has been approved.'
}
