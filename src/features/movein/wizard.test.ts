/*
 * Compares the parts of the move-in wizard that work without a screen with fixed results: request
 * bodies, the result told after an answer, missing sections, date limits and slots. One complete
 * draft and two senders, a newcomer without an id and a signed-in tenant, are shared, and each
 * case spreads its own changes over them. A change to a shared value therefore moves many expected
 * strings at once. Nothing is rendered or sent; the functions get their input directly, even the
 * day that counts as today.
 */
import { read } from '@/core/shapes'
import { addUnitBody, moveInBody, registrationBody, withinBody, type Sender } from './bodies'
import { daysOf, emptyDraft, withPeriod, withUnit, type Draft, type Situation } from './draft'
import { endingOf } from './endings'
import { enrolmentBody, RegisteredOwner } from './owner/enrolment'
import { peopleTitle, sectionsOf } from './sections'
import { fixedSlots, InspectionSlots, isInMovingHours, LiftSlots, noSlot } from './slots'

// Jest lifts this call above the imports, so whichever module asks for the captcha gets an empty
// object and its real code does not run.
jest.mock('@/shell/captcha/solveCaptcha', () => ({}))

/**
 * The picture and the paper differ in content and type, so an expected string shows which file
 * landed in which field.
 */
const photo = { img: 'PHOTO', typeOfImg: 'png' }
const paper = { img: 'PAPER', typeOfImg: 'pdf' }
/**
 * The id is kept apart from the value because the move-in body joins them: 10:00_12:00 with id 7
 * is sent as 10:00_12:00_7.
 */
const slot = { value: '10:00_12:00', id: 7, label: '10:00 - 12:00' }
const moveIn = { day: '2024-06-10', slot }
/**
 * The unit id is a number while the other ids are strings; a later case passes '1214' and expects
 * the same unit.
 */
const unit = { id_community: '12', id_precinct: '121', id_unit: 1214, community_name: 'M', unit_name: 'A' }
const nora = { name: 'Nora', email: 'n@a.ae', phone: '+1', nationality: '3', occupation: 'Other' }
/**
 * The empty occupation is still expected in the bodies, as "occupation1=" or "occupation2=", and
 * not left out.
 */
const sam = { name: 'Sam', email: 's@a.ae', phone: '+2', nationality: '4', occupation: '' }

/** All that a registration needs, and no more. */
const complete: Draft = {
  ...emptyDraft,
  unit,
  people: { adult: 2, children: 1, senior: 0, determination: 0 },
  resident: { ...nora, residentialStatus: 'TENANT', pobox: '4411' },
  emergency: { name: 'Lucia', email: 'l@a.ae', phone: '+3', residence: 'Dubai' },
  startDate: '2024-06-01',
  endDate: '2024-08-31',
  proofs: [photo, paper],
  contracts: [paper],
}

/**
 * A plain null would print as "id_user=null", so the expected "id_user=" shows that the bodies
 * turn it into something that prints empty.
 */
const newcomer: Sender = { mode: 'register', userType: 'tenant', user: { id_user: null } }
/**
 * The role is expected back as user_role=4 when moving in and the login id as loginhistory_id=55
 * for a further unit; a move within the community expects neither.
 */
const tenant: Sender = {
  mode: 'moveIn',
  userType: null,
  user: { id_user: 9, id_role: 4, loginhistory_id: 55 },
}

