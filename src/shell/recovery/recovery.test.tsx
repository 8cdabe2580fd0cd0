/*
 * Drives the two recovery screens through their rendered controls against a test back end, then
 * checks what stands on the screen and which requests arrived. Each test opens its screen on top
 * of Login, so the number of routes tells whether the screen has let the user go. The captcha is a
 * mocked WebPage: its recorded calls show that it was asked for, and the props of its last call
 * are the way to answer it. Faults are queued in the back end before the action that is to meet
 * them, since each one is meant for the next matching request.
 */
import type { ComponentType } from 'react'
import { View } from 'react-native'
import { StackActions } from '@react-navigation/native'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { pickFile } from '@/platform/pickFile'
import { WebPage } from '@/platform/WebPage'
import { connectBackEnd, renderScreens } from '@/testing/inApp'
import { pickedFile } from '@/testing/pickedFile'
import { getLayers, removeLayer } from '@/ui/layers/layers'
import { navigationRef } from '@/ui/navigation/go'
import EmailRecovery from './EmailRecovery'
import ForgotPassword from './ForgotPassword'

jest.mock('@/platform/pickFile')
// Renders nothing, but records the props of each render. The tests reach the captcha's onMessage
// through them.
jest.mock('@/platform/WebPage', () => ({ WebPage: jest.fn(() => null) }))

const backEnd = connectBackEnd()

beforeEach(() => {
  // Recorded calls would otherwise last into the next test, where isAsked would count them.
  jest.mocked(WebPage).mockClear()
  // Layers are reached through module functions and not through the rendered tree, so whatever a
  // test leaves there is removed by hand.
  for (const { id } of getLayers()) removeLayer(id)
})

async function open(Recovery: ComponentType) {
  await renderScreens({ Login: View, Recovery })
  await act(async () => navigationRef.dispatch(StackActions.push('Recovery')))
}
/**
 * Login is the first route and Recovery the second, so a single route means that Recovery has
 * closed. While there is no root state yet, the answer is no.
 */
const isBack = () => navigationRef.getRootState()?.routes.length === 1

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
const dismiss = async (message: string | RegExp) => {
  await screen.findByText(message)
  await press('Close')
}
/**
 * Real time passes inside act, so state updates that arrive meanwhile are applied before the test
 * goes on.
 */
const pause = (ms = 30) => act(() => new Promise<void>((done) => setTimeout(done, ms)))

/**
 * Counts from the last mockClear. As answerCaptcha ends with one, this speaks only of a captcha
 * that came up after the last answer.
 */
const isAsked = () => jest.mocked(WebPage).mock.calls.length > 0
/** The captcha's page says this, or what the service gives to people. */
async function answerCaptcha(text?: string) {
  // The token is read from the script that the back end itself serves: a script with
  // callback("abc") gives abc. It is therefore one that the back end knows when it is asked to
  // verify it.
  const script = await (await backEnd.fetch(new Request('http://town.test/recaptcha/api.js?onload=a'))).text()
  const token = /callback\("(.+?)"\)/.exec(script)![1]!
  // A given text, such as 'expired', goes to the page's listener as it is; without one the token
  // goes.
  await act(async () => jest.mocked(WebPage).mock.lastCall![0].onMessage!(text ?? token))
  // From here lastCall is undefined until the page renders again, so a second answer without a new
  // captcha fails instead of reaching the old one.
  jest.mocked(WebPage).mockClear()
}

describe('a forgotten password', () => {
  const submit = async (email: string) => {
    await fireEvent.changeText(screen.getByPlaceholderText('Email'), email)
    await press('Submit')
  }

  test('is asked about only for a person with a valid address', async () => {
    await open(ForgotPassword)
    // The address has no ending after a dot, so it is refused before the captcha is shown.
    await submit('daniel@example')
    await dismiss('Please enter valid email ID')
    expect(isAsked()).toBe(false)

    await submit('daniel@example.com')
    // An expired captcha sends nothing and leaves the screen usable: the next press on Submit
    // brings up a new one.
    await answerCaptcha('expired')
    await pause()
    // This time the token is given, but its verification gets no answer. The request for the
    // password must not go out then either.
    backEnd.faults.next('siteverify', { drop: true })
    await press('Submit')
    await answerCaptcha()
    await dismiss('Please check your internet connection and try again.')
    expect(backEnd.sent('forgotpassword')).toEqual([])
    expect(isBack()).toBe(false)
  })

  const refusal = { status: 'fail', message: 'Too many letters', data: null }
  // Each row holds the address, the fault, the message and whether the screen closes. With an
  // empty fault the address decides, as the first and last rows show. A refusal is quoted only if
  // its message is text: 'Too many letters' appears as sent, while an empty list gives way to the
  // general sentence.
  test.each([
    ['daniel@example.com', {}, /^Your request has been received/, true],
    ['daniel@example.com', { body: { data: null } }, /^If your email exists in our database/, true],
    ['daniel@example.com', { body: refusal }, 'Too many letters', false],
    [
      'daniel@example.com',
      { body: { status: 'fail', message: [], data: [] } },
      'Something went wrong',
      false,
    ],
    ['daniel@example.com', { drop: true }, 'Please check your internet connection and try again.', false],
    ['daniel@example.com', { status: 500 }, 'Something went wrong', false],
    ['nobody@example.com', {}, /^This is not your registered email ID/, false],
  ])('of %s, answered with %j, ends with "%s"', async (email, fault, message, leaves) => {
    backEnd.faults.next('forgotpassword', fault)
    await open(ForgotPassword)
    await submit(email)
    await answerCaptcha()
    await screen.findByText(message)
    // Read while the message still stands: a screen that leaves does so without waiting for Close.
    expect(isBack()).toBe(leaves)
    // Exactly one request in every row, the dropped one included, so a failure is not followed by
    // a silent second try.
    expect(backEnd.sent('forgotpassword')).toEqual([expect.objectContaining({ email })])
  })
})

