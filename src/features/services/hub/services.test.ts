/*
 * Checks the pure rules of the catalogue: which form a service opens, which services are offered
 * and which requests ask for an opinion.
 */
import { formOf, isOffered, isSurveyDue } from './services'

const service = (id_service: string | number) => ({ id_service, service_name: '' })

// Ids work as numbers or strings. A tenant's '27' leads to another form than an owner's, and '9'
// has none.
test.each([
  ['6', false, 'AccessPassRequest'],
  [43, false, 'AddUnit_MoveInUserType'],
  ['27', true, 'Rental'],
  ['27', false, 'OwnerRental'],
  ['9', true, undefined],
] as const)('service %s, asked for by a tenant: %s, opens %s', (id, isTenant, route) => {
  expect(formOf(service(id), isTenant)).toBe(route)
})

test('an extension is offered once the tenancy ends, the form for contact details never', () => {
  const offered = (tenancyEnds: boolean) =>
    ['6', '23', '33'].filter((id) => isOffered(service(id), tenancyEnds))
  expect(offered(false)).toEqual(['6'])
  expect(offered(true)).toEqual(['6', '33'])
})

// 0 counts as unsurveyed for category 39 but not for 37. An empty category is never surveyed,
// whereas a missing one is.
test.each([
  ['37', 'Closed', false, true],
  ['37', 'Closed', 0, false],
  ['37', 'Closed', undefined, false],
  ['37', 'Open', false, false],
  [39, 'Closed', 0, true],
  ['55', 'Closed', false, false],
  ['', 'Closed', false, false],
  [undefined, 'Closed', false, true],
])('category %s, %s, surveyed: %s → asks for an opinion: %s', (id, serv_status, checkSurveyed, due) => {
  expect(isSurveyDue({ request_id: 1, id_service_category: id, serv_status, checkSurveyed })).toBe(due)
})
