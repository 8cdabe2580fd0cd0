/*
 * Checks which button a storage unit gets and whether it is offered at all, with rows read through
 * StorageList so that the parsing of raw server values is tested as well.
 */
import { dayjs } from '@/core/dates'
import { read } from '@/core/shapes'
import { buttonOf, offeredTo, StorageList } from './storageList'

/**
 * A fixed clock, handed to buttonOf, keeps the day counts the same on any day.
 */
const now = dayjs('2024-06-10 09:00')
const me = 7
/**
 * The case's fields come after is_active, so that a case can override it.
 */
const listOf = (item: object, holder: object) =>
  read(StorageList, { storage_list: [{ is_active: 'Y', ...item }], ...holder })!

/**
 * The date has no time, so it means midnight: own(31) lies 30 days and 15 hours after now, which
 * counts as 30 and can still be renewed.
 */
const own = (days: number) => ({
  id_user: '7',
  req_payment_status: 'Y',
  check_out: now.add(days, 'day').format('YYYY-MM-DD'),
})
const owner = { is_owner: 'Y' }

test.each([
  [{ min_duration: 12 }, owner, 'Book Now'],
  [{ min_duration: '6' }, { tanentRemainingMonths: '11' }, 'Book Now'],
  [{ min_duration: 12 }, { tanentRemainingMonths: 11 }, undefined],
  [{ min_duration: 6 }, { is_owner: 'N' }, undefined],
  [{ min_duration: 6 }, { is_owner: null, tanentRemainingMonths: 11 }, undefined],
  [own(31), owner, 'Renew Now'],
  [own(32), owner, 'View Details'],
  [own(-90), owner, 'Renew Now'],
  [own(-91), owner, 'View Details'],
  [{ ...own(0), check_out: null }, owner, 'View Details'],
  [{ ...own(0), req_payment_status: 'N', is_renewable: 'Y' }, {}, 'Renew Now'],
  [{ ...own(0), availablity_status: '5' }, owner, 'Book Now'],
  [{ ...own(0), id_user: 8 }, owner, 'Book Now'],
])('%j for %j has the button %s', (item, holder, button) => {
  const list = listOf(item, holder)
  expect(buttonOf(list.storage_list[0]!, me, list, now)).toBe(button)
})

test.each([
  [{}, {}, 1],
  [{ booked_status: 1, id_user: '7' }, {}, 1],
  [{ booked_status: 1, id_user: '8' }, {}, 0],
  [{ is_active: 'y' }, {}, 0],
  [{}, { is_tenant: 'Y', contractStatus: 0 }, 1],
  [{}, { is_tenant: 'Y', contractStatus: '0' }, 0],
  [{}, { is_tenant: 'Y' }, 0],
])('%j for %j gives %i cards', (item, holder, cards) =>
  expect(offeredTo(me, listOf(item, holder))).toHaveLength(cards),
)
