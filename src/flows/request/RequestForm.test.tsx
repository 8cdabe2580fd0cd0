/*
 * Drives one small form along the whole way of a request, from the check of its fields to the list
 * of requests. The payment is a mock that each test scripts, and the back end gives replies queued
 * beforehand, so both must be set before the press that uses them. The counts of sends and
 * payments at the end of a test show which steps a repeated press went through again.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { myServiceRequestAction } from '@/server/actions/services'
import { connectBackEnd, renderScreens } from '@/testing/inApp'
import { useForm } from '@/ui/hooks/useForm'
import { getLayers } from '@/ui/layers/layers'
import { go, navigationRef } from '@/ui/navigation/go'
import { usePayment } from '../payment/usePayment'
import { RequestForm } from './RequestForm'

jest.mock('../payment/usePayment')
const pay = jest.fn()
jest.mocked(usePayment).mockReturnValue({ pay })

const backEnd = connectBackEnd()
/**
 * Queues a reply whose outer status is always success, so the status inside data decides whether
 * the request counts as accepted.
 */
const answerWith = (data: object) =>
  backEnd.faults.next('getallservicerequest', { body: { status: 'success', message: 'Success', data } })

const required = { isRequired: true }

/**
 * The card number is a field only while the reason is exactly "Lost". With "New" the form is
 * complete without it, which the later tests rely on to fill in a single field.
 */
function CardForm() {
  const form = useForm({ reason: {}, number: {} })
  const isLost = form.values.reason === 'Lost'
  return (
    <RequestForm
      title="Access Card"
      form={form}
      fields={{
        reason: { kind: 'text', label: 'Reason', rules: required },
        number: isLost && { kind: 'text', label: 'Card Number', rules: required },
      }}
      send={myServiceRequestAction}
      body={({ reason, number }) => ({ req_type: 'req_access_card', reason, number })}
      terms="<p>Look after your card.</p>"
      payment={({ payment_trans_id: id }) =>
        id ? { title: 'Accesspass', paymentBookings: { id_user: 1, transaction_id: id } } : undefined
      }
      accepted="Your card is on its way."
    />
  )
}

const Nothing = () => null
const press = (name: string) => fireEvent.press(screen.getByText(name))
const agree = async () => {
  await press('Submit')
  await press('I AGREE')
}
const close = () => fireEvent.press(screen.getByLabelText('Close'))

test('a request is checked, agreed to, sent, paid for and found in the list, whatever fails on the way', async () => {
  await renderScreens({ MainTabRoute: Nothing, AccessPassRequest: CardForm, ServiceRequest: Nothing })
  await act(async () => go('AccessPassRequest', { title: 'Cards' }))

  await press('Submit')
  screen.getByText('This field is required')
  await fireEvent.changeText(screen.getByLabelText('Reason'), 'Lost')
  // "Lost" has just added a second required field, so the form is incomplete again and the terms
  // must not open.
  await press('Submit')
  expect(screen.queryByText('Accept Terms')).toBeNull()
  await fireEvent.changeText(screen.getByLabelText('Card Number'), '17')

  await press('Submit')
  const opened = getLayers().length
  // The terms now cover the button, hence includeHiddenElements. A second press during a running
  // request must not open another layer.
  await fireEvent.press(screen.getByText('Submit', { includeHiddenElements: true }))
  expect(getLayers()).toHaveLength(opened)
  await press('Terms & Conditions')
  await press('Done')
  answerWith({ status: 'fail', msg: 'This card is not yours' })
  await press('I AGREE')
  await waitFor(() => screen.getByText('This card is not yours'))
  await close()
  // This time the outer reply is the refusal, whereas before only its data said fail. The message
  // shown comes from the outer reply.
  backEnd.faults.next('getallservicerequest', {
    body: { status: 'fail', message: 'The office is closed', data: { status: 'fail' } },
  })
  await agree()
  await waitFor(() => screen.getByText('The office is closed'))
  await close()
  expect(screen.getByLabelText('Card Number').props.value).toBe('17')

  answerWith({ status: 'success', payment_trans_id: 'T5' })
  pay.mockResolvedValueOnce({ status: 'declined', message: 'Card declined' })
  await agree()
  await waitFor(() => screen.getByText('Card declined'))
  await close()

  // The server has already taken the request as T5, so this press goes straight to the payment: no
  // terms to agree to and no fourth send, as the counts below confirm.
  pay.mockResolvedValueOnce({ status: 'success' })
  await press('Submit')
  await waitFor(() => screen.getByText('Your card is on its way.'))
  expect(pay).toHaveBeenCalledTimes(2)
  expect(backEnd.calls.map(({ body }) => body.number)).toEqual(['17', '17', '17'])

  await close()
  expect(navigationRef.getRootState()!.routes.map(({ name, params }) => [name, params])).toEqual([
    ['MainTabRoute', undefined],
    ['ServiceRequest', { selected: 1 }],
  ])
})

test('a request whose transaction the server has refused is sent anew', async () => {
  await renderScreens({ AccessPassRequest: CardForm })
  await fireEvent.changeText(screen.getByLabelText('Reason'), 'New')
  // The reset drops the calls of the test before, so the transactions compared at the end are this
  // test's own. A void result, unlike a declined one, makes the next press ask for the terms and
  // send again, which yields T2 after T1.
  pay.mockReset().mockResolvedValue({ status: 'void', message: 'Expired' })
  for (const payment_trans_id of ['T1', 'T2']) {
    answerWith({ status: 'success', payment_trans_id })
    await agree()
    await screen.findByText('Expired')
    await close()
  }
  expect(pay.mock.calls.map(([{ paymentBookings }]) => paymentBookings.transaction_id)).toEqual(['T1', 'T2'])
})

test('after a payment without a verdict the next press says that it may have gone through', async () => {
  await renderScreens({ MainTabRoute: Nothing, AccessPassRequest: CardForm, ServiceRequest: Nothing })
  await act(async () => go('AccessPassRequest'))
  await fireEvent.changeText(screen.getByLabelText('Reason'), 'New')
  pay.mockReset().mockResolvedValueOnce({ status: 'unknown' }).mockResolvedValue({ status: 'declined' })
  answerWith({ status: 'success', payment_trans_id: 'T1' })
  await agree()
  await screen.findByText(/Please look at My Services before you pay again/)
  await close()

  // Looking at the list opens it above the form, so going back finds the reason still filled in
  // and nothing paid a second time.
  await press('Submit')
  await press('Open My Services')
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'ServiceRequest', params: { selected: 1 } })
  await act(async () => navigationRef.goBack())
  expect(screen.getByLabelText('Reason').props.value).toBe('New')
  expect(pay).toHaveBeenCalledTimes(1)

  await press('Submit')
  await press('Go on')
  await screen.findByText('Request Failed')
  // Going on pays the same T1 again and sends no new request. The declined result carries no
  // message, so the default "Request Failed" is shown.
  expect(pay.mock.calls.map(([{ paymentBookings }]) => paymentBookings.transaction_id)).toEqual(['T1', 'T1'])
  expect(backEnd.calls).toHaveLength(1)
})
