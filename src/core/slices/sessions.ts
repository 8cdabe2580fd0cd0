import type { CommunityRecord, PrecinctRecord, Selection, UnitRecord, Value } from '../records'
import { slice, whole } from './slice'

/** The user's communities, precincts and units, and the ones chosen. Both sets are empty until the first answer. */
export const sessionReducer = slice(
  [
    ['SESSION_COMMUNITY_ACCESS', 'comUnitsLoading', 'comUnits', 'comUnitsError', { from: 'reply' }],
    [
      'SESSION_COMMUNITY_PRECINCT',
      'communityPrecinctLoading',
      'communityPrecinct',
      'communityPrecinctError',
      { from: whole },
    ],
    ['SESSION_UNIT', 'unitPrecinctLoading', 'unitPrecinct', 'unitPrecinctError', { from: whole }],
    [
      'GET_ALL_COMMUNITY_HANDBOOK',
      'loadingCmnityHandbook',
      'comunityHandbook',
      'errorCmnityHandbook',
      { says: whole },
    ],
    ['SET_FILTER', 'Loading', 'filteredData', null, { from: whole, marks: ['SUCCESS'] }],
    [
      'GET_FILTER',
      'Loading',
      'filteredData',
      null,
      {
        from: whole,
        marks: ['SUCCESS'],
        success: (_, selection) => ({ masterData: { ...selection } }),
      },
    ],
    [
      'GET_USER_UNITS',
      'unitPrecinctLoading',
      'unitPrecinct',
      'unitPrecinctError',
      {
        from: ({ data }) => data?.[0]?.units,
        success: (_, { data }) => ({
          comUnits: data?.[0]?.community,
          communityPrecinct: { ...data?.[0]?.precinct },
        }),
      },
    ],
  ],
  {
    comUnits: {} as CommunityRecord[] | Record<string, never>,
    communityPrecinct: {} as Record<string, PrecinctRecord>,
    unitPrecinct: {} as Record<string, UnitRecord>,
    ownerTypeLoading: false,
    ownerTypeData: {} as { type?: string },
    filteredData: {} as Partial<Selection>,
    masterData: {} as Partial<Selection>,
    type: undefined as string | undefined,
  },
  {
    SESSION_OWNERTYPE_SUCCESS: (_, type) => ({ ownerTypeData: { type }, ownerTypeLoading: false }),
    SET_MASTER_SUCCESS: (_, master, type) => ({ masterData: { ...master }, type }),
  },
)

export const unitReducer = slice([['GET_UNITS', 'loading', 'data', 'error', { as: 'list' }]], {})

export const filtterReducer = slice([['GET_UNIT_FILTTER', 'loading', 'data', 'error', { as: 'list' }]], {})

/** The server chosen in the server list, where a build offers one. */
export const domainReducer = slice(
  [],
  { domain_url: 'Tap here to select the url' },
  { ENV_CHANGE_SUCCESS: (_, domain_url: Value) => ({ domain_url }) },
)
