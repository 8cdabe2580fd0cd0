/*
 * Binds the requests for NOCs, for a sale and for utilities, to action names. The steps of a case,
 * such as request, charges, payment and upload, are separate creators that do not start one
 * another, so their order is up to the screens. Several replace the usual test with anyReply, and
 * their callers must read the reply before they go on to a next step.
 */
import { anyReply, call, submit } from '../call'
import {
  checkNocUtExistAPi,
  nocForSaleRequestApi,
  nocPMChrgeDetailApi,
  nocSaleBookDetailApi,
  nocSaleChargeDetailsApi,
  nocSaleChargePayApi,
  nocSaleDocFormatApi,
  nocSaleDocReuploadApi,
  nocSaleDocReuploadCoApi,
  nocsalefeesApi,
  nocSaleOwnerUploadApi,
  nocSaleUtilityFeeApi,
  nocUtilityPaymentApi,
  nocUtilityRequestApi,
  nocUtilityReuploadApi,
  nocUtilityUploadApi,
} from '../requests/noc'

export const nocForSaleRequest = submit('NOC_FOR_SALE_REQUEST', nocForSaleRequestApi)
export const nocSaleChargeDetails = call('NOC_SALE_CHARGE_DETAIL', nocSaleChargeDetailsApi)
export const nocSaleChargePay = submit('NOC_SALE_CHARGE_PAY', nocSaleChargePayApi)
export const nocSaleBookDetail = call('NOC_SALE_BOOK_DETAIL', nocSaleBookDetailApi)
export const nocSaleOwnerUpload = submit('NOC_SALE_OWNER_UPLOAD', nocSaleOwnerUploadApi)
export const nocSaleDocFormat = call('NOC_DOC_FORMAT', nocSaleDocFormatApi)
export const nocsalefees = call('NOC_GET_COST', nocsalefeesApi)
export const nocSaleDocReupload = submit('NOC_DOC_REUPLOD', nocSaleDocReuploadApi)
/**
 * Differs from the line above in its request, its name and its test. With anyReply a refusal can
 * reach the screen as an answer, so its text is there to be read.
 */
export const nocSaleDocReuploadCo = submit('NOC_DOC_REUPLODCO', nocSaleDocReuploadCoApi, anyReply)
export const nocUtilityRequest = submit('NOC_UTILITY_REQ', nocUtilityRequestApi, anyReply)
export const nocUtilityReupload = submit('NOC_UTILITY_REUPLOAD', nocUtilityReuploadApi, anyReply)
/**
 * Payment and upload keep the usual test, unlike the utility request and reupload before them.
 */
export const nocUtilityPayment = submit('NOC_UTILITY_PAY', nocUtilityPaymentApi)
export const nocUtilityUpload = submit('NOC_UTILITY_UPLOAD', nocUtilityUploadApi)
export const nocPMChrgeDetail = call('NOC_PM_CHARGE_DETAIL', nocPMChrgeDetailApi, anyReply)
export const nocSaleUtilityFees = call('NOC_SALE_UTILITY_FEES', nocSaleUtilityFeeApi, anyReply)
export const checkNocUtExists = call('CHECK_NOC_UNIT_EXITS', checkNocUtExistAPi, anyReply)
