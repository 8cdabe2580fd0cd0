/*
 * Turns a filled certificate form into the record that its server action sends. Ids and fees pass
 * through `whole`, and papers become numbered fields under 'issue' for the NOC forms or 'document'
 * for the Tawtheeq ones. The two Tawtheeq builders share one helper, which takes the role and the
 * fields of their own. Field order is kept with care, since the tests compare it.
 */
import type { Fields, UnitRecord, UserRecord } from '@/core/records'
import type { Id } from '@/core/shapes'
import { whole, type Fee, type TawtheeqFees } from '@/flows/certificates/fees'
import { paperFields, type Paper } from '@/flows/certificates/papers'
import type { DocumentFiles } from '@/ui/forms/Documents'
import type { ContractForm } from './checks'

/** What every form has. Only the papers on screen are sent. */
export interface Filled {
  unit: UnitRecord
  user: UserRecord
  papers: readonly Paper[]
  /**
   * May hold files for papers that are not in `papers`; these are left out of the body.
   */
  files: DocumentFiles
}

/**
 * The unit's own id is its `id_property`, sent as `id_unit`: '2712' becomes 2712.
 */
const idsIn = ({ unit, user }: Filled) => ({
  id_user: whole(user.id_user),
  id_community: whole(unit.id_community),
  id_precinct: whole(unit.id_precinct),
  id_unit: whole(unit.id_property),
})

export function saleBody(
  filled: Filled,
  buyer: Record<'buyer_name' | 'buyer_phone' | 'buyer_email', string>,
) {
  const { id_user, id_precinct, id_unit, id_community } = idsIn(filled)
  return {
    id_user,
    id_precinct,
    id_unit,
    id_community,
    ...paperFields('issue', filled.papers, filled.files, 'jpg'),
    isApiPayment: 'Y',
    // Not the figure on screen: what is paid is the amount of the transaction that the server opens.
    noc_clearance_charge: 1350,
    buyer_name: buyer.buyer_name,
    buyer_phone: buyer.buyer_phone,
    buyer_email: buyer.buyer_email,
    addc_chk: 0,
    is_app: 1,
  }
}

export function utilityBody(filled: Filled, fee: Fee) {
  // The user is split off so that it can follow the ids of the place.
  const { id_user, ...place } = idsIn(filled)
  return {
    ...place,
    id_user,
    ...paperFields('issue', filled.papers, filled.files, 'jpg'),
    isApiPayment: 'Y',
    noc_utilities_charge: whole(fee),
    is_app: 1,
  }
}

/**
 * The role is a separate argument because a contract uses the role on the unit, while the NOC uses
 * that of the sign-in.
 */
const tawtheeqBody = (filled: Filled, id_role: Id | undefined, own: Fields): Fields => ({
  ...idsIn(filled),
  id_role: whole(id_role),
  ...own,
  ...paperFields('document', filled.papers, filled.files),
})

export const tawtheeqNocBody = (filled: Filled, type_owner: number, fees: TawtheeqFees) =>
  tawtheeqBody(filled, filled.user.id_role, {
    type_owner,
    addc_chk: 0,
    tawtheeq_noc_fees: whole(fees.tawtheeq_noc_fees),
    addc_fees: whole(fees.tawtheeq_addc_fees),
  })

/** The tenant's tick adds an occupant, the owner's leaves the fee to the tenant. */
export function contractBody(
  filled: Filled,
  { of, id_role }: ContractForm,
  isTicked: boolean,
  fees: TawtheeqFees,
) {
  const charges = { tawtheeq_fees: whole(fees.tawtheeq_fees), addc_fees: whole(fees.tawtheeq_addc_fees) }
  // All three variants are built before one is picked, so `whole` also has to cope with the absent
  // fees of a tenant, whose `fees` may be empty.
  const own = {
    tenant: { add_occupant: Number(isTicked) },
    owner: { pay_by_tenant: Number(isTicked), addc_chk: 0, ...charges },
    registration: {
      pay_by_tenant: 0,
      tawtheeq_reg: 1,
      ...charges,
      tawtheeq_map_fees: whole(fees.tawtheeq_map_fees),
    },
  }
  return tawtheeqBody(filled, id_role, own[of])
}