describe('bodies', () => {
  // Object.entries keeps the order in which such keys were added, so the order of the fields is
  // compared too. A key holding undefined would print as "name=undefined" and fail, which toEqual
  // on the objects themselves would let pass.
  const written = (body: object) => Object.entries(body).map(([name, value]) => `${name}=${value}`)
  // Everything is split at spaces, so no expected value may contain one; that is why the names and
  // places in the shared values are single words.
  const fields = (...parts: string[]) => parts.join(' ').split(' ')
  const place = 'id_community=12 id_precinct=121 id_unit=1214'
  const head = `${place} adultCount=2 childCount=1 seniorCount=0 DeterminationCount=0`
  const period = 'tenancy_start_date=2024-06-01 tenancy_end_date=2024-08-31'
  const emergency =
    'emergency_name=Lucia emergency_email=l@a.ae emergency_mobile=+3 emergency_residence=Dubai'
  // The same photo is expected as png in a registration, for a further unit and for an owner, but
  // as jpg in the move-in body. A move within the community sends the bare content without this
  // prefix.
  const [png, jpg, pdf] = ['png;base64,PHOTO', 'jpg;base64,PHOTO', 'pdf;base64,PAPER'].map(
    (file) => `data:image/${file}`,
  )

  // The primary contact takes the fields that end in 1: Sam becomes name1 and Nora, the first
  // resident, name2, while the pobox 4411 stays beside the primary contact. The representative
  // goes out as agent, and the vehicle of the draft is not expected in this body.
  test('a registration whose second resident is the primary contact', () => {
    const draft = { ...complete, resident2: { ...sam, isPrimaryContact: true }, vehicles: ['A1'] }
    expect(written(registrationBody(draft, { ...newcomer, userType: 'representative' }))).toEqual(
      fields(
        head,
        'name2=Nora email2=n@a.ae contact2=+1 id_nationality2=3 occupation2=Other',
        `${period} id_proof[0]=${png} id_proof[1]=${pdf} id_contract[0]=${pdf}`,
        'name1=Sam id_nationality1=4 email1=s@a.ae contact1=+2 pobox=4411 occupation1= nation1=4',
        emergency,
        'customer1=on movein=movein register=register id_user= residential_status=TENANT userType=agent',
      ),
    )
  })

  // With a day the move-in body is used for a newcomer too, still with an empty id_user. Vehicles
  // are numbered from 0 and a receipt that is null yields no field. sharesSlot is left as the
  // empty draft has it and gives partial_booking=1; the next case sets it to false and expects 0.
  test('a registration with a day', () => {
    const draft = {
      ...complete,
      moveIn,
      resident2: { ...sam, isPrimaryContact: false },
      vehicles: ['A1', 'B2'],
      documents: { electricityReceipt: photo, districtReceipt: paper, ejariReceipt: null },
    }
    expect(written(moveInBody(draft, { ...newcomer, userType: true }))).toEqual(
      fields(
        head,
        'name2=Sam email2=s@a.ae contact2=+2 nation2=4 occupation2=',
        `id_proof[0]=${jpg} id_proof[1]=${pdf} ${period} id_contract[0]=${pdf}`,
        'name1=Nora email1=n@a.ae contact1=+1 pobox=4411 nation1=3 occupation1=Other',
        emergency,
        'confirm_move_in_date=2024-06-10 time=10:00_12:00_7 customer1=on movein=movein',
        'login_movein=login_movein id_user= residential_status=TENANT partial_booking=1 userType=true',
        `vehicleNumber[0]=A1 vehicleNumber[1]=B2 cooling_receipt[0]=${jpg} electric_water_receipt[0]=${pdf}`,
      ),
    )
  })

  // The draft still holds a period, proofs and a contract, yet none of them is expected here.
  // Being an owner outweighs the resident's own TENANT, a userType of null goes out as tenant, and
  // a day without a slot is written as time=N with no id behind it.
  test('a move-in after an inspection, without the proofs that are no longer shown', () => {
    // This value already carries the id in its middle, so it is expected unchanged, unlike the
    // move-in time, which gets its id appended.
    const inspection = { day: '2024-06-09', slot: { ...slot, value: '09:30_7_10:00' } }
    const draft = { ...complete, moveIn: { ...moveIn, slot: noSlot }, inspection, sharesSlot: false }
    expect(written(moveInBody(draft, { ...tenant, isOwner: true, isManaged: true, manage_pm: 'Y' }))).toEqual(
      fields(
        `${head} manage_pm=Y user_role=4`,
        'name1=Nora email1=n@a.ae contact1=+1 pobox=4411 nation1=3 occupation1=Other',
        emergency,
        'confirm_move_in_date=2024-06-10 time=N customer1=on movein=movein login_movein=login_movein',
        'id_user=9 residential_status=owner partial_booking=0 userType=tenant',
        'is_inspection_avail=Y inspection_date=2024-06-09 inspection_time=09:30_7_10:00',
      ),
    )
  })

  // Without a day both time fields are missing altogether instead of being sent empty. The
  // contract is a single field without an index here, while the proofs keep theirs.
  test.each([
    [null, []],
    [moveIn, ['confirm_move_in_date=2024-06-10', 'time=10:00_12:00_7']],
  ])('a move within the community on %j', (moveIn, tail) => {
    expect(written(withinBody({ ...complete, moveIn }, { ...tenant, mode: 'within' }))).toEqual(
      fields(
        head,
        'name1=Nora email1=n@a.ae contact1=+1 nation1=3 occupation1=Other',
        emergency,
        `id_user=9 residential_status=TENANT ${period} id_proof[0]=PHOTO id_proof[1]=PAPER id_contract=PAPER`,
        ...tail,
      ),
    )
  })

  // The household is not passed on: the counts are 0 although the draft has two adults and a
  // child. The one nationality is repeated under three names.
  test('a further unit', () => {
    expect(written(addUnitBody(complete, { ...tenant, mode: 'addUnit', userType: 'occupant' }))).toEqual(
      fields(
        `${place} ${period} id_proof_doc[0]=${png} id_proof_doc[1]=${pdf} id_contract_doc[0]=${pdf}`,
        'name1=Nora id_nationalityowner=3 nation1=3 nation_tenant=3 email1=n@a.ae contact1=+1 occupation1=Other',
        'access_type=API id_service_category=43 adultCount=0 childCount=0 seniorCount=0',
        'id_user=9 loginhistory_id=55 user_type=occupant',
      ),
    )
  })

  // The unit is nested in the input but spread over three fields in the body, and the occupation
  // that comes along with Nora is dropped.
  test('an owner', () => {
    const owner = { ...nora, unit, pobox: '44', idNumber: 'P1', city: 'Oslo', agreementDate: '2020-01-02' }
    expect(written(enrolmentBody({ ...owner, titleDeed: paper, emiratesId: photo }))).toEqual(
      fields(
        'id_community_owner=12 id_precinct_owner=121 id_unit_owner=1214 ownerEmail=n@a.ae owner_phone=+1',
        'pobox=44 ownerName=Nora emirates_pass_id=P1 owner_city_country=Oslo is_app=1',
        `passpostemirates_id=${png} titledeed=${pdf} sales_startdate=2020-01-02`,
        'id_nationalityowner=3 owner=owner access_type=API',
      ),
    )
  })
})

