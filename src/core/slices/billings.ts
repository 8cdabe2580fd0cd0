/*
 * Builds the billing reducer from a table in which a row ties one request to the state fields for
 * its flag, its data and its error. `each` takes the wording of errors once for the whole table,
 * and the last argument gives fields their first values.
 */
import type { Value } from '../records'
import { each, noError, slice } from './slice'

/** Account statements and the records of payments. */
export const billingsReducer = slice(
  each({ says: () => 'error' }, [
    ['VIEW_STATEMENT', 'loadingStatement', 'statements', 'errorStatement', {}],
    ['DOWNLOAD_VIEW_STATEMENT', 'loadingDownloadView', 'DownloadView', 'errorDownloadView', { as: 'as is' }],
    ['SERVICE_CHARGES_BREAKDOWN', 'loadingBreakdown', 'breakdown', 'errorBreakdown', { as: 'list' }],
    [
      'STATEMENT_INVOICES',
      'loadingStatementInvoices',
      'statementInvoices',
      'errorStatementInvoices',
      { as: 'as is' },
    ],
    [
      'GET_PAYMENT',
      'loadingPay',
      'Pay',
      'errorPay',
      {
        pages: { clears: (marker) => marker === 'CLEAR' },
        // The hook ignores the answer, so `isEmpty` becomes false whatever the page holds, and a
        // failure turns it to true.
        success: () => ({ isEmpty: false }),
        fail: () => ({ isEmpty: true }),
      },
    ],
    ['GET_PAYMENT_HISTORY', 'loadingPayHistory', 'PayHistory', 'errorPayHistory', { failsWith: [] }],
    ['GET_PAYMENT_INVOICE', 'loadingPayInvoices', 'payInvoices', 'errorPayInvoices', { as: 'as is' }],
  ]),
  {
    loadingData: false,
    isEmpty: false,
    data: '',
    errorData: noError,
    statementInvoices: [] as Value,
    breakdown: [] as Value[],
  },
)
