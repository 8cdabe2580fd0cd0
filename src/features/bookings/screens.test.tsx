/*
 * Plays the booking screens as a resident would and checks both what is shown and which bodies
 * reach the back end. A test queues replies by path, lets `open` sign somebody in and navigate,
 * then presses and types by visible text or label. All tests share one back end connection, and a
 * queued reply serves the next request to its path, so it must be queued before the step that asks
 * and after earlier requests to that path. Waits on `backEnd.sent` keep that order.
 */
import { AppState } from 'react-native'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { dayjs } from '@/core/dates'
import type { RouteName } from '@/core/routes'
import { pickFile } from '@/platform/pickFile'
import { askWallet } from '@/platform/wallet'
import { connectBackEnd, lookAway, renderScreens, signInAs } from '@/testing/inApp'
import { pickedFile } from '@/testing/pickedFile'
import { getLayers } from '@/ui/layers/layers'
import { go, navigationRef } from '@/ui/navigation/go'
import AmenityDetails from './amenity/AmenityDetails'
import { dayInDubai } from './amenity/amenity'
import ClassDetails from './classes/ClassDetails'
import MyBookings from './mine/MyBookings'
import RenewalStorage from './storage/RenewalStorage'
import StorageDetails from './storage/StorageDetails'

// Gestures need a phone.
jest.mock('@/ui/filter/UnitFilter', () => ({ UnitFilter: () => null }))

// Without a factory the mock gives undefined, so a test that uploads must first say which file is
// picked.
jest.mock('@/platform/pickFile')
// The wallet is fixed to `apple`, whatever machine runs the tests, and `askWallet` gives nothing
// until a test queues its answer.
jest.mock('@/platform/wallet', () => ({ wallet: 'apple', askWallet: jest.fn() }))

const backEnd = connectBackEnd()
const press = async (text: string) => fireEvent.press(await screen.findByText(text))
/**
 * The status here is the one inside the body, as the server words it. Replies that need a `msg`
 * beside `data`, a delay or a dropped connection go through `backEnd.faults.next` directly.
 */
const answer = (path: string, data: unknown, status = 'success') =>
  backEnd.faults.next(path, { body: { status, data } })
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text)

/**
 * Waits for the words to appear, closes their pop-up and waits until they are gone, so that the
 * next step does not meet a pop-up that is still closing.
 */
async function dismiss(words: string) {
  await screen.findByText(words)
  // More than one Close button may be on screen, and the last in the tree is taken as that of the
  // pop-up in front.
  await fireEvent.press(screen.getAllByRole('button', { name: 'Close' }).at(-1)!)
  await waitFor(() => expect(screen.queryByText(words)).toBeNull())
}

async function open(resident: string, name: RouteName, params: object) {
  await signInAs(resident)
  await renderScreens({
    MainTabRoute: () => null,
    Inbox: () => null,
    MyBookings,
    AmenityDetails,
    ClassDetails,
    RenewalStorage,
    StorageDetails,
  })
  await act(async () => go(name, params))
}

test('a trial of a paid class is booked for its applicant, and nothing is paid', async () => {
  // The package id is the text '1' in one list and the number 1 in the other. They must still be
  // matched, or the booking would lack schedule '9'.
  answer('classdetails', {
    id_programs: '7',
    trial: 'Y',
    packages: [{ id_programs_package: '1', package_name: 'Gold', fees: '300.00' }],
    coursePackageSchedules: { 0: { id_package: 1, id_program_schedule: '9', day: '1' } },
  })
  // The answer carries transaction 74 although a trial costs nothing. With a due of 0,
  // `useCheckout` ends the order as taken before it looks at that id, so no payment opens.
  answer('bkclass', { status: 'success', msg: 'See you there', data: { payment_trans_id: 74 } })
  await open('Daniel', 'ClassDetails', { id: 7 })
  await press('Gold')
  await type('Number of Applicants', '1')
  await press('Applicant Detail 1')
  await type('Applicant Name', 'Anna')
  await type('Applicant Age', '9')
  await fireEvent.press(screen.getByRole('combobox', { name: 'Gender' }))
  await press('Female')
  await press('Submit')
  // There is one seat: a slip of the finger costs no applicant.
  await type('Number of Applicants', '14')
  expect(screen.getByLabelText('Number of Applicants')).toHaveDisplayValue('1')
  await press('Trial Book')
  await screen.findByText('Accept Terms')
  expect(screen.queryByText('Terms & Conditions')).toBeNull()
  await press('I AGREE')
  await dismiss('See you there')
  // The fees go out as '0' although Gold costs 300.00, and the names travel as a list under a key
  // that ends in brackets. `toMatchObject` leaves the other fields open but still demands exactly
  // one request.
  expect(backEnd.sent('bkclass')).toMatchObject([
    { id_unit: '1212', 'applicant_name[]': ['Anna'], trial_book: 'Y', fees: '0', id_schedule: '9' },
  ])
  expect(navigationRef.getCurrentRoute()?.name).toBe('MyBookings')
})

