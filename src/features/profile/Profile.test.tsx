/*
 * Drives the whole profile page through the app's store and a simulated back end, and checks both
 * what the resident sees and which bodies were sent. A test queues faults for an endpoint, signs
 * in, presses its way to a sheet and works there by visible words and labels. A queued fault is
 * used up by one request, so it has to be set just before the request that it is meant for.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { endpoints } from '@/core/endpoints'
import { store } from '@/core/store'
import { selectUnits } from '@/server/session/choose'
import { closeSession } from '@/shell/session'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import Profile from './Profile'

const backEnd = connectBackEnd()
// The store is one for the whole module, so without this the session of one test would still be
// open in the next.
afterEach(() => store.dispatch(closeSession()))

/**
 * Each text is awaited before it is pressed, since it may appear only through the press before; a
 * list of texts is thus a way through the sheets.
 */
async function press(...texts: string[]) {
  for (const text of texts) await fireEvent.press(await screen.findByText(text))
}
/**
 * The page starts loading as it renders, so faults for its first requests must be queued before
 * this call.
 */
async function openProfile(...way: string[]) {
  await signInAs('Mariam')
  await renderScreens({ MyProfile: Profile })
  await press(...way)
}
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text)
async function choose(label: string, option: string) {
  await fireEvent.press(await screen.findByRole('combobox', { name: label }))
  await fireEvent.press(await screen.findByRole('radio', { name: option }))
}
/**
 * A sheet below the message can have a Close of its own; the last one in the tree is taken as the
 * one on top.
 */
async function dismiss(words: string | RegExp) {
  await screen.findAllByText(words)
  await fireEvent.press(screen.getAllByLabelText('Close').at(-1)!)
}
/**
 * This status is the one inside the body; a fault such as { status: 500 } sets the one of the
 * response itself.
 */
const answer = (data: unknown, status = 'success') => ({ body: { status, data } })

// The last name is typed while the details are still 80 ms away, and must survive their arrival.
// The stored email "none" is no address, but it was not edited and so does not block the update;
// the typed "K2x" does.
test('details that come late fill the form, where only an edited field can stop the update', async () => {
  const user = { first_name: 'Mo', last_name: null, email: 'none', phone: '12', nationality: '1' }
  backEnd.faults.next(endpoints.getmyprofiledetails, { delay: 80, ...answer({ user }) })
  await openProfile('My Details')
  await type('Last Name', 'K2x')
  await press('Update')
  expect(screen.getByText('Please enter a valid name')).toBeTruthy()
  expect(backEnd.sent(endpoints.updateProfile)).toEqual([])

  await type('Last Name', 'Khan')
  await press('Update')
  await dismiss('Profile updated successfully')
  expect(backEnd.sent(endpoints.updateProfile)).toMatchObject([
    { first_name: 'Mo', last_name: 'Khan', phone: '12' },
  ])
  expect(await screen.findByText('Mo Khan')).toBeTruthy()
})

// The cleared name must be sent as an empty text; leaving the field out would not tell the server
// to remove it.
test('a last name can be taken away', async () => {
  await openProfile('My Details')
  await type('Last Name', '')
  await press('Update')
  await dismiss('Profile updated successfully')
  expect(backEnd.sent(endpoints.updateProfile)).toMatchObject([{ first_name: 'Mariam', last_name: '' }])
})

test('a double tap deletes nobody; a deleted member is not offered again, though the new list is lost', async () => {
  await openProfile('Residence Details', 'Member List', 'Salem Al Suwaidi')
  // Looked up without waiting, because the buttons must be disabled at the moment the sheet shows,
  // when a second tap on the row could still land on them.
  for (const name of ['Delete', 'Create Login']) expect(screen.getByRole('button', { name })).toBeDisabled()
  await waitFor(() => expect(screen.getByRole('button', { name: 'Delete' })).toBeEnabled())
  // Queued only now, when the members are already loaded, so that the loss hits the reload after
  // the deletion and not the first list.
  backEnd.faults.next(endpoints.getMember, { drop: true })
  await press('Delete')
  await dismiss('Member deleted successfully')
  await screen.findByText('Try again')
  expect(screen.queryByText('Salem Al Suwaidi')).toBeNull()
})

test('a picked unit stays when the app moves to another', async () => {
  await openProfile('My Documents', 'Add Document')
  await choose('Unit Number', 'Villa 14')
  // The store is changed from outside a component, so act is needed to have the new render
  // finished before the check.
  await act(async () =>
    store.dispatch(selectUnits(store.getState().sessions.filteredData.units!.slice(0, 1))),
  )
  expect(screen.getByRole('combobox', { name: 'Unit Number' })).toHaveTextContent('Villa 14')
})

