/*
 * Drives the whole request sheet as a signed-in resident would, against a back end that runs
 * inside the test. Tests sign in first, then pick a request of that user, queue a faulty reply if
 * they need one, and render. They check both what is on screen and the bodies that reached the
 * server. Payment and file picking are mocked, so each test decides how those end.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { Fields } from '@/core/records'
import { store } from '@/core/store'
import { pickFile } from '@/platform/pickFile'
import { connectBackEnd, renderInScreen, signInAs } from '@/testing/inApp'
import { pickedFile } from '@/testing/pickedFile'
import type { RequestRow } from '../hub/services'
import { RequestDetails } from './RequestDetails'
import { sources } from './sources'

jest.mock('@/platform/pickFile')
/**
 * The name has to begin with `mock`: Jest lifts `jest.mock` above the other code and lets its
 * factory use outer variables only with that prefix. The variable is read when the hook runs, by
 * which time it has its value.
 */
const mockPay = jest.fn()
jest.mock('@/flows/payment/usePayment', () => ({ usePayment: () => ({ pay: mockPay }) }))

const backEnd = connectBackEnd()
/**
 * Gives the bodies sent so far under the name of a call, in order.
 */
const { sent } = backEnd
const onChanged = jest.fn()
// Clears recorded calls but keeps implementations, so a `mockResolvedValue` set in one test is not
// undone by this line.
beforeEach(() => jest.clearAllMocks())

/** One of the signed-in resident's requests, as the list has it. */
const requestOf = (category: string, at = 0): RequestRow => {
  // Needs a signed-in user, since it filters by the id in the store; without a match it throws.
  // `at` counts among the matches, so -1 takes the last one, which differs from the first if the
  // user has several.
  const { request_id } = backEnd.town.requests
    .filter(
      (one) => one.id_user === store.getState().user.data.id_user && one.id_service_category === category,
    )
    .at(at)!
  // The record that an owner decides on has an id of its own.
  return { request_id, id_service_category: category, id: `9${request_id}` }
}
/**
 * `onChanged` is shared so that tests can count its calls; `onClose` is a fresh mock that nobody
 * looks at.
 */
const sheetOf = (request: RequestRow) => (
  <RequestDetails request={request} onClose={jest.fn()} onChanged={onChanged} />
)
/**
 * Waits for the text and fails if more than one element carries it, so ambiguous labels need
 * another query.
 */
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByText(name))
const choose = async (field: string, option: string | RegExp) => {
  await fireEvent.press(await screen.findByLabelText(field))
  await press(option)
}
/** Reads a pop-up and closes it. */
const told = async (words: string) => {
  // The sheet has a Close of its own, and the pop-up's comes last.
  await screen.findByText(words)
  await fireEvent.press(screen.getAllByLabelText('Close').at(-1)!)
}

test('rejected papers are sent again, all of them and nothing else; what is due is paid, at the second try', async () => {
  await signInAs('Daniel')
  const request = requestOf('2')
  await renderInScreen(sheetOf(request))

  // Nothing is picked yet, so this shows the error without a request, as the list of sent bodies
  // confirms at the end.
  await press('Submit')
  screen.getByText('This field is required.')
  jest.mocked(pickFile).mockResolvedValue(pickedFile('page.png', 'cGFnZQ=='))
  await press('UPLOAD PHOTO')
  await press('Choose from Gallery')
  await screen.findByLabelText('Delete Photo 1')
  const refusal = { status: 'fail', msg: 'The office is moving', data: {} }
  // Applies to the next such call. The draft survives the refusal, so the second Submit sends the
  // same paper without picking it again.
  backEnd.faults.next('updateRequestStatus', { body: refusal })
  await press('Submit')
  await told('The office is moving')
  await press('Submit')
  await told('Thank you. We will look at your documents.')

  await press('Accept and proceed with my request')
  screen.getByText('Proceed to pay 1,750.50 AED')
  // The first payment fails after the server has already accepted the answer. The choice is still
  // there, and the next Submit goes on without choosing again.
  mockPay.mockResolvedValueOnce({ status: 'declined', message: 'Card declined' })
  await press('Submit')
  screen.getByText('Confirm')
  screen.getByText('Proceed to pay 1,750.50 AED')
  await press('Ok')
  await told('Card declined')
  mockPay.mockResolvedValueOnce({ status: 'success' })
  await press('Submit')
  // Queued just before Ok, so that it hits the reload that follows the successful payment.
  backEnd.faults.next('srvdetails', { status: 500 })
  await press('Ok')
  await waitFor(() => expect(mockPay).toHaveBeenCalledTimes(2))
  const paymentBookings = { id_user: '1002', transaction_id: 'PT-70001' }
  // The transaction id comes from the server's reply to the update, not from the request.
  expect(mockPay.mock.lastCall[0]).toEqual({ title: 'LateMoveOut', paymentBookings })
  await fireEvent.press((await screen.findAllByLabelText('Close')).at(-1)!)
  // What was due may be paid by now: without a new answer nobody can pay again.
  await screen.findByText('Try again')
  expect(screen.queryByText('Submit')).toBeNull()

  const own = {
    id_service: request.request_id,
    id_user: '1002',
    id_role: '4',
    loginhistory_id: expect.anything(),
  }
  // `toEqual` rejects extra fields, so this also proves that the price, which the component puts
  // into its body, is not sent.
  const papers = { ...own, passport: 'data:image/pdf;base64,cGFnZQ==' }
  const payment = { ...own, status: 'pay_online' }
  // The paper goes out twice, refused and then accepted, but the payment answer once: the second
  // try pays for the transaction already opened.
  expect(sent('updateRequestStatus')).toEqual([papers, papers, payment])
  // Five presses of Submit end in two reported changes.
  expect(onChanged).toHaveBeenCalledTimes(2)
})