// An object is what the user is told, false means that the answer yields no such result. What
// counts differs by mode: an inner fail outweighs an outer success when moving in, a move within
// the community needs the boolean true and not the text, and a further unit succeeds without any
// inner status but not with an outer fail.
test.each<[Sender['mode'], object, object | false]>([
  ['register', { data: { status: 'success', msg: 'Thanks' } }, { title: 'Success', message: 'Thanks' }],
  [
    'register',
    { data: { status: 'fail', msg: 'Known' } },
    { icon: 'info', title: 'Warning', message: 'Known' },
  ],
  ['register', { data: { status: 'pending' } }, false],
  ['moveIn', { status: 'success', message: 'Thanks', data: {} }, { title: 'Success', message: 'Thanks' }],
  ['moveIn', { status: 'success', data: { status: 'fail' } }, false],
  ['within', { data: { status: true } }, { title: 'Success', message: 'Request Success' }],
  ['within', { data: { status: 'true' } }, false],
  ['addUnit', { data: {} }, { title: 'Success' }],
  ['addUnit', { status: 'fail', data: { msg: 'No' } }, false],
])('%s answered with %j tells %j', (mode, reply, result) => {
  expect(endingOf(complete, { ...newcomer, mode }).resultOf({ ...reply })).toEqual(result)
})

