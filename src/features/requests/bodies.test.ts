/*
 * Checks, without rendering a form, what the request forms send and how prices and answers are
 * read. The tests hand plain values to the body builders and small helpers, often with the shared
 * unit and user, and compare the result. The shared ids are texts, so a number in an expected body
 * shows that the builder converts it.
 */
import { read } from '@/core/shapes'
import { accessCardBody, PriceList, totalOf } from './AccessPassRequest'
import { deliveryBody, halfHoursOf } from './DeliveryDisposalRequest'
import { guestBody, lastDayFor } from './GuestRegistration'
import { trafficBody } from './NocTrafficPoliceDamageProperty'
import { petBody } from './PetRegistration'
import { mustBePaid, transactionOf } from './transaction'

const unit = { id_property: '1212', id_precinct: '121', id_community: '12', unit_name: 'A-0811' }
const user = { id_user: '1002' }
const file = (img: string) => ({ img, typeOfImg: 'png' })

describe('access cards', () => {
  // The ids 1 and '1' count as the same card, so 'Door again' and its 99 fall out. A null price
  // leaves the title bare and adds nothing: 0.1 + 1000.20 = 1000.3, where `toBe` allows no
  // floating-point remainder.
  const { access_card: types } = read(PriceList, {
    access_card: [
      { id_community_access_card: 1, card_name: 'Door', price: 0.1 },
      { id_community_access_card: '1', card_name: 'Door again', price: 99 },
      { id_community_access_card: 2, card_name: 'Car', price: '1,000.20' },
      { id_community_access_card: 3, card_name: 'Pool', price: null },
    ],
  })!

  test('are offered once each, and summed to the fils', () => {
    expect(types.map(({ title }) => title)).toEqual(['Door (AED 0.1)', 'Car (AED 1,000.20)', 'Pool'])
    expect(totalOf(types)).toBe(1000.3)
  })

  test('are ordered by numbers, their types by texts', () => {
    const oldCards = [{ id: 77, type: '1', title: '' }]
    expect(accessCardBody({ types, reason: '55', oldCards, number: '2', remarks: '' }, unit, user)).toEqual({
      req_type: 'req_access_card',
      id_unit: 1212,
      id_community: 12,
      id_user: 1002,
      id_precinct: 121,
      id_main_category: 55,
      number_of_card: 2,
      comment: '',
      access_card_type: ['1', '2', '3'],
      select_card: [77],
    })
  })
})

// The outer status is 'success' in all three rows; the inner status and the transaction id decide,
// and both are needed.
test.each([
  [{ status: 'success', data: { transaction_id: 5 } }, true],
  [{ status: 'success', msg: 'Saved' }, false],
  [{ status: 'fail', data: { transaction_id: 5 } }, false],
])('to a request that costs something, %j is a yes: %p', (data, isYes) => {
  expect(mustBePaid.accepts!({ status: 'success', data })).toBe(isYes)
})

test('the payment is found in an answer that has no status of its own', () => {
  expect(transactionOf({ status: 'success', data: { data: { transaction_id: 5 } } })).toBe(5)
})

describe('deliveries', () => {
  // 18 half hours fill 09:00 to 18:00, and 46 fill 01:00 to 24:00.
  test.each([
    ['34', 18, '09:00 - 09:30', '17:30 - 18:00'],
    ['12', 46, '01:00 - 01:30', '23:30 - 24:00'],
  ])('in community %s have %i half hours', (id_community, ...expected) => {
    const all = halfHoursOf({ ...unit, id_community })
    expect([all.length, all[0], all.at(-1)]).toEqual(expected)
  })

  // Chosen slots go by their ids with the bit 1, a half hour with the bit 0. The half hour is cut
  // at the hyphen alone, so the spaces around it are part of the expected texts.
  test.each([
    [
      { slots: [9, '4'], halfHour: '' },
      { time_slot_bit: 1, id_lift_booking: [9, '4'] },
    ],
    [
      { slots: [], halfHour: '23:30 - 24:00' },
      { time_slot_bit: 0, start_time: '23:30 ', end_time: ' 24:00' },
    ],
  ])('at %j are sent with %j', (time, sent) => {
    const delivery = {
      name: 'Ali',
      mobile: '+97150',
      type: 'DISPOSAL',
      items: 2,
      date: '2026-06-10',
      description: '',
    }
    expect(deliveryBody({ ...delivery, ...time }, unit, user)).toEqual({
      id_user: 1002,
      id_precinct: 121,
      id_unit: 1212,
      req_type: 'delivery_request',
      move_type: 'DISPOSAL',
      name1: 'Ali',
      contact1: '+97150',
      comments: '',
      disposal_date: '2026-06-10',
      number_of_items: 2,
      ...sent,
    })
  })
})

