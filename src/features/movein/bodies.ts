/*
 * Turns a draft and its sender into the flat fields that the server expects, under the server's
 * own names. Small helpers each write one group of fields; the exported builders spread the groups
 * together and pass the result through `filled`. Nothing is checked for completeness here, so gaps
 * have to be caught beforehand. The requests differ in field names and in how files are written,
 * while a change to a shared helper reaches several of them at once.
 */
import type { Fields, UserRecord } from '@/core/records'
import { indexed } from '@/server/request'
import { dataUrl, type UploadItem } from '@/ui/uploads/UploadItem'
import { asksForProofs, type Appointment, type Draft, type Situation } from './draft'

/** Who sends a draft, and what the server has said of its unit. */
export interface Sender extends Situation {
  user: Pick<UserRecord, 'id_user' | 'id_role' | 'loginhistory_id'>
  /**
   * 'Y' makes `moveInBody` add the inspection fields for a signed-in sender.
   */
  manage_pm?: string
}

/** A field without a value still goes, empty. */
export const filled = (fields: Fields): Fields =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, value ?? '']))

/**
 * A representative goes as 'agent', and a type that is null or undefined goes as 'tenant'.
 */
const typeOf = ({ userType }: Situation) =>
  userType === 'representative' ? 'agent' : String(userType ?? 'tenant')

/**
 * Without a unit the three ids are undefined, which `filled` turns into empty strings.
 */
const place = ({ unit }: Draft) => ({
  id_community: unit?.id_community,
  id_precinct: unit?.id_precinct,
  id_unit: unit?.id_unit,
})

/**
 * A count of 0 is sent as 0, since `filled` replaces just null and undefined.
 */
const counts = ({ people }: Draft) => ({
  adultCount: people?.adult,
  childCount: people?.children,
  seniorCount: people?.senior,
  DeterminationCount: people?.determination,
})

/** The primary contact is the one whom the server calls number 1. */
const residents = ({ resident, resident2 }: Draft) =>
  resident2?.isPrimaryContact
    ? { first: resident2, second: resident }
    : { first: resident, second: resident2 }

/**
 * Without a second resident the spread adds nothing, so these fields are absent rather than empty.
 * The nationality's key is a parameter because the requests name it differently. If `resident2` is
 * the primary contact, the data written here is that of `resident`.
 */
function secondResident(draft: Draft, nationality: 'nation2' | 'id_nationality2') {
  const { second } = residents(draft)
  return (
    second && {
      name2: second.name,
      email2: second.email,
      contact2: second.phone,
      [nationality]: second.nationality,
      occupation2: second.occupation,
    }
  )
}

const emergencyContact = ({ emergency }: Draft) => ({
  emergency_name: emergency?.name,
  emergency_email: emergency?.email,
  emergency_mobile: emergency?.phone,
  emergency_residence: emergency?.residence,
})

const period = ({ startDate, endDate }: Draft) => ({
  tenancy_start_date: startDate,
  tenancy_end_date: endDate,
})

/**
 * A slot of value 'N' goes as plain 'N'; otherwise value and id are joined, so value '10' with id
 * 3 gives '10_3'. Without a slot the field ends up empty.
 */
const time = (moveIn: Appointment | null) =>
  moveIn?.slot && (moveIn.slot.value === 'N' ? 'N' : `${moveIn.slot.value}_${moveIn.slot.id}`)

/**
 * Gaps are dropped before numbering: [null, item] reaches `indexed` as a list of one.
 */
const files = (name: string, items: (UploadItem | null | undefined)[], write: (item: UploadItem) => string) =>
  indexed(
    name,
    items.flatMap((item) => (item ? [write(item)] : [])),
  )

/** A move-in request calls every photo a jpg. */
const photoOrPdf = (item: UploadItem) => dataUrl(item, item.typeOfImg === 'pdf' ? 'pdf' : 'jpg')

/** For somebody without an account who names no day to move in. */
export function registrationBody(draft: Draft, sender: Sender) {
  // The numbered fields follow the primary contact, but the PO box and residential status are read
  // from `draft.resident` either way. With `resident2` as primary, `name1` is theirs and `pobox`
  // is still the other's.
  const { first } = residents(draft)
  return filled({
    ...place(draft),
    ...counts(draft),
    ...secondResident(draft, 'id_nationality2'),
    ...period(draft),
    ...files('id_proof', draft.proofs, dataUrl),
    ...files('id_contract', draft.contracts, dataUrl),
    name1: first?.name,
    id_nationality1: first?.nationality,
    email1: first?.email,
    contact1: first?.phone,
    pobox: draft.resident?.pobox,
    occupation1: first?.occupation,
    nation1: first?.nationality,
    ...emergencyContact(draft),
    customer1: 'on',
    movein: 'movein',
    register: 'register',
    id_user: sender.user.id_user,
    residential_status: draft.resident?.residentialStatus,
    userType: typeOf(sender),
  })
}

