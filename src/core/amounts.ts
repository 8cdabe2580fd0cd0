/** The server sends amounts as numbers or as texts, some with grouping commas. */
export const toAmount = (value: number | string) => parseFloat(String(value).replaceAll(',', ''))

/** The same, and 0 for what is missing, empty or no number. */
export const amountOf = (value?: number | string | null) => toAmount(value ?? 0) || 0

/** Halves go away from zero, as on a bill: 1.005 is 1.01 although its binary form lies just below. */
export function roundAmount(amount: number, decimals = 2) {
  const scale = 10 ** decimals
  const scaled = Number((Math.abs(amount) * scale).toPrecision(15))
  return (Math.sign(amount) * Math.round(scaled)) / scale
}

export function numberFormat(value: number | string | null | undefined, decimals = 2) {
  if (value == null) return 0
  const [whole = '', ...fraction] = roundAmount(toAmount(value), decimals).toFixed(decimals).split('.')
  return [whole.replace(/\B(?=(\d{3})+$)/g, ','), ...fraction].join('.')
}

/** Empty for an amount that is not known. */
export const inDirhams = (amount?: number | string) =>
  amount === undefined ? '' : `AED ${numberFormat(amount)}`

const sizeUnits = ['Bytes', 'KB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB']

export function formatBytes(bytes: number | string | null | undefined, decimals = 2) {
  const count = Number(bytes)
  if (!count) return '0.5 KB'
  const power = Math.floor(Math.log2(count) / 10)
  return `${roundAmount(count / 1024 ** power, Math.max(decimals, 0))} ${sizeUnits[power]}`
}
