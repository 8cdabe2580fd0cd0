/*
 * Tests the rules that say which actions an amenity booking or a storage contract allows. Each row
 * lays its changed fields over a base record that allows both actions of its kind, reads the
 * result through the real shape and compares what the rules answer. Codes come as numbers and as
 * texts, so the rows also cover the conversion done while reading.
 */
import { dayjs } from '@/core/dates'
import { read } from '@/core/shapes'
import {
  AmenityBooking,
  canCancel,
  canConfirm,
  canTerminate,
  isCancelled,
  isRenewable,
  StorageBooking,
} from './bookings'

/**
 * At 23:30 the limit for cancelling is 00:30 the next day: a start at 00:31 lies one minute after
 * it, while 00:30 exactly is refused.
 */
const free = {
  ...{ status: '66', invoice_status: 'N', id_billing: '0', asset_booking_price: '0.00' },
  ...{ check_in: '2027-01-01 00:31:00', is_cancel_requested: 'N', confirm_status: 1 },
}

test.each([
  [{}, 'cancel confirm'],
  [{ check_in: '2027-01-01 00:30:00' }, 'confirm'],
  [{ confirm_status: '2' }, 'cancel'],
  [{ id_billing: 12 }, ''],
  [{ asset_booking_price: '50.00' }, ''],
  [{ asset_booking_price: null }, ''],
  [{ status: 67, is_cancel_requested: 'Y' }, 'cancelled'],
  [{ status: 61, is_cancel_requested: 'Y' }, ''],
])('half an hour before midnight a free booking with %j: %s', (fields, allowed) => {
  const booking = read(AmenityBooking, { asset: { ...free, ...fields } })!
  const all = [
    canCancel(booking, dayjs('2026-12-31 23:30')) && 'cancel',
    canConfirm(booking) && 'confirm',
    isCancelled(booking) && 'cancelled',
  ]
  expect(all.filter(Boolean).join(' ')).toBe(allowed)
})

const running = {
  is_renewed: 'N',
  is_terminate_requested: 'N',
  is_short_term: '0',
  has_terminate: 'Y',
  availablity_status: '2',
}

// A request can be an empty record here, since canTerminate only counts requests and takes their
// outcome from t_status.
test.each([
  [{}, [], true, true],
  [{ is_renewed: 'Y' }, [], false, false],
  [{ is_short_term: '1' }, [], false, true],
  [{ is_terminate_requested: 'Y', t_status: 57 }, [{}], true, false],
  [{ is_terminate_requested: 'Y', t_status: '66' }, [{}], false, false],
  [{ is_terminate_requested: 'Y', t_status: '67' }, [{}], true, true],
])(
  'a storage contract with %j and the requests %j: renew %s, terminate %s',
  (fields, contract_termination, ...allowed) => {
    const booking = read(StorageBooking, {
      booking_details: { ...running, ...fields },
      contract_termination,
    })!
    expect([isRenewable(booking.booking_details), canTerminate(booking)]).toEqual(allowed)
  },
)
