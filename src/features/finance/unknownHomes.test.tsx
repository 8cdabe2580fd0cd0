import type { ComponentType } from 'react'
import { screen } from '@testing-library/react-native'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import PaymentHistory from './history/PaymentHistory'
import MyFinance from './MyFinance'

const backEnd = connectBackEnd()

test.each<[string, ComponentType]>([
  ['Total Payable', MyFinance],
  ['Total Paid', PaymentHistory],
])('%s is no amount while the homes could not be loaded', async (caption, Page) => {
  backEnd.faults.next('getuserunits', { status: 500 })
  await signInAs('Mariam')
  await renderScreens({ Page })
  await screen.findAllByText(caption)
  expect(screen.queryByText('AED 0.00')).toBeNull()
})