test('a count that cannot be rented leaves the names of the pieces alone', async () => {
  await open('Daniel', 'ClassDetails', { id: 503 })
  await type('Number of Week(s)', '2')
  // 101 is more than can be rented. It must be turned away without putting up a complaint about
  // empty fields for the pieces.
  await type('Number of Equipment', '101')
  expect(screen.queryByText('This field is required')).toBeNull()
  await type('Number of Equipment', '1')
  await type('Item Name 1', 'Red kayak')
  // Both slips come while one piece is already named: 101 is too many and `1.` is no whole number.
  // If either were taken as a new count, the name field could be rebuilt and lose its text.
  for (const slip of ['101', '1.']) await type('Number of Equipment', slip)
  screen.getByDisplayValue('Red kayak')
  // The total still stands for two weeks and one piece, so the slips did not reach the sum either.
  expect(screen.getByLabelText('Total Amount(AED)')).toHaveDisplayValue('100')
})

test('a class is moved to a day that the server wrote in words', async () => {
  answer('mybookingreqlist', [{ request_id: 31, id_service_category: 21 }])
  // The schedule's day 2 is looked up as key 2 of `current_week_days`, which gives its date, here
  // in words.
  const schedules = [{ id_program_schedule: '9', day: 2, start_time: '17:00', end_time: '18:00' }]
  backEnd.faults.next('rescheduleDetails', {
    body: { status: 1, data: { schedules, current_week_days: { 2: '5 Jan 2027' } } },
  })
  backEnd.faults.next('rescheduleClass', { body: { status: 'success', msg: 'Moved' } })
  await open('Mariam', 'MyBookings', {})
  await press('Reschedule')
  await press('5 Jan 2027 From 17:00 to 18:00')
  await press('Reshedule')
  await dismiss('Moved')
  // The date shown as '5 Jan 2027' has to be sent as '2027-01-05', and `id_enroll` is the
  // `request_id` 31 of the listed booking.
  expect(backEnd.sent('rescheduleClass')).toEqual([
    { id_enroll: 31, id_schedule: '9', class_start_date: '2027-01-05' },
  ])
})

test('a wallet pays the payable amount of a storage unit, not its rent', async () => {
  // The calendar labels its days in this form, so the test can press today by its label.
  const today = dayjs().format('dddd, D MMMM YYYY')
  // The three amounts differ so that a mix-up shows: 1050 is the rent, 1550 the amount before the
  // discount and 1445 what is left to pay.
  answer('chckstramt', { rent_amount: '1050.00', pay_amount: '1550.00', discount_aft_amt: '1445.00' })
  backEnd.faults.next('/strbk', {
    body: { status: 'success', msg: 'Stored', data: { payment_trans_id: 76 } },
  })
  answer('getPaymentMid', { payment_geteway_type: 'ADCB', apple_pay: 'Y', account_mid: 7 })
  answer('apiPayments', {})
  jest.mocked(askWallet).mockResolvedValueOnce({ text: '{}', complete: jest.fn() })
  await open('Mariam', 'StorageDetails', { id_community_storage: 651 })
  await type('Months', '3')
  await screen.findByText('AED 1,445.00')
  await fireEvent.press(screen.getByLabelText('Expected Move In To Storage'))
  await fireEvent.press(await screen.findByLabelText(today))
  await type('Purpose of use', 'Bicycles')
  await fireEvent.press(screen.getByRole('checkbox'))
  await press('Pay & Book')
  await press('I AGREE')
  await fireEvent.press(await screen.findByRole('button', { name: 'Apple Pay' }))
  await dismiss('Stored')
  // The booking sends the amount as the server wrote it, '1445.00', while the payment sends the
  // number 1445. Both must come from the discounted amount.
  expect(backEnd.sent('/strbk')).toMatchObject([{ months: '3', payAmount: '1445.00' }])
  expect(backEnd.sent('apiPayments')).toMatchObject([{ trans_id: 76, payable_amount: 1445 }])
})