/** For whoever names a day, with an account or without. */
export function moveInBody(draft: Draft, sender: Sender) {
  // The mode alone decides whether the sender counts as signed in. A signed-in sender gives
  // `manage_pm` and a role in place of tenancy dates and contracts, and goes as 'owner' in
  // `residential_status`. Proofs go along just when `asksForProofs` wants them, and inspection
  // fields when `manage_pm` is 'Y'; a condition that fails spreads nothing, so its fields are left
  // out, not sent empty.
  const { user, manage_pm } = sender
  const { first } = residents(draft)
  const isSignedIn = sender.mode !== 'register'
  return filled({
    ...place(draft),
    ...counts(draft),
    ...secondResident(draft, 'nation2'),
    ...(asksForProofs(sender) && files('id_proof', draft.proofs, photoOrPdf)),
    ...(isSignedIn
      ? { manage_pm, user_role: user.id_role }
      : { ...period(draft), ...files('id_contract', draft.contracts, photoOrPdf) }),
    name1: first?.name,
    email1: first?.email,
    contact1: first?.phone,
    pobox: draft.resident?.pobox,
    nation1: first?.nationality,
    occupation1: first?.occupation,
    ...emergencyContact(draft),
    confirm_move_in_date: draft.moveIn?.day,
    time: time(draft.moveIn),
    customer1: 'on',
    movein: 'movein',
    login_movein: 'login_movein',
    id_user: user.id_user,
    residential_status: isSignedIn ? 'owner' : draft.resident?.residentialStatus,
    partial_booking: draft.sharesSlot ? 1 : 0,
    userType: typeOf(sender),
    ...indexed('vehicleNumber', draft.vehicles),
    ...(isSignedIn &&
      manage_pm === 'Y' && {
        is_inspection_avail: 'Y',
        inspection_date: draft.inspection?.day,
        inspection_time: draft.inspection?.slot?.value,
      }),
    // The office has always got these two under each other's names.
    ...files('cooling_receipt', [draft.documents?.electricityReceipt], photoOrPdf),
    ...files('electric_water_receipt', [draft.documents?.districtReceipt], photoOrPdf),
    ...files('ejari_docs', [draft.documents?.ejariReceipt], photoOrPdf),
  })
}

/** This call alone takes its files as bare base64. */
export function withinBody(draft: Draft, { user }: Sender) {
  // Just the first contract is sent, under a name without an index, while the proofs are numbered.
  // Without a move-in appointment the day and time are left out altogether; with one that has no
  // slot, `time` goes empty.
  const { first } = residents(draft)
  return filled({
    ...place(draft),
    ...counts(draft),
    name1: first?.name,
    email1: first?.email,
    contact1: first?.phone,
    nation1: first?.nationality,
    occupation1: first?.occupation,
    ...secondResident(draft, 'nation2'),
    ...emergencyContact(draft),
    id_user: user.id_user ?? 0,
    residential_status: 'TENANT',
    ...period(draft),
    ...files('id_proof', draft.proofs, ({ img }) => img),
    id_contract: draft.contracts[0]?.img,
    ...(draft.moveIn && { confirm_move_in_date: draft.moveIn.day, time: time(draft.moveIn) }),
  })
}

export function addUnitBody(draft: Draft, sender: Sender) {
  // Reads the resident directly, without regard to a primary contact, and sends neither a second
  // resident nor an emergency contact. The head counts are fixed at '0' whatever the draft holds,
  // and one nationality goes out under three names.
  const { resident } = draft
  return filled({
    ...place(draft),
    ...period(draft),
    ...files('id_proof_doc', draft.proofs, dataUrl),
    ...files('id_contract_doc', draft.contracts, dataUrl),
    name1: resident?.name,
    id_nationalityowner: resident?.nationality,
    nation1: resident?.nationality,
    nation_tenant: resident?.nationality,
    email1: resident?.email,
    contact1: resident?.phone,
    occupation1: resident?.occupation,
    access_type: 'API',
    id_service_category: '43',
    adultCount: '0',
    childCount: '0',
    seniorCount: '0',
    id_user: sender.user.id_user,
    loginhistory_id: sender.user.loginhistory_id,
    user_type: typeOf(sender),
  })
}
