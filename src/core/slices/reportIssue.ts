import type { Value } from '../records'
import { noError, slice } from './slice'

/** The choices of the issue forms, the last report's answer, and what a scanned code names. */
export const reportissueReducer = slice(
  [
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
  ],
  {
    commonarea: undefined as Value,
    subcategory: undefined as Value[] | undefined,
    precinctlist: undefined as Value[] | undefined,
    precinctfloor: undefined as Value[] | undefined,
    floorcommonarea: undefined as Value[] | undefined,
  },
  { RESET_REPORT_ISSUE: () => ({ reportissueloading: false, error: noError, qrdata: {} }) },
)