test('a storage contract is ended with the account for its deposit and a bare copy of the ID', async () => {
  // The state in which a contract offers its termination: it may be ended, and it has not been
  // renewed.
  const mayEnd = { has_terminate: 'Y', is_renewed: 'N', availablity_status: '2' }
  answer('strbkdetail', { booking_details: { id_storage_booking: 88, service_req_num: 'SR-1', ...mayEnd } })
  backEnd.faults.next('strtermination', { body: { status: 'success', msg: 'Ended' } })
  // The second value is the file's content, and the request below must carry exactly this text,
  // with nothing put before it.
  jest.mocked(pickFile).mockResolvedValueOnce(pickedFile('id.pdf', 'QQ=='))
  await open('Mariam', 'MyBookings', { request_id: 8301, community: 12, service_req_category: 3 })
  await press('Terminate Contract')
  await type('IBAN Number', 'AE070331')
  await type('Bank Account Holder Name', 'Mariam')
  await type('Bank Account Number', '12345678')
  await type('Bank Name', 'Pearl Bank')
  await type('Swift Code', 'PRLBAEAD')
  await type('Reason', 'Moving')
  await press('UPLOAD FILE')
  await press('Upload a File')
  await screen.findByText('id.pdf')
  await press('Submit')
  await dismiss('Ended')
  // `toEqual` makes this the whole body: one field too many fails the test. The ids go out as
  // text, 88 as '88', and the move-out day is today, written with the month first.
  expect(backEnd.sent('strtermination')).toEqual([
    {
      id_storage_booking: '88',
      comments: 'Moving',
      id_user_type: '1',
      id_user: '1001',
      move_out_date: dayjs().format('MMMM D, YYYY'),
      iban_number: 'AE070331',
      bank_account_number: '12345678',
      bank_name: 'Pearl Bank',
      swift_code: 'PRLBAEAD',
      bank_account_holder_name: 'Mariam',
      emirateid_filename: 'QQ==',
      service_req_num: 'SR-1',
    },
  ])
})

test('a begun termination stays in front while its contract is read anew, and is not sent meanwhile', async () => {
  await open('Mariam', 'MyBookings', { request_id: 8302, community: 12, service_req_category: 3 })
  await press('Terminate Contract')
  await type('IBAN Number', 'AE0703312345')
  // Queued before the app is left, so that it is the reading on the way back that fails.
  backEnd.faults.next('/strbkdetail', { drop: true })
  await lookAway()
  await screen.findByText('Try again')
  // The termination form is still open, but it may not be sent while the contract behind it could
  // be out of date.
  expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled()
  await press('Try again')
  await waitFor(() => expect(screen.getByRole('button', { name: 'Submit' })).toBeEnabled())
  // The typed number is still there, so the form stayed mounted through the failed reading and the
  // second one.
  screen.getByDisplayValue('AE0703312345')
})

test('a notification opens its own kind only, also when the comments fail', async () => {
  // The comments are an extra: their failure must not keep the booking itself from being shown.
  backEnd.faults.next('getcoursecomments', { status: 500 })
  await open('Mariam', 'MyBookings', {
    request_id: 8202,
    community: 12,
    service_req_category: '21',
    fromNotification: true,
  })
  await screen.findByText('Monthly - 300.00 AED')
  // Category 21 is a class booking, here given as text. The bodies sent to the two other detail
  // calls are joined, so a single request to either of them fails the test.
  expect([...backEnd.sent('mybookingreqdetails'), ...backEnd.sent('strbkdetail')]).toEqual([])
})

test('the list is asked for again when the app comes back to the front', async () => {
  await open('Mariam', 'MyBookings', {})
  await screen.findByText('My Bookings')
  // Takes the handler that was registered last with the mocked `AppState`; calling it with
  // 'active' plays the return to the front.
  const [, tell] = jest.mocked(AppState.addEventListener).mock.calls.at(-1)!
  // The null row must be passed over without breaking the list, and a request number of 0 is shown
  // as `#NA`.
  answer('mybookingreqlist', [null, { request_id: 1, request_number: 0, id_service_category: 20 }])
  await act(async () => tell('active'))
  await screen.findByText('#NA')
})

