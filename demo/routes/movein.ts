/*
 * Takes registrations, books lift and inspection slots, and files the requests to move in or to
 * add a unit. Handlers that change something check the unit, the demanded fields and earlier
 * requests first, and then book slots, keep papers and open a case, so that a refusal leaves no
 * half-done move. Newcomers without an account get a letter, while signed-in residents get a
 * numbered case. Waiting addresses and taken slots live as long as the routes object; cases,
 * tenures and mail go into the shared town.
 */
import { isOpen, openCase } from '../cases.ts'
import { dayFromNow, daysUntil } from '../dates.ts'
import { Refusal, Reply, required } from '../route.ts'
import type { Call, Routes } from '../route.ts'
import { residentOf, tenuresOf } from '../town.ts'
import type { Town } from '../town.ts'
import { keepFiles } from '../uploads.ts'
import { moveOutWindow } from './moveOutForm.ts'

/** The hours at which the lift, and the inspector, can be had for two hours. The first is too early to move in. */
const liftHours = [8, 10, 12, 14, 16]
/**
 * A slot's id is its place in this list, so an hour inserted in front would shift the ids that
 * bookings refer to.
 */
const inspectionHours = [9, 11, 14]

/** So that every kind of day is near: every seventh is booked out, and the one after it has no schedule. */
const isBookedOut = (day: string) => daysUntil(day) % 7 === 5
/**
 * Days 5, 12 and 19 from today are booked out, and 6, 13 and 20 have no schedule. Past days match
 * neither, as their remainder is not positive.
 */
const isUnplanned = (day: string) => daysUntil(day) % 7 === 6
const holidays = () => [dayFromNow(4)]

/**
 * Demanded on registering, on moving in and on moving within a community. Adding a unit names its
 * own, shorter list.
 */
const household = ['name1', 'email1', 'nation1', 'emergency_name', 'emergency_mobile']
/**
 * Adding a unit reads these by position, so the start has to stay first.
 */
const tenancy = ['tenancy_start_date', 'tenancy_end_date']

/** The fields that hold papers, by what the request's details call them. */
const paperTypes = {
  id_proof: 'proof',
  cooling_receipt: 'ewr',
  electric_water_receipt: 'cr',
  ejari_docs: 'ejari',
}

/**
 * Names only the first missing field, in the order given. One non-empty value is enough for a
 * field to count as filled.
 */
function demand({ list }: Call, fields: string[]) {
  const missing = fields.find((field) => !list(field).some(Boolean))
  if (missing) throw new Refusal(`The field ${missing} is required`)
}

