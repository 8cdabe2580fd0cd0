/*
 * Turns a renewal into the fields that are sent, with one builder for each path, looked up in
 * `bodies`. The cheque, wire and letter bodies extend the one made by `agree`, while declining,
 * other terms and card payment build their own. Builders check nothing: `faultsOf` finds what is
 * missing, and `needsCharges` tells whether the charges must be there first.
 */
import { dateMonthYear } from '@/core/dates'
import type { Fields, UnitRecord, UserRecord } from '@/core/records'
import { attachment } from '../attachment'
import type { Charges } from './charges'
import { asksShortPeriod, type Entries } from './entries'
import { settledBy, type Offer } from './offer'
import { answers, type Path, type Plan } from './plan'
import { scheduleOf } from './schedule'

/** All that a body is made of. */
export interface Renewal {
  offer: Offer
  plan: Plan
  /**
   * Holds what was typed on other paths too, so a builder must pick out its own fields.
   */
  entries: Entries
  charges?: Charges
  unit: Pick<UnitRecord, 'id_property' | 'id_precinct'>
  user: Pick<UserRecord, 'id_user' | 'id_role'>
}

/** Whether the body cannot go without the charges. */
export const needsCharges = ({ path, sendsCharges }: Plan, { changeTime }: Entries) =>
  path === 'terms' ? changeTime : sendsCharges

/** Three parallel lists. A form can hold them only as texts. */
const chargeLists = (charges: Charges | undefined, write: (list: unknown[]) => unknown = (list) => list) => {
  // Without charges the three lists are sent empty, not left out.
  const lines = charges?.lines ?? []
  // Position ties the lists together: the second title, amount and tax belong to the same charge,
  // so the lists must not be filtered or sorted apart.
  return {
    renewal_amount_desc: write(lines.map(({ title }) => title)),
    renewal_amount_vlaue: write(lines.map(({ amount }) => amount)),
    renewal_amount_tax: write(lines.map(({ tax }) => tax)),
  }
}

const totalOf = (charges?: Charges) => ({ total_renewal_amount: charges?.totalAmount })

/**
 * The title is looked up by the reason's value, and is undefined if the offer no longer lists that
 * reason. The expiry date is taken from `propertyUsers` here, but from `userDetails` in `terms`.
 */
const decline = ({ offer, entries: { reason }, user }: Renewal) => ({
  process_type: answers.decline,
  contract_expiry_date: offer.propertyUsers.end_date,
  contract_renewal_id: offer.userDetails.id,
  id_notice_reason: reason,
  id_user: user.id_user,
  'rejection_reason[0]': offer.notice_reasons.find(({ value }) => value === reason)?.title,
})

/**
 * The name ties a request to its value: `price` with "52000" gives `rejection_reason[price]` for
 * the words and `value[price]` for "52000".
 */
const term = (name: string, words: string, value: string) => ({
  [`rejection_reason[${name}]`]: words,
  [`value[${name}]`]: value,
})

/**
 * Rent and instalments can go together, and a choice that is off adds no keys. A short period set
 * by the office is sent as a term as well, but the charges go along only when the tenant asked for
 * it through `changeTime`. Their lists are written as JSON texts here, whereas the other bodies
 * pass arrays.
 */
const terms = ({ offer, plan, entries, charges, unit, user }: Renewal) => ({
  process_type: answers.otherTerms,
  ...(entries.changeAmount &&
    term('price', 'I am expecting a change in the rental amount', entries.expectedAmount)),
  ...(entries.changeInstallment &&
    term('installments', 'I am expecting different installments', entries.expectedInstallments)),
  ...(asksShortPeriod(offer, plan, entries) &&
    term('short_terms', 'I would like to renew for a short period of time', dateMonthYear(entries.endDate))),
  id_unit: unit.id_property,
  id_precinct: unit.id_precinct,
  contract_expiry_date: offer.userDetails.end_date,
  contract_renewal_id: offer.userDetails.id,
  id_user: user.id_user,
  is_agreed_to_renew: answers.otherTerms,
  // The server expects the word.
  renewal_choice: plan.answer === answers.otherTerms ? 'null' : 2,
  ...(entries.changeTime && { ...totalOf(charges), ...chargeLists(charges, JSON.stringify) }),
})

