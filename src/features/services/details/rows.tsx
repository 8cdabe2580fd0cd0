import type { ReactNode } from 'react'
import { dateMonthYear } from '@/core/dates'
import type { Fields } from '@/core/records'
import { markup, paper } from '@/flows/details/values'
import type { DetailRow } from '@/ui/DetailRows'

/** What a row may depend on besides the data: who reads it, and its own label. */
interface RowContext {
  isOwner: boolean
  label: string
}
export type Reader = (record: Fields, answer: Fields, context: RowContext) => ReactNode

/**
 * A label and what stands beside it: the name of a field, which reads "--" when it is empty, or a function of the
 * record and of all that came with it, whose row is left out when it gives nothing.
 */
export type Row = readonly [label: string, value: string | Reader]

/** In place of a row: as many as the answer has something for. */
export type Rows = readonly (Row | ((answer: Fields) => Row[]))[]

export const fillRows = (rows: Rows, record: Fields, answer: Fields, isOwner: boolean): DetailRow[] =>
  rows
    .flatMap((row) => (typeof row === 'function' ? row(answer) : [row]))
    .map(([label, value]) => [
      label,
      typeof value === 'string' ? record[value] || '--' : value(record, answer, { isOwner, label }) || null,
    ])

/** A field that is left out when it is empty. */
export const optional =
  (field: string): Reader =>
  (record) =>
    record[field]

export const day =
  (field: string, missing = ''): Reader =>
  (record) =>
    dateMonthYear(record[field]) || missing

/** A text with markup in it. */
export const formatted =
  (field: string): Reader =>
  (record) =>
    record[field] && markup(record[field])

/** The paper in this field, under the name that its owner gave it or under another. */
export const attached =
  (field: string, name?: string): Reader =>
  (record, _, { label }) =>
    paper(record[field], name ?? record[`${field}_name`], label.split('/')[0])
