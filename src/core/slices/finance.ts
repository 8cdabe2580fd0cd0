import type { Value } from '../records'
import { reply, slice } from './slice'

const nothingDue = (inv_type: string, total: string) => ({
  inv_type,
  paid_amount: '0.00',
  pending_outstanding: '0.00',
  pending_penalty: '0.00',
  pending_received: '0',
  total_outstanding_amt: total,
  total_penalty_amount: '0.00',
})

interface Chosen {
  outstanding: Value[]
  invoice: Value[]
}

/**
 * What is owed, offline payments, and cheques.
 * A charge that was asked for another city or date never stands in for the one asked for now.
 */
export const financeReducer = slice(
  [
    ['TOTAL_PAYABLE', 'loading', 'data', 'error'],
    [
      'TOTAL_PAYABLE_RESET',
      'loading',
      'data',
      'error',
      { from: () => [nothingDue('RESET', '0000.00')], as: 'list' },
    ],
    ['OTHER_PAY', 'loadingOtherPay', 'otherPay', 'errorOtherPay'],
    ['PAY_TYPE', 'loadingPaytype', 'dataPayType', 'errorPayType'],
    ['CITY_TYPE', 'loadingCitytype', 'dataCityType', 'errorCityType'],
    ['SHIP_CHARGE', 'loadingShipCharge', 'dataShipCharge', 'errorShipCharge', { startsWith: {} }],
    ['SHIP_ADDRESS', 'loadingShipAddress', 'dataShipAddress', 'errorShipAddress'],
    ['SERVICES_CHARGES', 'loadingService', 'service', 'errorService', { as: 'as is' }],
    [
      'PREVIOUS_OUTSTANDING',
      'loadingOutstanding',
      'outstanding',
      'errorOutstanding',
      { as: 'list', startsWith: [] },
    ],
    ['FINANCE_INVOICES', 'loadingInvoice', 'invoices', 'errorInvoice'],
    ['FINANCE_CHEQUE_LIST', 'checkLoading', 'checks', 'checkError'],
    ['FINANCE_CHEQUE_REPLACEMENT', 'replaceLoading', 'replace', 'replaceError'],
    ['FINANCE_ARAMEX_CHARGES', 'aramexLoading', 'aramex', 'aramexError', { from: 'reply', startsWith: {} }],
    ['FINANCE_SUBMIT_CHECK_REPLACE', 'replaceCheckLoading', 'replaceCheck', 'replaceCheckError', reply],
    ['FINANCE_CHEQUE_POSTPONE', 'CheckPostponeLoading', 'CheckPostpone', 'CheckPostponeError'],
    [
      'FINANCE_POSTPONE_AMOUNT',
      'postponeAmountLoading',
      'postponeAmount',
      'postponeAmountError',
      { from: ({ data }) => data?.amount, as: 'as is', startsWith: '', keepsError: true },
    ],
    ['FINANCE_SUBMIT_POSTPONE', 'submitPostponeLoading', 'submitPostpone', 'submitPostponeError', reply],
    [
      'CHEQUE_OWNER_DETAILS',
      'chequeOwnerDetailsLoading',
      'chequeOwnerDetails',
      'chequeOwnerDetailsError',
      reply,
    ],
    [
      'TRACK_SHIPPING_DETAILS',
      'trackShippingDetailsLoading',
      'trackShippingDetails',
      'trackShippingDetailsError',
      reply,
    ],
    [
      'OWNER_CHEQUE_REQUEST',
      'ownerChequeRequestLoading',
      'ownerChequeRequest',
      'ownerChequeRequestError',
      reply,
    ],
    [
      'SUBMIT_CHEQUE_REQUEST',
      'requestOwnerChequesLoading',
      'requestOwnerChequesData',
      'requestOwnerChequesError',
      reply,
    ],
  ],
  {
    data: [nothingDue('SC', '0.00')] as unknown,
    service: {} as unknown,
    postponeAmount: '' as unknown,
    selected: { outstanding: [], invoice: [] } as Chosen,
  },
  {
    UPDATE_SELECT: ({ selected }, { id, type }: { id: Value; type: keyof Chosen }) => {
      const ids = selected[type]
      return {
        selected: {
          ...selected,
          [type]: ids.includes(id) ? ids.filter((held) => held !== id) : [...ids, id],
        },
      }
    },
  },
)
