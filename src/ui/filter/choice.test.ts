/*
 * Checks the tap functions against a small fixed set of two communities, three precincts and five
 * units. Results are read as a string of unit names, so the order of the units is tested along
 * with their presence.
 */
import type { Selection, UnitRecord } from '@/core/records'
import { tapAll, tapCommunity, tapUnit, type ChoiceRules } from './choice'

const community = (id_community: number) => ({ id_community, reference_number: `C${id_community}` })
/**
 * The name doubles as the ID, so a unit is recognised by its letter.
 */
const unit = (unit_name: string, id_precinct: number, id_community: number): UnitRecord => ({
  id_property: unit_name,
  unit_name,
  id_precinct,
  id_community,
})
/**
 * Precinct 1 has a, b and d, precinct 2 has c, and precinct 3 in community 2 has e. "All"
 * therefore reads "abdce".
 */
const [a, b, d, c, e] = [
  unit('a', 1, 1),
  unit('b', 1, 1),
  unit('d', 1, 1),
  unit('c', 2, 1),
  unit('e', 3, 2),
] as const
const master: Selection = {
  communities: [community(1), community(2)],
  units: [a, b, d, c, e],
  precincts: [1, 2, 3].map((id) => ({
    id_precinct: id,
    id_community: id === 3 ? 2 : 1,
    precinct_name: `P${id}`,
  })),
}
/**
 * Precincts may stay empty, because the tap functions take them from the master list.
 */
const chosen = (...units: UnitRecord[]): Selection => ({ communities: [community(1)], units, precincts: [] })
const names = ({ units }: Selection) => units.map(({ unit_name }) => unit_name).join('')

const many: ChoiceRules = { isUnitMultiselect: true }
const precinct: ChoiceRules = { isUnitMultiselect: true, onlySinglePrecinctUnitsAllow: true }

// Each row gives a name, the rules, the units before, the unit tapped and the names expected
// after.
test.each<[string, ChoiceRules, UnitRecord[], UnitRecord, string]>([
  ['a single choice is replaced', {}, [a], b, 'b'],
  ['a unit joins the ones shown as chosen', many, [a, c], b, 'acb'],
  ['a chosen unit leaves', many, [a, b], a, 'b'],
  ['the last one stays', many, [a], a, 'a'],
  ['a unit of another precinct starts that precinct’s choice', precinct, [a, b], c, 'c'],
  ['a unit joins its own precinct and sends the others away', precinct, [a, c], d, 'ad'],
])('%s', (_, rules, before, tapped, after) => {
  expect(names(tapUnit(master, chosen(...before), tapped, rules))).toBe(after)
})

// Without multiselect the earlier unit e has no effect. With it, community 2 joins community 1 and
// the units of both are brought in.
test('a community brings its first unit, or all; several communities bring theirs', () => {
  const first = master.communities[0]!
  const second = master.communities[1]!
  expect(names(tapCommunity(master, chosen(e), first, {}))).toBe('a')
  expect(names(tapCommunity(master, chosen(e), first, { allUnit: true }))).toBe('abdc')
  expect(
    names(tapCommunity(master, chosen(a), second, { allUnit: true, isCommunityMultiselect: true })),
  ).toBe('abdce')
})

// With everything chosen, the second tap falls back to the first unit of the master list.
test('communities and precincts follow the units; all and one take turns', () => {
  const all = tapAll(master, chosen(a))
  expect([names(all), all.communities.length, all.precincts.length]).toEqual(['abdce', 2, 3])
  expect(names(tapAll(master, all))).toBe('a')
})
