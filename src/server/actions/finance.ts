/*
 * Binds the requests about amounts, cheques and statements to action names, and gives screens the
 * creators to dispatch. An optional last argument such as anyReply or hasData replaces the usual
 * test of whether a reply counts as a success. Four requests are bound with direct, which takes no
 * name, so their answer is for the caller that dispatched them and not for a reader of a named
 * state.
 */
import type { Value } from '@/core/records'
import { anyReply, call, direct, hasData, pages, setter, submit } from '../call'
import {
  checkRequestExist,
  cityTypeApi,
  downloadStatementApi,
  getAramexApi,
  getChequeApi,
  getPostponeChargesApi,
  invoiceApi,
  otherPayApi,
  ownerChequeRequestForm,
  ownerCheques,
  payHistoryInvoiceAPI,
  paymentApi,
  paymentHistoryApi,
  paymentPageApi,
  payTypeApi,
  postponeChequeApi,
  previousOutstandingApi,
  replaceChequeApi,
  requestOwnerCheques,
  serviceBreakdownApi,
  servicesChargesApi,
  shippingAddressApi,
  shippingChargesApi,
  statementDocumentApi,
  statementInvoiceApi,
  statementOfPeriodApi,
  submitChequeApi,
  submitPostponeApi,
  totalPayApi,
  trackMyshipment,
  viewStatementApi,
} from '../requests/finance'

// Amounts and cheques
export const totalPay = call('TOTAL_PAYABLE', totalPayApi)
/**
 * A setter takes the full action type, a call only its stem. This type therefore belongs to a
 * reset of its own and is not the success of TOTAL_PAYABLE.
 */
export const totalPayReset = setter('TOTAL_PAYABLE_RESET_SUCCESS')
export const servicesCharges = call('SERVICES_CHARGES', servicesChargesApi)
export const invoices = call('FINANCE_INVOICES', invoiceApi)
export const previousOutstanding = call('PREVIOUS_OUTSTANDING', previousOutstandingApi)
/**
 * The id alone does not say which list it belongs to, so the type travels with it.
 * updateSelect(12) carries { id: 12, type: 'outstanding' }, and updateSelect(12, 'invoice')
 * carries the same id for the invoices. The setter accepts any string as type; the narrow union
 * here is what keeps other words out.
 */
export const updateSelect = (id: Value, type: 'outstanding' | 'invoice' = 'outstanding') =>
  setter<{ id: Value; type: string }>('UPDATE_SELECT')({ id, type })
export const otherPayAction = submit('OTHER_PAY', otherPayApi)
export const payTypeAction = call('PAY_TYPE', payTypeApi)
export const citiesDropdownAction = call('CITY_TYPE', cityTypeApi)
export const shippingChargesAction = call('SHIP_CHARGE', shippingChargesApi)
export const shippingAddressAction = call('SHIP_ADDRESS', shippingAddressApi)
export const getCheque = call('FINANCE_CHEQUE_LIST', getChequeApi)
export const askOpenChequeRequest = direct(checkRequestExist, anyReply)
/**
 * Bound with call; the replacement itself goes out through submitReplaceCheck. postponeCheque and
 * submitPostpone divide the work in the same way.
 */
export const replaceCheck = call('FINANCE_CHEQUE_REPLACEMENT', replaceChequeApi)
export const getAramexDetails = call('FINANCE_ARAMEX_CHARGES', getAramexApi, anyReply)
export const submitReplaceCheck = submit('FINANCE_SUBMIT_CHECK_REPLACE', submitChequeApi)
export const postponeCheque = call('FINANCE_CHEQUE_POSTPONE', postponeChequeApi)
export const getPostponeCharges = call('FINANCE_POSTPONE_AMOUNT', getPostponeChargesApi)
export const submitPostpone = submit('FINANCE_SUBMIT_POSTPONE', submitPostponeApi)
export const ownerChequesActions = call('CHEQUE_OWNER_DETAILS', ownerCheques)
export const ownerChequeRequestFormActions = call('OWNER_CHEQUE_REQUEST', ownerChequeRequestForm)
export const requestOwnerChequesActions = submit('SUBMIT_CHEQUE_REQUEST', requestOwnerCheques)
export const trackMyshipmentActions = call('TRACK_SHIPPING_DETAILS', trackMyshipment)

// Statements
export const viewStatement = call('VIEW_STATEMENT', viewStatementApi)
export const downloadStatement = call('DOWNLOAD_VIEW_STATEMENT', downloadStatementApi)
export const serviceChargesBreakdown = call('SERVICE_CHARGES_BREAKDOWN', serviceBreakdownApi)
export const getInvoices = call('STATEMENT_INVOICES', statementInvoiceApi)
/**
 * The paged list kept under GET_PAYMENT. getPaymentPage uses a separate request and has no name,
 * so a page fetched that way is not added to this list.
 */
export const getPayment = pages('GET_PAYMENT', paymentApi)
export const getPaymentHistory = call('GET_PAYMENT_HISTORY', paymentHistoryApi)
export const getPayInvoices = call('GET_PAYMENT_INVOICE', payHistoryInvoiceAPI)
/**
 * The caller needs the content itself, so hasData makes a reply without data count as a failure,
 * whatever its status says.
 */
export const getStatementOfPeriod = direct(statementOfPeriodApi, hasData)
export const getStatementDocument = direct(statementDocumentApi, hasData)
/** A page beyond the last comes without data. */
export const getPaymentPage = direct(paymentPageApi, anyReply)
