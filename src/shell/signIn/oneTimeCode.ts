/** 01:05 */
export const clock = (seconds: number) =>
  [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':')

const stars = (count: number) => '*'.repeat(Math.max(0, count))

export const maskPhone = (phone: string) => phone.slice(0, 2) + stars(phone.length - 4) + phone.slice(-2)

export function maskEmail(email: string) {
  const [name = '', domain] = email.split('@')
  const last = name.length > 2 ? name.slice(-1) : ''
  const hidden = name.length > 2 ? Math.min(name.length - 2, 6) : name.length - 1
  return `${name.slice(0, 1)}${stars(hidden)}${last}@${domain}`
}

/** The server writes the code as a text or as a number, which loses leading zeros. */
export const isSameCode = (typed: string, expected: unknown) =>
  typed !== '' && (typeof expected === 'number' ? Number(typed) === expected : typed === expected)
