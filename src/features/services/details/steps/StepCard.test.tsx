import { fireEvent, screen } from '@testing-library/react-native'
import type { Fields } from '@/core/records'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import { RequestDetails } from '../RequestDetails'

jest.mock('@/flows/payment/usePayment', () => ({
  usePayment: () => ({ pay: async () => ({ status: 'failed', message: 'Declined' }) }),
}))

const backEnd = connectBackEnd()
const press = async (words: string) => fireEvent.press(await screen.findByText(words))

async function open(request_id: string, id_service_category: string) {
  await signInAs('Khalid')
  const request = { request_id, id_service_category }
  await renderScreens({
    ServiceRequest: () => <RequestDetails request={request} onClose={jest.fn()} onChanged={jest.fn()} />,
  })
}

test('where the documents were taken and only the card was declined, the fee is offered alone', async () => {
  const saleAt = (step: Fields) =>
    backEnd.faults.next('nocDetails', {
      body: {
        status: 'success',
        data: {
          NOC_details: { id_service_category: 37, level: 7, status: 60, addc: 1, ...step },
          NOC_documents: [[{ issue: 'Title Deed' }]],
        },
      },
    })
  saleAt({ utility_pay: 0 })
  await open('29006', '37')
  await screen.findByText('Pay 157.5 AED as Utility transfer(ADDC) fees (Inclusive VAT)')
  saleAt({ utility_pay: 1, utility_pay_done: 'T' })
  backEnd.faults.next('nocDocumentReuploadNocAdmin', {
    body: { status: 'success', data: { transaction_id: 9 } },
  })
  await press('Submit')
  await screen.findByText('Declined')
  await fireEvent.press(screen.getAllByLabelText('Close').at(-1)!)
  await screen.findByText('Pay Now')
})

test('an owner rejects for a reason of his own, by the return key', async () => {
  await open('29001', '35')
  await press('Reject')
  await fireEvent.press(screen.getByLabelText('Reason'))
  await press('Other')
  await fireEvent.changeText(screen.getByLabelText('Comments'), ' Not now')
  await fireEvent(screen.getByLabelText('Comments'), 'submitEditing')
  await screen.findByText('Request completed successfully!')
  expect(backEnd.sent('tawtheeqOwnerReject')).toMatchObject([{ rejreason: '1', comment: 'Not now' }])
})