test('a request is cancelled once the user has said why, and agreed', async () => {
  await signInAs('Daniel')
  await renderInScreen(sheetOf(requestOf('2', -1)))
  // The demand for a comment appears on choosing, and the disabled button then opens no dialog.
  await press('Cancel my request')
  screen.getByText('Please add comments to cancel your request!')
  await press('Submit')
  expect(screen.queryByText('Confirm')).toBeNull()

  await press('Add Comment')
  await fireEvent.changeText(screen.getByTestId('AddComment-Comment'), 'I stay')
  await fireEvent.press(screen.getByTestId('AddComment-Submit btn'))
  // Submit works only after the sheet knows of the comment, so the test waits until it is shown.
  await screen.findByText(/I stay/)
  await press('Submit')
  await press('Back')
  // Back leaves the choice in place, so the next Submit can ask again at once.
  expect(sent('updateRequestStatus')).toEqual([])
  await press('Submit')
  await press('Ok')
  await told('Your request has been cancelled.')
  // 67 is sent as a number, the same code that marks a rejected paper.
  expect(sent('updateRequestStatus')).toEqual([expect.objectContaining({ status: 67 })])
  await waitFor(() => expect(screen.queryByText('Cancel my request')).toBeNull())
})

test('what answers late for another request is neither shown nor acted on', async () => {
  await signInAs('Daniel')
  const [first, second] = [requestOf('2'), requestOf('2', -1)]
  // Holds back the first request's details for 60 ms, while the sheet has already moved on to the
  // second.
  backEnd.faults.next('srvdetails', { delay: 60 })
  const { rerender } = await renderInScreen(sheetOf(first))
  await rerender(sheetOf(second))
  await press('Accept and proceed with my request')
  // Waits 80 ms, longer than the delay, so the late answer has had time to arrive before the test
  // looks for it.
  await new Promise((settled) => setTimeout(settled, 80))
  expect(screen.queryByText(`#SR-${first.request_id}`)).toBeNull()

  mockPay.mockResolvedValue({ status: 'dismissed' })
  await press('Submit')
  await press('Ok')
  await waitFor(() => expect(mockPay).toHaveBeenCalled())
  // The array must have exactly one element, so nothing may have been sent for the first request
  // either.
  expect(sent('updateRequestStatus')).toMatchObject([{ id_service: second.request_id }])
})

