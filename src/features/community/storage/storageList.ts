/*
 * Describes the server's storage answer and holds the rules for what a user may do with each unit.
 * StorageList turns raw rows into typed values; offeredTo then picks the units to show, and
 * buttonOf the action for one of them. These functions keep no state, and the clock can be passed
 * in.
 */
import { dayjs, yearDayMonth } from '@/core/dates'
import { sameId } from '@/core/records'
import { amount, asIs, id, mapped, part, present, record, rows, text, within, type Read } from '@/core/shapes'
import { wholeRows } from '../info'

/**
 * Only a capital 'Y' counts as yes.
 */
const yes = mapped(text, (flag) => flag === 'Y')

/**
 * Blank names are dropped, and each title doubles as its value.
 */
const choices = (field: string) =>
  mapped(rows(within(field, text)), (all) => all.filter(Boolean).map((title) => ({ title, value: title })))

/**
 * The fields read with asIs are compared strictly later: a contractStatus of 0 is in order, but
 * the string '0' is not.
 */
export const StorageList = record({
  storage_list: wholeRows(
    record({
      id_community_storage: id,
      id_storage_booking: id,
      id_unit: id,
      id_community: id,
      id_user: id,
      storage_name: text,
      location: text,
      features: text,
      store_type: text,
      image_name: text,
      is_active: yes,
      rent: amount,
      is_vat_included: yes,
      disc_amt: part({ dis_rent: amount }),
      disc_set: part({ percentage: amount, no_of_days: amount, within_contract: yes, validity_to: text }),
      min_duration: amount,
      booked_status: present,
      req_payment_status: yes,
      is_renewable: yes,
      availablity_status: id,
      check_out: text,
    }),
  ),
  tanentRemainingMonths: amount,
  contractStatus: asIs,
  is_tenant: yes,
  is_owner: asIs,
  storage_name: choices('storage_name'),
  location: choices('location'),
  store_type: choices('store_type'),
})
export type StorageList = Read<typeof StorageList>
export type StorageItem = StorageList['storage_list'][number]

/** What is free or the user's own. A tenant whose contract is not in order is offered nothing. */
export const offeredTo = (user: unknown, { storage_list, is_tenant, contractStatus }: StorageList) =>
  is_tenant && contractStatus !== 0
    ? []
    : storage_list.filter((item) => item.is_active && (!item.booked_status || sameId(item.id_user, user)))

export type StorageButton = 'Book Now' | 'Renew Now' | 'View Details'

/** A booking is renewed from 30 days before its end to 90 after. Tenants book only what their tenancy outlasts. */
export function buttonOf(
  item: StorageItem,
  user: unknown,
  { is_owner = 'N', tanentRemainingMonths }: StorageList,
  now = dayjs(),
): StorageButton | undefined {
  const isRenewable = item.req_payment_status || item.is_renewable
  if (isRenewable && sameId(item.id_user, user) && !sameId(item.availablity_status, 5)) {
    // Part days are cut off. Without a check_out the count is NaN, both comparisons fail and the
    // answer is 'View Details'.
    const days = dayjs(yearDayMonth(item.check_out)).diff(now, 'day')
    return days >= -90 && days <= 30 ? 'Renew Now' : 'View Details'
  }
  // With 11 months left, a minimum of 6 passes and 12 does not. The infinite defaults make a
  // missing value on either side fail.
  const outlasts = (tanentRemainingMonths ?? -Infinity) >= (item.min_duration ?? Infinity)
  // The 'N' default replaces only undefined, so a null is_owner gets no button however long the
  // tenancy.
  return is_owner === 'Y' || (is_owner === 'N' && outlasts) ? 'Book Now' : undefined
}

export const freeDaysOf = ({ no_of_days, within_contract }: StorageItem['disc_set']) =>
  no_of_days ? (within_contract ? `${no_of_days} Days FREE Rental` : `Extra ${no_of_days} Days`) : ''
