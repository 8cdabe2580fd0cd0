import { sameId } from '@/core/records'
import type { RouteName } from '@/core/routes'
import { asIs, id, mapped, record, requiredId, rows, text, type Read } from '@/core/shapes'

/** One service of the catalogue. */
export const Service = record({ id_service: requiredId, service_name: text })
export type Service = Read<typeof Service>

const RequestRow = record({
  request_id: id,
  request_number: text,
  id_service_category: id,
  service_category: text,
  community_name: text,
  created_at: text,
  serv_status: text,
  /** False while the service waits for the user's opinion. */
  checkSurveyed: asIs,
  /** The record that an owner decides on. */
  id,
})
/** One of the user's requests, as the list has it. A message knows less of it. */
export type RequestRow = Partial<Read<typeof RequestRow>>

/** A row without any id could not be opened. */
export const RequestRows = mapped(rows(RequestRow), (all): RequestRow[] =>
  all.filter((row) => row.request_id || row.id),
)

/** Moves, decisions and the other requests are numbered apart, so that two may have one `request_id`. */
export const keyOf = ({ id_service_category, request_id, id }: RequestRow) =>
  [id_service_category, request_id, id].join('/')

/** Under this name the steps of a request are paid for. */
export const subjectOf = ({ request_id }: RequestRow) => `request ${request_id}`

const petRegistration = '7'
const emailOrMobileUpdate = '23'
const rentRenewal = '27'
const tenancyExtension = '33'

/** Where each service is asked for. */
const forms: { [id: string]: RouteName } = {
  1: 'MoveIn',
  2: 'MoveOut',
  4: 'NocForUnitAlteration',
  6: 'AccessPassRequest',
  [petRegistration]: 'PetRegistration',
  8: 'NocTrafficPoliceDamageProperty',
  10: 'GuestRegistration',
  16: 'RegisterResidentDomesticHelp',
  [emailOrMobileUpdate]: 'EmailOrMobileUpdateRequest',
  [rentRenewal]: 'OwnerRental',
  28: 'SecurityDepositRefund',
  32: 'DeliveryDisposalRequest',
  [tenancyExtension]: 'TenancyContract',
  35: 'TawtheeqContract',
  37: 'NocForSaleReq',
  38: 'MoveInforTenent',
  39: 'NocUtility',
  40: 'TawtheeqNoc',
  41: 'ChequeOwner',
  43: 'AddUnit_MoveInUserType',
}

/** A renewal is asked for in one form by the tenant, and in another by the owner. */
export const isRenewal = ({ id_service }: Service) => sameId(id_service, rentRenewal)

export const formOf = (service: Service, isTenant: boolean): RouteName | undefined =>
  isTenant && isRenewal(service) ? 'Rental' : forms[service.id_service]

/** The form for contact details is never listed, and a tenancy can be extended only when it is about to end. */
export const isOffered = ({ id_service }: Service, tenancyEnds: boolean) =>
  !sameId(id_service, emailOrMobileUpdate) && (tenancyEnds || !sameId(id_service, tenancyExtension))

export const isLimited = ({ id_service }: Service) => sameId(id_service, petRegistration)

/** The owner's decisions and new units are nothing to have an opinion on. */
const unsurveyed = ['', '0', '43', '55']
const utilities = '39'

/** Whether a closed request asks for an opinion before it shows itself. */
export function isSurveyDue({ id_service_category, serv_status, checkSurveyed }: RequestRow) {
  if (serv_status !== 'Closed' || unsurveyed.includes(String(id_service_category))) return false
  const open: unknown[] = sameId(id_service_category, utilities) ? [false, 0, '0', ''] : [false]
  return open.includes(checkSurveyed)
}
