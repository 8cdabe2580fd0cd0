import { dayjs, yearDayMonth } from '@/core/dates'
import { sameId } from '@/core/records'
import { id, mapped, pairs, record, requiredId, rows, text, within, type Read } from '@/core/shapes'

export const Cheque = record({
  id: requiredId,
  cheque_number: text,
  cheque_date: text,
  cheque_amount: text,
  bank_name: text,
  /** How far it is, in words. */
  name: text,
  status: text,
  /** Of the cheques that are held for an owner. */
  is_requested: text,
})
export type Cheque = Read<typeof Cheque>

/** The days that cheques were postponed to, by their numbers. */
export const NewDates = mapped(pairs(within('new_date', text)), (all) => new Map(all))

const Request = record({
  id,
  bank_name: text,
  bank_id: text,
  cheque_number: text,
  cheque_date: text,
  new_date: text,
  created_on: text,
  status: text,
  tracking_id: text,
})

export const ChequeList = record({
  cheques: rows(Cheque),
  postp: NewDates,
  replacement: rows(Request),
  postpone: mapped(pairs(rows(Request)), (all) => new Map(all)),
})
export type ChequeList = Read<typeof ChequeList>

const barred = ['2', '6', '9']

/** A cheque can be replaced or postponed while it is thirty whole days away. An unreadable date holds none back. */
export const isSelectable = (
  { cheque_date, status }: Pick<Cheque, 'cheque_date' | 'status'>,
  now = dayjs(),
) => !barred.includes(status) && !(dayjs(yearDayMonth(cheque_date)).diff(now, 'day') < 30)

/** What was asked for about a cheque. A replacement goes before a postponement. */
export function requestOf({ replacement, postpone }: ChequeList, cheque: Pick<Cheque, 'id'>) {
  const isOwn = (request: Read<typeof Request>) => sameId(request.id, cheque.id)
  const replacing = replacement.find(isOwn)
  return {
    isReplacement: Boolean(replacing),
    request: replacing ?? postpone.get(String(cheque.id))?.find(isOwn),
  }
}

/** However often it is postponed, a cheque moves 29 days from its own date at most. */
export const postponementWindow = (
  { cheque_date, cheque_number }: Pick<Cheque, 'cheque_date' | 'cheque_number'>,
  newDates?: Read<typeof NewDates>,
) => ({
  minDate: yearDayMonth(newDates?.get(cheque_number) || cheque_date),
  maxDate: yearDayMonth(dayjs(yearDayMonth(cheque_date)).add(29, 'day')),
})

export const ownerStatusOf = ({ is_requested }: Cheque) =>
  is_requested === 'N' ? 'Pending' : is_requested === 'Y' ? 'Requested' : 'Delivered'
