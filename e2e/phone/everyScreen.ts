// Every screen of the Android release, with a server that answers well, not at all, and oddly.
import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import { setTimeout as pause } from 'node:timers/promises'
import { createBackEnd } from '../../demo/backEnd.ts'
import { signIns } from '../../demo/residents.ts'
import { residents, visitsIn, type Resident } from '../visits.ts'
import { moods } from './moods.ts'
import { Phone } from './Phone.ts'

/**
 * The word boundaries let "nullable" pass while "null" on its own is caught; "[object " catches an
 * object that was turned into text.
 */
const nonsense = /\b(undefined|null|NaN|Invalid Date)\b|\[object /

/** What no resident should ever see. */
function faultsOn(phone: Phone) {
  return [
    ...(phone.isBroken() ? ['it broke'] : []),
    ...(phone.isWaiting() ? ['it waits for ever'] : []),
    ...phone.texts().flatMap((text) => (nonsense.test(text) ? `it says "${text}"` : [])),
  ]
}

async function signIn(phone: Phone, resident: Resident) {
  const account = signIns.find(({ name }) => name.startsWith(resident))
  await phone.waitFor('Forgot your password?')
  // A resident without an account stays on the sign-in screen, and the visits start from there.
  if (!account) return
  await phone.type('Email', account.email)
  await phone.type('Password', account.password)
  await phone.press('Login')
  await phone.waitFor('More')
}

const well = moods['as it should']!

async function visitAll(resident: Resident, mood: typeof well) {
  const backEnd = createBackEnd()
  const faults: string[] = []
  let where = 'The start'
  // `where` is read when a fault is noted, so a complaint raised by the phone itself is filed
  // under the screen being visited at that moment.
  const note = (fault: string) => faults.push(`${where}: ${fault.slice(0, 300)}`)
  let answer = well
  const phone = new Phone({ fetch: (request) => answer(() => backEnd.fetch(request)) }, { complain: note })
  await signIn(phone, resident)
  // Signing in must be over before the mood changes, since `answer` is looked up anew at each
  // request and a late one would be bent too.
  await phone.comeToRest()
  answer = mood

  for (const { name, as, params, presses = [] } of visitsIn(backEnd.town)) {
    if (as !== resident) continue
    where = [name, JSON.stringify(params), ...presses].filter(Boolean).join(' ')
    await phone.open(name, params)
    if (mood === well && phone.screen() !== name) note(`${phone.screen()} opened instead`)
    for (const button of presses) {
      // A bent answer may leave a button undrawn, so it is pressed only if offered. With good
      // answers it is pressed regardless.
      if (mood === well || phone.offers(button)) await phone.press(button)
      await phone.comeToRest()
    }
    // Waits up to 100 times 50 ms, about five seconds, before a screen counts as waiting for ever.
    for (let turn = 0; turn < 100 && phone.isWaiting(); turn++) await pause(50)
    faultsOn(phone).forEach(note)
  }
  assert.deepEqual(faults, [])
}

for (const [manner, mood] of Object.entries(moods))
  void describe(`the server answers ${manner}`, { concurrency: true }, () => {
    for (const resident of Object.keys(residents) as Resident[])
      void test(`to ${resident}`, () => visitAll(resident, mood))
  })
