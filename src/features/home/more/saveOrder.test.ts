/*
 * Checks against the test back end that a new dashboard order is in the store at once and is not
 * rolled back when the server answers with an error.
 */
import { store } from '@/core/store'
import { connectBackEnd, signInAs } from '@/testing/inApp'
import { saveOrder } from './saveOrder'

const backEnd = connectBackEnd()

test('a new order holds before the server has noted it, and after the server refused', async () => {
  await signInAs('Mariam')
  backEnd.faults.next('dashboardorder', { delay: 30, status: 500 })
  const order = () => store.getState().user.dashboardOrder.order
  store.dispatch(saveOrder('3,1'))
  expect(order()).toBe('3,1')
  // 60 ms outlast the 30 ms delay of the planted 500, so the order is read again after the
  // refusal.
  await new Promise((settled) => setTimeout(settled, 60))
  expect(backEnd.sent('dashboardorder')).toEqual([{ id_user: '1001', order: '3,1' }])
  expect(order()).toBe('3,1')
})