describe('guests', () => {
  const visit = {
    place: { unit },
    mobile: '+971501112244',
    name: 'Layla',
    email: '',
    type: 'Guest',
    proof: file('ID'),
    firstDay: '2026-06-10',
    arrival: '09:00',
    lastDay: '2026-06-10',
    departure: '24:00',
    frequent: 'Y',
    notes: '',
  }
  const known = { visitor_name: 'Layla', visitor_email: '' }

  // Without a visitor, or with one whose id is '0' and who has no file, the picked proof is sent
  // and no id. The last row has both an id and a file, so the id goes and the proof stays behind.
  test.each([
    [undefined, undefined, 'data:image/png;base64,ID'],
    [{ ...known, id_visitors: '0', file_attachment: '' }, undefined, 'data:image/png;base64,ID'],
    [{ ...known, id_visitors: '801', file_attachment: 'https://x/id.pdf' }, '801', undefined],
  ])('known as %j are sent with the id %p and the proof %p', (visitor, ...expected) => {
    const { id_visitor, attachment } = guestBody(visit, visitor, user)
    expect([id_visitor, attachment]).toEqual(expected)
  })

  // 11 June is kept in community 27 and emptied in 12, while a day before the arrival is emptied
  // in 27 too. Leaving on the day of arrival is kept in 7.
  test.each([
    [27, '2026-06-11', '2026-06-11'],
    [27, '2026-06-09', ''],
    [12, '2026-06-11', ''],
    [7, '2026-06-10', '2026-06-10'],
  ])('who come to community %i on 10 June and leave on %s keep %p', (id_community, lastDay, kept) => {
    expect(lastDayFor({ community: { id_community, reference_number: '' } }, '2026-06-10', lastDay)).toBe(
      kept,
    )
  })
})

test('a pet’s papers go in the server’s order, typed by their content', () => {
  const pet = {
    type: 'cat',
    gender: 'male',
    breed: 'Mau',
    chip: '1',
    name: 'Tom',
    age: '3',
    colour: 'Red',
    weight: '4',
  }
  // `file` calls each of them 'png', yet the expected types differ: they come from how the content
  // begins. `toMatchObject` leaves the pet's other fields unchecked.
  const papers = { photo: file('/9j/P'), records: file('JVBERi0R'), petId: file('iVBORw0KGgoI') }
  expect(petBody({ ...pet, ...papers }, unit, user)).toMatchObject({
    file_attachment: 'data:application/pdf;base64,JVBERi0R',
    file_attachment_2: 'data:image/png;base64,iVBORw0KGgoI',
    file_attachment_3: 'data:image/jpg;base64,/9j/P',
  })
})

test('the papers for the traffic police go bare', () => {
  const damage = {
    licence: file('L'),
    report: file('A'),
    registration: file('V'),
    proof: file('P'),
    comment: 'Gate',
  }
  // `Object.values` follows the order in which the keys are written, so moving a key in
  // `trafficBody` fails here. `...'LAVP'` spreads into four letters, one for each paper.
  expect(Object.values(trafficBody(damage, unit, user))).toEqual([
    '1002',
    121,
    '1212',
    'noc_traffic_police',
    'Gate',
    ...'LAVP',
  ])
})
