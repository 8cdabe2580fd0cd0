import { sameId, type Value } from '@/core/records'
import type { RouteName } from '@/core/routes'

/** One service of the catalogue. */
export interface Service {
  id_service: string | number
  service_name: string
}

/** One of the user's requests, as the list has it. */
export interface RequestRow {
  request_id: string | number
  request_number?: string
  id_service_category?: string | number
  service_category?: string
  community_name?: string
  created_at?: string
  serv_status?: string
  /** False while the service waits for the user's opinion. */
  checkSurveyed?: Value
  /** The record that an owner decides on. */
  id?: string | number
}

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

export const formOf = ({ id_service }: Service, isTenant: boolean): RouteName | undefined =>
  isTenant && sameId(id_service, rentRenewal) ? 'Rental' : forms[id_service]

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
  const open: Value[] = sameId(id_service_category, utilities) ? [false, 0, '0', ''] : [false]
  return open.includes(checkSurveyed)
}
