/*
 * Runs the tenancy screens in the app against a simulated back end, and checks what the user sees
 * together with what was sent. open signs a resident in and mounts one screen; answer and
 * backEnd.faults.next set the reply to a coming call, so they have to run before the step that
 * makes it. Payment is mocked, with its results queued by each test.
 */
import type { ComponentType } from 'react'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { store } from '@/core/store'
import { usePayment } from '@/flows/payment/usePayment'
import { selectUnit } from '@/server/session/choose'
import { noConnection } from '@/server/words'
import { connectBackEnd, lookAway, renderScreens, signInAs } from '@/testing/inApp'
import { getLayers, removeLayer } from '@/ui/layers/layers'
import { navigationRef } from '@/ui/navigation/go'
import SDExists from './deposit/SDExists'
import SecurityDepositRefund from './deposit/SecurityDepositRefund'
import FuturePayment from './FuturePayment'
import OwnerRental from './owner/OwnerRental'
import Rental from './renewal/Rental'

// Jest lifts this above the imports, so the screens get the mocked hook. Each use of it returns
// the same pay, whose queued results are used up one by one.
jest.mock('@/flows/payment/usePayment')
const pay = jest.fn()
jest.mocked(usePayment).mockReturnValue({ pay })

const backEnd = connectBackEnd()
// Layers are held outside the rendered screen, so a message left open would otherwise turn up in
// the next test.
afterEach(() => act(async () => getLayers().forEach(({ id }) => removeLayer(id))))

const Nothing = () => null
const see = (words: string | RegExp) => waitFor(() => screen.getByText(words))
const press = async (words: string | RegExp) => fireEvent.press(await see(words))
const close = () => fireEvent.press(screen.getByLabelText('Close'))
/**
 * Wraps data in a successful reply. Tests that need a refusal or a lost connection call
 * backEnd.faults.next themselves.
 */
const answer = (call: string, data: object) =>
  backEnd.faults.next(call, { body: { status: 'success', data } })

async function open(Screen: ComponentType, resident: string) {
  for (const one of backEnd.town.residents) delete one.otp
  await signInAs(resident)
  // The screen under test gets the route name 'Screen', whichever it is; the others are blank
  // pages for it to move on to.
  await renderScreens({ Screen, ServiceRequest: Nothing, Bills: Nothing, Inbox: Nothing })
}

test('a renewal by card waits for its charges, and is no success before it is paid', async () => {
  // With a single instalment the card needs no guarantee, so the charges are all that can hold
  // Submit back.
  answer('contracts/rentRenewal', {
    userDetails: { id_property: '1223', renewal_choice: '3', sr_status: null, current_installments: 1 },
    nextPayment: 0,
  })
  // The charges fail to load once. The first Submit then only reports this, and after the message
  // submit asks for them again, which brings up 'Admin fee' with no renewal sent so far.
  backEnd.faults.next('renewShortTimePeriod', { drop: true })
  await open(Rental, 'Omar')
  await see('Try again')
  await press('Submit')
  await see(noConnection)
  await close()
  await see('Admin fee')
  expect(backEnd.sent('saveUserCheques')).toEqual([])

  answer('saveUserCheques', { update_LOI_status: true, payment_trans_id: 'PT-1' })
  // The first payment fails and the second succeeds, both for the one transaction that the renewal
  // returned.
  pay.mockResolvedValueOnce({ status: 'failed' }).mockResolvedValueOnce({ status: 'success' })
  await press('Submit')
  await press('I AGREE')
  await see('Failed')
  expect(screen.queryByText('Success')).toBeNull()
  await close()
  await press('Submit')
  await see('Paymet Successful')
  expect(pay.mock.lastCall[0]).toMatchObject({
    title: 'rentalOnline',
    paymentBookings: { transaction_id: 'PT-1' },
  })
  // toMatchObject also compares the length of a list, so this proves that the second Submit paid
  // without sending the renewal again.
  expect(backEnd.sent('saveUserCheques')).toMatchObject([{ total_renewal_amount: 625 }])
})

test('charges without their total hold the renewal back, and are asked for again', async () => {
  answer('contracts/rentRenewal', {
    userDetails: { id_property: '1223', renewal_choice: '3', sr_status: null, current_installments: 1 },
    nextPayment: 0,
  })
  // The reply claims success, but an empty list has no total and is no quote. The tenant reads
  // 'Failed' and not the reply's own 'Fetched'.
  backEnd.faults.next('renewShortTimePeriod', { body: { status: 'success', msg: 'Fetched', data: [] } })
  await open(Rental, 'Omar')
  await see('Try again')
  await press('Submit')
  await see('Failed')
  await close()
  await see('Admin fee')
  expect(backEnd.sent('saveUserCheques')).toEqual([])
})

