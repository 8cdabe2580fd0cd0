/*
 * Binds the requests for storage units to action names, from the listing through booking, comments
 * and documents to renewal and termination. Reads and sends are separate creators, and none starts
 * another. Those with anyReply, among them termination and document upload, leave it to the caller
 * to read from the reply whether the server agreed.
 */
import { anyReply, call, submit } from '../call'
import {
  addStorageCommentApi,
  storageBookingApi,
  storageBookingDetailsApi,
  storageCheckStatementApi,
  storageDetailsApi,
  storageDocUploadApi,
  storageListApi,
  storageRenewSubmitApi,
  storageTerminationApi,
  storeDocDownloadApi,
  storeOccupantTenancyApi,
  storeRenewDetailApi,
  terminationGetOutstandingApi,
} from '../requests/storage'

export const getStorageList = call('STORAGE_LISTINGS', storageListApi)
export const getStorageDetails = call('STORAGE_DETAILS', storageDetailsApi)
export const storageCheckStatement = call('STORAGE_CHECK_STATEMENT', storageCheckStatementApi)
export const storageBookingSubmit = submit('STORAGE_BOOKING_SUBMIT', storageBookingApi)
export const storageBookingDetails = call('STORAGE_BOOKING_DETAILS', storageBookingDetailsApi)
export const addStorageComment = submit('STORAGE_COMMENT_ADD', addStorageCommentApi, anyReply)
export const storageTermination = submit('STORAGE_TERMINATION', storageTerminationApi, anyReply)
export const storageDocUpload = submit('STORAGE_DOC_UPLOAD', storageDocUploadApi, anyReply)
/**
 * Keeps the usual test, unlike storageTermination: an amount that could not be fetched shows as a
 * failure, not as an answer.
 */
export const terminationGetOutstanding = call('TERMINATION_GET_OUTSTANDING', terminationGetOutstandingApi)
export const storageRenewSubmit = submit('STORAGE_RENEW_SUBMIT', storageRenewSubmitApi)
/**
 * The details and the submission of a renewal have separate names, so sending one does not replace
 * the details on screen.
 */
export const storeRenewDetail = call('STORAGE_RENEW_DETAIL', storeRenewDetailApi, anyReply)
export const storeOccupantTenancy = call('STORAGE_OCCUPANT_TENANCY', storeOccupantTenancyApi, anyReply)
export const storeDocDownload = call('STORAGE_DOC_DOWNLOAD', storeDocDownloadApi, anyReply)
