import type { UserRecord } from '@/core/records'
import { amount, asIs, id, part, present, read, record, text, type Read } from '@/core/shapes'
import { bandAround } from '../band'

/** The tenancy of an owner's unit that is due for renewal. */
export const Tenancy = record({
  userDetails: part({
    id,
    id_property: id,
    unit_name: text,
    existing_rent: amount,
    existing_installments: text,
    current_rent: amount,
    current_installments: text,
    aggred_to_renew_amout: amount,
    response_rent: amount,
    response_installments: text,
    remarks: text,
    is_replied: asIs,
    renewal_choice: amount,
  }),
  propertyUsers: part({ end_date: text, security_deposit: amount }),
  is_disabled: text,
  tenant_reponse: part({ is_agreed_to_renew: amount }),
  checkShortRen: part({ id: present }),
})
export type Tenancy = Read<typeof Tenancy>

/** A short renewal leaves an agreed amount out of account. */
export function proposalBand({
  userDetails: { aggred_to_renew_amout = 0, current_rent },
  checkShortRen,
}: Tenancy) {
  const rent = !checkShortRen.id && aggred_to_renew_amout > 0 ? aggred_to_renew_amout : current_rent
  // Some tenancies name no rent to go by: the owner may then ask for any.
  return rent ? bandAround(rent, 10, 5) : { minValue: 0, maxValue: Infinity }
}

/** Whose turn it is: the owner's while it is "open". */
export function stageOf({
  userDetails: { is_replied, renewal_choice },
  is_disabled,
  tenant_reponse,
}: Tenancy) {
  const isSettled = renewal_choice === 10
  const isLocked = (is_replied === '1' && isSettled) || (is_replied === '0' && is_disabled === 'disabled')
  if (isLocked) return 'submitted'
  if (tenant_reponse.is_agreed_to_renew === 0) return 'declined'
  const replied = read(amount, is_replied)
  if (replied === 0) return 'open'
  return replied === 1 || isSettled ? 'submitted' : undefined
}

export const ownerOf = ({ id_user, id_role, id_user_type }: UserRecord) => ({
  id_user,
  id_role,
  id_user_type,
})

/** Without terms the owner will not renew. */
export const proposalBody = (
  user: UserRecord,
  { userDetails }: Tenancy,
  terms?: { rent: string; installments: string },
) => ({
  ...ownerOf(user),
  id: userDetails.id,
  id_property: userDetails.id_property,
  is_agreed_to_renew: terms ? 1 : 0,
  response_rent: terms?.rent ?? '',
  response_installments: terms?.installments ?? '',
  submit: 'submit',
})