// Each row lays its changes over the complete draft and over the newcomer, so the mode is register
// unless the row names another. An empty list means that nothing keeps the user from going on.
test.each<[string, Partial<Draft>, Partial<Situation>, string[]]>([
  ['a registration needs no day', { wantsMoveIn: true }, {}, []],
  ['nor a representative', {}, { userType: 'representative' }, []],
  ['a day needs its slot', { moveIn: { day: moveIn.day } }, {}, ['occupancy']],
  ['a tenancy needs its contract', { contracts: [] }, {}, ['occupancy']],
  ['nothing yet', emptyDraft, {}, ['people', 'resident', 'emergency', 'occupancy']],
  ['nothing yet for a further unit', emptyDraft, { mode: 'addUnit' }, ['resident', 'occupancy']],
  ['signed in, the day is needed', {}, { mode: 'moveIn' }, ['occupancy']],
  ['but no tenancy', { moveIn, endDate: '', proofs: [], contracts: [] }, { mode: 'moveIn' }, []],
  ['a managed unit is inspected', { moveIn }, { mode: 'moveIn', isManaged: true }, ['occupancy']],
  ['an owner shows an ID', { moveIn, proofs: [] }, { mode: 'moveIn', isOwner: true }, ['occupancy']],
  ['a tenant in Dubai the contract', { moveIn }, { mode: 'moveIn', needsContract: true }, ['documents']],
  ['within the community a day is free', {}, { mode: 'within' }, []],
  ['unless it was wished for', { wantsMoveIn: true }, { mode: 'within' }, ['moveIn']],
  ['or the user has one unit', {}, { mode: 'within', hasOneUnit: true }, ['moveIn']],
])('what is missing: %s', (_, news, situation, missing) => {
  const sections = sectionsOf({ ...complete, ...news }, { ...newcomer, ...situation })
  // Only the ids of missing sections are compared, in their order; a section that is not there at
  // all looks the same as one that is filled in.
  expect(sections.filter(({ isMissing }) => isMissing).map(({ id }) => id)).toEqual(missing)
})

// Adults are named even at 0, the other groups only from 1 on, and the plural starts at 2: 0, 2,
// 0, 1 gives "0 Adult, 2 Children, 1 Person of Determination".
test.each([
  [[1, 0, 0, 0], '1 Adult'],
  [[0, 2, 0, 1], '0 Adult, 2 Children, 1 Person of Determination'],
  [[2, 1, 2, 2], '2 Adults, 1 Child, 2 Seniors, 2 People of Determination'],
])('a household of %j', ([adult = 0, children = 0, senior = 0, determination = 0], title) => {
  expect(peopleTitle({ adult, children, senior, determination })).toBe(title)
})

