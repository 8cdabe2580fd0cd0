import { noError, rows, slice } from './slice'

const table = rows([
  ['COMMON_AREA', 'loading', 'commonarea', 'error'],
  ['SUB_CATEGORY', 'loading', 'subcategory', 'error', { as: 'list' }],
  ['PRECINCT_LIST', 'loading', 'precinctlist', 'error', { from: ({ data }) => data?.precinct, as: 'list' }],
  ['PRECINCT_FLOOR', 'loading', 'precinctfloor', 'error', { as: 'list' }],
  ['FLOOR_COMMONAREA', 'loading', 'floorcommonarea', 'error', { as: 'list' }],
  ['REPORT_ISSUE', 'loading', 'saveReport', 'error', { from: 'reply' }],
  [
    'GETQRDATACOMMONAREA',
    'reportissueloading',
    'qrdata',
    null,
    {
      from: 'reply',
      start: () => ({ error: noError }),
      fail: (_, refused) => ({ qrdata: { data: [], status: refused?.status, message: refused?.message } }),
    },
  ],
])

/** The choices of the issue forms, the last report's answer, and what a scanned code names. */
export const reportissueReducer = slice(
  table,
  {
    commonarea: undefined as unknown,
    subcategory: undefined as unknown[] | undefined,
    precinctlist: undefined as unknown[] | undefined,
    precinctfloor: undefined as unknown[] | undefined,
    floorcommonarea: undefined as unknown[] | undefined,
  },
  { RESET_REPORT_ISSUE: () => ({ reportissueloading: false, error: noError, qrdata: {} }) },
)
