/*
 * Declares the posts that take a tawtheeq request from the first checks and fees through
 * submission, the owner's approval or rejection, payment, signed form and uploads. Most steps
 * share one options object. The two re-upload calls choose their endpoint from an argument at call
 * time. The order of the steps is left to the callers, since nothing here keeps track of it.
 */
import type { Endpoint } from '@/core/endpoints'
import type { Value } from '@/core/records'
import { post } from '../request'

/**
 * One object serves many rows below, so an option added here reaches every call that uses it. `as
 * const` makes it readonly to the type checker and keeps `true` as a literal type.
 */
const formWithLogin = { form: true, login: true } as const

// The request
export const checkJointOwnerApi = post('checkJointOwnerRole')
/**
 * Both account checks below send these same four form fields, so a field added for one goes to the
 * other as well.
 */
const account = { form: ['id_precinct', 'id_role', 'id_unit', 'id_user'] }
export const checkRegTAccApi = post('checkRegTawAcc', account)
export const checkRegisterTawtheeqAccountNOCApi = post('checkRegisterTawtheeqAccountNOC', account)
export const serviceScCalApi = post('scCalculat')
export const tawtheqfesApi = post('tawtheqfees')
export const generateTawtheeqWaiverlibFormApi = post('generateTawtheeqWaiverlibForm', { form: true })
export const tawtheeqAddUnitOwnernoApi = post('tawtheeqAddUnitOwnerno', formWithLogin)
export const tenantTawSubmitApi = post('saveTawRequest', formWithLogin)
export const saveTawtheeqNOCRequestApi = post('saveTawtheeqNOCRequest', formWithLogin)
export const checkTawtqListApi = post('checkTawListDetail')
/**
 * Carries `login` without `form`, so the shared `formWithLogin` does not fit here.
 */
export const ownerTawtqSubmitApi = post('ownerTawtheeqSubmit', { login: true })

// Its steps
export const bookedTawtqDetailApi = post('tawtheeqDetail')
export const tawOwnerAppApi = post('tawOwnerApp', { form: true })
export const tawOwnerRejApi = post('tawOwnerRej', formWithLogin)
export const tawtheeqTenantPaymentApi = post('tawtheeqTenantPayment', { form: true })
export const tawtheeqSignedFormUploadApi = post('tawtheeqSignedFormUpload', formWithLogin)
/** Where both parties' documents were rejected, they go back together. */
const together = (endpoint: Endpoint) => (combined: Value) =>
  combined ? 'tawtheeqDocumentReuploadLevel24' : endpoint
/**
 * The choice rests on plain truthiness: with 1 the call goes to `tawtheeqDocumentReuploadLevel24`,
 * with 0, null or an empty string to `tawtheeqDocumentReupload`. A string `'0'` counts as true.
 */
export const tawtheeqDocumentReuploadApi = post(together('tawtheeqDocumentReupload'), formWithLogin)
/**
 * Differs from the row above only when `combined` is falsy; otherwise both reach the same
 * endpoint.
 */
export const tawtheeqDocumentReTenantApi = post(together('tawtheeqDocumentReTen'), formWithLogin)
export const tawtheeqAddcPaymentApi = post('tawtheeqAddcPayment', formWithLogin)
export const tawtheeqNOCAddcPaymentApi = post('tawtheeqNOCAddcPayment', formWithLogin)
export const tawtheeqAddcUploadByOwnerApi = post('tawtheeqAddcUploadByOwner', formWithLogin)
export const tawtheeqAddcUploadNOCCOByOwnerApi = post('tawtheeqAddcUploadNOCCOByOwner', formWithLogin)
export const tawtheeqNOCAddcUploadNOCCOByOwnerApi = post('tawtheeqNOCAddcUploadNOCCOByOwner', formWithLogin)
export const addcDocumentReuploadbyownerApi = post('addcDocumentReuploadbyowner', formWithLogin)
export const addcDocumentReuploadbyownerTawNOCApi = post('addcDocumentReuploadbyownerTawNOC', formWithLogin)
export const tawnocDocumentReuploadbyownerApi = post('tawnocDocumentReuploadbyowner', formWithLogin)
export const tawnocDocumentReuploadbyownerNOCApi = post('tawnocDocumentReuploadbyownerNOC', formWithLogin)
export const tawConTenantSubApi = post('tawConTenantSub', formWithLogin)
