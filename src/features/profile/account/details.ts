import { sameId } from '@/core/records'
import { id, part, read, record, rows, text, within, type Id, type Read } from '@/core/shapes'
import { isStale, type Load } from '@/ui/hooks/useLoad'
import { dataUrl, type UploadItem } from '@/ui/uploads/UploadItem'

/** What the server holds about the resident. */
export const Details = record({
  user: record({
    first_name: text,
    last_name: text,
    email: text,
    phone: text,
    occupation: text,
    nationality: text,
    user_icon: text,
    id_role: id,
    is_occupant: text,
    tenancy_start_date: text,
    tenancy_end_date: text,
    confirm_move_in_date: text,
  }),
  property: rows(record({ manage_pm: text })),
})
export type Details = Read<typeof Details>

/** Details from before the last change would undo it when they are sent back. */
export const currentOf = (load: Load<Details>) => (isStale(load) ? undefined : load.data)

/** Only tenants of a home that the firm does not manage change their own number. */
export const canChangePhone = ({ user, property }: Details) =>
  property[0]?.manage_pm === 'N' && sameId(user.id_role, 4)

/** The server writes all of these anew with every photo. */
export const photoBody = (id_user: Id | null, { user }: Details, photo: UploadItem) => ({
  id_user,
  member_img: dataUrl(photo),
  first_name: user.first_name,
  last_name: user.last_name,
  occupation: user.occupation,
  phone: user.phone,
})

const Identity = within('data', part({ uuid: text, email: text }))

/** A lookup at UAE PASS that failed is kept in the same place as one that found somebody. */
export function isUaePassUser(uaePassUserInfo: unknown) {
  const { uuid, email } = read(Identity, uaePassUserInfo)
  return Boolean(uuid || email)
}
