/*
 * Checks the rows of each kind of request as values, without drawing the sheet. The helper read
 * wraps a record in an answer under the name that its category expects, reads it with detailsOf
 * and picks the cells under one label. The tables then compare texts, while the last one renders a
 * cell and presses its link to see which address is opened. A new category with another record
 * name needs an entry in recordNames first.
 */
import type { ReactElement } from 'react'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { PRD_BASE_URL } from '@/core/config'
import type { Fields } from '@/core/records'
import * as shapes from '@/core/shapes'
import { openLink } from '@/ui/openLink'
import { detailsOf } from './kinds'

// A press on a link is only recorded here, so the address can be compared and nothing is opened.
jest.mock('@/ui/openLink', () => ({ openLink: jest.fn() }))

/**
 * Where an answer keeps its record, for categories that do not use 'servicesDetails'. Categories 1
 * and 32 share a name because they share a source.
 */
const recordNames: Record<number, string> = {
  0: 'details',
  1: 'services',
  32: 'services',
  43: 'requestor_details',
  55: 'contracts',
}

/** All that the sheet says beside this label. */
function read(category: number, label: string, record: Fields, answer: Fields = {}, isOwner = false) {
  // The record is added last, so it wins over a field of the same name in the answer.
  const data = { ...answer, [recordNames[category] ?? 'servicesDetails']: record }
  const details = shapes.read(detailsOf(category), data)!
  // Rows with other labels are dropped, but a row that has nothing to say stays as null. A hidden
  // value gives [null] and a label that does not exist gives [], so the two cannot be confused.
  return details.rows(details.record, isOwner).flatMap((row) => (row && row[0] === label ? [row[1]] : []))
}

/**
 * The amount is above 0, which the overstay rows need, and the status is 66, which the payment row
 * needs. Cases change one of these at a time.
 */
const late = { amount: '1,500', non_renewal_amount: '250.5', overstay_status: 66, is_paid: 'N' }
/**
 * The choice and the file would do for a receipt, but is_replied is 0, so the row must stay
 * hidden.
 */
const paidByTransfer = { renewal_choice: '1', is_replied: 0, remittance_image: 'transfer.pdf' }
const payDays = 'To pay additional day(s) rent amount, contact to PM admin'

// The pairs of similar cases mark the borders between hiding a row, showing '--' and showing a
// value. For reasons_for_leaving an empty text hides the row while null gives '--'; for
// current_rent 0 gives '0.00' while an empty text or a missing field hides the row. Numbers and
// texts both occur as values, as 57 and '57' do for the status.
test.each<[category: number, label: string, record: Fields, shown: unknown, answer?: Fields]>([
  [1, 'Move-in Date & Time', { confirm_move_in_date: '2024-03-05 14:30:00' }, '5 March, 2024 14:30:00'],
  [1, 'Move-in Date & Time', { confirm_move_in_date: '0000-00-00 00:00:00' }, null],
  [1, 'Community', { reference_number: 'Marina', community_code: 'M1' }, 'Marina'],
  [2, 'Allowed Partial Booking', { partial_booking: '1' }, 'YES'],
  [2, 'Allowed Partial Booking', { partial_booking: 0 }, null],
  [2, 'Reasons For leave', { reasons_for_leaving: '' }, null],
  [2, 'Reasons For leave', { reasons_for_leaving: null }, '--'],
  [2, 'Overstay Amount(AED)', late, '1,500.00'],
  [2, 'Overstay Amount(AED)', { ...late, amount: '0.00' }, null],
  [2, 'Non Renewal Penality', { amount: 1500, non_renewal_amount: '0.00' }, null],
  [2, 'Status', { ...late, overstay_status: '57' }, 'Pending for owner approval'],
  [2, 'Payment Status', { ...late, overstay_status: 57 }, null],
  [2, 'Payment Status', late, 'Not paid'],
  [2, 'Furniture End Date', {}, '12:00:00', { furnitureLift: { end_time: '12:00:00' } }],
  [7, 'Pet Colour', { pet_colour: '{"colour":"Sand","weight":""}' }, 'Sand'],
  [7, 'Pet Weight', { pet_colour: '{"colour":"Sand","weight":""}' }, '--'],
  [7, 'Pet Weight', { pet_colour: 'Sand' }, '--'],
  [9, 'Sub Category', { sub_category: 'Parking', sub_category_name: 'Visitors' }, 'Visitors'],
  [
    10,
    'Visitor Expected Check In Date',
    { visitor_expected_date: '2024-03-05', visitor_expected_time: '14:30:00' },
    '05-Mar-2024 14:30',
  ],
  [10, 'Visitor Expected Check In Date', { visitor_expected_time: '14:30:00' }, '--'],
  [
    10,
    'Visitor Expected Check Out Date and Time',
    { visitor_expected_last_date: '2024-03-05' },
    '5 March, 2024',
  ],
  [26, 'Inspection Date & Time', { inspection_time: '09:00' }, '-- 09:00'],
  [27, 'Unit Rent', {}, '84000 AED', { userDetails: { unit_rent: '84000' } }],
  [27, 'Additional Days', {}, null, { userDetails: { additional_days: '0' } }],
  [27, 'Receipt', {}, 'Paid Online', { userDetails: { is_additionalfee_paid: 'Y' } }],
  [27, 'Wire Transfer Receipt', {}, null, { wire_transfer: paidByTransfer }],
  [32, 'Type of request', { move_type_name: 'DISPOSAL' }, 'Disposal'],
  [32, 'Time Slot for Lift Booking', { start_time: null, lift_time: 'In the morning' }, 'In the morning'],
  [32, 'Time Slot for Lift Booking', { start_time: '10:00:00' }, '10:00:00 - 00:00:00'],
  [32, 'Items Description', { comments: '<p>A sofa&nbsp;bed</p>' }, 'A sofa bed'],
  [33, 'Applied End Date', { domestic_end_date: '2024-03-05' }, '5 March, 2024'],
  [33, 'Attachment 2', { file_attachment_2: '' }, null],
  [41, 'Description', { comment: '<b>Soon</b>' }, '<b>Soon</b>'],
  [43, 'Tenancy', {}, '--', { newUserDocument: [{ file_name: 'passport.pdf' }] }],
  [0, 'Non Renewal Penality', { non_renewal_amount: '0.00' }, null],
  [0, 'Non Renewal Penality', {}, '--'],
  [0, 'Move-out Date and Time', { preferred_date: '2024-03-05' }, 'Mar 5, 2024 --'],
  [55, 'Existing Rent Amount (AED)', { current_rent: 0 }, '0.00'],
  [55, 'Existing Rent Amount (AED)', {}, null],
  [55, 'Existing Rent Amount (AED)', { current_rent: '' }, null],
  [2, 'Overstay', { ...late, additional_days: 3 }, '3 Days'],
  [2, 'Overstay', { ...late, additional_days: null }, null],
  [27, 'Unit Rent', {}, '--', { userDetails: false }],
  [27, 'Additional Days Charge', {}, null, { userDetails: { additional_days: 2 } }],
  [7, 'Pet Colour', { pet_colour: '{"colour":{"r":1}}' }, '--'],
  [4, 'Attachment 1', { file_attachment: 0 }, '--'],
  [4, 'Description', { comment: ['Soon'] }, '--'],
  [32, 'Items Description', { comments: 12 }, '12'],
  [0, 'Tenant Phone', { phone: 501234567 }, '501234567'],
  [43, 'ID Proof', {}, '--', { newUserDocument: [null, { file_name: 'lease.pdf' }] }],
])('category %i says beside "%s", for %j: %s', (category, label, record, shown, answer = {}) => {
  // The list around the value also proves that just one row has this label.
  expect(read(category, label, record, answer)).toEqual([shown])
})

