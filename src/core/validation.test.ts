/*
 * Runs `validation` on single values and pins the exact message of each broken rule. A helper
 * reduces every result to its message, with an empty one for a valid value, so that a row of the
 * table needs only the rules, the values that pass, those that fail and the message they share.
 */
import { validation, type Rules } from './validation'

/**
 * Also holds the two halves of a result together: `isValid` must be true exactly when the message
 * is empty.
 */
const messageOf = (value: string | undefined, rules: Rules) => {
  const { isValid, errorMessage } = validation(value, rules)
  expect(isValid).toBe(errorMessage === '')
  return errorMessage
}

// The same empty value gives two different messages once the two rules swap places. Three blanks
// pass both, since nothing is trimmed.
test('the first rule broken, in the order written, gives the message', () => {
  const required = 'This field is required'
  const short = 'Please enter at least 3 letters'
  expect(messageOf('', { isRequired: true, minLengthLetter: 3 })).toBe(required)
  expect(messageOf('', { minLengthLetter: 3, isRequired: true })).toBe(short)
  expect(messageOf('ab', { isRequired: true, minLengthLetter: 3 })).toBe(short)
  expect(messageOf('   ', { isRequired: true, minLengthLetter: 3 })).toBe('')
  expect(messageOf(undefined, { isRequired: false })).toBe(required)
  expect(messageOf('', { minLength: 4 })).toBe('')
  expect(messageOf('', {})).toBe('')
})

// An empty text is 0 to `Number`, so it passes an `upperLimit` of 6 and fails a `lowerLimit` of
// 2.5. To `parseInt` it is NaN, which fails both whole-number rules. "6 AED" fails as NaN, while
// "3 months" is read as 3.
test.each<[Rules, string[], (string | undefined)[], string]>([
  [
    { isEmail: true },
    ['a.b-c_d@mail.co.uk', '.@ab.cd', 'x@a-b.com'],
    ['', '@ab.com', 'a+b@ab.com', 'a b@ab.com', 'a@b@ab.com', 'a@b.com', 'a@ab-.com', 'a@ab.c', 'a@ab'],
    'Please enter valid email Id',
  ],
  [{ phone: true }, ['1234'], ['123', undefined], 'Please enter valid phone number'],
  [{ onlyAlpha: true }, ['Ann Lee'], ['', 'Ann2'], 'Numbers and special character are not allowed'],
  [{ onlyDigit: true }, ['', '012'], ['12a', '1.5'], 'Please enter a valid number'],
  [{ isName: true }, ['', '\t Ann Lee'], ["O'Neil", 'Ann-Lee', 'Ann2', 'José'], 'Please enter a valid name'],
  [{ alphanumeric: true }, ['a#', '7', ' #'], ['', '#a', '_a', '~', '@', '['], 'Please enter a valid value'],
  [
    { accessPass: true },
    ['1', '9', ' 5 '],
    ['', '0', '10', '9.5', 'two'],
    'Please enter a value between 1 and 9',
  ],
  [{ minLengthDigit: 2 }, ['12'], ['1'], 'Please enter at least 2 number'],
  [{ maxLengthDigit: 2 }, ['12'], ['123'], 'maximum allowed 2 number'],
  [{ maxLengthLetter: 2 }, ['ab'], ['abc'], 'maximum allowed 2 letters'],
  [{ lowerLimit: 2.5 }, ['2.5'], ['2.4', ''], 'Value should be at least 2.5'],
  [{ upperLimit: 6 }, ['', '6'], ['7', 'six', '6 AED'], 'Please enter a value less than or equal to 6'],
  [{ minValue: 250.5 }, ['250.5'], ['250'], 'Minimum rent should be 250.50'],
  [{ maxValue: 90000 }, ['90000'], ['90000.01'], 'Maximum rent should be 90,000.00'],
  [
    { minimumValue: '3' },
    ['3', '3 months', '10'],
    ['2', '2.9', '', undefined],
    'Please enter a value greater than or equal to 3',
  ],
  [{ maximumValue: 12 }, ['12.9', '9'], ['13', ''], 'Please enter a value less than or equal to 12'],
])('%j', (rules, valid, invalid, message) => {
  // The value is compared along with its message, so that a failing test names it.
  for (const value of valid) expect([value, messageOf(value, rules)]).toEqual([value, ''])
  for (const value of invalid) expect([value, messageOf(value, rules)]).toEqual([value, message])
})

// Unlike the empty text, which fails the same rule in the table above.
test('a missing value counts as 0 where whole numbers are compared', () => {
  expect(messageOf(undefined, { maximumValue: 12 })).toBe('')
})
