import { amount, asIs, id, mapped, read, record, rows, within, type Read } from '@/core/shapes'

/** Figures are shown and sent back as they came. */
const Lines = rows(record({ title: id, amount: id, tax: id, total: id }))

/** What a renewal costs besides the rent: lines under keys of the server's choosing, and their sum among them. */
export const Charges = mapped(asIs, (data) => ({
  lines: read(Lines, data).filter(
    (line) => line.title || read(amount, line.amount) || read(amount, line.tax),
  ),
  totalAmount: read(within('totalAmount', id), data),
}))
export type Charges = Read<typeof Charges>
