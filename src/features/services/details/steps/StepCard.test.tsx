/*
 * Runs a request's sheet in the app against a test back end, with the file picker and the card
 * payment replaced, to see which calls go out and which transactions reach the card. Answers are
 * queued by the name of the call before the action that asks for them. `open` signs in and shows
 * the sheet, then `press` and `told` act as the resident would. `mockPay` declines unless a test
 * says otherwise, so a step stays unpaid and can be tried again, and `paid` tells what the card
 * was asked for, in order.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { Fields } from '@/core/records'
import type { Payment, PaymentResult } from '@/flows/payment/payment'
import { pickFile } from '@/platform/pickFile'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import { pickedFile } from '@/testing/pickedFile'
import { interrupt, navigationRef } from '@/ui/navigation/go'
import { RequestDetails } from '../RequestDetails'

jest.mock('@/platform/pickFile')

const declined: PaymentResult = { status: 'declined', message: 'Declined' }
/**
 * Jest lifts `jest.mock` above the other statements and lets its factory use an outer variable
 * only if the name begins with `mock`. The factory reads this one when the hook is called, by
 * which time it is set.
 */
const mockPay = jest.fn<Promise<PaymentResult>, [Payment]>()
jest.mock('@/flows/payment/usePayment', () => ({ usePayment: () => ({ pay: mockPay }) }))
// The reset also drops results queued with `mockResolvedValueOnce`, so no test inherits a payment
// result from the one before.
beforeEach(() => mockPay.mockReset().mockResolvedValue(declined))

const paid = () => mockPay.mock.calls.map(([{ paymentBookings }]) => paymentBookings?.transaction_id)

const backEnd = connectBackEnd()
const press = async (words: string) => fireEvent.press(await screen.findByText(words))
/**
 * More than one Close may be on the screen, the sheet's and the message's, so the last match is
 * pressed.
 */
const told = async (words: string) => {
  await screen.findByText(words)
  await fireEvent.press(screen.getAllByLabelText('Close').at(-1)!)
}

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
  // Queued once the first answer is on the screen, so the reload gets it. With `utility_pay` 1 and
  // `utility_pay_done` 'T' the step is the payment alone.
  saleAt({ utility_pay: 1, utility_pay_done: 'T' })
  backEnd.faults.next('nocDocumentReuploadNocAdmin', {
    body: { status: 'success', data: { transaction_id: 9 } },
  })
  await press('Submit')
  await told('Declined')
  // This button can appear only if the sheet loads again although the payment failed.
  await screen.findByText('Pay Now')
})

describe('a step that is paid for', () => {
  const call = 'tawtheeqDocumentReupload'
  const opens = (transaction_id?: number) =>
    backEnd.faults.next(call, {
      body: { status: 'success', msg: 'Documents added successfully', data: { transaction_id } },
    })

  beforeEach(async () => {
    const tawtheeq = { id_service_category: 35, level: 10, status: 60, reject_doc: 'owner', addc: 0 }
    const data = { tawtheeq, tawtheeq_documents: [[{ issue: 'Title Deed', id_role: 3, status: 1 }]] }
    // Without an end to this answer, a reload within a test would no longer find the same step.
    backEnd.faults.next('tawtheeqDetails', { body: { status: 'success', data } }, Infinity)
    await open('29001', '35')
  })

  test('takes no second tap while its payment is on its way', async () => {
    // The promise puts its `resolve` into `end` as soon as it is made, so the payment hangs until
    // the test ends it.
    let end = (_result: PaymentResult) => {}
    mockPay.mockReturnValue(new Promise((resolve) => (end = resolve)))
    opens(7)
    await press('Submit')
    await waitFor(() => expect(paid()).toEqual([7]))
    // Payment 7 is still open at this tap, which may neither send the call again nor open the card
    // again.
    await press('Submit')
    await act(async () => end({ status: 'success' }))
    await told('Request completed successfully!')
    expect(backEnd.sent(call)).toHaveLength(1)
    expect(paid()).toEqual([7])
  })

  test('keeps its transaction through a declined card and a busy server, and not once it was refused twice', async () => {
    const refused: PaymentResult = { status: 'void', message: 'Declined' }
    // Try 1 opens 7 and is declined, tries 2 and 3 pay 7 again and come back void, and after the
    // second void 7 is given up. Try 4 therefore takes the next queued answer, 8, and gets the
    // default decline.
    mockPay.mockResolvedValueOnce(declined).mockResolvedValueOnce(refused).mockResolvedValueOnce(refused)
    opens(7)
    opens(8)
    for (let tries = 0; tries < 4; tries++) {
      await press('Submit')
      await told('Declined')
    }
    expect(paid()).toEqual([7, 7, 7, 8])
  })

  test('has failed without a transaction, whatever the server says', async () => {
    // This step pays `always`, so even a granted answer counts as failed when it names no
    // transaction, and the card is not opened.
    opens(undefined)
    await press('Submit')
    await told('Request failed!!')
    expect(paid()).toEqual([])
  })
})