test('an owner answers a late move-out, with or without its price, and only once', async () => {
  await signInAs('Mariam')
  const request = requestOf('0')
  await renderInScreen(sheetOf(request))
  await choose('Status', 'Overstay Approved')
  // This refusal carries its words in `message`, the earlier one in `msg`; both must reach the
  // user.
  const refusal = { status: 'fail', message: 'Your tenant has left', data: {} }
  backEnd.faults.next('saveLateMoveStatus', { body: refusal })
  await press('Submit')
  await told('Your tenant has left')
  // The approval is still selected after the refusal, so its amount can be read and the sub status
  // changed.
  screen.getByText('Approved request with amount of 2617.62 AED')
  await choose('Sub Status', 'Approved request without overstay amount.')
  await press('Submit')
  await told('Updated successfully')

  // The fields lock once the reloaded record is no longer open. The further Submit must add
  // nothing to the two bodies below.
  await waitFor(() => expect(screen.getByLabelText('Status')).toBeDisabled())
  await press('Submit')
  // The id is the record's own, with the leading 9, and not the request's number.
  const answer = { id: request.id, id_user: '1001', status: '66' }
  expect(sent('saveLateMoveStatus')).toMatchObject([
    { ...answer, is_paid: 'Y' },
    { ...answer, is_paid: 'X' },
  ])
  // The server's side holds the status as the number 66, though it was sent as text.
  expect(backEnd.town.requests.find((one) => one.request_id === request.request_id)?.status).toBe(66)
})

test('a yes that holds a no is no decision', async () => {
  await signInAs('Mariam')
  await renderInScreen(sheetOf(requestOf('0')))
  // The outer status says success while `data.status` is false. The sheet must take this for a
  // refusal, show the inner words and report no change.
  const body = { status: 'success', data: { status: false, msg: 'The tenant has withdrawn' } }
  backEnd.faults.next('saveLateMoveStatus', { body })
  await press('Submit')
  await told('The tenant has withdrawn')
  expect(onChanged).not.toHaveBeenCalled()
})

test('an owner answers a late notice: a penalty has to be named, and goes with no other answer', async () => {
  await signInAs('Mariam')
  const request = requestOf('55')
  await renderInScreen(sheetOf(request))
  // Nothing is chosen, so this marks the form as refused. That mark stays, so choosing the penalty
  // clears the first error and brings up the one for its size, which makes exactly one.
  await press('Submit')
  await press(/^Approve with Penalty/)
  expect(screen.getAllByText('This field is required.')).toHaveLength(1)
  await press('Approve with 7 days rent penalty')
  backEnd.faults.next('lateNonRenewalUpdate', { status: 500 })
  await press('Submit')
  await told('Something went wrong')
  // A size is still picked in the form, yet the second body must carry no `status_option`.
  await press(/^Approve without Penalty/)
  await press('Submit')
  await told('Your tenant will be told.')
  await screen.findByText('The late move-out request has been Approved without Penalty')

  const own = {
    id_contract_renewals: 611,
    id: request.id,
    id_user: '1001',
    loginhistory_id: expect.anything(),
  }
  // The failed attempt counts as sent, so both bodies are listed. Zero for the penalty must arrive
  // as 0 and not be dropped.
  expect(sent('lateNonRenewalUpdate')).toEqual([
    { ...own, status: 0, status_option: 1 },
    { ...own, status: 2 },
  ])
})

// The number in a card's name is its place in the list, counted from 1. The third column is text
// expected in the sheet after the card is pressed.
test.each([
  ['24', 'Replacement Request Cheques 2', '4175'],
  ['27', 'Cheque Details 2', 'Instalment 2'],
  ['28', 'SD Refund Document 1', 'Bank details'],
])('category %s: "%s" opens what it names', async (category, card, content) => {
  await signInAs('Daniel')
  await renderInScreen(sheetOf(requestOf(category)))
  await press(card)
  await screen.findByText(content)
})

// With no category the sheet still finds the guest's rows. With '8' it shows the request's title
// but none of those rows, hence the count of 0.
test.each([
  ['says nothing of its kind', undefined, 1],
  ['takes it for another', '8', 0],
])('a request from a message that %s', async (_, id_service_category, known) => {
  await signInAs('Daniel')
  await renderInScreen(sheetOf({ ...requestOf('10'), id_service_category }))
  await screen.findByText('Guest Registration')
  expect(screen.queryAllByText('Visitor Name')).toHaveLength(known)
})

/**
 * Later spreads win: `record` can replace the number and status, and `more` can replace
 * `servicesDetails` altogether, which the test for unusable answers relies on.
 */
const answerWith = (record: Fields, more: Fields = {}) => {
  const servicesDetails = { service_req_num: 77, status: 57, ...record }
  backEnd.faults.next('srvdetails', { body: { status: 'success', data: { servicesDetails, ...more } } })
}
/**
 * Words that would appear if an odd value were put on screen unread.
 */
