/*
 * Turns the requests of one service into action creators for the store. A creator made by `call`
 * sends whenever it is dispatched; one made by `submit` joins an equal call that is still under
 * way. Both announce the start under their family, run the request, write its success or failure,
 * and hand the outcome to the caller. The third argument decides what counts as a success; where
 * it is left out, the reply must hold data.
 */
import { anyReply, call, hasStatus, submit } from '../call'
import {
  addcDocumentReuploadbyownerApi,
  addcDocumentReuploadbyownerTawNOCApi,
  bookedTawtqDetailApi,
  checkJointOwnerApi,
  checkRegisterTawtheeqAccountNOCApi,
  checkRegTAccApi,
  checkTawtqListApi,
  generateTawtheeqWaiverlibFormApi,
  ownerTawtqSubmitApi,
  saveTawtheeqNOCRequestApi,
  serviceScCalApi,
  tawConTenantSubApi,
  tawnocDocumentReuploadbyownerApi,
  tawnocDocumentReuploadbyownerNOCApi,
  tawOwnerAppApi,
  tawOwnerRejApi,
  tawtheeqAddcPaymentApi,
  tawtheeqAddcUploadByOwnerApi,
  tawtheeqAddcUploadNOCCOByOwnerApi,
  tawtheeqAddUnitOwnernoApi,
  tawtheeqDocumentReTenantApi,
  tawtheeqDocumentReuploadApi,
  tawtheeqNOCAddcPaymentApi,
  tawtheeqNOCAddcUploadNOCCOByOwnerApi,
  tawtheeqSignedFormUploadApi,
  tawtheeqTenantPaymentApi,
  tawtheqfesApi,
  tenantTawSubmitApi,
} from '../requests/tawtheeq'

// The request
export const checkJointOwner = call('CHECK_JOINT', checkJointOwnerApi)
/**
 * A status is enough here, whatever it says, so `ok` does not mean that the server agreed: a
 * caller has to read the status in the reply.
 */
export const checkRegTAcc = call('CHECK_REG_TACCO', checkRegTAccApi, hasStatus)
/**
 * Has a family of its own, because only the newest call of a family writes: under the name above,
 * one check would silence the other.
 */
export const checkRegisterTawtheeqAccountNOC = call(
  'CHECK_REG_TACCO_NOC',
  checkRegisterTawtheeqAccountNOCApi,
  hasStatus,
)
/**
 * Succeeds with whatever came back, even without data or status; a missing reply or a failed
 * request still counts as a failure.
 */
export const serviceScCal = call('TAWTHEEQ_SC_CALCULATION', serviceScCalApi, anyReply)
export const tawtheqfes = call('TAWTHEEQ_FEES', tawtheqfesApi)
export const generateTawtheeqWaiverlibFormApiAction = call(
  'TAWTHEEQ_WAVIER',
  generateTawtheeqWaiverlibFormApi,
)
export const tawtheeqAddUnitOwnernoAction = submit('TAWTHEEQ_OWNERNO', tawtheeqAddUnitOwnernoApi)
export const tenantTawtqSubmit = submit('TENANT_TAWTHEEQ_SUBMIT', tenantTawSubmitApi)
export const saveTawtheeqNOCRequestAction = submit('TAWTHEEQ_SAVE_NOC', saveTawtheeqNOCRequestApi)
/**
 * Asked twice with the same arguments, it goes out twice, and only the later answer reaches the
 * store.
 */
export const checkTawtqList = call('CHECK_TAWTHEEQ_LIST', checkTawtqListApi)
/**
 * The family and the arguments together tell a repeat: a second tap with an equal body gets the
 * outcome of the first, a changed body is sent.
 */
export const ownerTawtqSubmit = submit('OWNER_TAWTHEEQ_SUBMIT', ownerTawtqSubmitApi)

// Its steps
export const bookedTawtqDetails = call('BOOKED_TAWTHEEQ_DETAILS', bookedTawtqDetailApi)
export const tawOwnerAppr = submit('TAWTHEEQ_OWAPPROVE', tawOwnerAppApi)
export const tawOwnerReje = submit('TAWTHEEQ_OWREJECT', tawOwnerRejApi)
export const tawtheeqTenantPaymentApiAction = submit('TAWTHEEQ_TENANTPAYMENT', tawtheeqTenantPaymentApi)
export const tawtheeqSignedFormUploadAction = submit('TAWTHEEQ_SIGNED_FORM', tawtheeqSignedFormUploadApi)
export const tawtheeqDocumentReuploadAction = submit(
  'TAWTHEEQ_DOCUMENT_REUPLOAD',
  tawtheeqDocumentReuploadApi,
)
export const tawtheeqDocumentReTenant = submit('TAWTHEEQ_DOC_TEN_RE', tawtheeqDocumentReTenantApi, anyReply)
export const tawtheeqAddcPaymentAction = submit('TAWTHEEQ_ADDC_FEES', tawtheeqAddcPaymentApi)
/**
 * Unlike the payment above, this one succeeds on a status alone, so its reply may come without
 * data.
 */
export const tawtheeqNOCAddcPaymentAction = submit(
  'TAWTHEEQ_ADDC_NOC_FEES',
  tawtheeqNOCAddcPaymentApi,
  hasStatus,
)
export const tawtheeqAddcUploadByOwnerAction = submit('TAWTHEEQ_ADDC_UPLOAD', tawtheeqAddcUploadByOwnerApi)
export const tawtheeqAddcUploadNOCCOByOwnerAction = submit(
  'TAWTHEEQ_ADDC_NOCCO',
  tawtheeqAddcUploadNOCCOByOwnerApi,
)
export const tawtheeqNOCAddcUploadNOCCOByOwnerAction = submit(
  'TAWTHEEQ_NOC_ADDC_NOCCO',
  tawtheeqNOCAddcUploadNOCCOByOwnerApi,
)
export const addcDocumentReuploadbyownerAction = submit(
  'TAWTHEEQ_ADDC_REUPLOAD',
  addcDocumentReuploadbyownerApi,
)
export const addcDocumentReuploadbyownerTawNOCAction = submit(
  'TAWTHEEQ_NOC_ADDC_REUPLOAD',
  addcDocumentReuploadbyownerTawNOCApi,
)
export const tawnocDocumentReuploadbyownerAction = submit(
  'TAWTHEEQ_NOC_REUPLOAD',
  tawnocDocumentReuploadbyownerApi,
)
export const tawnocDocumentReuploadbyownerNOCAction = submit(
  'TAWTHEEQ_NOC_REUPLOAD_NOC',
  tawnocDocumentReuploadbyownerNOCApi,
)
export const tawConTenantSubmit = submit('TAWTHEEQ_CONTRACT_TENANT_SUBMIT', tawConTenantSubApi, anyReply)
