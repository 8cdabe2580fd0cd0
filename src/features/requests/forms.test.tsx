/*
 * Drives several request forms as a user does, on rendered screens against the test back end.
 * `open` signs in, chooses the units and shows a form; small helpers press, type and pick dates;
 * `backEnd.faults.next` prepares the answer for a path and so has to come before the step that
 * causes the call. The checks look at the screen, at the bodies that were sent and at the unit
 * selection in the store.
 */
import type { ComponentType } from 'react'
import { Text } from 'react-native'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { store } from '@/core/store'
import { selectUnits } from '@/server/session/choose'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import AccessPassRequest from './AccessPassRequest'
import DeliveryDisposalRequest from './DeliveryDisposalRequest'
import EmailOrMobileUpdateRequest from './EmailOrMobileUpdateRequest'
import GuestRegistration from './GuestRegistration'
import MoveOut from './moveOut/MoveOut'

// Today is Tuesday, 10 March 2026, so the days picked below lie ahead. With `advanceTimers` the
// fake clock moves on with real time, and delayed answers can still arrive.
jest.useFakeTimers({ now: new Date('2026-03-10T12:00'), advanceTimers: true })
// The many awaited steps of a test can need more than Jest's usual five seconds.
jest.setTimeout(60_000)

const backEnd = connectBackEnd()
const submitted = () => backEnd.sent('getallservicerequest')
const chosenUnits = () => store.getState().sessions.filteredData.units?.map(({ unit_name }) => unit_name)

/**
 * Waits for the label, then takes the last match, because words of the form can appear again in a
 * list or dialog that opens later.
 */
const press = async (name: string | RegExp) =>
  fireEvent.press((await screen.findAllByLabelText(name)).at(-1)!)
const tap = async (words: string) => fireEvent.press((await screen.findAllByText(words)).at(-1)!)
/**
 * Does not wait, unlike `press`: the field must be on the screen already.
 */
const type = (label: string, words: string) => fireEvent.changeText(screen.getByLabelText(label), words)
const choose = async (label: string, option: string) => {
  await press(label)
  await tap(option)
}
/**
 * A date field can be disabled while the closed weekdays are being fetched, so the press waits for
 * it. The pattern leaves the weekday open: 'day, 12 March 2026' fits 'Thursday, 12 March 2026'.
 */
const pick = async (field: RegExp, day: number) => {
  await waitFor(() => expect(screen.getByLabelText(field)).toBeEnabled())
  await press(field)
  await press(new RegExp(`day, ${day} March 2026`))
}

/** As Mariam, with all of her three units chosen. */
async function open(Form: ComponentType) {
  await signInAs('Mariam')
  // Comes before the render, so that the form finds the units already chosen. `Rental` is there as
  // the target of a redirect.
  store.dispatch(selectUnits(store.getState().sessions.masterData.units!))
  await renderScreens({ Form, Rental: () => <Text>Rent renewal</Text> })
}

