import type { Endpoint } from '@/core/endpoints'
import type { Value } from '@/core/records'
import { post } from '../request'

// The request
export const checkJointOwnerApi = post('checkJointOwnerRole')
const account = { form: ['id_precinct', 'id_role', 'id_unit', 'id_user'] }
export const checkRegTAccApi = post('checkRegTawAcc', account)
export const checkRegisterTawtheeqAccountNOCApi = post('checkRegisterTawtheeqAccountNOC', account)
export const serviceScCalApi = post('scCalculat')
export const tawtheqfesApi = post('tawtheqfees')
export const generateTawtheeqWaiverlibFormApi = post('generateTawtheeqWaiverlibForm', { form: true })
export const tawtheeqAddUnitOwnernoApi = post('tawtheeqAddUnitOwnerno', { form: true, login: true })
export const tenantTawSubmitApi = post('saveTawRequest', { form: true, login: true })
export const saveTawtheeqNOCRequestApi = post('saveTawtheeqNOCRequest', { form: true, login: true })
export const checkTawtqListApi = post('checkTawListDetail')
export const ownerTawtqSubmitApi = post('ownerTawtheeqSubmit', { login: true })

// Its steps
export const bookedTawtqDetailApi = post('tawtheeqDetail')
export const tawOwnerAppApi = post('tawOwnerApp', { form: true })
export const tawOwnerRejApi = post('tawOwnerRej', { form: true, login: true })
export const tawtheeqTenantPaymentApi = post('tawtheeqTenantPayment', { form: true })
export const tawtheeqSignedFormUploadApi = post('tawtheeqSignedFormUpload', { form: true, login: true })
/** Where both parties' documents were rejected, they go back together. */
const together = (endpoint: Endpoint) => (combined: Value) =>
  combined ? 'tawtheeqDocumentReuploadLevel24' : endpoint
export const tawtheeqDocumentReuploadApi = post(together('tawtheeqDocumentReupload'), {
  form: true,
  login: true,
})
export const tawtheeqDocumentReTenantApi = post(together('tawtheeqDocumentReTen'), {
  form: true,
  login: true,
})
export const tawtheeqAddcPaymentApi = post('tawtheeqAddcPayment', { form: true, login: true })
export const tawtheeqNOCAddcPaymentApi = post('tawtheeqNOCAddcPayment', { form: true, login: true })
export const tawtheeqAddcUploadByOwnerApi = post('tawtheeqAddcUploadByOwner', { form: true, login: true })
export const tawtheeqAddcUploadNOCCOByOwnerApi = post('tawtheeqAddcUploadNOCCOByOwner', {
  form: true,
  login: true,
})
export const tawtheeqNOCAddcUploadNOCCOByOwnerApi = post('tawtheeqNOCAddcUploadNOCCOByOwner', {
  form: true,
  login: true,
})
export const addcDocumentReuploadbyownerApi = post('addcDocumentReuploadbyowner', { form: true, login: true })
export const addcDocumentReuploadbyownerTawNOCApi = post('addcDocumentReuploadbyownerTawNOC', {
  form: true,
  login: true,
})
export const tawnocDocumentReuploadbyownerApi = post('tawnocDocumentReuploadbyowner', {
  form: true,
  login: true,
})
export const tawnocDocumentReuploadbyownerNOCApi = post('tawnocDocumentReuploadbyownerNOC', {
  form: true,
  login: true,
})
export const tawConTenantSubApi = post('tawConTenantSub', { form: true, login: true })
