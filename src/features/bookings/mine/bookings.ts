/*
 * Describes the bookings the server sends and answers what may be done with them. Raw replies pass
 * through the shapes, which settle whether a field is a number or a text; the functions below then
 * judge the typed result and keep no state. How a field was read decides how it is compared, as
 * with the number 2 for availablity_status or the text '0' for is_short_term, so shape and rule
 * have to change together.
 */
import { dayjs, readDate } from '@/core/dates'
import {
  amount,
  asIs,
  id,
  mapped,
  pairs,
  part,
  read,
  record,
  requiredId,
  rows,
  text,
  within,
  type Id,
  type Read,
} from '@/core/shapes'

export const BookingType = { amenity: 20, class: 21, storage: 3 } as const

export const bookingFilterData = [
  { id: BookingType.amenity, title: 'Amenity booking' },
  { id: BookingType.class, title: 'Class booking' },
  { id: BookingType.storage, title: 'Storage booking' },
]

export const Booking = record({
  request_id: requiredId,
  request_number: text,
  id_service_category: amount,
  assets_name: text,
  community_name: text,
  service_category: text,
  serv_status: text,
  storage_status: text,
  check_in: text,
})
export type Booking = Read<typeof Booking>

/** Each kind counts its own ids. */
export const keyOf = (booking: Pick<Booking, 'id_service_category' | 'request_id'>) =>
  `${booking.id_service_category}/${booking.request_id}`

/** What every kind's sheet is given. */
export interface DetailsProps {
  id: Id
  onClose: () => void
  /** The booking's row may read differently now. */
  onChanged: () => void
}

export const titleOf = (number?: string) => (number ? `#${number}` : undefined)

export const orDashes = (value: string) => value || '--'

/**
 * The codes that both kinds of status share. isCancelled also asks whether a code is listed here,
 * so adding one changes which bookings count as cancelled.
 */
const statuses: Record<number, string> = { 57: 'Open', 60: 'In progress', 61: 'Closed', 66: 'Approved' }
/**
 * A missing code becomes 0, which is not listed and reads 'Cancelled'. So does 67 here, while
 * terminationStatus reads it as 'Rejected'.
 */
export const amenityStatus = (code = 0) => statuses[code] ?? (code === 273 ? 'Tentative' : 'Cancelled')
export const terminationStatus = (code = 0) => statuses[code] ?? (code === 67 ? 'Rejected' : 'Cancelled')

/**
 * The fields arrive wrapped in asset; mapping that away lets the rules below take them directly.
 */
export const AmenityBooking = mapped(
  record({
    asset: record({
      id_asset_booking: id,
      id_user: id,
      service_req_num: text,
      status: id,
      check_in: text,
      check_out: text,
      asset_name: text,
      event_name: text,
      user_name: text,
      attendees: amount,
      description: text,
      community_code: text,
      invoice_status: text,
      id_billing: amount,
      asset_booking_price: amount,
      is_cancel_requested: text,
      confirm_status: amount,
    }),
  }),
  ({ asset }) => asset,
)
export type AmenityBooking = Read<typeof AmenityBooking>

/**
 * Both comparisons are strict, so an invoice_status other than 'N', or a missing one, blocks
 * cancelling as well as confirming.
 */
const isUnbilled = ({ invoice_status, id_billing }: AmenityBooking) =>
  invoice_status === 'N' && id_billing === 0

/** A free booking, until an hour before it begins. */
export const canCancel = (booking: AmenityBooking, now = dayjs()) =>
  isUnbilled(booking) &&
  booking.asset_booking_price === 0 &&
  Number(booking.status) === 66 &&
  readDate(booking.check_in).isAfter(now.add(1, 'hour'))

/**
 * A cancel request alone is not enough: with status 67 the booking counts as cancelled, with 61 it
 * does not, because 61 is in the table.
 */
