/*
 * Checks the plain functions behind the account screens without drawing a component. Raw answers
 * mostly pass through read first, so the shapes' handling of null, numbers and absent fields is
 * covered too.
 */
import { read } from '@/core/shapes'
import { canChangePhone, Details, isUaePassUser, photoBody } from './details'
import { Identity, qrTextOf } from './identity'
import { flipped } from './preferences'

// The first home decides: "N" before "Y" passes, "Y" before "N" does not. Role 4 counts as a
// number or as text, and a property of false reads as no homes.
test.each([
  [4, [{ manage_pm: 'N' }, { manage_pm: 'Y' }], true],
  ['4', [{ manage_pm: 'N' }], true],
  [4, [{ manage_pm: 'Y' }, { manage_pm: 'N' }], false],
  [4, false, false],
  [3, [{ manage_pm: 'N' }], false],
  [18, [{ manage_pm: 'N' }], false],
])('role %p with the homes %j may change the number: %p', (id_role, property, may) => {
  expect(canChangePhone(read(Details, { user: { id_role }, property })!)).toBe(may)
})

test('a photo goes with its own type, and a missing name as an empty one', () => {
  // The numeric phone comes out as text, and the absent occupation as an empty one.
  const details = read(Details, { user: { first_name: 'Omar', last_name: null, phone: 501234567 } })!
  expect(photoBody(7, details, { img: 'AAAA', typeOfImg: 'jpeg' })).toEqual({
    id_user: 7,
    member_img: 'data:image/jpeg;base64,AAAA',
    first_name: 'Omar',
    last_name: '',
    occupation: '',
    phone: '501234567',
  })
})

// Either uuid or email would be enough. A failed lookup has neither, and null is read without an
// error.
test.each([
  [{ data: { uuid: 'u-1', email: 'omar@example.com' } }, true],
  [{ data: { error: 'No connection', err: undefined } }, false],
  [{ data: null }, false],
  [null, false],
])('%j is a user of UAE PASS: %p', (info, is) => {
  expect(isUaePassUser(info)).toBe(is)
})

test.each([
  ['971501234567', '+971501234567'],
  ['+971501234567', '+971501234567'],
  [null, ''],
])('the code carries the number %p as %p, and nothing for what is missing', (phone, shown) => {
  // An absent email leaves two blanks in a row, one from each side of the empty value.
  const identity = read(Identity, { user: { first_name: 'omar', phone, unit_name: 1204 } })!
  expect(qrTextOf(identity)).toBe(
    `\n Name: Omar \n Phone: ${shown} \n Email:  \n Community:  \n Precinct:  \n Units: 1204`,
  )
})

test('flips of one kind gather in one change, which moves to the end', () => {
  const bills = { id: 1, status_sms: 'Y', status_mail: 'N', status_app: 'N', name: 'Bills', code: 'FIN' }
  const news = { ...bills, id: 2, name: 'News', code: 'WALL' }
  // Both flips of bills start from the same unchanged object, so the first "N" can reach the
  // result only through the changes held.
  let changes = flipped([], bills, 'status_sms', true)
  changes = flipped(changes, news, 'status_mail', false)
  changes = flipped(changes, bills, 'status_app', false)
  expect(changes).toEqual([
    { ...news, status_mail: 'Y' },
    { ...bills, status_sms: 'N', status_app: 'Y' },
  ])
})
