/*
 * Turns the values of a payment form into the body of the request. Two nested helpers decide,
 * field by field, whether the chosen mode lets a value through or the filler word takes its place.
 * Nothing is validated here.
 */
import type { UnitRecord, UserRecord } from '@/core/records'
import type { Shipping } from '@/flows/courier/shipping'
import type { UploadItem } from '@/ui/uploads/UploadItem'

export const chequeMode = '54'
export const isBankMode = (mode: string) => mode === '53' || mode === '55'

interface OtherPayment extends Shipping {
  mode: string
  accountno: string
  bankname: string
  chequeno: string
  proof: UploadItem | null
  remark: string
}

/** The server wants every field, and this word in those that are empty. */
const absent = 'null'

/** Only what the chosen mode shows is sent. */
export function otherPaymentBody(
  values: OtherPayment,
  cityName: string | undefined,
  unit: UnitRecord,
  user: UserRecord,
) {
  // An empty or undefined value also falls through to the filler, so even in mode '54' an empty
  // `bankname` goes out as 'null'.
  const ofCheque = (value?: string) => (values.mode === chequeMode && value) || absent
  // Shipping that is still switched on counts for nothing in mode '53', because `ofCheque` refuses
  // the value anyway.
  const ofCourier = (value?: string) => (values.withShipping ? ofCheque(value) : absent)
  return {
    id_community: unit.id_community,
    id_precinct: Number(unit.id_precinct),
    id_unit: unit.id_property,
    id_service: values.mode,
    bank_name: ofCheque(values.bankname),
    chq_no: ofCheque(values.chequeno),
    shipment_date: ofCourier(values.pickupDate),
    prefered_address: absent,
    pickup_address: ofCourier(values.pickupAddress),
    city_name: ofCourier(cityName),
    prefered_city: absent,
    postal_code: absent,
    created_by: user.id_user,
    request_by: user.id_user,
    account_no: ofCheque(values.accountno),
    comment: values.remark,
    attachment: values.proof?.img ?? absent,
  }
}
