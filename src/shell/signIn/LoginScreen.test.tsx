/*
 * Signs in through the rendered login screen, by password and by UAE PASS, against a test back
 * end. Success is read from the stored record and the store, refusals from the dialogs and the
 * requests that were or were not sent. The UAE PASS page is a mocked WebPage, whose last props
 * give the address to open and the callback that judges where the page goes next.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { store } from '@/core/store'
import { WebPage } from '@/platform/WebPage'
import { getData, userEntry } from '@/server/session/phoneStorage'
import { connectBackEnd, renderInApp } from '@/testing/inApp'
import LoginScreen from './LoginScreen'

// Makes the state of the UAE PASS request predictable, so that a test can return the same one or
// another.
jest.mock('@/platform/randomText', () => ({ randomText: () => 'mine' }))
jest.mock('@/platform/WebPage', () => ({ WebPage: jest.fn(() => null) }))

const backEnd = connectBackEnd()

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
const type = async (email: string, password: string) => {
  await fireEvent.changeText(screen.getByPlaceholderText('Email'), email)
  await fireEvent.changeText(screen.getByPlaceholderText('Password'), password)
}
const dismiss = async (message: string) => {
  await screen.findByText(message)
  await press('Close')
}

beforeEach(() => renderInApp(<LoginScreen />))

test('a sign-in is refused with a reason and what was typed stays, until it is right', async () => {
  await press('Login')
  await dismiss('Please enter vaild email and password')
  // A password of blanks counts as missing, so again nothing is sent.
  await type('daniel@example.com', '  ')
  await press('Login')
  await dismiss('Please enter valid email ID and try again')
  expect(backEnd.sent('checklogin')).toEqual([])

  backEnd.faults.next('checklogin', { drop: true })
  await type(' daniel@example.com', 'marina2 ')
  await press('Login')
  await dismiss('Please check your internet connection and try again.')
  // The blank in front is still in the field: trimming applies to what is sent, as the request
  // checked below shows, and not to what was typed.
  expect(screen.getByPlaceholderText('Email').props.value).toBe(' daniel@example.com')

  // Holds the answer back long enough for the loading sign to be found.
  backEnd.faults.next('checklogin', { delay: 50 })
  await press('Login')
  screen.getByLabelText('Loading')
  // The record is saved after the sign-in without anyone waiting for it, hence the repeated look.
  await waitFor(async () => expect(await getData(userEntry)).toMatchObject({ id_user: '1002' }))
  expect(store.getState().user).toMatchObject({ data: { id_user: '1002' }, otpVerified: true })
  expect(backEnd.sent('checklogin').at(-1)).toMatchObject({
    username: 'daniel@example.com',
    password: 'marina2',
  })
})

/** Approves at UAE PASS; the page then comes back with this state. */
async function enterWithUaePass(state: string) {
  await press('Sign in with UAE PASS')
  const { url, allows } = jest.mocked(WebPage).mock.lastCall![0]
  const page = await (await backEnd.fetch(new Request(url!))).text()
  // The link is taken from HTML, where & is written as &amp;, and has to be turned back before it
  // can serve as an address.
  const back = /href="([^"]+)"/.exec(page)![1]!.replaceAll('&amp;', '&')
  // With 'mine' the address stays as it was; with 'foreign' its state no longer matches the one
  // that was asked for.
  await act(async () => allows!(back.replace('state=mine', `state=${state}`)))
}

test('UAE PASS signs in whoever links an account, and a code that was not asked for is never sent', async () => {
  await enterWithUaePass('foreign')
  await dismiss('Something went wrong')
  // The code came with a foreign state, so it must not be exchanged for a token.
  expect(backEnd.sent('token')).toEqual([])

  await enterWithUaePass('mine')
  await screen.findByText('Do you have an online account with Morlen ?')
  await press('Yes*')
  // A wrong password leaves the linking form open, so the second try needs no new approval at UAE
  // PASS.
  await type('mariam@example.com', 'wrong')
  await press('Link above acount with UAE PASS')
  await dismiss('Invalid Username or Password')
  await type('mariam@example.com', 'marina1')
  await press('Link above acount with UAE PASS')
  await waitFor(async () => expect(await getData(userEntry)).toMatchObject({ id_user: '1001' }))
  expect(store.getState().user).toMatchObject({ data: { id_user: '1001' }, otpVerified: true })
})