test('the same kind, chosen again, is asked for again', async () => {
  await open('Mariam', 'MyBookings', {})
  // The second round changes nothing in the filter, so a list that is asked for only when its kind
  // changes would stay silent.
  for (let time = 0; time < 2; time += 1) {
    await fireEvent.press(await screen.findByRole('button', { name: 'Filter' }))
    await fireEvent.press(await screen.findByRole('radio', { name: 'Class booking' }))
    await press('Done')
  }
  // 0 is the first list, without a filter, and each press of Done adds one request for kind 21.
  await waitFor(() =>
    expect(backEnd.sent('mybookingreqlist').map((body) => body.id_service_type)).toEqual([0, 21, 21]),
  )
})

test('a storage contract that has no number yet shows none', async () => {
  answer('strbkdetail', { booking_details: { storage_name: 'Cage 7', contract_number: 0 } })
  await open('Mariam', 'MyBookings', { request_id: 8301, community: 12, service_req_category: 3 })
  // Waiting for the name proves that the contract is on screen; before that, the absence of a 0
  // would mean nothing. The search matches whole texts only, so other zeros do not disturb it.
  await screen.findByText('Cage 7')
  expect(screen.queryByText('0')).toBeNull()
})

test('a refusal makes no favourite', async () => {
  answer('getClassFavorite', [], 'fail')
  await open('Mariam', 'ClassDetails', { id: 501, communityId: 12 })
  await fireEvent.press(await screen.findByText('Monthly'))
  // The refused question must have gone out before the heart is pressed, or the press would not
  // test how the refusal was read.
  await waitFor(() => expect(backEnd.sent('getClassFavorite')).toHaveLength(1))
  await fireEvent.press(screen.getByLabelText('Favourite'))
  // Status 1 asks to add the favourite. Had the refusal been taken for a yes, this press would
  // have meant the opposite.
  await waitFor(() => expect(backEnd.sent('addClassFavorite')).toMatchObject([{ status: 1 }]))
})

test('an amenity is booked once, however often it is pressed, and a wallet pays the price of its day', async () => {
  // The amenity counts its days in Dubai, so the test takes its day from there too. Near midnight,
  // the machine's own date could be another one.
  const today = dayjs(dayInDubai())
  // The prices of the week are keyed from 1 for Sunday, while `day()` counts from 0: a Wednesday
  // is 3 and has key 4. The price 157.50 differs from the general 100.00 to show which one is
  // used.
  answer('amenitydetails', {
    ...{ id_community_asset: 602, is_paid: 'Y', amount: '100.00', max_members: 9, max_members_unit: 0 },
    ...{ is_bookable: 'Y', is_active: 'Y', week_amount: { [today.day() + 1]: ['157.50', 9] } },
  })
  // A day with nothing to say about it is no failure.
  answer('gtamtybkslot', [])
  await open('Mariam', 'AmenityDetails', { id: 602, communityId: 27 })
  await type('Number of Attendees', '2')
  // The empty answer must be used up by the first request, so that the slots queued next go to the
  // chosen date.
  await waitFor(() => expect(backEnd.sent('gtamtybkslot')).toHaveLength(1))
  answer('gtamtybkslot', {
    event_slots: { 4: { id_asset_time_slot: 4, slot_start: '18:00', slot_end: '19:00' } },
  })
  await fireEvent.press(screen.getByLabelText('Check In Date'))
  await fireEvent.press(await screen.findByLabelText(today.format('dddd, D MMMM YYYY')))
  // The field is busy while slots are loading, and opening it before then would find no choice.
  await fireEvent.press(await screen.findByRole('combobox', { name: 'Time Slot', busy: false }))
  await press('06:00 PM - 07:00 PM')
  screen.getByText(`${today.format('dddd')} - AED 157.50`)
  expect(screen.queryByText('Error')).toBeNull()

  answer('/bkamty', { status: 'success', msg: 'Yours', data: { payment_trans_id: 77 } })
  answer('getPaymentMid', { payment_geteway_type: 'ADCB', apple_pay: 'Y', account_mid: 7 })
  answer('apiPayments', {})
  jest.mocked(askWallet).mockResolvedValueOnce({ text: '{}', complete: jest.fn() })
  const button = screen.getByText('Pay & Book')
  // Both presses come before any pop-up is answered. `useOneAtATime` has to drop the second, or a
  // second pair of notice and terms would wait behind the first.
  await fireEvent.press(button)
  await fireEvent.press(button)
  await press('OK')
  await press('I AGREE')
  await fireEvent.press(await screen.findByRole('button', { name: 'Apple Pay' }))
  await screen.findByText('Yours')
  // The unit is read from the booking's own body and expected again in the payment, so the two
  // must agree, whichever unit was chosen.
  const [{ id_unit, asset_amount }] = backEnd.sent('/bkamty') as [Record<string, unknown>]
  expect(asset_amount).toBe('157.50')
  expect(backEnd.sent('apiPayments')).toMatchObject([
    { id_unit, id_community: '27', trans_id: 77, payable_amount: 157.5 },
  ])
  // The filled form is gone from the stack, so going back from the list leads to the tabs and not
  // to a second booking.
  expect(navigationRef.getRootState()!.routes.map(({ name }) => name)).toEqual(['MainTabRoute', 'MyBookings'])
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  // With the result closed no layer may remain. Terms left over from the second press would be
  // found here.
  await waitFor(() => expect(getLayers()).toEqual([]))
})