// A yes with empty data is refused, as it has none of the fields that an answer on paper must
// carry. An inner 'fail' outweighs the outer success and supplies the words. An update_LOI_status
// of 0 is still an answer, and without a msg the standard sentence appears.
test.each([
  [{ status: 'success', msg: 'Saved', data: {} }, 'Failed'],
  [{ status: 'success', data: { status: 'fail', msg: 'Too late' } }, 'Too late'],
  [{ status: 'success', data: { update_LOI_status: 0 } }, 'Saved successfully.'],
])('the answer %j to a renewal reads "%s"', async (body, words) => {
  await open(Rental, 'Daniel')
  await press('I will renew')
  backEnd.faults.next('saveUserCheques', { body })
  await press('Submit')
  await see(words)
})

test('a renewal that was answered on another screen is not answered again', async () => {
  await open(Rental, 'Daniel')
  await press('I will renew')
  // The record cannot be read again on coming back, so Submit must not send the choice made on the
  // old one. 'Try again' then loads a record that was declined meanwhile, which leaves no path and
  // no Submit.
  backEnd.faults.next('contracts/rentRenewal', { drop: true })
  await lookAway()
  await press('Submit')
  answer('contracts/rentRenewal', {
    userDetails: { is_replied: 1, is_agreed_to_renew: 0, sr_status: null, renewal_choice: null },
    reasons: 1,
    message: 'You will not renew.',
  })
  await press('Try again')
  await see('You will not renew.')
  expect(screen.queryByText('Submit')).toBeNull()
  expect(backEnd.sent('saveUserCheques')).toEqual([])
})

test.each(['failed', 'void'])(
  'a renewal that only lacks its payment is paid after a notification, whatever the record says by then: %s',
  async (status) => {
    await open(Rental, 'Daniel')
    await press('I will renew')
    answer('saveUserCheques', { update_LOI_status: true, payment_trans_id: 'PT-1' })
    pay.mockResolvedValueOnce({ status }).mockResolvedValueOnce({ status: 'success' })
    await press('Submit')
    await see('Failed')
    // By itself this record would hide Submit, since the cheques count as uploaded. The unpaid
    // transaction has to keep the button there.
    answer('contracts/rentRenewal', {
      userDetails: { is_replied: 1, is_cheque_uploaded: 1, sr_status: '57' },
    })
    await close()
    await lookAway()
    await press('Submit')
    await see('Paymet Successful')
    // The second Submit goes to the payment alone.
    expect(backEnd.sent('saveUserCheques')).toHaveLength(1)
  },
)

test('a renewal that may have been paid, and has no page any more, is read anew before anybody can pay again', async () => {
  await open(Rental, 'Daniel')
  await press('I will renew')
  answer('saveUserCheques', { update_LOI_status: true, payment_trans_id: 'PT-1' })
  // After an unknown result, a later 'void' does not prove that the first attempt took no money.
  // The message therefore stays 'Not confirmed yet' both times.
  pay.mockResolvedValueOnce({ status: 'unknown' }).mockResolvedValueOnce({ status: 'void' })
  await press('Submit')
  await see('Not confirmed yet')
  await close()
  // Queued before the second Submit, so that the next reading of the record finds the renewal
  // done. That is what takes Submit away at the end.
  answer('contracts/rentRenewal', { userDetails: { is_replied: 1, is_cheque_uploaded: 1, sr_status: '57' } })
  await press('Submit')
  await press('Go on')
  await see('Not confirmed yet')
  await close()
  await waitFor(() => expect(screen.queryByText('Submit')).toBeNull())
})

test('a new choice is not blamed for what the last one lacked', async () => {
  await open(Rental, 'Daniel')
  await press('Submit')
  await see('This field is required.')
  // choose clears showError, so the complaint about the missing answer must not carry over to the
  // reason that declining asks for.
  await press('I will not renew')
  expect(screen.queryByText('This field is required.')).toBeNull()
})

test('an owner cannot send a rent outside the band, not even the one that was loaded', async () => {
  const userDetails = {
    is_replied: 0,
    current_rent: 100,
    current_installments: 4,
    aggred_to_renew_amout: 120,
  }
  answer('onwerRentRenewal', { userDetails })
  await open(OwnerRental, 'Mariam')
  await press('Submit')
  // Submit and leaving the field both bring up the fault, yet it may appear just once. Hidden
  // elements are included because a layer is open over the page until close.
  await fireEvent(screen.getByLabelText('New Annual Rent Amount', { includeHiddenElements: true }), 'blur')
  expect(screen.getAllByText('Entered amount is low', { includeHiddenElements: true })).toHaveLength(1)
  await close()
  expect(backEnd.sent('ownerSubmitRentRenewal')).toEqual([])

  // Declining makes the rent irrelevant: the refused amount no longer blocks Submit, and
  // response_rent goes out empty.
  await press('I will not renew')
  await press('Submit')
  await see('Error')
  expect(backEnd.sent('ownerSubmitRentRenewal')).toMatchObject([
    { is_agreed_to_renew: '0', response_rent: '' },
  ])
})

