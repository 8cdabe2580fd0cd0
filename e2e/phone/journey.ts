// The app as a phone runs it. Much of it differs from what a browser gets, and shows only here.
import { test } from 'node:test'
import { createBackEnd } from '../../demo/backEnd.ts'
import { Phone } from './Phone.ts'
import { SmsRetriever } from './SmsRetriever.ts'

test('a resident signs in on Android, looks at the services, goes back, and signs out', async () => {
  const phone = new Phone(createBackEnd())
  await phone.type('Email', 'mariam@example.com')
  await phone.type('Password', 'marina1')
  await phone.press('Login')
  await phone.waitFor('12,159.80')
  await phone.press('Remind me later')
  await phone.waitUntilGone('Remind me later')

  await phone.press('Services')
  await phone.waitFor('SR-30417')
  phone.pressBackKey()
  await phone.waitUntilGone('SR-30417')

  await phone.press('More')
  await phone.press('Log Out')
  await phone.press('logout')
  await phone.waitFor('Forgot your password?')
})

test('the one-time password is read out of its text message, also after others that do not help', async () => {
  const backEnd = createBackEnd()
  const phone = new Phone(backEnd)
  await phone.type('Email', 'omar@example.com')
  await phone.type('Password', 'marina4')
  await phone.press('Login')
  await phone.waitFor(SmsRetriever.hash)

  await phone.receiveSms('Questions? Call 80012345678.')
  await phone.receiveSms('111111 is your one-time password for the Morlen app.')
  await phone.waitFor('Please provide valid OTP')
  await phone.receiveSms(backEnd.town.mail.at(-1)!.text)
  await phone.waitFor('More')
})
