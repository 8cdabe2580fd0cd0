/*
 * Binds the requests for maintenance, packages, holidays, donations, tutorials and bookings to
 * action names. Each creator stands by itself: a submit such as addHoliday does not ask for the
 * holiday list again, so a screen that needs the new list dispatches getHolidayLists afterwards.
 */
import { anyReply, call, pages, submit } from '../call'
import {
  addHolidayAPI,
  captureDonationsApi,
  deleteListAPI,
  getDonationConfigApi,
  getEmgDetailsApi,
  getHolidayListsAPI,
  holidayDetailsAPI,
  holidayUpdateAPI,
  mainSubCategory,
  maintenanceApi,
  maintenanceAPI,
  myBookingApi,
  packageApi,
  tutorialsListApi,
} from '../requests/home'

export const maintenanceList = call('MAINTENANCE_LIST', maintenanceApi)
export const packageList = call('PACKAGE_LIST', packageApi)
export const getMainCategory = call('MAIN_SUBCATEGORY_LIST', mainSubCategory)
/**
 * maintenanceAPI and the maintenanceApi of maintenanceList differ in the case of two letters only.
 * This one sends a request, the other reads the list.
 */
export const submitMaintenance = submit('SUBMIT_MAINTENANCE_REQUEST', maintenanceAPI)
export const getHolidayLists = call('HOLIDAY_LIST', getHolidayListsAPI)
export const deleteList = submit('HOLIDAY_DELETE', deleteListAPI, anyReply)
export const holidayDetails = call('HOLIDAY_DETAILS', holidayDetailsAPI)
export const addHoliday = submit('HOLIDAY_START', addHolidayAPI)
/**
 * With anyReply a good outcome says less than it does for addHoliday, which keeps the usual test.
 * The caller has to read the reply to learn whether the change was accepted.
 */
export const updateHoliday = submit('HOLIDAY_UPDATE', holidayUpdateAPI, anyReply)
export const getEmgDetails = call('HOLIDAY_EMGR', getEmgDetailsApi, anyReply)
export const captureDonations = submit('CAPTURE_DONATION', captureDonationsApi, anyReply)
export const getDonationConfig = call('GET_DONATION_CONFIG', getDonationConfigApi, anyReply)
export const getTutorialsList = call('TUTORIAL_LISTS', tutorialsListApi)
export const bookingList = pages('MY_BOOKING_LIST', myBookingApi)
