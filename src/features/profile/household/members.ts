import { id, mapped, maybe, record, rows, text, type Id, type Read } from '@/core/shapes'
import { dataUrlOfContent, type UploadItem } from '@/ui/uploads/UploadItem'

const MemberRecord = record({
  id_property_members: id,
  name: text,
  email: text,
  mobile_no: text,
  gender: text,
  relation: text,
  is_active: text,
  image: maybe(text),
})
export type MemberRecord = Read<typeof MemberRecord>

/** The server also lists those who were taken off the household. */
export const Members = mapped(rows(MemberRecord), (all) => all.filter(({ is_active }) => is_active === 'Y'))

export interface MemberValues {
  name: string
  email: string
  mobile_no: string
  gender: string
  relation: string
  photo: UploadItem[]
}

/** The photo that the server holds, to show in the form. */
export const heldPhoto = ({ image }: MemberRecord): UploadItem[] =>
  image?.includes('http') ? [{ img: image, typeOfImg: 'url' }] : []

/** What adding and changing both send. A photo goes along only when a new one was picked. */
export function memberBody(
  { name, email, mobile_no, gender, photo: [photo] }: MemberValues,
  id_relationship: Id,
) {
  const isNew = photo && photo.typeOfImg !== 'url'
  return {
    name,
    email,
    mobile_no,
    gender,
    id_relationship,
    ...(isNew && { member_img: dataUrlOfContent(photo.img) }),
  }
}
