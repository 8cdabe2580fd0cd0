/*
 * Opens the finance pages while the request for the user's units fails, and checks that they show
 * an error with a way to try again. After the retry the page's own title must appear.
 */
import type { ComponentType } from 'react'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { store } from '@/core/store'
import { closeSession } from '@/shell/session'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import PayBills from './bills/PayBills'
import ServiceCharges from './charges/ServiceCharges'
import PaymentHistory from './history/PaymentHistory'
import MyFinance from './MyFinance'
import ViewStatement from './statement/ViewStatement'

const backEnd = connectBackEnd()
// The phone would know the homes from the test before.
afterEach(() => act(async () => store.dispatch(closeSession())))

test.each<[string, ComponentType]>([
  ['My Finances Overview', MyFinance],
  ['Payment History', PaymentHistory],
  ['Pay Bills', PayBills],
  ['View Statements', ViewStatement],
  ['Service Charges Details', ServiceCharges],
])('%s says nothing of homes that could not be loaded, until they are', async (title, Page) => {
  // The fault is meant for one call only, so the retry below gets a normal answer.
  backEnd.faults.next('getuserunits', { status: 500 })
  await signInAs('Mariam')
  await renderScreens({ Page })
  await screen.findByText('This could not be loaded.')
  // An amount of 0.00 or a text that begins with "No " would claim that nothing is owed, although
  // the unit is not known yet.
  expect(screen.queryAllByText(/^(AED 0.00|No .+)$/)).toEqual([])

  await fireEvent.press(screen.getByText('Try again'))
  await screen.findAllByText(title)
})
