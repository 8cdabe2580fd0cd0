// The app as a phone runs it. Much of it differs from what a browser gets, and shows only here.
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { setTimeout as pause } from 'node:timers/promises'
import { createBackEnd } from '../../demo/backEnd.ts'
import { everyMarkup } from '../markup.ts'
import { Disk } from './Disk.ts'
import { Phone } from './Phone.ts'
import { SmsRetriever } from './SmsRetriever.ts'

async function signInMariam(phone: Phone) {
  await phone.type('Email', 'mariam@example.com')
  await phone.type('Password', 'marina1')
  await phone.press('Login')
  // The sum comes with the resident's data, so seeing it means that more than the sign-in has been
  // answered.
  await phone.waitFor('12,159.80')
}

/** That he has given his one-time password stands in a file alone: without it he is signed out at the next start. */
async function signInOmar(phone: Phone) {
  await phone.type('Email', 'omar@example.com')
  await phone.type('Password', 'marina4')
  await phone.press('Login')
  await phone.receiveSms('246810 is your one-time password.')
  await phone.waitFor('More')
  await phone.comeToRest()
}

void test('a resident signs in on Android, looks at the services, goes back, and signs out', async () => {
  const phone = new Phone(createBackEnd())
  await signInMariam(phone)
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

void test('with nothing set, an app that came from the bundler asks the stand-in there', async () => {
  const backEnd = createBackEnd()
  // Only the origin of each request is noted. The request itself is still answered in this
  // process, so nothing has to listen at that origin.
  const asked = new Set<string>()
  const fetch = (request: Request) => {
    asked.add(new URL(request.url).origin)
    return backEnd.fetch(request)
  }
  await signInMariam(
    new Phone({ fetch }, { scriptURL: 'http://10.0.2.2:8081/index.bundle?platform=android' }),
  )
  assert.ok(asked.has('http://10.0.2.2:8081'), [...asked].join())
})

void test('the session outlasts the app, though the first write is slow', async () => {
  const [backEnd, disk] = [createBackEnd(), new Disk()]
  const signedIn = Promise.withResolvers<void>()
  // Holds one promise, for the first write only. Once it is shifted out, later writes take 5 ms,
  // so any of them could overtake the first if the app did not keep them in order.
  const delays = [signedIn.promise]
  disk.beforeWrite = () => delays.shift() ?? pause(5)
  const phone = new Phone(backEnd, { disk })
  await signInOmar(phone)
  // The first write is let go only after the sign-in is complete, so whatever was saved during it
  // had to cope with a write still pending.
  signedIn.resolve()
  await disk.comeToRest()

  // A second phone on the same disk, with no credentials typed: it can reach "More" only through
  // what the first one saved.
  await new Phone(backEnd, { disk }).waitFor('More')
})

void test('a session that a full disk refused is saved once there is room', async () => {
  const [backEnd, disk] = [createBackEnd(), new Disk()]
  // Each write during the sign-in fails, so the session lives in memory alone until the hook is
  // replaced below.
  disk.beforeWrite = () => Promise.reject(new Error('No space left on device'))
  const phone = new Phone(backEnd, { disk })
  await signInOmar(phone)
  disk.beforeWrite = () => pause(5)
  // Nobody signs in again after the disk has room; opening a screen is all that happens before the
  // restart, and the session must be on the disk by then.
  await phone.open('Inbox')
  await disk.comeToRest()

  await new Phone(backEnd, { disk }).waitFor('More')
})

void test('the session outlasts an app that ends in the midst of saving, run after run', async () => {
  const [backEnd, disk] = [createBackEnd(), new Disk()]
  await signInOmar(new Phone(backEnd, { disk }))
  await disk.comeToRest()

  // Every start saves the session anew. The last one only has to find it.
  for (const step of ['beforeWrite', 'beforeMove', 'beforeWrite', 'beforeWrite'] as const) {
    const ended = Promise.withResolvers<void>()
    // Both hooks are reset at each turn, or the one that hung in the turn before would hang this
    // one as well.
    disk.beforeWrite = disk.beforeMove = () => pause(5)
    // The promise never settles, so saving stops for good at this step, as if the app had ended
    // there. The next phone finds the disk in just that state.
    disk[step] = () => {
      ended.resolve()
      return new Promise(() => undefined)
    }
    await new Phone(backEnd, { disk }).waitFor('More')
    // "More" can appear before saving has got as far as the chosen step. Without this wait the
    // next start might come too early and test nothing.
    await ended.promise
  }
})

void test('the one-time password is read out of its text message, also after others that do not help', async () => {
  const backEnd = createBackEnd()
  const phone = new Phone(backEnd)
  await phone.type('Email', 'omar@example.com')
  await phone.type('Password', 'marina4')
  await phone.press('Login')
  await phone.waitFor(SmsRetriever.hash)

  await phone.receiveSms('Questions? Call 80012345678.')
  await phone.receiveSms('111111 is your one-time password for the Morlen app.')
  await phone.waitFor('Please provide valid OTP')
  // The code is taken from the newest mail of the back end instead of a fixed number, after the
  // wrong one has been refused on screen.
  await phone.receiveSms(backEnd.town.mail.at(-1)!.text)
  await phone.waitFor('More')
})

void test('no markup hands Android what it refuses', async () => {
  const backEnd = createBackEnd()
  // Replaced before the phone is made, so the first load already carries the markup.
  backEnd.town.announcements[0]!.announcement_desc = everyMarkup
  const phone = new Phone(backEnd)
  await signInMariam(phone)
  await phone.waitFor('Unknown')
  await phone.comeToRest()
})