/**
 * The base for the cheque, wire and letter bodies, so a change here reaches them all. A plan
 * without a settlement counts as cheques, and `liocheck` is "yes" on the letter path alone.
 */
const agree = ({ plan, charges, unit, user }: Renewal) => ({
  id_unit: unit.id_property,
  id_user: user.id_user,
  id_role: user.id_role,
  default_unit_id: 'all',
  id_required_unit: unit.id_property,
  process_type: answers.renew,
  renewal_choice: plan.settlement ?? settledBy.cheques,
  liocheck: plan.path === 'letter' ? 'yes' : 'no',
  ...(plan.sendsCharges && { ...totalOf(charges), ...chargeLists(charges) }),
})

function cheques(renewal: Renewal) {
  const { offer, plan, entries } = renewal
  const { shipping } = entries
  // Walks the schedule, not the stored cheques, so leftovers are dropped and order is kept: with
  // two instalments and entries at 0, 1 and 2, the first two are sent.
  const given = scheduleOf(offer).map((_, i) => entries.cheques[i])
  // An empty schedule leaves both cheque lists out. Without shipping the pickup fields still go,
  // but blank, even if the tenant filled them in before.
  return {
    ...agree(renewal),
    transferMode: 'cheque',
    ...(given.length > 0 && {
      cheque_image: given.map((cheque) => attachment(cheque?.photo)),
      cheque_banks: given.map((cheque) => cheque?.bank),
    }),
    // No cheque is asked for the admin fee, but the server expects its field.
    admin_bank: attachment(null),
    adminFee: offer.shortTermRequested === 1 || plan.settlement === settledBy.cheques ? 0 : 1,
    aramex: shipping ? 1 : 0,
    shipment_date: shipping ? entries.pickupDate : '',
    prefered_address: shipping ? 1 : '',
    pickup_address: shipping ? entries.pickupAddress : '',
    prefered_city: shipping ? entries.pickupCity : '',
  }
}

const wire = (renewal: Renewal) => ({
  ...agree(renewal),
  transferMode: 'wire',
  wire_remittance: attachment(renewal.entries.remittance),
  wire_remittance_admin: attachment(renewal.entries.adminRemittance),
})

/**
 * The amount goes as the text that was typed; the `letter` check has already compared it, as a
 * number, with the current rent.
 */
const letter = (renewal: Renewal) => ({
  ...agree(renewal),
  loi_image: attachment(renewal.entries.loi),
  loi_amount: renewal.entries.loiAmount,
})

/**
 * Does not extend `agree`, and has three outcomes: the bare renewal, the renewal with charges, and
 * the renewal with charges and a guarantee cheque.
 */
function online({ offer, plan, entries: { guarantee }, charges, unit, user }: Renewal) {
  const renewal = {
    id_unit: unit.id_property,
    id_precinct: unit.id_precinct,
    id_user: user.id_user,
    renewal_choice: settledBy.card,
    process_type: answers.renew,
    loi_service_req_id: offer.userDetails.loi_service_req_id,
  }
  if (!plan.sendsCharges) return renewal
  // A guarantee kept from before is ignored once the plan no longer needs it.
  if (!plan.needsGuarantee || !guarantee)
    return { ...renewal, ...totalOf(charges), adminFee: 1, ...chargeLists(charges) }

  const { bank, photo, pickup } = guarantee
  // Without a pickup the address and city are left out, and `aramex_online` is 0.
  return {
    ...renewal,
    ...(pickup && { prefered_address: pickup.pickupAddress, prefered_city: pickup.pickupCity }),
    adminFee: 1,
    admin_bank_online: bank,
    admin_cheque_online: attachment(photo),
    aramex_online: pickup ? 1 : 0,
    ...totalOf(charges),
    ...chargeLists(charges),
  }
}

/** What each path sends, once nothing is missing. */
export const bodies: Record<Path, (renewal: Renewal) => Fields> = {
  decline,
  terms,
  agree,
  cheques,
  wire,
  letter,
  online,
}
