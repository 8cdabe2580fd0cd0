import type { ReactNode } from 'react'
import { numberFormat } from '@/core/amounts'
import { dateMonthYear } from '@/core/dates'
import { amount, read } from '@/core/shapes'
import { markup, paper } from '@/flows/details/values'
import type { DetailRow } from '@/ui/DetailRows'
import type { Texts } from './texts'

/** What a row may depend on besides the data: who reads it, and its own label. */
interface RowContext {
  isOwner: boolean
  label: string
}

/** What stands beside a label. `Answer` is what the kind's own shape gives. */
export type Cell<Answer = unknown> = (record: Texts, answer: Answer, context: RowContext) => ReactNode

/**
 * A label and what stands beside it: the name of a field, which reads "--" when it is empty, or a function of the
 * record and of all that came with it, whose row is left out when it gives nothing.
 */
export type Row<Answer = unknown> = readonly [label: string, value: string | Cell<Answer>]

/** In place of a row: as many as the answer has something for. */
export type Rows<Answer = unknown> = readonly (Row<Answer> | ((answer: Answer) => Row<Answer>[]))[]

export const fillRows = <Answer,>(
  rows: Rows<Answer>,
  record: Texts,
  answer: Answer,
  isOwner: boolean,
): DetailRow[] =>
  rows
    .flatMap((row) => (typeof row === 'function' ? row(answer) : [row]))
    .map(([label, value]) => [
      label,
      typeof value === 'string' ? record[value] || '--' : value(record, answer, { isOwner, label }) || null,
    ])

/** A figure as on a bill; empty where there is none. */
export function money(written: unknown) {
  const figure = read(amount, written)
  return figure === undefined ? '' : String(numberFormat(figure))
}

/** A field that is left out when it is empty. */
export const optional =
  (field: string): Cell =>
  (record) =>
    record[field]

export const day =
  (field: string, missing = ''): Cell =>
  (record) =>
    dateMonthYear(record[field]) || missing

/** A text with markup in it. */
export const formatted =
  (field: string): Cell =>
  ({ [field]: html }) =>
    html && markup(html)

/** The paper in this field, under the name that its owner gave it or under another. */
export const attached =
  (field: string, name?: string): Cell =>
  (record, _, { label }) =>
    paper(record[field], name ?? record[`${field}_name`], label.split('/')[0])
