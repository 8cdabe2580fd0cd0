/*
 * Leaves two finance pages open past midnight and checks which last day they ask the server for.
 * The filter is applied twice without touching the end date, then the clock moves on and the app
 * is reported active. The whole list of days sent so far is compared, so a missing or an extra
 * request fails too.
 */
import type { ComponentType } from 'react'
import { AppState } from 'react-native'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import PaymentHistory from './history/PaymentHistory'
import ViewStatement from './statement/ViewStatement'

jest.useFakeTimers({ now: new Date('2026-12-31T22:00'), advanceTimers: true })

const backEnd = connectBackEnd()
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }))

/**
 * On the last day of a year both pages start from the same date; afterwards one moves on by a day,
 * the other to the next 31 December.
 */
const today = '2026-12-31'
test.each<[string, ComponentType, string, string, string]>([
  ['statement', ViewStatement, 'getactStatement', 'end_date', '2027-01-01'],
  ['payment history', PaymentHistory, '/paymenthistory', 'to_date', '2027-12-31'],
])('a %s whose last day nobody chose goes on to the next', async (_, Page, path, field, next) => {
  // The row before leaves the clock in 2027, so it is set back before anything is drawn.
  jest.setSystemTime(new Date(`${today}T22:00`))
  await signInAs('Mariam')
  await renderScreens({ Page })
  const asksFor = (days: string[]) =>
    waitFor(() => expect(backEnd.sent(path).map((body) => body[field])).toEqual(days))
  await asksFor([today])
  // The second round applies an unchanged period, which must still lead to a new request.
  for (const days of [
    [today, today],
    [today, today, today],
  ]) {
    await press('Filter')
    await press(/^From Date/)
    await press('Tuesday, 1 December 2026')
    await press('Apply')
    await asksFor(days)
  }

  jest.setSystemTime(new Date('2027-01-01T08:00'))
  await act(async () => {
    for (const [, tell] of jest.mocked(AppState.addEventListener).mock.calls) tell('active')
  })
  await asksFor([today, today, today, next])
})
