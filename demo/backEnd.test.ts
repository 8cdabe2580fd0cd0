/*
 * Checks the demo's back end by handing it requests directly and reading its JSON, pages and
 * redirects. Every test gets a back end of its own, so changed passwords, used links and planned
 * faults don't reach the next one. Most calls go through `ask`, which returns the parsed answer;
 * `request` serves where headers, status or plain text matter. Some tests also look at the mail
 * and the list of calls that the back end keeps.
 */
import { createBackEnd } from './backEnd.ts'
import { signIns } from './residents.ts'
import { features } from './routes/index.ts'

/**
 * A `Request` needs a full address. The back end uses the same origin in the links and redirects
 * it returns, as tests below expect.
 */
const origin = 'http://town.test'
let backEnd: ReturnType<typeof createBackEnd>

beforeEach(() => {
  backEnd = createBackEnd()
})

const request = (path: string, init?: RequestInit) => backEnd.fetch(new Request(origin + path, init))

/** JSON from a record, a form from a form; without a body a GET. */
async function ask(path: string, body?: object) {
  // A form has to stay a form, for `Request` to add the multipart boundary. JSON goes out as plain
  // text, since no content type is set, and has to be understood all the same.
  const sent = body instanceof FormData ? body : JSON.stringify(body)
  // Even an empty record is a body and makes a POST, which the reset below relies on.
  const answer = await request(path, body && { method: 'POST', body: sent })
  return answer.json()
}

function form(fields: Record<string, string>) {
  const data = new FormData()
  for (const [name, value] of Object.entries(fields)) data.append(name, value)
  return data
}

const signIn = (email: string, password: string) =>
  ask('/api/Login/checklogin', { username: email, password, logic_source: 'android' })

test('signs in everybody on the printed list, each with their own units', async () => {
  // Gathered by address and compared once, so that a person added to or missing from the list
  // fails the test too.
  const found: Record<string, unknown> = {}
  for (const { email, password } of signIns) {
    const { status, data } = await signIn(email, password)
    const { units, community } = (await ask('/api/Login/getuserunits', { id_user: data.id_user, email })).data
    // In this order: status, role, whether a one-time code is asked for, communities, units.
    // Mariam has three units in two communities.
    found[email] = [status, data.id_role, data.is_otp_flag, community.length, units.length]
  }
  expect(found).toEqual({
    'mariam@example.com': ['success', '3', '0', 2, 3],
    'daniel@example.com': ['success', '4', '0', 1, 1],
    'priya@example.com': ['success', '4', '0', 0, 0],
    'omar@example.com': ['success', '4', '1', 1, 1],
    'khalid@example.com': ['success', '3', '0', 1, 2],
    'sofia@example.com': ['success', '18', '0', 1, 1],
  })
})

// Both fail, and the data makes the difference: null for a wrong password, an email of "N" for an
// address without an account.
test('tells a wrong password from an unknown address', async () => {
  expect(await signIn('mariam@example.com', 'wrong')).toMatchObject({
    status: 'fail',
    message: 'Invalid Username or Password',
    data: null,
  })
  expect(await signIn('nobody@example.com', 'marina1')).toMatchObject({
    status: 'fail',
    data: { email: 'N' },
  })
})

test('links a national identity once and knows it from then on', async () => {
  const back = `${origin}/oauth/uaepass`
  const query = new URLSearchParams({
    client_id: 'app',
    response_type: 'code',
    redirect_uri: back,
    state: 's1',
  })
  const shown = await (await request(`/idshub/authorize?${query}`)).text()
  // The link is read out of HTML, where "&" is written as an entity; left so, `state` would not be
  // found under its name. Without a link the empty address throws and ends the test here.
  const approved = new URL(/href="([^"]+)"/.exec(shown)?.[1]?.replaceAll('&amp;', '&') ?? '')
  expect(approved.searchParams.get('state')).toBe('s1')

  const exchange = {
    grant_type: 'authorization_code',
    code: approved.searchParams.get('code') ?? '',
    redirect_uri: back,
  }
  const { access_token } = await ask('/idshub/token', form(exchange))
  const headers = { authorization: `Bearer ${access_token}` }
  const person = await (await request('/idshub/userinfo', { method: 'POST', headers })).json()
  // The same code a second time: it must have been used up by the first exchange.
  expect(await ask('/idshub/token', form(exchange))).toEqual({ error: 'invalid_grant' })

  // Unknown at first, then linked by signing in with the password and the uuid together, then
  // found by the uuid alone. The order of the three calls is the test.
  expect(await ask('/api/Login/uaePassUUID', person)).toMatchObject({ status: 'fail', data: 0 })
  const account = { username: 'mariam@example.com', password: 'marina1', uuid: person.uuid }
  expect(await ask('/api/Login/uaePasslogin', account)).toMatchObject({ status: 'success' })
  expect(await ask('/api/Login/uaePassUUID', person)).toMatchObject({ data: { email: 'mariam@example.com' } })
})

test('a forgotten password is replaced through the link in the letter, once', async () => {
  await ask('/api/Login/forgotpassword', { email: 'daniel@example.com', logic_source: 'ios' })
  // Only the path is kept, because `request` puts the origin in front again.
  const link = new URL(backEnd.town.mail[0]?.link ?? '').pathname
  const headers = { 'content-type': 'application/x-www-form-urlencoded' }
  // A function, since the same form is sent twice: the first time it redirects to the login, the
  // second time the link must be refused.
  const save = () => request(link, { method: 'POST', headers, body: 'password=fresh' })
  expect((await save()).headers.get('location')).toBe(`${origin}/login`)
  expect(await signIn('daniel@example.com', 'fresh')).toMatchObject({ status: 'success' })
  expect(await (await save()).json()).toMatchObject({ status: 'fail' })
})

