/*
 * Describes the requests of the community screens in two tables, where a row ties the start,
 * success and fail actions of one name to the state fields they change. `slice` makes one reducer
 * of both tables, so their fields lie side by side in a single record, and a field name used in
 * two rows would be written by both requests. Tutorials have a small reducer of their own.
 */
import { noError, rows, slice, whole } from './slice'

/**
 * Spread into a row, which may add to it, as several do with `startsWith`. The `answer` inside the
 * CLASS_LISTINGS row is that function's own parameter, not this object.
 */
const answer = { from: 'reply', says: 'message' } as const
/**
 * Shared by rows that send something in: a class or amenity booking, a termination, a document.
 * The storage rows add `from: 'reply'` to it.
 */
const refusal = { says: 'message', serverStatus: true } as const

/**
 * A row reads: action name, flag, data, error, options. The second place is the flag even where
 * its name does not say so, as with `addClassInfo`. CLASS_LISTINGS turns missing data into [], so
 * that no data counts as an empty list; `{}` is not nullish and passes through as it is.
 */
const home = rows([
  ['GET_COMMUNITYWALL_INFO', 'loadingCommunityInfo', 'communityInfo', 'errorCommunityInfo'],
  ['EVENT_INTEREST_POST', 'eventInterestInfo', 'eventInterest', 'errorEventInterest'],
  ['GET_WALL', 'loading', 'data', 'error', { says: whole }],
  ['ADD_COMMUNITY_COMMENT', 'loadingAddComComment', 'addComComment', 'errorAddComComment', { says: whole }],
  [
    'CLASS_LISTINGS',
    'loadingClass',
    'classListing',
    'errorClass',
    { from: (answer) => answer?.data ?? [], as: 'list' },
  ],
  ['CLASS_DETAILS', 'loadingClassDetails', 'classDetailsListing', 'errorClassDetails'],
  ['GET_QR', 'loadingQRCode', 'QRCodeData', 'errorQRCode'],
  ['GET_SHOWFEED', 'loadingShowFeedback', 'ShowFeedbackData', 'errorShowFeedback'],
  ['CLASS_ADD', 'addClassInfo', 'addClass', 'errorAddClass', refusal],
  [
    'ADD_CLASS_COMMENT',
    'loadingClassComment',
    'addClassComment',
    'errorClassComment',
    { from: 'reply', says: whole },
  ],
  [
    'GET_CLASS_COMMENT',
    'loadingGetClassComment',
    'getClassComment',
    'errorGetClassComment',
    { from: 'reply', says: whole },
  ],
  [
    'ADD_CLASS_FAV',
    'loadingAddClassFav',
    'addClassFav',
    'errorAddClassFav',
    { as: 'as is', says: 'message' },
  ],
  ['GET_CLASS_FAV', 'loadinGetClassFav', 'getClassFav', 'errorGetClassFav', { ...answer, startsWith: {} }],
  [
    'GET_BOOK_FCLASS',
    'loadinGetBookClass',
    'getBookClass',
    'errorGetBookClass',
    { as: 'list', says: 'message' },
  ],
  [
    'GET_SEARCH_CLASS',
    'loadinSearchClass',
    'getSearchClass',
    'errorSearchClass',
    { ...answer, startsWith: [] },
  ],
  [
    'RESCHEDULE_DETAIL_CLASS',
    'loadinReschedleCDetail',
    'reschedleCDetail',
    'erroReschedleCDetail',
    { ...answer, startsWith: {} },
  ],
  [
    'RESCHEDULE_SUBMIT_CLASS',
    'loadinReschedleSubmit',
    'reschedleSubmit',
    'erroReschedleSubmit',
    { ...answer, startsWith: {} },
  ],
  ['AMENITY_LISTINGS', 'loadingAmenity', 'amentities', 'errorAmenity'],
  [
    'AMENITY_DETAILS',
    'loadingAmenityDetails',
    'amenityDetailsListing',
    'errorAmenityDetails',
    { startsWith: {} },
  ],
  ['AMENITY_ADD', 'addAmenityInfo', 'addAmenity', 'errorAddAmenity', { ...refusal, startsWith: {} }],
  [
    'GET_AMENITY_TIME_SLOT',
    'AmenityTimeSlotInfo',
    'AmenityTimeSlot',
    'errorAmenityTimeSlot',
    {
      says: 'message',
      startsWith: {},
      // A success without data is shown as an error: `{ message: 'Full' }` gives `{ status: true,
      // message: 'Full' }`. With data the hook adds nothing. An empty list counts as data here,
      // since [] is truthy.
      success: (_, { data, message }) => (data ? {} : { errorAmenityTimeSlot: { status: true, message } }),
      // A refusal may still tell why, such as the weekly limit.
      fail: (_, refused) => ({ AmenityTimeSlot: { ...refused?.data } }),
    },
  ],
  ['AMENITY_PREVILEGE', 'loadingAmenityPre', 'amenityPre', 'errorAmenityPre', { says: whole }],
  [
    'CONFIRM_AMENITY_BOOKING',
    'getConfirmAmenityLoading',
    'getConfirmAmenity',
    'getConfirmAmenityError',
    answer,
  ],
])

