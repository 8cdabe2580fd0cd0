import { endpoints } from '@/core/endpoints'
import { isPresent, type Fields, type ServerReply } from '@/core/records'
import { id, readAnswer, within } from '@/core/shapes'
import { logEvent } from '@/platform/analytics'
import { anyReply, isNoRefusal, setter, submit } from '../call'
import { loginId } from '../request'
import { postApiCall } from '../requests/generic'
import {
  applePaymentApi,
  expressPayApiCall,
  makeFABPaymentApiCall,
  makePaymentApiCall,
  payApiCall,
} from '../requests/payments'
import { isRefusal } from '../words'

export const makePayment = submit('MAKE_PAYMENT', makePaymentApiCall, isNoRefusal)
export const makePaymentFAB = submit('MAKE_FAB_PAYMENT', makeFABPaymentApiCall, anyReply)
export const applePaymentupdate = submit('MAKE_APPLE_PAYMENT', applePaymentApi)
export const pay = submit('PAY', payApiCall)
export const resetApplePayment = setter('RESET_APPLE_PAYMENT')
export const expressPayClearData = setter('EXPRESS_PAY_CLEAR_DATA')

/** The answer holds an answer of its own, and in it the transaction to pay. */
const Transaction = within('data', within('billing_details', within('payment_trans_id', id)))
export const transactionOf = (reply: ServerReply) =>
  isRefusal(reply) ? undefined : readAnswer(Transaction, reply)

const hasTransaction = (reply: ServerReply) => isNoRefusal(reply) && isPresent(transactionOf(reply))

/** The gateway's keys may lie anywhere in what the server sends. They leave this phone in a payment only. */
const withoutKeys = (record: Fields): Fields =>
  JSON.parse(
    JSON.stringify(record, (name, value) => (/key|secret|signature|token/i.test(name) ? undefined : value)),
  )

/** Tells analytics and the server's log how the attempt went. Nobody waits for either. */
function report(details: Fields, reply: ServerReply) {
  const told = Object.entries({ payload: reply.message, apiresponse: reply.status }).filter(
    ([, said]) => said !== undefined,
  )
  logEvent(
    hasTransaction(reply) ? 'expresspay_api_success' : 'expresspay_api_fail',
    Object.fromEntries(told.map(([name, said]) => [name, JSON.stringify(said)])),
  )
  void postApiCall(endpoints.apiLogger, {
    api_url: endpoints.expressPay,
    payload_data: { ...details, loginhistory_id: loginId() },
    response_data: withoutKeys(reply),
  })
}

/** Turns outstanding bills into a transaction to pay. */
export const expressPay = submit(
  'EXPRESS_PAY',
  async (details: Fields) => {
    const reply = await expressPayApiCall(details)
    report(details, reply)
    return reply
  },
  hasTransaction,
)