describe('a lost e-mail address', () => {
  const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text)
  const leaveEmail = () => fireEvent(screen.getByLabelText('Email'), 'blur')
  const choose = async (picker: string, option: string) => {
    await fireEvent.press(screen.getByRole('combobox', { name: picker }))
    await fireEvent.press(await screen.findByText(option))
    await pause()
  }
  // The pickers are worked from the widest to the narrowest: community, then building, then unit.
  // The pause inside choose lets one settle before the next is opened.
  const chooseUnit = async () => {
    await press('Select Community - Unit Number')
    await pause()
    await choose('Community', 'Lumira Heights Residences')
    await choose('Precinct / Building', 'Tower A')
    await choose('Unit Number', 'A-0811')
    await press('Done')
  }
  const upload = async (button: string, source: string, content: string) => {
    // The answer has to be in place before the press that opens the picker. The file is called
    // scan.png every time, so a different name in the request cannot come from the file's own.
    jest.mocked(pickFile).mockResolvedValueOnce(pickedFile('scan.png', content))
    await press(button)
    await press(source)
  }

  test('is replaced once all is there; a refusal keeps the form and its files', async () => {
    await open(EmailRecovery)
    await press('Submit')
    screen.getByText('Please upload ID Proof.')

    // The unit comes before the address, because choosing a unit empties the Email field.
    await chooseUnit()
    await fireEvent.press(screen.getByRole('radio', { name: 'I am a Tenant' }))
    await type('Name', 'Daniel Fernandes')
    await type('Email', 'new@example.com')
    await type('Contact Number', '0501234567')
    await upload('UPLOAD UAE ID / PASSPORT', 'Upload a File', 'JVBERi0xLjQ=')
    // A tenant needs the contract besides the proof of identity. Without it Submit stops before
    // the captcha.
    await press('Submit')
    expect(isAsked()).toBe(false)
    await upload('Tenancy Contract', 'Choose from Gallery', 'iVBORw0KGgo=')

    backEnd.faults.next('saveEmailRecovery', { body: { status: 'fail', message: 'The unit is empty' } })
    await press('Submit')
    await answerCaptcha()
    await dismiss('The unit is empty')
    // Nothing is typed or uploaded again after the refusal, so this request can be complete only
    // if the form kept it all.
    await press('Submit')
    await answerCaptcha()
    await screen.findAllByText('Success')
    // Index 0 is the refused request and 1 the repeated one. The number typed as 0501234567 goes
    // out as +971501234567: the country code takes the place of the leading zero.
    expect(backEnd.sent('saveEmailRecovery')[1]).toMatchObject({
      id_community: '12',
      id_precinct: '121',
      id_unit: '1212',
      user_type: 'tenant',
      name: 'Daniel Fernandes',
      email: 'new@example.com',
      contact: '+971501234567',
      file_attachment: 'JVBERi0xLjQ=',
      file_attachment_name: 'idProof.pdf',
      file_attachment_2: 'iVBORw0KGgo=',
      file_attachment_2_name: 'contract.png',
    })
    await press('Close')
    expect(isBack()).toBe(true)
  })

  test('has its successor asked for anew, without a reproach, for another unit', async () => {
    await open(EmailRecovery)
    await type('Email', 'new@example.com')
    await chooseUnit()
    expect(screen.getByLabelText('Email')).toHaveDisplayValue('')
    // The field was emptied by the screen and not by the user, so it must not be marked as wrong.
    expect(screen.queryByText('Please enter valid email Id')).toBeNull()
  })

  test('only a certain answer about the address that stands there calls it taken', async () => {
    const isAccused = () => screen.queryByText('Existing Account!') !== null
    const check = async (email: string, fault = {}) => {
      backEnd.faults.next('checkuserloginemailid', fault)
      await type('Email', email)
      await leaveEmail()
    }
    await open(EmailRecovery)
    // A lost answer proves nothing about the address, so no dialog may follow.
    await check('new@example.com', { drop: true })
    await pause()
    expect(isAccused()).toBe(false)

    // The answer takes 20 ms and the address is changed before that. The pause of 60 ms outlasts
    // it, so the late answer has surely had its chance to show the dialog.
    await check('mariam@example.com', { delay: 20 })
    await type('Email', 'mariam.new@example.com')
    await pause(60)
    expect(isAccused()).toBe(false)

    // The same address without an edit in between is reported, which shows that the silence above
    // came from the edit.
    await check('mariam@example.com')
    await dismiss('Existing Account!')
    // The note remains on the form after the dialog has been closed.
    screen.getByText('This email is associated with another account.')
  })
})
