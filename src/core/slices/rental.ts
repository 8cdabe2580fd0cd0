import { slice } from './slice'

/** A tenancy's renewal, as the tenant and as the owner see it. */
export const rentalReducer = slice(
  [
    ['RENTAL_LOAD_DATA', 'rentalDataLoading', 'rentalData', 'rentalDataError'],
    [
      'RENTAL_REJECT_SUBMIT',
      'rejectRenewLoading',
      'rejectRenew',
      'rejectRenewError',
      { says: 'message', verdict: true },
    ],
    [
      'RENTAL_CONTACT_DETAILS_COM',
      'rentalContactDetailsLoading',
      'rentalContactDetails',
      'rentalContactDetailsError',
    ],
    [
      'RENTAL_WILL_RENEW',
      'rentalRenewLoading',
      'rentalRenew',
      'rentalRenewError',
      { from: 'reply', verdict: true },
    ],
    ['OWNER_RENTAL_DETAIL', 'ownerRentDetailsLoading', 'ownerRentDetails', 'ownerRentDetailsError'],
    ['OWNER_RENTAL_SUBMIT', 'ownerRentSubmitLoading', 'ownerRentSubmit', 'ownerRentSubmitError'],
    [
      'RENTAL_WILL_RENEW_ONLINE',
      'rentRenewOnlineLoading',
      'rentRenewOnline',
      'rentRenewOnlineError',
      { from: 'reply', says: 'message', verdict: true },
    ],
    ['RENTAL_FUTURE_SUBMIT', 'rentFutureLoading', 'rentFuture', 'rentFutureError'],
    ['GET_RENTAL_CHARGES', 'getRentalChargesLoading', 'getRentalCharges', 'getRentalChargesError'],
  ],
  {},
)
