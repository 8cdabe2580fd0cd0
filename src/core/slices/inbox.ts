import type { Value } from '../records'
import { slice } from './slice'

/** The loaded messages, their counts, and the subjects found by a search. */
export const inboxMessageReducer = slice(
  [
    [
      'INBOX_MESSAGE',
      'loading',
      'data',
      'error',
      {
        from: ({ data }) => data?.emails ?? [],
        pages: { clears: (marker) => marker === 'NOT_LOADED' },
        start: () => ({ isDataEmpty: true }),
        success: (_, { data }) => ({ isDataEmpty: Boolean(data?.emails) }),
      },
    ],
    ['INBOX_MESSAGE_COUNT', 'loadingMessageCount', 'dataMessageCount', 'errorMessageCount'],
    ['INBOX_MESSAGE_STATUS', 'loadingMessageStatus', 'dataMessageStatus', 'errorMessageStatus'],
  ],
  { data: [] as Value[], isDataEmpty: false, searchData: [] as unknown[] },
  {
    INBOX_SEARCH_START: ({ data }, text: string) => ({
      loading: false,
      searchData: data.filter(({ subject }: Value) =>
        (subject ?? '').toLowerCase().includes(text.toLowerCase()),
      ),
    }),
  },
)
