import { numberFormat } from './amounts'

interface Rule<Limit> {
  passes(text: string, limit: Limit): boolean
  message(limit: Limit): string
  /** What a missing value is read as, where that is not the empty text. */
  missing?: string
}

const pattern = (allowed: RegExp, message: string): Rule<boolean> => ({
  passes: (text) => allowed.test(text),
  message: () => message,
})

const limit = (passes: Rule<number>['passes'], message: Rule<number>['message']): Rule<number> => ({
  passes,
  message,
})

const isLong = (text: string, min: number) => text.length >= min
const isShort = (text: string, max: number) => text.length <= max
const isAtLeast = (text: string, min: number) => Number(text) >= min
const isAtMost = (text: string, max: number) => Number(text) <= max

/** Compares the whole numbers that both texts begin with: "3 months" is 3. */
const wholeLimit = (
  compare: (value: number, bound: number) => boolean,
  message: Rule<number | string>['message'],
): Rule<number | string> => ({
  passes: (text, bound) => compare(parseInt(text, 10), parseInt(String(bound), 10)),
  message,
  missing: '0',
})

const table = {
  isEmail: pattern(
    /^[\w.-]+@(?=.{2,}\.[^.]*$)[\w.-]*[a-zA-Z0-9]\.[a-zA-Z][a-zA-Z.]*[a-zA-Z]$/,
    'Please enter valid email Id',
  ),
  phone: pattern(/^[^]{4}/, 'Please enter valid phone number'),
  isRequired: pattern(/[^]/, 'This field is required'),
  onlyAlpha: pattern(/^[A-Z a-z]+$/, 'Numbers and special character are not allowed'),
  onlyDigit: pattern(/^[0-9]*$/, 'Please enter a valid number'),
  isName: pattern(/^\s*[a-zA-Z ]*$/, 'Please enter a valid name'),
  // Only the first character counts: it may not be ASCII punctuation.
  alphanumeric: pattern(/^[^!-/:-@[-`{-~]/, 'Please enter a valid value'),
  accessPass: pattern(/^\s*[1-9]\s*$/, 'Please enter a value between 1 and 9'),

  minLengthDigit: limit(isLong, (min) => `Please enter at least ${min} number`),
  maxLengthDigit: limit(isShort, (max) => `maximum allowed ${max} number`),
  minLengthLetter: limit(isLong, (min) => `Please enter at least ${min} letters`),
  maxLengthLetter: limit(isShort, (max) => `maximum allowed ${max} letters`),
  lowerLimit: limit(isAtLeast, (min) => `Value should be at least ${min}`),
  upperLimit: limit(isAtMost, (max) => `Please enter a value less than or equal to ${max}`),
  minValue: limit(isAtLeast, (min) => `Minimum rent should be ${numberFormat(min)}`),
  maxValue: limit(isAtMost, (max) => `Maximum rent should be ${numberFormat(max)}`),
  minimumValue: wholeLimit(
    (value, min) => value >= min,
    (min) => `Please enter a value greater than or equal to ${min}`,
  ),
  maximumValue: wholeLimit(
    (value, max) => value <= max,
    (max) => `Please enter a value less than or equal to ${max}`,
  ),
}

type Table = typeof table

/**
 * The rules of one field, tried in the order in which they are written.
 * A pattern applies by being named: `isRequired: false` demands a value too.
 */
export type Rules = { [Key in keyof Table]?: Table[Key] extends Rule<infer Limit> ? Limit : never } & {
  /** Tests nothing: `minLengthLetter` and `minLengthDigit` do. */
  minLength?: number
}

/** Whether a field's value keeps its rules, and the message of the first one it breaks. The rules read it as a text. */
export function validation(value: unknown, rules: Rules = {}) {
  for (const [key, parameter] of Object.entries(rules)) {
    const rule: Rule<unknown> | undefined = table[key as keyof Table]
    if (rule && !rule.passes(String(value ?? rule.missing ?? ''), parameter)) {
      return { isValid: false, errorMessage: rule.message(parameter) }
    }
  }
  return { isValid: true, errorMessage: '' }
}