describe('moving out', () => {
  const handover = /^Move out date/

  test('follows the unit picked last, and keeps everything through a refusal', async () => {
    await open(MoveOut)
    await choose('Unit', 'A-1204')
    await pick(handover, 12)
    await choose('Time Slot for Lift Booking', '8:00-10:00')

    // Something is outstanding for the second unit: the form locks the reason and drops the day
    // that was picked for the first one.
    await choose('Unit', 'Villa 14')
    await screen.findByText(/There is an outstanding/)
    await tap('Ok')
    expect(screen.getByLabelText('Reason for Leaving')).toHaveProp('editable', false)
    expect(screen.queryByText('12 March, 2026')).toBeNull()

    await pick(handover, 13)
    await choose('Preferred time', '10:30')
    backEnd.faults.next('getallservicerequest', { body: { status: 'fail', message: 'No' } })
    await press('Submit')
    await tap('I AGREE')
    await screen.findByText(/You have already submitted/)
    await press('Close')

    // The outer answer succeeds, and the inner value sends the user on to `Rental`. No field is
    // filled in again after the refusal, so the last body also shows that the values were kept;
    // the terms, though, are asked again.
    const redirect = { data: { status: 'success', data: { value: 'redirect' } } }
    backEnd.faults.next('getallservicerequest', { body: redirect })
    await press('Submit')
    await tap('I AGREE')
    await screen.findByText('Rent renewal')
    expect(chosenUnits()).toEqual(['Villa 14'])
    expect(submitted().at(-1)).toMatchObject({
      id_unit: '2712',
      id_precinct: '271',
      time: '10:30',
      partial_booking: 0,
    })
  })

  test('offers no day before the closed weekday is known, and keeps none that was chosen without it', async () => {
    await open(MoveOut)
    // The answer takes 20 seconds and is then lost. Until then no day can be picked; after the
    // loss one can, but 'Try again' clears it, as it was chosen without knowing the closed
    // weekday.
    backEnd.faults.next('weeknumberrestrictdatepicker', { delay: 20_000, drop: true })
    await choose('Unit', 'B-0702')
    await screen.findByLabelText('Reason for Leaving')
    expect(screen.getByLabelText(handover)).toBeDisabled()
    await act(() => jest.advanceTimersByTimeAsync(20_000))
    await pick(handover, 13)
    await tap('Try again')
    expect(screen.queryByText('13 March, 2026')).toBeNull()
  })

  test('offers no weekday on which the building is closed', async () => {
    // Weekdays count from Sunday as 0 and may come as number or text: 5 closes Friday, 13 March,
    // and '0' closes Sunday, 15 March.
    const days = [{ days: 5 }, { days: '0' }]
    backEnd.faults.next('weeknumberrestrictdatepicker', { body: { status: 'success', data: days } })
    await open(MoveOut)
    await choose('Unit', 'B-0702')
    await fireEvent.press(screen.getByLabelText(handover))
    const isOpen = (day: string) => !screen.getByLabelText(new RegExp(day)).props.accessibilityState?.disabled
    expect(['12 March', '13 March', '14 March', '15 March', '16 March'].map(isOpen)).toEqual([
      true,
      false,
      true,
      false,
      true,
    ])
  })

  test('asks again for slots that were lost, and drops a handover that the furniture would follow', async () => {
    await open(MoveOut)
    await choose('Unit', 'A-1204')
    backEnd.faults.next('PublicRequest/getAvailableSlots', { drop: true })
    await pick(/^Furniture Move Out Date/, 12)
    await tap('Try again')
    await pick(handover, 12)
    await choose('Time Slot for Lift Booking', '8:00-10:00')
    // Furniture at 14:00 would follow the handover at 8:00, so the handover's slot is dropped and
    // its field reports that it is required.
    await choose('Time Slot for Furniture Booking', '14:00-16:00')
    screen.getByText('This field is required.')
  })

  test.each([
    [/^Furniture Move Out Date/, 'Time Slot for Furniture Booking'],
    [handover, 'Time Slot for Lift Booking'],
  ])('asks again for slots that were refused when %s gets the same day', async (field, slots) => {
    await open(MoveOut)
    await choose('Unit', 'A-1204')
    backEnd.faults.next('PublicRequest/getAvailableSlots', { body: { status: 'fail' } })
    // The refused answer must not be kept for this day: the prepared fault serves one call, and
    // picking the 12th again has to ask anew to get the slots.
    await pick(field, 12)
    await screen.findByText('No Timeslot Available')
    await pick(field, 12)
    await screen.findByLabelText(slots)
  })

  test('checks the same unit again, which may have been paid for, and keeps its day', async () => {
    await open(MoveOut)
    await choose('Unit', 'Villa 14')
    await tap('Ok')
    await pick(handover, 13)
    // Prepared for the second check, after which the reason can be edited. The count of two calls
    // shows that picking the same unit still asks, and the day has to survive it.
    backEnd.faults.next('checkPendingAmount', { body: { status: 'success', data: '1' } })
    await choose('Unit', 'Villa 14')
    await waitFor(() => expect(backEnd.sent('checkPendingAmount')).toHaveLength(2))
    expect(screen.getByLabelText('Reason for Leaving')).toHaveProp('editable', true)
    screen.getByText('13 March, 2026')
  })
})