export const isCancelled = ({ is_cancel_requested, status }: AmenityBooking) =>
  is_cancel_requested === 'Y' && !(Number(status) in statuses)

/**
 * A missing price counts as 1, so a booking whose price is unknown is not taken for a free one.
 */
export const canConfirm = (booking: AmenityBooking) =>
  isUnbilled(booking) &&
  (booking.asset_booking_price ?? 1) <= 0 &&
  booking.is_cancel_requested === 'N' &&
  booking.confirm_status === 1

export function confirmationOf({ confirm_status, is_cancel_requested }: AmenityBooking) {
  // A confirm_status of 2 is announced only while is_cancel_requested is 'N'; 3 is announced
  // either way. For 1, the value canConfirm asks for, the result is undefined.
  if (confirm_status === 2 && is_cancel_requested === 'N')
    return 'You have already confirmed this Amenity booking !'
  return confirm_status === 3 ? 'We are Sorry ! Amenity Prior Confirmation Time Expired.' : undefined
}

/** The number 0 stands for none. */
const figure = mapped(asIs, (value) => (value ? read(text, value) : ''))

/**
 * A key_handover_file_url that holds the word 'null' is turned into an empty text, so a check for
 * emptiness covers it too.
 */
export const StorageBooking = record({
  booking_details: record({
    id_storage_booking: id,
    id_community_storage: id,
    id_unit: id,
    request_by: id,
    id_billing: id,
    service_req_num: text,
    created_at: text,
    community_code: text,
    storage_name: text,
    first_name: text,
    rent: figure,
    deposit: figure,
    service_num: figure,
    payable_amount: figure,
    check_in: text,
    check_out: text,
    contract_number: figure,
    duration: figure,
    is_short_term: text,
    renewal_booked_id: amount,
    storage_movein_date: text,
    req_payment_status: text,
    is_contract_submitted: text,
    is_terminate_requested: text,
    move_out_date: text,
    storage_booking_number: figure,
    description: text,
    key_handover_file_url: mapped(text, (address) => (address === 'null' ? '' : address)),
    key_handover_file_name: text,
    receipt_url: text,
    d_status: amount,
    t_status: amount,
    is_renewed: text,
    has_terminate: text,
    availablity_status: amount,
  }),
  storage_status: within('status', text),
  contract_termination: rows(
    record({ first_name: text, created_at: text, status: amount, comments: text, move_out_date: text }),
  ),
})
export type StorageBooking = Read<typeof StorageBooking>
/**
 * The contract without its list of termination requests, which is enough for isRenewable. After a
 * request, t_status 57 still lets the contract be renewed but not ended, and 67 allows both, as
 * long as the other fields permit it.
 */
export type StorageContract = StorageBooking['booking_details']

export interface ContractFormProps {
  contract: StorageContract
  onClose: () => void
  /**
   * Both contract forms call this after an accepted reply and do not call onClose along with it.
   */
  onSent: () => void
}

export const fileHint = 'Only PDF, GIF, JPG and PNG files are allowed'

/** As far as the contract goes: the server is asked as well. */
export const isRenewable = ({
  is_renewed,
  is_terminate_requested,
  t_status,
  is_short_term,
}: StorageContract) =>
  is_renewed === 'N' &&
  (is_terminate_requested === 'N' || t_status === 57 || t_status === 67) &&
  is_short_term === '0'

/** Once, and again after each rejection. */
export const canTerminate = ({ booking_details: contract, contract_termination }: StorageBooking) =>
  contract.has_terminate === 'Y' &&
  contract.is_renewed === 'N' &&
  contract.availablity_status === 2 &&
  (contract_termination.length === 0 || contract.t_status === 67)

/** The number 0 refuses and the number 1 offers; the same as texts do neither. */
export const Reschedule = part({
  status: asIs,
  data: part({
    schedules: rows(record({ id_program_schedule: requiredId, day: text, start_time: text, end_time: text })),
    current_week_days: pairs(text),
  }),
})
