/**
 * Describes the sample communities, their buildings and the units inside, linked to each other by
 * id strings. createPrecincts and createUnits both read the one table of buildings, so their ids
 * and names agree. The create functions build new objects on every call, so a change made to one
 * result does not reach the next.
 */
export interface Community {
  id_community: string
  reference_number: string
  name: string
  /** 'U' marks the communities whose amounts come in fields of their own. */
  owner_type: 'P' | 'U'
  comm_icon: string
  description: string
  address: string
  ou_city: string
  latitude: string
  longitude: string
  contact_no: string
  email: string
  pet_registration_allowed: 'Y' | 'N'
}

export interface Precinct {
  id_precinct: string
  id_community: string
  precinct_name: string
  is_villa: 'Y' | 'N'
}

export interface Unit {
  id_property: string
  id_community: string
  id_precinct: string
  unit_name: string
  precinct_name: string
  finance_option: 'Y' | 'N'
  manage_pm: 'Y' | 'N'
  ou_city: string
  cond_flag: '0' | '1'
}

export const createCommunities = (): Community[] => [
  {
    id_community: '12',
    reference_number: 'Lumira Heights',
    name: 'Lumira Heights Residences',
    owner_type: 'P',
    comm_icon: '/pictures/image/upload/v1/lumira-heights.jpg',
    description: 'Two towers on the water with a pool deck, a gym and a small harbour.',
    address: 'Lumira Crescent',
    ou_city: 'Abu Dhabi',
    latitude: '24.6000',
    longitude: '54.3000',
    contact_no: '+97120000012',
    email: 'lumira.heights@example.com',
    pet_registration_allowed: 'Y',
  },
  {
    id_community: '27',
    reference_number: 'Tarfa Grove',
    name: 'Tarfa Grove',
    owner_type: 'U',
    comm_icon: '/pictures/image/upload/v1/tarfa-grove.jpg',
    description: 'Family villas around a palm garden, ten minutes from the creek.',
    address: 'Garden Avenue',
    ou_city: 'Dubai',
    latitude: '25.3000',
    longitude: '55.2000',
    contact_no: '+97140000027',
    email: 'tarfa.grove@example.com',
    pet_registration_allowed: 'Y',
  },
]

/** Every building with its units, in the order in which their ids are counted. */
const buildings: [id_precinct: string, name: string, managed: 'Y' | 'N', units: string[]][] = [
  ['121', 'Tower A', 'Y', ['A-0304', 'A-0811', 'A-1204', 'A-1507', 'A-1802']],
  ['122', 'Tower B', 'Y', ['B-0205', 'B-0702', 'B-1109', 'B-1406']],
  ['271', 'Garden Row', 'N', ['Villa 12', 'Villa 14', 'Villa 17']],
]

/**
 * The first two characters of a building's id are its community: '271' belongs to '27'. A
 * community id of another length would break this link.
 */
const communityOf = (id_precinct: string) => id_precinct.slice(0, 2)

/**
 * The first unit's name decides for the whole building: 'Villa 12' gives 'Y' and 'A-0304' gives
 * 'N', as does an empty list.
 */
export const createPrecincts = (): Precinct[] =>
  buildings.map(([id_precinct, precinct_name, , units]) => ({
    id_precinct,
    id_community: communityOf(id_precinct),
    precinct_name,
    is_villa: units[0]?.startsWith('Villa') ? 'Y' : 'N',
  }))

/**
 * A unit's id is the building's id followed by its place in the list, counted from 1, so Villa 14
 * becomes '2712'. Inserting or reordering units changes the ids of those that follow, so a new
 * unit belongs at the end of its list.
 */
export const createUnits = (): Unit[] => {
  // Lets a unit take its city from its community; a building whose community is not listed gets an
  // empty city.
  const cities = new Map(createCommunities().map((place) => [place.id_community, place.ou_city]))
  return buildings.flatMap(([id_precinct, precinct_name, manage_pm, units]) =>
    units.map((unit_name, index) => ({
      id_property: `${id_precinct}${index + 1}`,
      id_community: communityOf(id_precinct),
      id_precinct,
      unit_name,
      precinct_name,
      finance_option: 'Y',
      manage_pm,
      ou_city: cities.get(communityOf(id_precinct)) ?? '',
      cond_flag: '0',
    })),
  )
}
