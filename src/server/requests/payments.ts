/*
 * Declares the payment posts, all with `login`. `makePayment` has two rows, one of them sending a
 * form.
 */
import { post } from '../request'

export const expressPayApiCall = post('expressPay', { login: true })
export const makePaymentApiCall = post('makePayment', { login: true })
export const makeFABPaymentApiCall = post('makePayment', { form: true, login: true })
export const applePaymentApi = post('walletPay', { login: true })
export const payApiCall = post('payments', { login: true })
