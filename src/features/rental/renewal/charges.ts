import * as v from 'valibot'
import { amount, id, mapped, read, record, rows, within, type Read, type Shape } from '@/core/shapes'

/** Figures are shown and sent back as they came. */
const Lines = rows(record({ title: id, amount: id, tax: id, total: id }))
const Total = within('totalAmount', id)

/** An answer without its sum is no quote. */
const Quoted: Shape = v.custom((data) => read(amount, read(Total, data)) !== undefined)

/** What a renewal costs besides the rent: lines under keys of the server's choosing, and their sum among them. */
export const Charges = mapped(Quoted, (data) => ({
  lines: read(Lines, data).filter(
    (line) => line.title || read(amount, line.amount) || read(amount, line.tax),
  ),
  totalAmount: read(Total, data),
}))
export type Charges = Read<typeof Charges>