/** Registering, enrolling as an owner, moving in, and adding a unit to an account. */
export function movein(town: Town): Routes {
  /** The addresses that wait for an account, and the slots that were given away. */
  const applicants = new Set<string>()
  // Holds the keys made by slotKey, for lifts and inspections alike.
  const booked = new Set<string>()
  // Counts up with each kept paper, so that several files of one field are kept under different
  // ids.
  let uploads = 0

  // Refuses an unknown id, which is why some handlers call it without using the result.
  const unitOf = (id: string) =>
    required(
      town.units.find((unit) => unit.id_property === id),
      'This unit does not exist',
    )
  const userOf = ({ text }: Call) => required(residentOf(town, text('id_user')), 'Please sign in again')
  const tenureOf = (id_property: string, as: 'owner' | 'tenant') =>
    town.tenures.find((one) => one.id_property === id_property && one.as === as)
  const holds = (id_user: string, id_property: string) =>
    tenuresOf(town, id_user).some((one) => one.id_property === id_property)
  // The input is put in lower case before comparing, so the residents' addresses have to be stored
  // that way to match.
  const isKnown = (email: string) =>
    applicants.has(email.toLowerCase()) || town.residents.some((one) => one.email === email.toLowerCase())
  // Only open requests of the same user, unit and category count. After one is closed the same
  // thing can be asked for again.
  const hasAsked = ({ text }: Call, category: string) =>
    town.requests.some(
      (one) =>
        one.id_user === text('id_user') &&
        one.id_property === text('id_unit') &&
        one.id_service_category === category &&
        isOpen(one),
    )

  // Callers ask isKnown first, because a second call for the same address would send the letter
  // again.
  function apply(email: string) {
    applicants.add(email.toLowerCase())
    town.mail.push({ to: email, text: 'We have your registration, and will send your login details soon.' })
  }

  // The key holds the precinct and not the unit, so a slot taken for one unit is taken for its
  // whole precinct. The kind keeps lift slot 1 apart from inspection slot 1.
  const slotKey = (kind: string, id_unit: string, day: string, id: number | string) =>
    [kind, unitOf(id_unit).id_precinct, day, id].join(' ')
  // An unplanned day gives an empty list, which differs from a booked-out day, where every slot is
  // listed as taken. The lift at 14 gets id '4' and runs to 16:00:00. The slot at 12 is shown as
  // taken on every planned day.
  const slotsOf = ({ text }: Call, kind: 'id_lift_schedule' | 'id_ins_schedule', hours: number[]) =>
    (isUnplanned(text('date')) ? [] : hours).map((hour, index) => ({
      [kind]: `${index + 1}`,
      slot_from: `${`${hour}`.padStart(2, '0')}:00:00`,
      slot_end: `${hour + 2}:00:00`,
      booked_schedules:
        isBookedOut(text('date')) ||
        hour === 12 ||
        booked.has(slotKey(kind, text('id_unit'), text('date'), index + 1))
          ? '1'
          : null,
    }))

  /** Gives the slots of a move away, or refuses them all. */
  function book({ text }: Call) {
    const day = text('confirm_move_in_date')
    // Moving in today is allowed, as that gives 0.
    if (daysUntil(day) < 0) throw new Refusal('The move-in date lies in the past')
    // The slot id is the third part of the lift's time but the second part of the inspection's. A
    // time without an id drops out of the list and books nothing.
    const wanted = [
      ['id_lift_schedule', day, text('time').split('_')[2]],
      ['id_ins_schedule', text('inspection_date'), text('inspection_time').split('_')[1]],
    ].flatMap(([kind = '', date = '', id]) => (id ? [slotKey(kind, text('id_unit'), date, id)] : []))
    // Both keys are tested before either is added; otherwise a taken inspection would leave the
    // lift booked for a move that was refused.
    if (wanted.some((key) => booked.has(key))) throw new Refusal('This time slot has just been booked')
    for (const key of wanted) booked.add(key)
  }

  /** Keeps the files of a field, also those that come as bare base64, and gives their names. */
  const papersIn = ({ list }: Call, field: string) =>
    list(field).map((content) => {
      const type = content.startsWith('JVBERi0') ? 'pdf' : 'jpg'
      const file = content.startsWith('data:') ? content : `data:image/${type};base64,${content}`
      // Each file is kept by a call of its own, and its name is read back under the field it was
      // passed in.
      const name = `${keepFiles(town, `move${++uploads}`, { [field]: file })[field] as string}`
      return { file_name: name, original_file_name: name }
    })

  // Keeps the papers and opens the case, so it comes last, after the checks and the booking.
  function fileMove(call: Call, id_service_category: string, service_category: string) {
    const { text } = call
    const day = text('confirm_move_in_date')
    // A time of '08:00_10:00_2' makes the date end in 08:00:00. A time that does not begin with
    // two-digit hours gives 00:00:00, and a missing day leaves the field empty.
    const record = {
      first_name: text('name1'),
      contact1: text('contact1'),
      emergency_name: text('emergency_name'),
      emergency_mobile: text('emergency_mobile'),
      confirm_move_in_date: day && `${day} ${/^\d\d:\d\d/.exec(text('time'))?.[0] ?? '00:00'}:00`,
    }
    // A field with several files gives one document for each, all with the same type.
    const document = Object.entries(paperTypes).flatMap(([field, document_type]) =>
      papersIn(call, field).map((paper) => ({ ...paper, document_type })),
    )
    const owner = { id_user: text('id_user'), id_property: text('id_unit') }
    return openCase(town, { ...owner, id_service_category, service_category }, { record, more: { document } })
  }

  return {
    '/serviceRequest/moveinForm': ({ text }) => ({
      manage_pm: town.units.find((unit) => unit.id_community === text('id_community'))?.manage_pm ?? 'N',
      is_tenant: text('id_role') === '4' ? 'Y' : 'N',
      is_occupant: 'N',
      holidays: holidays(),
    }),
    '/generalMethods/checkpropertyOccupancant': ({ text }) =>
      tenureOf(text('id_unit'), 'tenant') ? 'Y' : 'N',
    '/generalMethods/getDaysToExpiry': ({ text }) => {
      // Only who moves out names a role.
      if (text('id_role ')) return moveOutWindow(town, text('id_unit'))
      // 90 stands in both for a unit without a tenant and for a tenancy without an end.
      const end = tenureOf(text('id_unit'), 'tenant')?.end
      return { days: end ? daysUntil(end) : 90 }
    },
    '/GeneralMethods/getPropUser': (call) => {
      const { id_user, first_name, last_name, email, phone } = userOf(call)
      // A unit that is not on the account gives an empty list in place of the user, not a refusal.
      if (!holds(id_user, call.text('id_unit'))) return []
      return { id_user, first_name: `${first_name} ${last_name}`, username: email, phone }
    },
    '/movein/moveinexist': (call) => {
      // For a unit on the account an open move-in request counts, for any other an open request to
      // add it.
      if (hasAsked(call, holds(call.text('id_user'), call.text('id_unit')) ? '1' : '43'))
        throw new Refusal('A request exists')
      return {}
    },
    '/movein/getRequiredDocument': ({ text }) =>
      new Reply({ status: 'success', rc: text('community_id') === '12' ? 1 : 0 }),
    '/movein/checkslotavailabilty': (call) => slotsOf(call, 'id_lift_schedule', liftHours),
    'PublicRequest/getAvailableInspectionSlots': (call) =>
      new Reply(slotsOf(call, 'id_ins_schedule', inspectionHours)),

    '/login/getOwnerHistory': ({ text }) => {
      const owner = residentOf(town, tenureOf(text('id_unit'), 'owner')?.id_user ?? '')
      const { email } = required(owner, 'This unit has no registered owner')
      return { is_owner: 'Y', primary_owner: 'Y', is_active: 'Y', email }
    },
    '/login/ownerenroll': (call) => {
      demand(call, ['ownerEmail', 'ownerName', 'owner_phone', 'titledeed', 'passpostemirates_id'])
      const { id_property } = unitOf(call.text('id_unit_owner'))
      // This looks at the unit and the next check at the address, so a new address cannot enrol
      // for a unit that has an owner.
      if (tenureOf(id_property, 'owner')) throw new Refusal('This unit has a registered owner already.')
      if (isKnown(call.text('ownerEmail'))) throw new Refusal('We have your registration already.')
      apply(call.text('ownerEmail'))
      const message = 'Thank you. We will check your title deed and send you your login details.'
      return new Reply({ status: 'success', message, data: {} })
    },

    '/movein/moveinregister': (call) => {
      unitOf(call.text('id_unit'))
      demand(call, [...household, ...tenancy, 'id_proof', 'id_contract'])
      // A known address is answered with a status here, whereas moving in refuses it.
      if (isKnown(call.text('email1')))
        return { status: 'fail', msg: 'We have your registration already, and will write to you soon.' }
      apply(call.text('email1'))
      return { status: 'success', msg: 'Thank you for registering. We will send you your login details.' }
    },
    '/movein/addmovein': (call) => {
      const { text } = call
      unitOf(text('id_unit'))
      demand(call, [...household, 'confirm_move_in_date', 'time'])
      const accepted = (message: string) => new Reply({ status: 'success', message, data: {} })

      // Without an account there is nobody to file a case for, so the tenancy and its papers are
      // demanded and a letter is sent. The address is checked before booking, so a known one takes
      // no slot.
      if (!text('id_user')) {
        demand(call, [...tenancy, 'id_proof', 'id_contract'])
        if (isKnown(text('email1'))) throw new Refusal('We have your registration already.')
        book(call)
        apply(text('email1'))
        return accepted('Your move-in request has been received. We will send you your login details.')
      }
      const user = userOf(call)
      if (!holds(user.id_user, text('id_unit'))) throw new Refusal('This is not one of your units')
      if (hasAsked(call, '1'))
        throw new Refusal('You have already submitted a Move-in request for this unit.')
      // Without 'Y' the inspection fields may be missing, and booking then takes the lift alone.
      if (text('manage_pm') === 'Y') demand(call, ['inspection_date', 'inspection_time'])
      // Throws if a slot is gone, so it has to run before the account is marked and the case is
      // opened.
      book(call)
      user.todo.do_movein = 1
      return accepted(
        `Your move-in request ${fileMove(call, '1', 'Move In').request_number} has been received.`,
      )
    },
    '/ServiceRequest/moveincommunity': (call) => {
      userOf(call)
      unitOf(call.text('id_unit'))
      demand(call, [...household, ...tenancy, 'id_proof', 'id_contract'])
      if (hasAsked(call, '38'))
        return { status: false, message: 'You have asked to move into this unit already.' }
      // The day is optional on this route. Without one no slot is taken, and the case is filed
      // with an empty date.
      if (call.text('confirm_move_in_date')) book(call)
      const { request_number } = fileMove(call, '38', 'Move In Within Community')
      return { status: true, message: `Your request ${request_number} has been received.` }
    },
    '/ServiceRequest/addunit': (call) => {
      const { text } = call
      const { id_user } = userOf(call)
      const { id_property, manage_pm } = unitOf(text('id_unit'))
      demand(call, ['name1', 'nation1', ...tenancy, 'id_proof_doc', 'id_contract_doc'])
      // Comes before the check for requests because a granted unit is on the account at once, so
      // asking again ends here.
      if (holds(id_user, id_property)) throw new Refusal('This unit is on your account already.')
      if (hasAsked(call, '43')) throw new Refusal('You have already submitted a request for this unit.')

      // An empty villa needs no manager's word: it is the tenant's from the next sign-in on.
      const isGranted = manage_pm === 'N' && !town.tenures.some((one) => one.id_property === id_property)
      const [start = '', end] = tenancy.map(text)
      // Any tenure of the unit, an owner's included, prevents this. The new entry counts for holds
      // right away.
      if (isGranted) town.tenures.push({ id_user, id_property, as: 'tenant', start, end })

      const record = {
        residential_status: text('user_type') === 'occupant' ? 'Occupant' : 'Tenant',
        name1: text('name1'),
        phone: text('contact1'),
      }
      // Takes the first file of each field, the proof before the contract. The demand above makes
      // sure that both fields are filled.
      const newUserDocument = ['id_proof_doc', 'id_contract_doc'].map((field) => papersIn(call, field)[0])
      const { request_number } = openCase(
        town,
        {
          id_user,
          id_property,
          id_service_category: '43',
          service_category: 'Add Unit',
          status: isGranted ? 66 : 57,
        },
        { record, more: { newUserDocument } },
      )
      return { msg: `Your request ${request_number} has been received.` }
    },
  }
}
