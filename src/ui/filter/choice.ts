/*
 * Works out the next selection after a tap, from the master lists, the current choice and the
 * rules. The functions change none of their arguments and return a new selection. A tap on a
 * community decides the units, while a tap on a unit decides the communities; precincts follow the
 * communities in both cases.
 */
import { sameId, type CommunityRecord, type Selection, type UnitRecord } from '@/core/records'

/** What may be chosen together. */
export interface ChoiceRules {
  isCommunityMultiselect?: boolean
  isUnitMultiselect?: boolean
  onlySinglePrecinctUnitsAllow?: boolean
  /** A community brings all of its units, not only the first. */
  allUnit?: boolean
}

const isIn = (communities: readonly CommunityRecord[]) => (row: { id_community: unknown }) =>
  communities.some(({ id_community }) => sameId(id_community, row.id_community))

/**
 * Precincts are those of the whole community, not just of the units: unit a alone still brings
 * precincts 1 and 2 in the test data.
 */
const withUnits = (master: Selection, units: UnitRecord[]): Selection => {
  const communities = master.communities.filter((community) => units.some(isIn([community])))
  return { communities, units, precincts: master.precincts.filter(isIn(communities)) }
}

/** Adds what was not chosen and takes out what was; the last one always stays. */
const toggle = <Row>(chosen: readonly Row[], row: Row, isSame: (other: Row) => boolean) => {
  const others = chosen.filter((other) => !isSame(other))
  // Nothing was filtered out, so the row was not chosen yet and joins at the end.
  if (others.length === chosen.length) return [...chosen, row]
  return others.length ? others : [row]
}

export function tapCommunity(
  master: Selection,
  chosen: Selection,
  community: CommunityRecord,
  rules: ChoiceRules,
): Selection {
  const communities = rules.isCommunityMultiselect
    ? toggle(chosen.communities, community, (other) => sameId(other.id_community, community.id_community))
    : [community]
  // Taken in master order across all chosen communities, so without `allUnit` a single unit
  // remains even for several communities.
  const units = master.units.filter(isIn(communities))
  return {
    communities,
    units: rules.allUnit ? units : units.slice(0, 1),
    precincts: master.precincts.filter(isIn(communities)),
  }
}

export function tapUnit(
  master: Selection,
  chosen: Selection,
  unit: UnitRecord,
  rules: ChoiceRules,
): Selection {
  if (!rules.isUnitMultiselect) return withUnits(master, [unit])
  // Units of other precincts drop out before the toggle: with a and c chosen, a tap on d leaves a
  // and d.
  const together = rules.onlySinglePrecinctUnitsAllow
    ? chosen.units.filter(({ id_precinct }) => sameId(id_precinct, unit.id_precinct))
    : chosen.units
  return withUnits(
    master,
    toggle(together, unit, (other) => sameId(other.id_property, unit.id_property)),
  )
}

/**
 * Compares counts, not IDs; an empty master list counts as all chosen.
 */
export const isAll = (master: Selection, chosen: Selection) => chosen.units.length >= master.units.length

export const tapAll = (master: Selection, chosen: Selection) =>
  withUnits(master, isAll(master, chosen) ? master.units.slice(0, 1) : master.units)