test('a member keeps the relation whose list comes late, the photo, and what was typed before a refusal', async () => {
  backEnd.faults.next(endpoints.getRelations, { delay: 80 })
  // The outer status says success and only the inner one fails; the form has to take this as a
  // refusal.
  backEnd.faults.next(endpoints.updateMember, answer({ status: 'fail', msg: 'Not today' }))
  await openProfile('Residence Details', 'Member List')
  await screen.findByText('Khalid Al Suwaidi')
  expect(screen.queryByText('Rosa Mendes')).toBeNull()
  await press('Khalid Al Suwaidi')
  await type('Name', 'Khalid 2nd')
  await screen.findByText('Spouse')
  await press('Update')
  await dismiss('Not today')
  await press('Update')
  await dismiss('Member updated successfully')
  await screen.findByText('Khalid 2nd')
  // The first body belongs to the refused attempt, so the second is checked. It carries no
  // member_img because no photo was picked.
  const [, body] = backEnd.sent(endpoints.updateMember)
  expect(body).toMatchObject({ id_member: '6101', id_relationship: '51' })
  expect(body).not.toHaveProperty('member_img')
})

// Choosing a unit starts the check, and choosing the same one again repeats it. Neither a lost
// check nor a full unit lets Submit send anything.
test('a parking check that is lost can be repeated, and only a unit with room takes a vehicle', async () => {
  backEnd.faults.next(endpoints.getVehicleStatus, { drop: true })
  await openProfile('Residence Details', 'Vehicle Details', 'Add Vehicle')
  await type('Vehicle No.', '77')
  await choose('Vehicle No. plate Source', 'Dubai')
  await type('Vehicle No. plate code', 'K')
  await type('Vehicle Make', 'Van')
  await choose('Unit Number', 'Villa 14')
  await dismiss(/internet connection/)
  await press('Submit')
  await choose('Unit Number', 'Villa 14')
  await dismiss(/maximum parking limit/)
  await press('Submit')
  expect(backEnd.sent(endpoints.addVehicle)).toEqual([])

  // The three faults answer the first three attempts in this order, and the fourth reaches the
  // normal answer. The third shows that a success with empty data does not count as added.
  backEnd.faults.next(endpoints.addVehicle, { status: 500 })
  backEnd.faults.next(endpoints.addVehicle, answer(null, 'fail'))
  backEnd.faults.next(endpoints.addVehicle, {
    body: { status: 'success', message: 'Vehicle added', data: {} },
  })
  await choose('Unit Number', 'A-1204')
  await waitFor(() => expect(screen.queryByText(/Please wait/)).toBeNull())
  for (const words of [
    'Something went wrong',
    'Limit Exceeded!',
    'Something went wrong',
    'Vehicle added successfully',
  ]) {
    await press('Submit')
    await dismiss(words)
  }
  expect(await screen.findByText('77')).toBeTruthy()
})

test('preferences that are refused with data are not told as saved', async () => {
  // The refusal comes with an object as data, so the mere presence of data must not be read as
  // saved.
  backEnd.faults.next(endpoints.updatenotificationpref, answer({}, 'fail'))
  await openProfile('Update Notification Preference')
  await fireEvent(await screen.findByLabelText('Bookings SMS'), 'valueChange', true)
  await press('Update')
  await dismiss('Error in preference update')
  expect(screen.getByLabelText('Bookings SMS')).toBeChecked()
})

// The first row differs only in a capital and is caught before anything is sent; the other two are
// refused by the server, whose wording for equal passwords is replaced.
test.each([
  ['marina1', 'secret', 'Secret', 'Password did not match'],
  ['wrong', 'secret', 'secret', 'Old password is incorrect'],
  ['marina1', 'marina1', 'marina1', 'Your new password cannot be same as your current password'],
])('the passwords %s, %s, %s are refused until one is changed', async (old, password, again, words) => {
  await openProfile('Change Password')
  await type('Old Password', old)
  await type('New Password', password)
  await type('Confirm Password', again)
  await press('Submit')
  await screen.findByText(words)
  await type('New Password', 'another')
  expect(screen.queryByText(words)).toBeNull()
})

test('whoever asks to be deleted is signed out once that is accepted and read', async () => {
  backEnd.faults.next(endpoints.submitDeactivation, {
    body: { status: 'fail', data: {}, msg: 'Bills are open' },
  })
  await openProfile('Delete My Account')
  await choose('Select Reason', 'Moving out')
  await type('Description', 'Leaving town')
  await press('Update')
  await dismiss('Bills are open')
  await press('Update')
  await screen.findByText('Submitted')
  // The user must still be signed in while the message shows; only closing it ends the session.
  expect(store.getState().user.data.id_user).toBe('1001')
  await dismiss('Submitted')
  await waitFor(() => expect(store.getState().user.data.id_user).toBeNull())
  // The picked option goes out as remarks and the typed description as reason; index 1 is the
  // attempt after the refused one.
  expect(backEnd.sent(endpoints.submitDeactivation)[1]).toEqual({
    remarks: 'Moving out',
    reason: 'Leaving town',
    id_user: '1001',
  })
})
