/*
 * Checks the move-out rules as plain functions, without the form or the server. One unit, user and
 * full set of entries serve the tests, which vary the role, the place, the window or a single
 * entry. Raw slot rows are read once through LiftChoices, and the result feeds both the reading
 * test and the one on the order of furniture and handover.
 */
import { readAnswer } from '@/core/shapes'
import { choicesAfter, LiftChoices, moveOutBody, sectionsOf, sequelOf, type Entries } from './rules'

const unit = { id_property: '1212', id_precinct: '121', id_community: '12', unit_name: 'A-0811' }
const user = { id_user: '1002', id_role: '4', id_user_type: '1' }
const placeIn = (id_community: string | number, owner_type = 'P') => ({
  community: { id_community, owner_type, reference_number: '' },
})
/**
 * The type is pdf, yet the body below must still say PNG, which shows that the file's own type is
 * not used.
 */
const file = (img: string) => ({ img, typeOfImg: 'pdf' })
/**
 * Furniture and handover fall on the same day, with the furniture in slot 58. The test of the
 * choices depends on both.
 */
const entries: Entries = {
  name: 'Daniel',
  contact: '+971529876543',
  reason: 'New job',
  destination: 'Dubai',
  electricity: file('E'),
  cooling: file('C'),
  gas: file('G'),
  furnitureDate: '2026-06-10',
  furnitureTime: '10:00_12:00_58',
  date: '2026-06-10',
  time: '14:00_16:00_59',
  sharesSlot: true,
  noc: file('N'),
  undertakes: true,
}

// Ids come as text and as numbers because both must match. Communities 14 and 38 need no
// clearances, and owner type U lifts both the clearances and the duty to give reasons.
test.each([
  ['3', placeIn(12), 'N', 'reasons reasonsRequired'],
  ['4', placeIn(12), 'N', 'reasons reasonsRequired clearances'],
  [4, placeIn('14'), undefined, 'reasons reasonsRequired'],
  ['4', placeIn(27, 'U'), 'N', 'reasons'],
  ['4', placeIn(12), 'Y', 'isManaged reasonsRequired clearances'],
  [18, placeIn(12), 'Y', 'isManaged reasonsRequired clearances noc'],
  [18, placeIn(38), 'N', 'reasons reasonsRequired'],
])('role %p in %j, managed %p, is asked for: %s', (id_role, place, pm, asked) => {
  const sections = sectionsOf({ ...user, id_role }, place, { days: 9, pm })
  // The names come in the order in which sectionsOf returns its keys, so reordering them there
  // breaks the expected strings.
  expect(Object.entries(sections).flatMap(([name, isOn]) => (isOn ? name : []))).toEqual(asked.split(' '))
})

const choices = readAnswer(LiftChoices, [
  { slot_from: '08:00:00', id_lift_schedule: 57, booked_schedules: '3' },
  { slot_from: '10:00:00', id_lift_schedule: 58, booked_schedules: null },
  { slot_from: '14:30:00', slot_end: '15:00:00', id_lift_schedule: '59' },
  null,
] as never)

test('a turn in the lift lasts two hours from the full hour', () => {
  // The 14:30 slot counts from 14:00 and its stated end is ignored. The null row is dropped, and
  // toEqual passes over a disabled that is undefined.
  expect(choices).toEqual([
    { title: '8:00-10:00', value: '8:00_10:00_57', disabled: 'Booked' },
    { title: '10:00-12:00', value: '10:00_12:00_58' },
    { title: '14:00-16:00', value: '14:00_16:00_59' },
  ])
})

test.each([
  ['from the furniture’s turn on, on its day', {}, 2],
  ['all while the furniture has no turn', { furnitureTime: '' }, 3],
  ['all on a later day', { date: '2026-06-11' }, 3],
])('the handover is offered %s', (_, change, count) => {
  // What is offered is a tail of the list: slot 58 has index 1, which leaves the last two. An
  // empty time is not found, and its -1 is raised to 0.
  expect(choicesAfter(choices, { ...entries, ...change })).toEqual(choices.slice(-count))
})

describe('the body', () => {
  const bodyOf = (id_role: number, pm: string, byLift: boolean) => {
    const window = { days: 9, pm }
    const sections = sectionsOf({ ...user, id_role }, placeIn(12), window)
    return moveOutBody(entries, { unit, window, sections, byLift, furnitureByLift: byLift }, user)
  }

  test('holds every paper as a PNG, and no reasons that were not asked for', () => {
    expect(bodyOf(18, 'Y', true)).toEqual({
      id_precinct: '121',
      id_unit: '1212',
      id_community: '12',
      is_lift: 1,
      manage_pm: 'Y',
      addc_bill: 'data:image/png;base64,E',
      dc_form: 'data:image/png;base64,C',
      gas_form: 'data:image/png;base64,G',
      resident_name: 'Daniel',
      resident_contact_number: '+971529876543',
      move_out_date: '2026-06-10',
      time: '14:00_16:00_59',
      customer1: 'on',
      overstay_payment: 'online',
      id_user_type: '1',
      req_type: 'move_out',
      id_user: '1002',
      reasons_for_leaving: '',
      moving_out_to: '',
      furniture_moveout_date: '2026-06-10',
      furniture_time: '10:00_12:00_58',
      partial_booking: 1,
      noc_document: 'data:image/png;base64,N',
    })
  })

  // Clearance keys are left out altogether, while the NOC stays as an empty string. The entries
  // agree to share, but without a lift that counts as 0.
  test('of an owner without a lift holds no papers and shares nothing', () => {
    const body = bodyOf(3, 'N', false)
    expect(body).toMatchObject({ is_lift: 0, partial_booking: 0, noc_document: '', moving_out_to: 'Dubai' })
    expect(body).not.toHaveProperty('addc_bill')
  })
})

// A transaction id counts only if data is there too, even as an empty string. It then wins over a
// redirect.
test.each([
  [{ payment_trans_id: 7 }, { isRenewal: false }],
  [{ payment_trans_id: 7, data: { value: 'redirect' } }, { transaction_id: 7 }],
  [{ payment_trans_id: 7, data: '' }, { transaction_id: 7 }],
  [{ data: { value: 'redirect' } }, { isRenewal: true }],
  [{ data: [] }, { isRenewal: false }],
])('after the answer %j comes %j', (answer, sequel) => {
  expect(sequelOf(answer)).toEqual(sequel)
})
