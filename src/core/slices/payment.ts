import type { Value } from '../records'
import { each, noError, reply, slice } from './slice'

/** Nobody may act on the page, the transaction or the verdict that an earlier payment left. */
const forget = () => ({ type: undefined, data: undefined, express: undefined })

/** One payment attempt at a time, from the screen that starts it to the gateway's page. */
export const paymentReducer = slice(
  each({ absent: true }, [
    [
      'MAKE_PAYMENT',
      'loading',
      'data',
      'error',
      {
        says: (payload) => payload?.message || 'Payment failed',
        marks: ['SUCCESS', 'FAIL'],
        start: () => ({ type: undefined, data: undefined }),
      },
    ],
    ['EXPRESS_PAY', 'loading', 'express', 'error', { marks: ['SUCCESS'], start: forget }],
    ['PAY', 'loading', 'pay', 'error', { marks: ['SUCCESS'] }],
    [
      'MAKE_FAB_PAYMENT',
      'fabDataLoading',
      'fabData',
      'fabDataError',
      {
        marks: ['SUCCESS'],
        marksIn: 'fabDatatype',
        start: () => ({ fabData: undefined, fabDatatype: undefined }),
      },
    ],
    [
      'MAKE_APPLE_PAYMENT',
      'ApplePaymentDataLoading',
      'ApplePaymentData',
      'ApplePaymentDataError',
      {
        ...reply,
        marks: ['SUCCESS'],
        marksIn: 'ApplePaymentDatatype',
        start: () => ({ ApplePaymentData: {}, ApplePaymentDatatype: undefined }),
      },
    ],
  ]),
  {} as { type?: string; fabDatatype?: string; ApplePaymentDatatype?: string; [field: string]: Value },
  {
    RESET_APPLE_PAYMENT: (_, __, ApplePaymentDatatype) => ({
      ApplePaymentData: {},
      ApplePaymentDataLoading: false,
      ApplePaymentDatatype,
    }),
    EXPRESS_PAY_CLEAR_DATA: (_, __, type) => ({ loading: false, error: noError, type }),
  },
)
