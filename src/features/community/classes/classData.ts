/*
 * Gives the raw rows of classes a fixed shape and puts their price and period into words. Cards,
 * the list and its search share this reader, so both helpers can rely on fields that have been
 * read already.
 */
import { numberFormat } from '@/core/amounts'
import { dateMonthYear } from '@/core/dates'
import { amount, asIs, id, mapped, read, record, rows, text, within, type Read } from '@/core/shapes'
import { wholeRows } from '../info'

/** Classes, and things to rent that are booked like them. */
export const ClassRows = wholeRows(
  record({
    id_programs: id,
    program_name: text,
    class_category: text,
    fees: text,
    rental: text,
    packages: mapped(asIs, (packages) => packages != null),
    images: rows(within('pimages', text)),
    start_date: text,
    pstart_date: text,
    pend_date: text,
    is_favorite: mapped(amount, Boolean),
    descriptions: text,
    venue: text,
  }),
)
export type ClassData = Read<typeof ClassRows>[number]

/** Nothing for a class whose packages have prices of their own. */
export function priceOf({ packages, fees, rental }: ClassData) {
  // `packages` is a yes or no by now: the reader turns whatever is not null into true. Fees that
  // cannot be read as an amount also give no text.
  if (packages || read(amount, fees) === undefined) return ''
  // Free is recognised by the exact text "0.00", before the rental is looked at, so a free rental
  // reads "Free". Otherwise "1250.5" becomes "AED1,250.50".
  return fees === '0.00' ? 'Free' : `${rental === 'Y' ? 'AED/WEEK/PIECE' : 'AED'}${numberFormat(fees)}`
}

/**
 * Without a start the result is empty, even if an end is known. With a start alone, filter removes
 * the empty end, so no dash is left hanging.
 */
export const periodOf = ({ pstart_date, pend_date }: ClassData) =>
  dateMonthYear(pstart_date) && [pstart_date, pend_date].map(dateMonthYear).filter(Boolean).join(' - ')
