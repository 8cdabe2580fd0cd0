/*
 * Declares the posts for a tenant's renewal and an owner's rent, nearly all of them as forms. The
 * two `willRenew` rows are the exception and are built alike, so either name makes the same call.
 */
import { post } from '../request'

export const getRentalApi = post('getRentals', { form: true })
export const submitNotReviewApi = post('submitNotReview', { form: true })
export const willReniewApi = post('willRenew')
export const willReniewApiFAB = post('willRenew')
export const renewShortTimePeriodApi = post('renewShortTimePeriod', { form: true })
export const ownerRentDetailApi = post('ownerRentDetails', { form: true })
export const ownerRentSubmitApi = post('ownerRentSubmit', { form: true })
export const futurePaymentApi = post('futurePayment', { form: true })
export const contactDetailsComApi = post('contractDetailsCommunication', { form: true })
