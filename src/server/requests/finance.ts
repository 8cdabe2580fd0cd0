/*
 * Declares the money calls: charges, invoices, cheques, shipping and statements. Most rows hand
 * `post` an endpoint and options directly, while two go through `listed`, which fills in a missing
 * body. Several statement endpoints are declared twice, once with `form` and once without, so a
 * changed endpoint name has to be followed in both rows.
 */
import type { Endpoint } from '@/core/endpoints'
import { post, type RequestFunction } from '../request'

/** The server wants a record here, if only an empty one. */
const listed =
  (endpoint: Endpoint): RequestFunction =>
  (body = {}) =>
    post(endpoint)(body)

// Amounts and cheques
export const totalPayApi = post('financeOverview', { login: true })
export const servicesChargesApi = post('serviceChargeOverview', { login: true })
export const invoiceApi = post('invoices', { login: true })
export const previousOutstandingApi = post('previousOutstandingDetails', { login: true })
export const otherPayApi = post('otherpayment', { form: true, accept: '*/*' })
/**
 * Can be called with no argument: `payTypeApi()` sends `{}`. The default steps in for undefined
 * only, so a null is handed on as it is. `listed` passes on the body and nothing else, so further
 * arguments would be lost.
 */
export const payTypeApi = listed('payType')
export const cityTypeApi = listed('cityType')
export const shippingChargesApi = post('shippingCharges')
export const shippingAddressApi = post('shippingAddress')
export const getChequeApi = post('getCheque', { form: true })
export const checkRequestExist = post('checkRquestExist', { form: true })
export const replaceChequeApi = post('replaceCheque', { form: true })
export const getAramexApi = post('aramexDetails', { form: true })
export const submitChequeApi = post('submitCheques', { form: true })
export const postponeChequeApi = post('postponeCheque', { form: true })
export const getPostponeChargesApi = post('getPostponeAmount', { form: true })
export const submitPostponeApi = post('submitPostpone', { form: true })
/**
 * A list in place of `true` names the form's fields one by one, here `id_user` and `id_property`.
 * A form that gains a field needs its name here too.
 */
export const ownerCheques = post('ownerCheques', { form: ['id_user', 'id_property'] })
export const ownerChequeRequestForm = post('ownerChequeRequestForm', { form: ['cheque', 'id_user'] })
export const requestOwnerCheques = post('requestOwnerCheques', { form: true })
export const trackMyshipment = post('trackMyshipment', { form: true })

// Statements
export const viewStatementApi = post('breakdown', { form: true, login: true })
export const downloadStatementApi = post('getactstatementPDF', { form: true, login: true })
export const serviceBreakdownApi = post('servicesBreakdown', { login: true })
export const statementInvoiceApi = post('statementInvoices', { login: true })
export const paymentApi = post('paymentHistory', { form: true, login: true })
/**
 * Easily mixed up with its neighbours: this one posts to `getPaymentHistory`, whereas `paymentApi`
 * and `paymentPageApi` post to `paymentHistory`.
 */
export const paymentHistoryApi = post('getPaymentHistory', { login: true })
// The statement and the history ask the same of the server as the rows above, in JSON.
export const statementOfPeriodApi = post('breakdown', { login: true })
export const statementDocumentApi = post('getactstatementPDF', { login: true })
export const paymentPageApi = post('paymentHistory', { login: true })
export const payHistoryInvoiceAPI = post('downloadPayHistory', { login: true })