describe('days', () => {
  // Both ends belong to the period: a move on 2024-06-10 survives a tenancy of just that day, but
  // not one that starts on the 11th or ends on the 9th. A start after the end empties the end and
  // drops the move.
  test.each([
    ['2024-06-10', '2024-06-10', '2024-06-10', moveIn],
    ['2024-06-11', '2024-08-31', '2024-08-31', null],
    ['2024-06-01', '2024-06-09', '2024-06-09', null],
    ['2024-09-01', '2024-08-31', '', null],
  ])('a tenancy from %s to %s ends on "%s" and leaves the move %j', (startDate, end, endDate, left) => {
    expect(withPeriod({ ...complete, moveIn }, startDate, end)).toEqual({ startDate, endDate, moveIn: left })
  })

  test('another unit takes both slots away, the same one neither', () => {
    const draft = { ...complete, moveIn, inspection: moveIn }
    expect(withUnit(draft, { ...unit, id_unit: 1 })).toMatchObject({ moveIn: null, inspection: null })
    // withUnit returns only changes, so they are laid over the draft first; an untouched moveIn
    // need not be among them.
    expect({ ...draft, ...withUnit(draft, { ...unit, id_unit: '1214' }) }).toMatchObject({ moveIn })
  })

  // Today is 2024-02-29, where a year is easily miscounted: both limits, 2023-03-01 and
  // 2025-02-28, lie 365 days away. Today is the first of the days left, so 3 ends on 2024-03-02
  // and -2 on 2024-02-26, while 0 still offers today. The earliest move is today, a later start of
  // the tenancy, or the day of the inspection.
  test.each<[Sender['mode'], Partial<Draft>, number | undefined, object]>([
    ['register', {}, undefined, { start: { minDate: '2023-03-01' }, end: { maxDate: '2025-02-28' } }],
    ['register', { startDate: '2024-01-01' }, undefined, { moveIn: { minDate: '2024-02-29' } }],
    ['register', complete, undefined, { moveIn: { minDate: '2024-06-01', maxDate: '2024-08-31' } }],
    ['within', {}, undefined, { start: { minDate: '2024-02-29' }, end: { maxDate: undefined } }],
    ['moveIn', {}, 3, { inspection: { maxDate: '2024-03-02' }, moveIn: { maxDate: '2024-03-02' } }],
    ['moveIn', {}, 0, { moveIn: { minDate: '2024-02-29', maxDate: '2024-02-29' } }],
    ['moveIn', {}, -2, { inspection: { maxDate: '2024-02-29' }, moveIn: { maxDate: '2024-02-26' } }],
    ['moveIn', { inspection: { day: '2024-03-05' } }, 9, { moveIn: { minDate: '2024-03-05' } }],
  ])('offered on a leap day (case %#)', (mode, news, daysLeft, days) => {
    expect(daysOf({ ...emptyDraft, ...news }, mode, '2024-02-29', daysLeft)).toMatchObject(days)
  })
})

describe('slots', () => {
  test('are written as each call wants them back', () => {
    const times = { slot_from: '09:30:00', slot_end: '10:00:00', id_lift_schedule: 5, id_ins_schedule: 7 }
    // Three entries must become two slots, because toMatchObject also compares the length of
    // arrays: the null is dropped. A slot counts as booked as soon as booked_schedules is there,
    // even as 0.
    const answer = [times, { ...times, booked_schedules: 0 }, null]
    expect(read(LiftSlots, answer)).toMatchObject([
      { id: 5, value: '09:30_10:00', label: '09:30 - 10:00', isBooked: false },
      { isBooked: true },
    ])
    expect(read(InspectionSlots, answer)[0]).toMatchObject({ id: 7, value: '09:30_7_10:00' })
    // The ids run on from 19 by index, so index 14 has id 33. Slots end a minute before the next
    // begins, except the last, which ends at 18:00 sharp.
    expect([0, 1, 14, 15].map((i) => `${fixedSlots[i]?.id} ${fixedSlots[i]?.value}`)).toEqual([
      '19 10:00 - 10:29',
      '20 10:30 - 10:59',
      '33 17:00 - 17:29',
      '34 17:30 - 18:00',
    ])
  })

  // The start decides, in either way of writing a slot: 10:00 is the first that passes, and 18:00
  // is already too late. "N", the value without a time, passes.
  test.each([
    ['09:59_11:00', false],
    ['10:00_12:00', true],
    ['17:30 - 18:00', true],
    ['18:00_20:00', false],
    ['N', true],
  ])('%s may be moved in: %s', (value, isFine) => {
    expect(isInMovingHours({ ...slot, value })).toBe(isFine)
  })
})

// The letters between the first and the last before the @ are hidden, four of them in "mariam";
// "ma" and "m" have none between and stay readable. An inactive owner yields an empty text.
test.each([
  ['mariam@a.ae', 'Y', 'm****m@a.ae'],
  ['ma@a.ae', 'Y', 'ma@a.ae'],
  ['m@a.ae', 'Y', 'm@a.ae'],
  ['mariam@a.ae', 'N', ''],
])('the registered owner %s, active %s, is shown as "%s"', (email, is_active, shown) => {
  expect(read(RegisteredOwner, { is_owner: 'Y', primary_owner: 'Y', is_active, email })).toBe(shown)
})
