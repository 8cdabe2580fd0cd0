import { getFullUrl, readableAt } from '@/core/addresses'
import { settings } from '@/core/settings'
import { amount, id, mapped, record, requiredId, text, type Read } from '@/core/shapes'

/** The firm itself writes as sender 0. */
const sender = mapped(id, (from) => (Number(from) === 0 ? settings.noReplySender : String(from ?? '')))

export const InboxEmail = mapped(
  record({
    id: requiredId,
    from_id: sender,
    subject: text,
    message: text,
    created_on: text,
    read_status: text,
    attachment: text,
    size: amount,
  }),
  ({ from_id, read_status, ...email }) => ({ ...email, from: from_id, isUnread: read_status === 'FALSE' }),
)
export type InboxEmail = Read<typeof InboxEmail>

/** The management's editor leaves empty lines behind. */
export const withoutEmptyLines = (message: string) =>
  message.replaceAll('<p style="font-size: 16px;">&nbsp;</p>', '')

/** A file goes by the name in its address, if it has one. */
export function attachmentLabel(attachment: string) {
  const name = attachment.split('/')[4]
  return name ? `${name.split('.')[0]!.slice(0, 20)}.pdf` : 'Attachement'
}

/** Where an attachment opens. A bare name lies among the server's uploads. */
export function attachmentAddress(attachment: string) {
  const address = /^https?:\/\//i.test(attachment)
    ? attachment
    : getFullUrl(`/theme/vorn/uploads/${attachment}`, '')
  return address.includes('.pdf') ? readableAt(address) : address
}