test.each([
  ['4', 'Screen'],
  ['18', 'Bills'],
] as const)('role %s sees what the deposit does not cover, and ends at %s', async (role, route) => {
  // Set before open, so that signing in already picks up the role.
  backEnd.town.residents[3]!.id_role = role
  await open(SecurityDepositRefund, 'Omar')
  await see('AED 250.00')
  // The whole state is searched as text, so account details kept in any part of the store would
  // fail this.
  expect(JSON.stringify(store.getState())).not.toContain('AE4600')
  // Only role 18 is offered the payment. Role 4 has nowhere to go and stays on the route 'Screen'.
  expect(screen.queryAllByText('Pay Now')).toHaveLength(route === 'Bills' ? 1 : 0)
  if (route === 'Bills') await press('Pay Now')
  expect(navigationRef.getCurrentRoute()?.name).toBe(route)
})

/** Omar rents a second home, and a notification about it moves the app there once the screen shows these words. */
async function openAndMoveOn(Screen: ComponentType, words: string) {
  // Added before signing in, so that the second home is there to be selected later.
  backEnd.town.tenures.push({ id_user: '1004', id_property: '2712', as: 'tenant', start: '2026-01-01' })
  await open(Screen, 'Omar')
  // Waiting for the words makes sure that the screen has taken up its first home before the
  // selection moves.
  await see(words)
  await act(async () => store.dispatch(selectUnit('2712')))
  expect(selected()).toEqual(['2712'])
}
const selected = () => store.getState().sessions.filteredData.units?.map((unit) => `${unit.id_property}`)

test('a renewal stays with its home and ends in the list of that one, though the answer names none', async () => {
  await openAndMoveOn(Rental, 'I will not renew')
  await press('I will not renew')
  await fireEvent.press(screen.getByRole('combobox'))
  await press('Buying a home')
  await press('Submit')
  await see('Success')
  await close()
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('ServiceRequest'))
  expect(backEnd.sent('saveRejectReasons')).toMatchObject([{ contract_renewal_id: '61223' }])
  // The selection had moved to 2712. Finishing brings it back to the home that the renewal was
  // for.
  expect(selected()).toEqual(['1223'])
})

test('a deposit stays with its home, and leads to the bills of that one', async () => {
  backEnd.town.residents[3]!.id_role = '18'
  await openAndMoveOn(SecurityDepositRefund, 'Pay Now')
  await press('Pay Now')
  // Just one request, for the first home: the move does not make the screen load the other
  // deposit.
  expect(backEnd.sent('contracts/securityRefund')).toMatchObject([{ id_unit: '1223' }])
  expect(selected()).toEqual(['1223'])
})

test('an incomplete claim says so beside its button, and is not sent', async () => {
  await open(SecurityDepositRefund, 'Daniel')
  await press(/^I understand and agree/)
  await press('Submit')
  await see('Please complete the fields marked above.')
  expect(backEnd.sent('submitSecurityRefund')).toEqual([])
})

test('future payments show as the server writes them', async () => {
  // A payment without a date still shows, an entry of null is passed over, and 1500.5 is neither
  // padded nor grouped.
  answer('getFuturePayments', { payments: [{ payment_date: null, payable_amount: 1500.5 }, null] })
  await open(FuturePayment, 'Omar')
  await see('1500.5 AED')
})

test('the place of the deposit payment asks for the details without a unit', async () => {
  await open(SDExists, 'Omar')
  // toEqual rather than toMatchObject, so that an id_unit in the request would fail.
  await waitFor(() => expect(backEnd.sent('contracts/securityRefund')).toEqual([{ id_user: '1004' }]))
})

test('a tenant asks for another rent, and only the terms that are switched on travel', async () => {
  answer('contracts/rentRenewal', {
    userDetails: { id: 3, current_rent: '100000.00', current_installments: '4', sr_status: null },
  })
  // The sentence shown comes from the msg inside data, as the wrapped reply has none of its own.
  answer('saveRejectReasons', { status: 'success', msg: 'We will write to you' })
  await open(Rental, 'Daniel')
  await press('I would like to renew on different terms')
  await press('I am expecting change in rental amount')
  await fireEvent.changeText(screen.getByLabelText('Expected Amount'), '95000')
  await press('Submit')
  await see('We will write to you')
  const [sent] = backEnd.sent('saveRejectReasons')
  // The numbers of this call arrive as text, hence '2' and '3'.
  expect(sent).toMatchObject({ process_type: '2', contract_renewal_id: '3', 'value[price]': '95000' })
  // The array makes Jest take the name as one key; as a plain string its brackets would be read as
  // a path.
  expect(sent).not.toHaveProperty(['value[installments]'])
})