test('an owner rejects for a reason of his own, by the return key', async () => {
  await open('29001', '35')
  await press('Reject')
  await fireEvent.press(screen.getByLabelText('Reason'))
  await press('Other')
  // The space in front must be gone from the comment that is sent.
  await fireEvent.changeText(screen.getByLabelText('Comments'), ' Not now')
  await fireEvent(screen.getByLabelText('Comments'), 'submitEditing')
  await screen.findByText('Request completed successfully!')
  expect(backEnd.sent('tawtheeqOwnerReject')).toMatchObject([{ rejreason: '1', comment: 'Not now' }])
})

describe('of an owner’s decisions, only the one that the server heard last is paid', () => {
  async function signWaiver() {
    jest.mocked(pickFile).mockResolvedValue(pickedFile('waiver.png', 'd2FpdmVy'))
    await press('UPLOAD FILE')
    await press('Choose from Gallery')
    await screen.findByLabelText('Delete Photo 1')
  }
  async function decide(decision: string) {
    await press(decision)
    await press('Submit')
    await told('Declined')
  }
  beforeEach(async () => {
    const opens = (call: string, transaction_id: number) =>
      backEnd.faults.next(call, { body: { status: 'success', data: { transaction_id } } })
    const tawtheeq = { id_service_category: 35, level: 1, status: 57, id_role_twq: 3 }
    const data = { tawtheeq, tawtheeq_documents: [[{ issue: 'Title Deed' }]], sc_outstanding: 0 }
    backEnd.faults.next('tawtheeqDetails', { body: { status: 'success', data } }, Infinity)
    // Answers queue up for each call by itself: the approvals get 1 and then 3, the rejection gets
    // 2.
    opens('tawtheeqOwnerApprove', 1)
    opens('tawtheeqOwnerReject', 2)
    opens('tawtheeqOwnerApprove', 3)
    await open('29001', '35')
    await signWaiver()
    await decide('Approved')
  })

  test('in one sheet', async () => {
    // The setup has approved with 1. Rejecting opens 2 and makes 1 worthless, so the next approval
    // needs a new transaction, 3; the last one repeats the decision that the server heard last and
    // pays 3 again.
    for (const decision of ['Reject', 'Approved', 'Approved']) await decide(decision)
    expect(paid()).toEqual([1, 2, 3, 3])
  })

  test('in two sheets, of which the second costs the first its transaction only by an answer', async () => {
    const cover = () => act(async () => interrupt('ServiceRequest', { request_id: '29001' }))
    const goBack = () => act(async () => navigationRef.goBack())
    // The second sheet is opened and left without a decision, so the first may still pay 1.
    await cover()
    await screen.findByText('UPLOAD FILE')
    await goBack()
    await decide('Approved')

    await cover()
    // The second sheet has a draft of its own, so the waiver has to be signed again there.
    await signWaiver()
    await decide('Reject')
    await goBack()
    // The server has meanwhile answered the rejection with 2, so this approval may not fall back
    // on 1 and opens 3.
    await decide('Approved')
    expect(paid()).toEqual([1, 1, 2, 3])
  })
})

test('a debt that was paid elsewhere is not asked for, though a fee of the same request is still due', async () => {
  const owing = (sc_outstanding: string, times = 1) => {
    const tawtheeq = { id_service_category: 35, level: 1, status: 57, id_role_twq: 3 }
    const data = { tawtheeq, tawtheeq_documents: [[{ issue: 'Title Deed' }]], sc_outstanding }
    backEnd.faults.next('tawtheeqDetails', { body: { status: 'success', data } }, times)
  }
  owing('342.25')
  await open('29001', '35')
  jest.mocked(pickFile).mockResolvedValue(pickedFile('waiver.png', 'd2FpdmVy'))
  await press('UPLOAD FILE')
  await press('Choose from Gallery')
  await screen.findByLabelText('Delete Photo 1')
  backEnd.faults.next('tawtheeqOwnerApprove', { body: { status: 'success', data: { transaction_id: 1 } } })
  await press('Submit')
  await told('Declined')
  await press('Reject')
  await screen.findByText('Pay Now')

  // From here on the debt is 0. Covering the sheet with another request and coming back must bring
  // in this answer and take the button away, even though transaction 1 was never paid.
  owing('0', Infinity)
  await act(async () => interrupt('ServiceRequest', { request_id: '1' }))
  await act(async () => navigationRef.goBack())
  await waitFor(() => expect(screen.queryByText('Pay Now')).toBeNull())
})