test('a renewal has up to two messages, the last of them about days that nobody has paid for', () => {
  const message = 'It begins in May'
  // The request's own message comes from a fixed row and the one about payment from a row added at
  // the end, so their order is settled. Once the fee is paid, a 'Receipt' row takes the place of
  // the second.
  expect(read(27, 'Message', {}, { userDetails: { message } })).toEqual([message, payDays])
  expect(read(27, 'Message', {}, { userDetails: { message, is_additionalfee_paid: 'Y' } })).toEqual([message])
})

test('an owner is not told who the tenant is', () => {
  const record = { first_name: 'Daniel' }
  expect([32, 26].map((category) => read(category, 'Tenant Name', record))).toEqual([['Daniel'], ['Daniel']])
  // The last argument makes the reader an owner: the rows are still there, but without the name.
  expect([32, 26].map((category) => read(category, 'Tenant Name', record, {}, true))).toEqual([
    [null],
    [null],
  ])
})

/**
 * Bare file names are expected behind this address, while a full address in the answer is opened
 * unchanged, as the LOI case shows.
 */
const stored = `${PRD_BASE_URL}theme/vorn/uploads/srv_req/`
/**
 * Gives file_attachment the file '1.pdf' named 'Paper 1', file_attachment_2 the file '2.pdf' named
 * 'Paper 2', and so on to 4. The number in an opened address thus tells which field a row has
 * read.
 */
const attachments = Object.fromEntries(
  ['', '_2', '_3', '_4'].flatMap((end, i) => [
    [`file_attachment${end}`, `${i + 1}.pdf`],
    [`file_attachment${end}_name`, `Paper ${i + 1}`],
  ]),
)

// The pet rows do not follow the order of the fields: the photo is the third file, the medical
// records the first. In the last case an empty paper comes first and the lease must still be found
// in second place.
test.each<[category: number, label: string, link: string, address: string, answer?: Fields]>([
  [4, 'Attachment 2', 'Paper 2', `${stored}2.pdf`],
  [7, 'Pet Photo', 'View Image', `${stored}3.pdf`],
  [7, 'Medical Records', 'View Image', `${stored}1.pdf`],
  [7, 'Pet ID', 'View Image', `${stored}2.pdf`],
  [8, 'Proof of Payment', 'Paper 4', `${stored}4.pdf`],
  [
    1,
    'ID Proof',
    'passport',
    `${stored}p-1.pdf`,
    { document: [{ document_type: 'proof', original_file_name: 'passport.scan.pdf', file_name: 'p-1.pdf' }] },
  ],
  [
    27,
    'LOI Scan Copy',
    'View LOI',
    'https://files.example.com/loi.pdf',
    { loi: { renewal_choice: 2, loi_image: 'https://files.example.com/loi.pdf' } },
  ],
  [
    43,
    'Tenancy',
    'lease.pdf',
    'http://lease',
    { newUserDocument: [{}, { original_file_name: 'lease.pdf', file_name: 'http://lease' }] },
  ],
])('category %i opens the file of "%s"', async (category, label, link, address, answer = {}) => {
  // These cells hold an element instead of a text, so one can be rendered by itself.
  await render(read(category, label, attachments, answer)[0] as ReactElement)
  await fireEvent.press(screen.getByText(link))
  // Looks at the latest call, so presses from earlier cases do not matter.
  expect(openLink).toHaveBeenLastCalledWith(address)
})
