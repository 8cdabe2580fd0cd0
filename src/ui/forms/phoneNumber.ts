import { AsYouType, getCountryCallingCode, type CountryCode } from 'libphonenumber-js/min'

interface PhoneNumber {
  country: CountryCode
  /** What stands in the field: the number without its country code, once that is known. */
  text: string
  /** The number with its country code; empty while there is none. */
  full: string
  valid: boolean
}

const home: CountryCode = 'AE'

export const dialCodeOf = (country: CountryCode) => `+${getCountryCallingCode(country)}`

/** Reads a text as typed: a number of this country, or one that names its own code after "+" or "00". */
export function readPhone(typed: string, country: CountryCode): PhoneNumber {
  const reader = new AsYouType(country)
  const text = reader.input(typed)
  const number = reader.getNumber()
  if (!number?.country) return { country, text, full: number?.number ?? '', valid: false }
  return {
    country: number.country,
    text: number.formatInternational().slice(dialCodeOf(number.country).length).trim(),
    full: number.number,
    valid: reader.isValid(),
  }
}

/** Stored numbers come with and without their country code, and with the code but not its "+". */
export function readStoredPhone(stored?: string | null) {
  const local = readPhone(stored ?? '', home)
  const abroad = readPhone(`+${stored}`, home)
  return !local.valid && abroad.valid ? abroad : local
}

/** Whether a form may send this number. */
export const isPhoneNumber = (text?: string | null) => readStoredPhone(text).valid
