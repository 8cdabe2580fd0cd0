/*
 * Binds the requests about a tenant's renewal and the owner's side of it to action names. Reads
 * use call and decisions use submit, and every one keeps the usual test of a reply.
 */
import { call, submit } from '../call'
import {
  contactDetailsComApi,
  futurePaymentApi,
  getRentalApi,
  ownerRentDetailApi,
  ownerRentSubmitApi,
  renewShortTimePeriodApi,
  submitNotReviewApi,
  willReniewApi,
  willReniewApiFAB,
} from '../requests/rental'

export const getRental = call('RENTAL_LOAD_DATA', getRentalApi)
export const notReview = submit('RENTAL_REJECT_SUBMIT', submitNotReviewApi)
export const willReniew = submit('RENTAL_WILL_RENEW', willReniewApi)
/**
 * The second way to renew has its own request and name, so its outcome is not mistaken for that of
 * willReniew.
 */
export const willReniewFAB = submit('RENTAL_WILL_RENEW_ONLINE', willReniewApiFAB)
export const renewShortTimePeriodAction = call('GET_RENTAL_CHARGES', renewShortTimePeriodApi)
export const ownerRentalDetails = call('OWNER_RENTAL_DETAIL', ownerRentDetailApi)
export const ownerRentalSubmit = submit('OWNER_RENTAL_SUBMIT', ownerRentSubmitApi)
export const futurePayment = call('RENTAL_FUTURE_SUBMIT', futurePaymentApi)
export const contactDetailsCom = call('RENTAL_CONTACT_DETAILS_COM', contactDetailsComApi)
