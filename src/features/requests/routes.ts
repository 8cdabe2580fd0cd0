/*
 * Maps the screen names of the request forms to components whose modules are imported through
 * later. A form with two names is held in a constant first, so that both names lead to the same
 * component. The satisfies check holds the table to Screens and still keeps its exact keys.
 */
import type { Screens } from '@/shell/screens'
import { later } from '@/ui/later'

/**
 * Calling later again for the second name would make a separate wrapper for the same form.
 */
const AccessPassRequest = later(() => import('./AccessPassRequest'))
const DeliveryDisposalRequest = later(() => import('./DeliveryDisposalRequest'))
const MoveOut = later(() => import('./moveOut/MoveOut'))
const NocForUnitAlteration = later(() => import('./NocForUnitAlteration'))
const TenancyContract = later(() => import('./TenancyContract'))

/** The forms of residents' requests. Some go by two names. */
export const screens = {
  AccessPassRequest,
  AccsessPassReq: AccessPassRequest,
  DeliveryDisposalRequest,
  DeliveryDisposalReq: DeliveryDisposalRequest,
  EmailOrMobileUpdateRequest: later(() => import('./EmailOrMobileUpdateRequest')),
  GuestRegistration: later(() => import('./GuestRegistration')),
  MoveOut,
  MoveOutReq: MoveOut,
  NocForUnitAlteration,
  NocForUnitAlterationReq: NocForUnitAlteration,
  NocTrafficPoliceDamageProperty: later(() => import('./NocTrafficPoliceDamageProperty')),
  PetRegistration: later(() => import('./PetRegistration')),
  RegisterResidentDomesticHelp: later(() => import('./RegisterResidentDomesticHelp')),
  TenancyContract,
  TenancyExtension: TenancyContract,
} satisfies Screens