const nonsense = /null|undefined|NaN|object Object|Something went wrong/

// Each row bends the answer in its own way: numbers for text, null inside a list, an object or
// false where a list belongs. What can still be read has to be shown, such as card 4711 from an
// object whose other entry is null.
test.each<[category: string, record: Fields, more: Fields, shown: string | RegExp]>([
  ['8', { comment: 4711, file_attachment: 815 }, {}, '815'],
  ['8', {}, { servicesResponse: [null, { message: 4711, attachment: 815 }] }, 'View attachment'],
  ['8', {}, { servicesResponse: false }, 'Add Comment'],
  ['2', {}, { moveOutDocuments: {}, nonRenewal: false, furnitureLift: [] }, 'Cancel my request'],
  ['2', { amount: 90, additional_days: null }, { moveOutDocuments: [null] }, '90.00'],
  ['2', {}, { moveOutDocuments: [{ document_type: null, status: 67 }] }, /^Document has been rejected/],
  ['6', {}, { requested_card: { 3: { card_number: 4711 }, 4: null } }, '4711'],
  ['24', {}, { requested_cheque: [false, {}] }, 'Replacement Request Cheques 1'],
  ['27', {}, { cheques: 'none', userDetails: [], loi: false, wire_transfer: null }, 'Unit Rent'],
])('category %s reads an odd answer: %j, %j', async (id_service_category, record, more, shown) => {
  await signInAs('Daniel')
  answerWith(record, more)
  await renderInScreen(sheetOf({ request_id: 77, id_service_category }))
  await screen.findByText(shown)
  screen.getByText('#77')
  expect(screen.queryByText(nonsense)).toBeNull()
})

// Without a usable record the load counts as failed. The fault is used up by the first load, so
// trying again gets the proper answer.
test.each([[false], [[]], [null]])(
  'an answer with %j for the request can be asked for again',
  async (servicesDetails) => {
    await signInAs('Daniel')
    answerWith({}, { servicesDetails })
    await renderInScreen(sheetOf(requestOf('10')))
    await press('Try again')
    await screen.findByText('Visitor Name')
  },
)

/**
 * Its amounts add up to the 2,000.00 that the last row below expects, 1500 and 500.
 */
const overstay = { is_paid: 'N', overstay_status: 66, amount: 1500, non_renewal_amount: 500 }
// A null or empty penalty names no price, and "1,200.5" is read with its comma as 1200.5.
test.each<[string | null, Fields, string]>([
  [null, {}, 'Proceed to pay'],
  ['', {}, 'Proceed to pay'],
  ['1,200.5', {}, 'Proceed to pay 1,200.50 AED'],
  ['500', overstay, 'Proceed to pay 2,000.00 AED'],
])('a penalty of %j, beside an overstay of %j, asks "%s"', async (approved_amount, record, question) => {
  await signInAs('Daniel')
  answerWith(record, { nonRenewal: { is_paid: 'N', status: 4, approved_amount } })
  await renderInScreen(sheetOf({ request_id: 77, id_service_category: 2 }))
  // With both debts there are two options of this name. The last is the one for the notice, which
  // must still ask for the sum of both.
  await fireEvent.press((await screen.findAllByText('Accept and proceed with my request')).at(-1)!)
  // A price that is not known must not turn into zero or NaN.
  expect(screen.queryByText(/ (0|0\.00|NaN) AED/)).toBeNull()
  await press('Submit')
  screen.getByText('Confirm')
  screen.getByText(question)
  await press('Back')
})

test('a sheet that breaks says so, and can be closed', async () => {
  await signInAs('Daniel')
  // React logs errors thrown while rendering, which would clutter the output of a test that
  // expects one.
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => undefined)
  const broken = jest.spyOn(sources.service, 'body').mockImplementation(() => {
    throw new Error('Broken')
  })
  const onClose = jest.fn()
  await renderInScreen(<RequestDetails request={requestOf('10')} onClose={onClose} onChanged={onChanged} />)
  await screen.findByText('Something went wrong')
  await press('Close')
  expect(onClose).toHaveBeenCalled()
  // Has to be put back by hand: `sources` is shared with other tests, and clearing mocks does not
  // restore what was spied on.
  broken.mockRestore()
  complaints.mockRestore()
})
