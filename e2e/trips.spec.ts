/*
 * Follows one trip from its first notice through a new date to its cancellation, all on the same
 * card in the list. Days are counted from today, so the dates expected on the card and in the
 * calls are worked out by the same helpers. The notice sent for the new trip is also the base for
 * checking the edit, which makes plain what an edit may change.
 */
import type { Page } from '@playwright/test'
import dayjs from 'dayjs'
import { choose, expect, press, push, read, signIn, test, turnToDay } from './test.ts'

/**
 * Gives the date so many days from today, by default in the form that the calls carry. On 30
 * January, day(2) is 1 February, and period(2, 4) runs from 1 Feb to 3 Feb.
 */
const day = (days: number, format = 'YYYY-MM-DD') => dayjs().add(days, 'day').format(format)
const period = (from: number, to: number) => `${day(from, 'D MMM, YYYY')} - ${day(to, 'D MMM, YYYY')}`

/**
 * Goes on with Next, so it has to be called with the time step open, and leaves that step behind.
 */
async function chooseTime(page: Page, hour: string, minutes: string) {
  await choose(page, 'Hour', hour)
  await choose(page, 'Minutes', minutes)
  await press(page, 'Next')
}

test('a resident tells of a trip, postpones it and cancels it', async ({ page, backEnd }) => {
  // Triples the time allowed, as this journey is long.
  test.slow()
  await page.goto('/')
  await signIn(page, 'Mariam')
  await press(page, 'Remind me later')
  // The trips are not fetched just because she has signed in.
  expect(backEnd.sent('holidayLists')).toEqual([])

  await press(page, 'Out of Home Mode')
  await turnToDay(page, 2)
  await press(page, 'Next')
  await chooseTime(page, '07', '00')
  // News of another home changes neither the days nor the units on offer.
  await push(page, { type: 'inbox', id: 1, id_unit: 1222 })
  await expect(page.getByRole('heading', { name: 'Inbox' })).toBeVisible()
  await page.goBack()
  await turnToDay(page, 4)
  await press(page, 'Next')
  // An hour of '00' is a real choice: it must arrive as '00:45' below, and not be taken for an
  // empty field.
  await chooseTime(page, '00', '45')

  await expect(page.getByLabel('Emergency Contact Name')).toHaveValue('Salem Al Suwaidi')
  await choose(page, 'Unit Number', 'Villa 14')
  await page.getByLabel('Notes').fill('The key is with the guard.')
  backEnd.faults.next('holidayAdd', { body: { status: 'fail', message: 'The office is closed', data: {} } })
  await press(page, 'Submit')
  await read(page, 'The office is closed')
  // The refusal was for one call. The form has kept its entries, so the same notice can be sent
  // again without filling in anything.
  await press(page, 'Submit')
  await read(page, 'Your Out of Home dates have been set successfully')
  const trip = page.getByTestId('TripPost-0')
  await expect(trip).toContainText(period(2, 4))

  // Looked up by the unit chosen above. The notification named unit 1222, and the notice must
  // still carry 2712 with its own community and precinct.
  const { id_community, id_precinct } = backEnd.town.units.find((unit) => unit.id_property === '2712')!
  const notice = {
    id_user: '1001',
    id_community,
    id_precinct,
    id_unit: '2712',
    visitor_expected_date: day(2),
    visitor_expected_time: '07:00',
    visitor_expected_last_date: day(4),
    visitor_end_time: '00:45',
    emg_name: 'Salem Al Suwaidi',
    emg_mobile: '+971502223344',
    emg_email: 'salem@example.com',
    emg_emirate_id: '784198512345671',
    comment: 'The key is with the guard.',
  }
  // Compares lists of entries, so the order of the fields counts as well as their values;
  // comparing the objects would ignore it. The last call is taken because the refused one was sent
  // too.
  expect(Object.entries(backEnd.sent('holidayAdd').at(-1)!)).toEqual(Object.entries(notice))

  await trip.getByRole('button', { name: 'Postpone' }).click()
  await press(page, 'Edit')
  // The trip was to end on day 4, so a start on day 10 leaves no valid end. Ok is held back until
  // a new one, day 12, is picked.
  await turnToDay(page, 10)
  await press(page, 'Next')
  await chooseTime(page, '08', '15')
  // The new start has overtaken the old end.
  await press(page, 'Ok')
  await expect(page.getByText('This field is required')).toBeVisible()
  await turnToDay(page, 12)
  await press(page, 'Ok')
  await press(page, 'Next')
  await press(page, 'Submit')
  await read(page, 'Your Out of Home dates have been Updated successfully')
  await expect(trip).toContainText(period(10, 12))
  // One edit in all. The three fields after the spread replace those of the first notice, and the
  // rest stays as it was, the end time of 00:45 included.
  expect(backEnd.sent('holidayEdit')).toEqual([
    {
      id_holiday: '904',
      ...notice,
      visitor_expected_date: day(10),
      visitor_expected_time: '08:15',
      visitor_expected_last_date: day(12),
    },
  ])

  await trip.getByRole('button', { name: 'Cancel' }).click()
  await press(page, 'Yes')
  await expect(trip).toContainText('Trip is cancelled')
  // A cancelled trip stays in the list, but can be neither postponed nor cancelled again.
  await expect(trip.getByRole('button')).toHaveCount(0)
})