test('only the cards of the unit and the reason on show are ordered', async () => {
  await open(AccessPassRequest)
  await choose('Unit Number', 'A-1204')
  await press(/^Building card \(AED/)
  screen.getByText('Submit & Pay')

  await choose('Unit Number', 'Villa 14')
  await press(/^Gate sticker \(AED/)
  await tap('Lost')
  // Picked under the reason 'Lost'. The next reason shows no old cards, so this one must not be
  // sent: `select_card` is empty in the body.
  await press('Gate sticker(311-2712)')
  await tap('Replacement Card Only')
  await type('Number of cards each', '2')
  // 'x' is no number and leaves the 2 standing, as the body shows.
  await type('Number of cards each', 'x')
  await choose('Unit Number', 'Villa 14')
  // The selection in the store shrinks to the first unit while the form is open. The form still
  // sends Villa 14, and in the end that unit is the selection.
  await act(async () => store.dispatch(selectUnits(store.getState().sessions.masterData.units!.slice(0, 1))))
  await press('Submit')
  await tap('I AGREE')
  await screen.findByText('Success')
  // An array in `toMatchObject` has to match in length too, so exactly one request was sent.
  expect(submitted()).toMatchObject([
    { id_unit: 2712, access_card_type: ['311'], select_card: [], number_of_card: 2 },
  ])
  await press('Close')
  expect(chosenUnits()).toEqual(['Villa 14'])
})

test('a visitor who was found leaves with the number, and a unit with the news that nobody lives there', async () => {
  await open(GuestRegistration)
  await type('Visitor Mobile Number', '501112244')
  await fireEvent(screen.getByLabelText('Visitor Name'), 'focus')
  await screen.findByDisplayValue('Layla Mansour')
  screen.getByText('View attachment')
  // The details of a visitor who was found may stand in the form but not in the shared store.
  expect(JSON.stringify(store.getState())).not.toContain('Layla Mansour')

  await type('Visitor Mobile Number', '501112245')
  expect(screen.queryByDisplayValue(/layla/i)).toBeNull()
  screen.getByText('UPLOAD FILE')

  await choose('Community', 'Lumira Heights')
  await choose('Precinct', 'Tower B')
  await choose('Unit Number', 'B-0702')
  await screen.findByText(/not residing in this unit/)
  expect(screen.queryByText('B-0702')).toBeNull()
  await tap('OK')
})

test('a delivery takes two turns in the lift at most, which leave with their day', async () => {
  await open(DeliveryDisposalRequest)
  await choose('Unit Number', 'A-1204')
  await pick(/^Delivery\/Disposal Date/, 12)
  await press('Time Slot')
  // The third hour is not taken, since two are the limit. The ticked ones are shown in the order
  // of pressing, so 14:00 stands before 08:00.
  for (const hour of ['14', '08', '10']) await press(new RegExp(`^${hour}:00:00 - `))
  await tap('Done')
  screen.getByText('14:00:00 - 16:00:00,08:00:00 - 10:00:00')

  await pick(/^Delivery\/Disposal Date/, 13)
  await screen.findByLabelText('Time Slot')
  expect(screen.queryByText(/14:00:00/)).toBeNull()
})

test('the same day of a delivery, picked again, no longer offers the slots that were taken meanwhile', async () => {
  await open(DeliveryDisposalRequest)
  await choose('Unit Number', 'A-1204')
  await pick(/^Delivery\/Disposal Date/, 12)
  await screen.findByLabelText('Time Slot')
  const taken = { status: 'success', data: { time_slot_bit: 1, slots: [] } }
  // The delay leaves a gap in which the old slots must already be gone; the answer that follows
  // has none left.
  backEnd.faults.next('ServiceRequest/getAvailableSlots', { delay: 300, body: taken })
  await pick(/^Delivery\/Disposal Date/, 12)
  expect(screen.queryByLabelText('Time Slot')).toBeNull()
  await screen.findByText(/^No timeslots available/)
})

// A refusal, a failed call and a successful call whose inner status is false all end under the
// title 'Error'. In the last case the inner `msg` gives the words.
test.each([
  [{ body: { status: 'fail' } }, 'Slot already booked!'],
  [{ status: 500, body: {} }, 'Something went wrong'],
  [{ body: { status: 'success', data: { status: false, msg: 'No lift today' } } }, 'No lift today'],
])('a delivery that is answered with %j fails with %p', async (fault, words) => {
  await open(DeliveryDisposalRequest)
  await choose('Unit Number', 'Villa 14')
  await type('Contact Person Name', 'Ali')
  await type('Contact Person Number', '501112244')
  await tap('Disposal')
  await pick(/^Delivery\/Disposal Date/, 12)
  await choose('Preferred Time Slot for Booking', '01:00 - 01:30')
  backEnd.faults.next('getallservicerequest', fault)
  await press('Submit')
  await screen.findByText(words)
  screen.getByText('Error')
  await press('Close')
})

test('the form for a new e-mail address says what is wrong with it', async () => {
  await open(EmailOrMobileUpdateRequest)
  await press('Submit')
  screen.getByText('Please enter valid email Id')
})