/**
 * Same layout as above. The null in the booking row means that it names no error field, so its
 * hooks see to what a failure leaves behind.
 */
const storage = rows([
  ['STORAGE_LISTINGS', 'loadingStorageList', 'getStorageList', 'errorStorageList', { says: whole }],
  ['STORAGE_DETAILS', 'loadingStorageDetails', 'getStorageDetails', 'errorStorageDetails', { says: whole }],
  [
    'STORAGE_BOOKING_SUBMIT',
    'loadingStorageSubmit',
    'storageBookingSubmit',
    null,
    {
      from: 'reply',
      startsWith: {},
      // With no error field in the row, this hook has to set the booking error back itself.
      start: () => ({ errorStorageBooking: noError }),
      // The refusal is kept where a success would be, so whoever reads the result must look at its
      // content to tell them apart. The spread makes a new record, and an empty one if the failure
      // brought nothing.
      fail: (_, storageBookingSubmit) => ({ storageBookingSubmit: { ...storageBookingSubmit } }),
    },
  ],
  [
    'STORAGE_CHECK_STATEMENT',
    'loadingStorageCheckStatement',
    'getStorageCheckStatement',
    'errorStorageCheckStatement',
    { says: whole },
  ],
  [
    'TERMINATION_GET_OUTSTANDING',
    'loadingStorageOutstandingAmount',
    'getStorageOutstandingAmount',
    'errorStorageOutstandingAmount',
    answer,
  ],
  [
    'STORAGE_BOOKING_DETAILS',
    'loadingStorageBookingDetail',
    'storageBookingDetail',
    'errorStorageBookingDetails',
    { says: whole },
  ],
  [
    'STORAGE_COMMENT_ADD',
    'loadingStoreComment',
    'addStoreComment',
    'errorStoreComment',
    { from: 'reply', says: whole },
  ],
  [
    'STORAGE_TERMINATION',
    'loadingStoreTermination',
    'storeTermination',
    'errorStoreTermination',
    { from: 'reply', ...refusal },
  ],
  [
    'STORAGE_DOC_UPLOAD',
    'loadingStoreDocument',
    'storeDocument',
    'errorStoreDocument',
    { from: 'reply', ...refusal },
  ],
  [
    'STORAGE_RENEW_SUBMIT',
    'loadingStoreRenewSubmit',
    'storeRenewalSubmit',
    'errorStorageRenewal',
    {
      from: 'reply',
      // `||` also replaces false and empty text: `{ status: false, message: '' }` ends as 'fail'
      // with the stock sentence. The status may therefore be a text, unlike the boolean in
      // `errorAmenityTimeSlot`, so test it for truth and not for `=== true`.
      fail: (_, refused) => ({
        errorStorageRenewal: {
          status: refused?.status || 'fail',
          message: refused?.message || 'Something went wrong, Try after sometime',
        },
      }),
    },
  ],
  [
    'STORAGE_RENEW_DETAIL',
    'loadingStoreRenewDetail',
    'storeRenewalDetail',
    'errorStoreRenewDetail',
    { says: whole },
  ],
  [
    'STORAGE_OCCUPANT_TENANCY',
    'loadingStoreOcpantTenancy',
    'storeOcpantTenancy',
    'errorStoreOcpantTenancy',
    { says: whole },
  ],
  ['STORAGE_DOC_DOWNLOAD', 'loadingDocLoad', 'storeDocDownload', 'errorStoreDocLoad', { says: whole }],
])

/**
 * Start values for both reducers below. Spreading copies the fields but not the list, so both hold
 * the very same empty array, which must be replaced and never changed in place.
 */
const tutorials = {
  loadingTutorailsList: false,
  tutorialsListing: [] as unknown[],
  errorTutorialsListing: noError,
}

/** A community's home, wall, classes, amenities and storage units, and the bookings of these. */
export const communityReducer = slice([...home, ...storage], {
  ...tutorials,
  getSearchClass: [] as unknown,
  errorStorageBooking: noError,
})

/**
 * The row for TUTORIAL_LISTS stands in this reducer alone, so loaded tutorials are found in this
 * slice, not under the same field names in the community's.
 */
export const tutorialReducer = slice(
  [['TUTORIAL_LISTS', 'loadingTutorailsList', 'tutorialsListing', 'errorTutorialsListing', { as: 'list' }]],
  tutorials,
)