test('a slot that somebody else has just taken is offered no more', async () => {
  const [six, seven] = [18, 19].map((hour) => ({
    id_asset_time_slot: hour,
    slot_start: `${hour}:00`,
    slot_end: `${hour}:45`,
  }))
  await open('Mariam', 'AmenityDetails', { id: 603, communityId: 12 })
  await type('Number of Attendees', '2')
  // Lets the request made before any date is chosen pass, so that the two answers below are kept
  // for the date and for the time after the refusal.
  await waitFor(() => expect(backEnd.sent('gtamtybkslot')).toHaveLength(1))
  // The first answer offers both slots, and the second, asked for after the refusal, only the
  // later one.
  answer('gtamtybkslot', { event_slots: [six, seven] })
  answer('gtamtybkslot', { event_slots: [seven] })
  answer('/bkamty', { status: 'fail', msg: 'Slot already booked!' })
  await fireEvent.press(screen.getByLabelText('Check In Date'))
  await fireEvent.press(await screen.findByLabelText(dayjs(dayInDubai()).format('dddd, D MMMM YYYY')))
  await fireEvent.press(await screen.findByRole('combobox', { name: 'Time Slot', busy: false }))
  for (const words of ['06:00 PM - 06:45 PM', 'Pay & Book', 'OK', 'I AGREE']) await press(words)
  await dismiss('Slot already booked!')
  // The slot that was refused is also no longer chosen, so the resident has to pick anew.
  await screen.findByText('Please Select Time Slot')
  await fireEvent.press(await screen.findByRole('combobox', { name: 'Time Slot', busy: false }))
  // The later slot is awaited first, so that the earlier one is missed in a loaded list and not in
  // an empty one.
  await screen.findByText('07:00 PM - 07:45 PM')
  expect(screen.queryByText('06:00 PM - 06:45 PM')).toBeNull()
})

// The first statement is a refusal that still carries zeros, the second a success whose `data` is
// an empty list. Neither may be read as a price of nothing.
test.each([
  [{ status: 'fail', msg: 'Too late', data: { rent_amount: 0, pay_amount: 0 } }, 'Too late'],
  [
    { status: 'success', message: 'Data found', data: [] },
    'The amount for this period could not be worked out.',
  ],
])('the statement %j gives nothing to pay', async (body, words) => {
  await open('Mariam', 'StorageDetails', { id_community_storage: 651 })
  backEnd.faults.next('chckstramt', { body })
  await type('Months', '3')
  await screen.findByText(words)
  expect(screen.queryByText('AED 0.00')).toBeNull()
})

test('the move-in day outlasts a change of the months; outside the contract it is refused with its reason', async () => {
  await open('Mariam', 'StorageDetails', { id_community_storage: 651 })
  await type('Months', '6')
  // The fifteenth, four months on, lies within six months from today and beyond three. From 31
  // January it is 15 May, while three months end in April.
  const day = dayjs().add(4, 'month').date(15)
  const next = Array.from({ length: 4 }, () => 'Next month')
  for (const name of ['Expected Move In To Storage', ...next, day.format('dddd, D MMMM YYYY')])
    await fireEvent.press(await screen.findByLabelText(name))
  // The field passes through empty on its way to 3, and the chosen day has to outlast that as
  // well.
  await type('Months', '')
  await type('Months', '3')
  await screen.findByText('This day lies outside the contract')
  await type('Months', '6')
  expect(screen.queryByText('This day lies outside the contract')).toBeNull()
  screen.getByText(day.format('D MMMM, YYYY'))
})

