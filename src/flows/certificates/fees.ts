import { roundAmount } from '@/core/amounts'
import { amount, asIs, read, record, type Read } from '@/core/shapes'

/** A figure before VAT, as the server wrote it. */
export type Fee = unknown

/** The fees of a Tawtheeq request. Some calls want them back as they came. */
export const TawtheeqFees = record({
  tawtheeq_fees: asIs,
  tawtheeq_addc_fees: asIs,
  tawtheeq_map_fees: asIs,
  tawtheeq_noc_fees: asIs,
})
export type TawtheeqFees = Partial<Read<typeof TawtheeqFees>>
export const allFees = { i: 1 }

export const UtilityFee = record({ noc_utilities_fees: asIs })

const ofFigure = (rule: (fee: number) => number) => (fee: Fee) => {
  const figure = read(amount, fee)
  return figure === undefined ? undefined : rule(figure)
}

const vatOn = (fee: number) => (fee * 5) / 100

/** What the server is sent: whole dirhams, and no VAT. Unknown stays unknown, here and below. */
export const whole = ofFigure(Math.trunc)

/** Fee and VAT are each cut to whole dirhams: 299 is shown as 313. */
export const withWholeVat = ofFigure((fee) => Math.trunc(fee) + Math.trunc(vatOn(fee)))

/** The fee is cut to whole dirhams, its VAT to fils: 99 is shown as 103.95. */
export const withExactVat = ofFigure(
  (fee) => Math.trunc(roundAmount((Math.trunc(fee) + vatOn(fee)) * 100, 4)) / 100,
)

/** Whether all of them are figures. */
export const areKnown = (...fees: Fee[]) => fees.every((fee) => whole(fee) !== undefined)

export const feeLine = (total: number | string | undefined, name: string, who = 'Pay') =>
  total === undefined ? undefined : `${who} ${total} AED as ${name} fees (Inclusive VAT)`

export const contractFeeLine = (fee: Fee, tenantPays = false) =>
  feeLine(withWholeVat(fee), 'Tawtheeq contract', tenantPays ? 'Tenant will pay' : 'Pay')
