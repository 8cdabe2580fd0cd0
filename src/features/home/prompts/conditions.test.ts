/*
 * Checks which prompts are due for a given set of server answers. Each case overrides part of a
 * calm state, factsOf passes the raw answers through the real readers, and due counts what every
 * listed condition returns. So the cases cover the readers and the conditions together, malformed
 * answers included.
 */
import { getTodaysDate } from '@/core/dates'
import type { UnitRecord } from '@/core/records'
import { read, type Reader } from '@/core/shapes'
import { Announcements, Contracts, Lateness, Managed } from './answers'
import * as conditions from './conditions'
import type { Facts } from './conditions'

/**
 * The id is a number here, while the managed answer is keyed by text, so the cases also cover that
 * conversion.
 */
const unit = (id_property: number) =>
  ({ id_property, id_community: 1, id_precinct: 1, unit_name: `${id_property}` }) as UnitRecord
/**
 * With these answers nothing is due. They are empty but known, which differs from undefined, an
 * answer still on its way. A case replaces a whole field: its steps are not merged with these.
 */
const calm = {
  steps: { tnc: 1, password: 1, do_movein: 1 },
  units: [unit(11), unit(12), unit(13)],
  isOccupancyKnown: true,
  managed: {},
  lateMoveOut: {},
  announcements: [],
  contracts: {},
}

/** The facts as the server writes them. */
type Answers = Partial<
  Pick<Facts, 'steps' | 'isOccupancyKnown'> &
    Record<'managed' | 'lateMoveOut' | 'announcements' | 'contracts', unknown>
>

/**
 * An explicit undefined in a case overrides the calm value and stays undefined in the facts.
 */
function factsOf(answers: Answers): Facts {
  const { managed, lateMoveOut, announcements, contracts, ...known } = { ...calm, ...answers }
  // The readers of managed and announcements expect an envelope, passed as whole. The check looks
  // at the bare answer, because the envelope around a missing one would still be an object.
  const told = <Data>(answer: unknown, shape: Reader<Data>, whole = answer) =>
    answer === undefined ? undefined : read(shape, whole)
  return {
    ...known,
    managed: told(managed, Managed, { for_pm: managed }),
    lateMoveOut: told(lateMoveOut, Lateness),
    announcements: told(announcements, Announcements, { announcement: announcements }),
    contracts: told(contracts, Contracts),
  }
}

/**
 * Both flags are set, yet such a unit counts for the renewal alone: moveInToComplete skips units
 * that ask for one.
 */
const renew = { show_renewal_popup: 'Y', disable_moveout: 'Y' }
const moveIn = { show_renewal_popup: 'N', disable_moveout: 'Y' }
/**
 * Unit 13 is always listed with a tenancy that does not end, so ending(12) must give 1 and not 2.
 */
const ending = (...id_unit: unknown[]) => ({
  status: 'success',
  data: { tenantexpiry: true },
  unit_data: [
    { id_unit: 13, tenantexpiry: false },
    ...id_unit.map((id) => ({ id_unit: id, tenantexpiry: true })),
  ],
  tenantexpirydays: -3,
})
/**
 * Never clicked, clicked today and clicked long ago: the first and the third are due, which makes
 * 2.
 */
const news = [
  { id: 1, last_clicked_date_time: null },
  { id: 2, last_clicked_date_time: `${getTodaysDate()} 00:10:00` },
  { id: 3, last_clicked_date_time: '2020-01-31 23:50:00' },
]

/** How many things each kind of prompt has to ask about; "?" while it cannot know. */
const due = (answers: Answers) =>
  Object.fromEntries(
    Object.entries({
      terms: conditions.termsToAccept,
      renewal: conditions.unitToRenew,
      moveIn: conditions.moveInToComplete,
      late: conditions.lateMoveOut,
      news: conditions.newAnnouncements,
      tenancy: conditions.endingTenancies,
    })
      .map(([name, condition]) => [name, condition(factsOf(answers))?.length ?? '?'] as const)
      .filter(([, count]) => count !== 0),
  )

const steps = conditions.stepsOf
// Each row holds a name, the overrides and the expected counts. Kinds with a count of 0 are
// dropped, so {} means that nothing is due, while "?" stays. For example, when units 11 and 12 ask
// for a renewal and 13 for moving in, the renewals are cut to the last one and the result is
// renewal 1, moveIn 1.
test.each<[string, Answers, object]>([
  ['nothing is due', {}, {}],
  ['a record without steps', { steps: steps(undefined) }, { terms: 1 }],
  ['steps that cannot be read', { steps: steps('{"tnc":') }, { terms: 1 }],
  ['two steps at once', { steps: steps('{"tnc":0,"password":1,"do_movein":0}') }, { terms: 1, moveIn: 1 }],
  ['a unit to renew needs no moving in', { managed: { 11: renew } }, { renewal: 1 }],
  ['one renewal for two units', { managed: { 11: renew, 12: renew, 13: moveIn } }, { renewal: 1, moveIn: 1 }],
  [
    'a renewal waits until it is known who rents the unit',
    { managed: { 11: renew }, isOccupancyKnown: false },
    { renewal: '?' },
  ],
  ['a unit that needs none does not', { managed: { 11: moveIn }, isOccupancyKnown: false }, { moveIn: 1 }],
  ['a unit that is not chosen', { managed: { 99: renew }, contracts: ending('99') }, {}],
  ['a late move-out', { lateMoveOut: { status: '57' } }, { late: 1 }],
  ['a settled one', { lateMoveOut: { status: '60' } }, {}],
  ['what was answered today waits', { announcements: news }, { news: 2 }],
  ['an ending tenancy, its id a text', { contracts: ending('12') }, { tenancy: 1 }],
  ['a refusal tells of no tenancy', { contracts: { ...ending(12), status: 'fail' } }, {}],
  [
    'a password to renew silences the managers and the news',
    { steps: { tnc: 1, password: 0 }, managed: { 11: renew, 12: moveIn }, announcements: news },
    {},
  ],
  ['steps that came as a record', { steps: steps({ tnc: 1, do_movein: 0 }) }, { moveIn: 1 }],
  [
    'false for everything',
    { managed: false, lateMoveOut: false, announcements: false, contracts: false },
    {},
  ],
  ['lists for records', { managed: [], lateMoveOut: [], contracts: { ...ending(12), data: [] } }, {}],
  [
    'null for a row',
    { managed: { 11: null }, announcements: [null], contracts: { ...ending(), unit_data: [null] } },
    {},
  ],
  [
    'records for lists',
    { announcements: { ...news }, contracts: { ...ending(), unit_data: { ...ending(12).unit_data } } },
    { news: 2, tenancy: 1 },
  ],
  [
    'answers still on their way',
    { managed: undefined, lateMoveOut: undefined, announcements: undefined, contracts: undefined },
    { renewal: '?', moveIn: '?', late: '?', news: '?', tenancy: '?' },
  ],
])('%s', (_, facts, expected) => expect(due(facts)).toEqual(expected))

// The table compares counts only, so this checks which unit is picked: of 11 and 12, it is 12.
test('the renewal is for the last unit that asks', () => {
  expect(conditions.unitToRenew(factsOf({ managed: { 11: renew, 12: renew } }))).toEqual([unit(12)])
})