test('amounts go with the months that they were for, and a tenant books no longer than the tenancy', async () => {
  await open('Omar', 'StorageDetails', { id_community_storage: 651 })
  await type('Months', '3')
  await screen.findByText('AED 1,130.00')
  // The reply for 4 months is held back, which gives time to see that the amount for 3 has already
  // gone.
  backEnd.faults.next('chckstramt', { delay: 300 })
  await type('Months', '4')
  expect(screen.queryByText('AED 1,130.00')).toBeNull()
  // Typed without waiting for the slow reply, so the amount for 12 months must win whatever comes
  // in late for 4.
  await type('Months', '12')
  await screen.findByText('AED 3,020.00')
  screen.getByText('Tenacy has been expired Please enter month less than 12')
})

// The first reply refuses but carries a transaction id, which must not lead on to a payment. The
// second says yes without an id while something is due, so there is nothing to pay with and the
// `unpaid` words appear. The third never arrives.
test.each([
  [{ body: { status: 'fail', msg: 'Not this month', data: { payment_trans_id: 'PT-1' } } }, 'Not this month'],
  [{ body: { status: 'success', msg: 'Renewed', data: {} } }, 'Failed !'],
  [{ drop: true }, 'Please check your internet connection and try again.'],
])('a renewal that ends in %j says so and keeps the form', async (fault, words) => {
  await open('Mariam', 'RenewalStorage', {
    id_community_storage: 654,
    id_storage_booking: 8301,
    id_unit: 1213,
  })
  await press('Short Term')
  await type('Purpose Of Use', 'Bicycles')
  await fireEvent.press(screen.getByRole('checkbox'))
  // The button waits for the statement and the tenancy's end, both of which are loaded after the
  // form appears.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Pay & Book' })).toBeEnabled())
  backEnd.faults.next('/rnwlstrbk', fault)
  await press('Pay & Book')
  await press('I AGREE')
  await screen.findByText(words)
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  // An order that is not settled makes `book` return before it leaves for the list, so the form
  // keeps its place and its text.
  expect(navigationRef.getCurrentRoute()?.name).toBe('RenewalStorage')
  screen.getByDisplayValue('Bicycles')
})

test('a renewal ends on its first day until a period is chosen, and a refused period can be asked about again', async () => {
  // The running contract ends on 31 January 2031, so the renewal starts on 1 February. That day
  // stands in the end field while no period is chosen.
  answer('rnwlstrbkdetail', {
    storage: { is_active: 'Y' },
    renewal_storage: 1,
    booked_status: [{ check_out: '2031-01-31 00:00:00' }],
  })
  await open('Mariam', 'RenewalStorage', { id_community_storage: 654, id_storage_booking: 8301 })
  await screen.findByText('1 February, 2031')
  // The two answers serve the two presses of Short Term below: first a refusal, then an amount.
  backEnd.faults.next('chckstramt', { body: { status: 'fail', msg: 'Try later' } })
  answer('chckstramt', { rent_amount: 9, pay_amount: '59.00' })
  await press('Short Term')
  await screen.findByText('Try later')
  // Neither the term nor the day changes with this press, so only the explicit reload in
  // `chooseEnd` can ask again.
  await press('Short Term')
  await screen.findByText('AED 59.00')
})

test('a contract that was renewed on another screen is not paid for again', async () => {
  await open('Mariam', 'RenewalStorage', {
    id_community_storage: 654,
    id_storage_booking: 8301,
    id_unit: 1213,
  })
  await type('Purpose Of Use', 'Bicycles')
  // The reading on return is dropped and the first retry is refused. Through both, the button must
  // stay away while the typed purpose stays.
  backEnd.faults.next('rnwlstrbkdetail', { drop: true })
  backEnd.faults.next('rnwlstrbkdetail', { body: { status: 'fail', msg: 'Busy' } })
  await lookAway()
  await press('Try again')
  expect(screen.queryByText('Pay & Book')).toBeNull()
  screen.getByDisplayValue('Bicycles')
  // Only this answer is a fresh contract, and its `renewal_storage` of 0 puts the message in place
  // of the form.
  answer('rnwlstrbkdetail', { storage: { is_active: 'Y' }, renewal_storage: 0 })
  await press('Try again')
  await screen.findByText('This contract cannot be renewed at the moment.')
})
