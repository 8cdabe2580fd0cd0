import { sameId, type ServerReply, type UnitRecord, type UserRecord } from '@/core/records'
import { isTenant } from '@/core/roles'
import {
  amount,
  asIs,
  id,
  mapped,
  ofReply,
  part,
  present,
  read,
  record,
  requiredId,
  rows,
  text,
  within,
} from '@/core/shapes'
import type { Read } from '@/core/shapes'
import type { Place } from '@/flows/place/place'
import { noFile } from '@/ui/forms/FormFields'
import type { FormValues } from '@/ui/hooks/useForm'
import { dataUrl, type UploadItem } from '@/ui/uploads/UploadItem'

export const blank = {
  name: {},
  contact: {},
  reason: {},
  destination: {},
  electricity: noFile,
  cooling: noFile,
  gas: noFile,
  furnitureDate: {},
  furnitureTime: {},
  date: {},
  time: {},
  sharesSlot: { value: true },
  noc: noFile,
  undertakes: { value: false },
}
export type Entries = FormValues<typeof blank>

/** How many days ahead one can move out, and "Y" where a property manager looks after the unit. */
export const MoveWindow = part({ days: amount, pm: asIs })
export type MoveWindow = Read<typeof MoveWindow>

const withoutClearances = [3, 8, 14, 15, 16, 17, 21, 38]

/** What the form asks of this resident in this place. Before the window is known, it asks for nothing that depends on it. */
export function sectionsOf(user: UserRecord, { community }: Place, window?: MoveWindow) {
  const isOccupant = sameId(user.id_role, 18)
  const isManaged = window?.pm === 'Y'
  const isLenient = community?.owner_type === 'U'
  return {
    isManaged,
    reasons: window !== undefined && !isManaged,
    reasonsRequired: !isLenient,
    clearances:
      community !== undefined &&
      (isTenant(user) || isOccupant) &&
      !isLenient &&
      !withoutClearances.some((id) => sameId(id, community.id_community)),
    noc: isManaged && isOccupant,
  }
}
type Sections = ReturnType<typeof sectionsOf>

/** A turn in the lift lasts two hours from the full hour, whatever the slot says of its end. */
const LiftChoice = mapped(
  record({ slot_from: text, id_lift_schedule: requiredId, booked_schedules: present }),
  ({ slot_from, id_lift_schedule, booked_schedules }) => {
    const hour = parseInt(slot_from, 10) || 0
    const [from, to] = [`${hour}:00`, `${hour + 2}:00`]
    return {
      title: `${from}-${to}`,
      value: `${from}_${to}_${id_lift_schedule}`,
      disabled: booked_schedules ? 'Booked' : undefined,
    }
  },
)
export type LiftChoice = Read<typeof LiftChoice>

/** A building without any has no lift to book: its residents name a time that they prefer. */
export const LiftChoices = ofReply(rows(LiftChoice))

/** The keys are not handed over before the furniture has left. */
export function choicesAfter(choices: LiftChoice[], { furnitureDate, furnitureTime, date }: Entries) {
  const first = furnitureDate === date ? choices.findIndex(({ value }) => value === furnitureTime) : 0
  return choices.slice(Math.max(first, 0))
}

/** What the server has said about the unit and the two days. */
interface Situation {
  unit: UnitRecord
  window?: MoveWindow
  sections: Sections
  furnitureByLift: boolean
  byLift: boolean
}

/** This request calls every file a PNG. */
const png = (file: UploadItem | null) => (file ? dataUrl(file, 'png') : '')

export const moveOutBody = (
  entries: Entries,
  { unit, window, sections, furnitureByLift, byLift }: Situation,
  user: UserRecord,
) => ({
  id_precinct: unit.id_precinct,
  id_unit: unit.id_property,
  id_community: unit.id_community,
  is_lift: furnitureByLift ? 1 : 0,
  manage_pm: window?.pm,
  ...(sections.clearances && {
    addc_bill: png(entries.electricity),
    dc_form: png(entries.cooling),
    gas_form: png(entries.gas),
  }),
  resident_name: entries.name,
  resident_contact_number: entries.contact,
  move_out_date: entries.date,
  time: entries.time,
  customer1: 'on',
  overstay_payment: 'online',
  id_user_type: user.id_user_type,
  req_type: 'move_out',
  id_user: user.id_user,
  reasons_for_leaving: sections.reasons ? entries.reason : '',
  moving_out_to: sections.reasons ? entries.destination : '',
  furniture_moveout_date: entries.furnitureDate,
  furniture_time: entries.furnitureTime,
  partial_booking: byLift && entries.sharesSlot ? 1 : 0,
  noc_document: sections.noc ? png(entries.noc) : '',
})

const Accepted = part({ payment_trans_id: id, data: asIs })

/** What follows an accepted move-out: a payment, else the rent renewal, else nothing. */
export function sequelOf(answer: ServerReply) {
  const { payment_trans_id, data } = read(Accepted, answer)
  if (data !== undefined && payment_trans_id) return { transaction_id: payment_trans_id }
  return { isRenewal: read(within('value', text), data) === 'redirect' }
}
