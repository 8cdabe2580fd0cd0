import type { Selection } from '@/core/records'

/** One community, with a unit in each of the precincts named. */
export const selection = (owner_type: string, precincts: number[], others: object = {}): Selection => ({
  communities: [{ id_community: 12, reference_number: 'Marina', owner_type }],
  precincts: [],
  units: precincts.map((id_precinct, i) => ({
    id_property: 100 + i,
    id_community: 12,
    id_precinct,
    unit_name: `A-${i}`,
    ...others,
  })),
})