test('adds up what the chosen units owe, in the fields of their community', async () => {
  // The amount stands in one of two fields, depending on the community; undefined shows that the
  // other is absent. The path ends in a bare question mark here and has none in the next test, and
  // both must reach the same call.
  const owed = async (...unit_arr: string[]) =>
    (await ask('/api/V2/Finance/getallunitinvoicesamount?', { id_user: '7101', unit_arr })).data.map(
      (row: Record<string, string>) => [
        row.inv_type,
        row.total_outstanding_amt,
        row.total_outstanding_amt_dub,
      ],
    )
  expect(await owed('1213')).toEqual([
    ['SC', '5105.65', undefined],
    ['Chilled water', '318.40', undefined],
  ])
  expect(await owed('2712')).toEqual([['SC', undefined, '2640.75']])
  // Somebody else's unit adds nothing.
  expect(await owed('1212')).toEqual([])
})

// Both fields must hold the same 287.90, so that a screen reading either shows one sum.
test('a resident owes one sum, whichever figure is read, and no fee beyond the invoices', async () => {
  const daniel = { id_user: '1002', unit_arr: ['1212'] }
  const { data } = await ask('/api/V2/Finance/getallunitinvoicesamount', daniel)
  expect(data).toMatchObject([{ total_outstanding_amt: '287.90', pending_outstanding: '287.90' }])
  const fee = await ask('/api/ServiceRequest/nocPMChargeDetails', { id_user: '1001', id_unit: '1213' })
  expect(fee.data).toEqual({ pm_charges: null })
})

test('reads the numbered fields of a form as a list', async () => {
  // "id_unit[0]" and "id_unit[1]" have to arrive as one list, or the answer could not tell of both
  // units: user 1002 is a tenant in 1212 but not in 1213.
  const { data } = await ask(
    '/api/contracts/unitOccupancyCheck',
    form({ id_user: '1002', 'id_unit[0]': '1212', 'id_unit[1]': '1213', id_role: '4' }),
  )
  expect(data.units).toEqual({ '1212': { is_tenant: 'Y' }, '1213': { is_tenant: 'N' } })
})

test('shows an announcement until it is dismissed', async () => {
  const path = '/api/myProfile/getPopupNotification?id_community=12&id_precinct=121&id_role=3&id_user=1001'
  const { announcement } = (await ask(path)).data
  expect(announcement).toMatchObject([
    { last_clicked_date_time: null, link: expect.stringContaining(origin) },
  ])
  // Once answered, the announcement must move from the open list to the recent ones, under the
  // same id.
  const { id_announcement } = announcement[0]
  await ask('/api/myProfile/storePopupInfo', { id_user: '1001', id_announcement, clicked_response: 2 })
  expect((await ask(path)).data).toMatchObject({ announcement: [], recentAnnocuments: [{ id_announcement }] })
})

test('fails, delays, refuses and drops calls when told to, and keeps what was sent', async () => {
  const wall = (community: string) => ask('/api/Dashboard/getcommunitywall', { community_arr: [community] })
  const order: string[] = []

  // Without a count a fault meets one call. Community 12 is asked first and takes the delay, so 27
  // overtakes it.
  backEnd.faults.next('getcommunitywall', { delay: 40 })
  await Promise.all(['12', '27'].map((id) => wall(id).then(() => order.push(id))))
  expect(order).toEqual(['27', '12'])

  // With a count of 2 the third call succeeds again.
  backEnd.faults.next('getcommunitywall', { body: { status: 'fail', msg: 'No' } }, 2)
  expect([await wall('12'), await wall('12'), await wall('12')]).toMatchObject([
    { status: 'fail' },
    { status: 'fail' },
    { status: 'success' },
  ])

  backEnd.faults.next('getcommunitywall', { drop: true })
  await expect(wall('12')).rejects.toThrow('Network request failed')

  // A browser test asks for the same over HTTP.
  await ask('/demo/faults', { call: 'getcommunitywall', fault: { status: 500 }, times: Infinity })
  // JSON has no Infinity and writes null for it, so that is the count the back end receives. The
  // fault has to answer even this call without a body.
  expect((await request('/api/Dashboard/getcommunitywall', { method: 'POST' })).status).toBe(500)
  // The body is that of the delayed pair at the start, so calls are still listed after all the
  // faults since.
  expect(await ask('/demo/calls')).toContainEqual({
    method: 'POST',
    path: '/api/Dashboard/getcommunitywall',
    body: { community_arr: ['27'] },
  })

  await ask('/demo/reset', {})
  expect(await wall('12')).toMatchObject({ status: 'success' })
  // The reset ends the lasting fault and empties the list, leaving just the call made after it.
  expect(backEnd.calls).toHaveLength(1)
})

test('no call is answered by two features, of which only the first would ever be asked', () => {
  // A feature is a function that takes the town and returns its handlers by the name of the call.
  const names = features.flatMap((feature) => Object.keys(feature(backEnd.town)))
  // Keeps a name wherever it isn't the first of its kind: a, b, a leaves a. A failure thus prints
  // the names that clash.
  expect(names.filter((name, i) => names.indexOf(name) !== i)).toEqual([])
})
