import type { Fields, UnitRecord, UserRecord } from '@/core/records'
import { asIs, id, names, record, rows, text, type Id, type Read } from '@/core/shapes'
import { listedCity } from '@/flows/courier/pickup'
import type { Shipping } from '@/flows/courier/shipping'
import { dataUrl, type UploadItem } from '@/ui/uploads/UploadItem'
import type { Cheque } from './cheques'

/** Who asks, and for which unit. */
export interface Asker {
  id_user: UserRecord['id_user']
  unit: UnitRecord
}

type Cities = Read<typeof names>

/** The fields of one row after those of the other, each with its row's number. */
const numbered = (all: Fields[]): Fields =>
  Object.fromEntries(
    all.flatMap((row, i) => Object.entries(row).map(([name, value]) => [`${name}[${i}]`, value])),
  )

export interface NewCheque {
  bank?: string
  copy?: UploadItem | null
}

export interface Replacement extends Shipping {
  /** By the ids of the old ones. */
  newCheques: Partial<Record<Id, NewCheque>>
  /** What becomes of the old cheques: 1 shipped back, 2 discarded. */
  way: number
}

/** The server has no field for the day of the pickup. It takes every copy for a PNG picture. */
export const replacementBody = (
  { id_user, unit }: Asker,
  cheques: readonly Pick<Cheque, 'id'>[],
  { newCheques, withShipping, way, pickupAddress, pickupCity }: Replacement,
  cities: Cities,
) => ({
  id_user,
  id_precinct: unit.id_precinct,
  id_property: unit.id_property,
  ...numbered(
    cheques.map(({ id }) => {
      const { copy, bank } = newCheques[id] ?? {}
      return { replacementCopy: copy && dataUrl(copy, 'png'), master_cheque: id, bank }
    }),
  ),
  aramex: withShipping ? '1' : '0',
  way: withShipping ? String(way) : '',
  prefered_address: withShipping ? pickupAddress : '',
  prefered_city: (withShipping && listedCity(cities, pickupCity)?.value) || '',
})

/** A cheque with the day that it shall move to, once that is chosen. */
export type PostponementRow = Pick<Cheque, 'id' | 'cheque_date'> & { postDate?: string }

/** Only the cheques that have a new day cost something; without any there is nothing to ask. */
export function postponementChargeBody({ unit }: Asker, all: readonly PostponementRow[]) {
  const dated = all.filter(({ postDate }) => postDate)
  if (!dated.length) return null
  return {
    ...numbered(dated.map(({ cheque_date, postDate }) => ({ cheque_date, selectedDate: postDate }))),
    id_property: unit.id_property,
  }
}

export const postponementBody = ({ id_user, unit }: Asker, all: readonly PostponementRow[]) => ({
  id_precinct: unit.id_precinct,
  id_property: unit.id_property,
  id_user,
  ...numbered(
    all.map(({ id, cheque_date, postDate }) => ({
      master_cheque: id,
      old_cheque_date: cheque_date,
      postpone_date: postDate,
    })),
  ),
})

/** What the server offers an owner who asks for the cheques that are held. */
export const OwnerOffer = record({
  pay_balance: asIs,
  cheques: rows(record({ cheque_number: text, cheque_date: text, cheque_amount: text })),
  id_property: id,
  admin_fee: text,
  chequeId: asIs,
  city_list: names,
  cityId: id,
  unit_address: text,
  shipping_charge: text,
})
export type OwnerOffer = Read<typeof OwnerOffer>

export const ownerRequestBody = (
  { id_user, unit }: Asker,
  offer: OwnerOffer,
  { withShipping, pickupAddress, pickupCity, pickupDate }: Shipping,
  loginhistory_id: Id,
) => ({
  id_user,
  id_property: offer.id_property ?? unit.id_property,
  id_precinct: unit.id_precinct,
  admin_fee: offer.admin_fee,
  pickup_address: withShipping ? pickupAddress : '',
  prefered_city: (withShipping && listedCity(offer.city_list, pickupCity)?.value) || '',
  shipment_date: (withShipping && pickupDate) || 'null',
  aramex: withShipping ? 1 : 0,
  chequeIds: offer.chequeId,
  loginhistory_id,
})
