/*
 * Translates between the owner's form and the server. `enrolmentBody` renames the form's values to
 * the keys of the request, and `RegisteredOwner` reduces a unit's history to a masked address or
 * an empty text.
 */
import { mapped, part, text } from '@/core/shapes'
import type { UnitChoice } from '@/flows/place/UnitDetailsModal'
import { dataUrl, type UploadItem } from '@/ui/uploads/UploadItem'
import { filled } from '../bodies'
import type { Contact } from '../draft'

/**
 * The keys match the form in `OwnerEnrolment`, whose values are handed over as they are. A new
 * field is not sent until `enrolmentBody` names it too.
 */
export interface Owner extends Contact {
  unit: UnitChoice | null
  pobox: string
  idNumber: string
  city: string
  nationality: string
  agreementDate: string
  titleDeed: UploadItem | null
  emiratesId: UploadItem | null
}

/**
 * The files are taken out by name because they travel as data URLs; one that was not chosen stays
 * null.
 */
export const enrolmentBody = ({ unit, emiratesId, titleDeed, ...owner }: Owner) =>
  filled({
    id_community_owner: unit?.id_community,
    id_precinct_owner: unit?.id_precinct,
    id_unit_owner: unit?.id_unit,
    ownerEmail: owner.email,
    owner_phone: owner.phone,
    pobox: owner.pobox,
    ownerName: owner.name,
    emirates_pass_id: owner.idNumber,
    owner_city_country: owner.city,
    is_app: 1,
    passpostemirates_id: emiratesId && dataUrl(emiratesId),
    titledeed: titleDeed && dataUrl(titleDeed),
    sales_startdate: owner.agreementDate,
    id_nationalityowner: owner.nationality,
    owner: 'owner',
    access_type: 'API',
  })

const masked = (email: string) =>
  email.replace(/^([^@])([^@]*)([^@]@)/, (_, first: string, middle: string, last: string) =>
    [first, '*'.repeat(middle.length), last].join(''),
  )

/** Just enough of the address of a unit's registered owner for that owner to know it; "" when there is none. */
export const RegisteredOwner = mapped(
  part({ is_owner: text, primary_owner: text, is_active: text, email: text }),
  ({ email, ...flags }) => (Object.values(flags).every((flag) => flag === 'Y') ? masked(email) : ''),
)
