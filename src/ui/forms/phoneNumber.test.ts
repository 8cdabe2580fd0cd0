/*
 * Pins down how numbers are read, both whole from storage and while they are being typed.
 */
import { readPhone, readStoredPhone } from './phoneNumber'

// The columns are the stored text, the country, the full number and the text on show. A leading 0
// or a country code without its plus must not end up in the local part.
test.each([
  ['501234567', 'AE', '+971501234567', '50 123 4567'],
  ['541234567', 'AE', '+971541234567', '54 123 4567'],
  ['0501234567', 'AE', '+971501234567', '50 123 4567'],
  ['971501234567', 'AE', '+971501234567', '50 123 4567'],
  ['+971 50 123 4567', 'AE', '+971501234567', '50 123 4567'],
  ['442079460000', 'GB', '+442079460000', '20 7946 0000'],
])('the stored number %s belongs to %s and is sent as %s', (stored, country, full, text) => {
  expect(readStoredPhone(stored)).toEqual({ country, full, text, valid: true })
})

test('a digit too many makes a number wrong, not foreign', () => {
  expect(readPhone('5012345678', 'AE')).toMatchObject({ country: 'AE', valid: false })
})

test('a number typed digit by digit arrives as it was typed, whatever it begins with', () => {
  // Feeds the spaced text and the country of each step into the next, as the field does, so a
  // wrong guess halfway would carry through to the end.
  const type = (digits: string) =>
    [...digits].reduce((phone, digit) => readPhone(phone.text + digit, phone.country), readStoredPhone(''))
  for (const digits of ['501234567', '0501234567', '971501234567', '00971501234567', '+971501234567']) {
    expect(type(digits)).toMatchObject({ full: '+971501234567', valid: true })
  }
  expect(type('+390612345678')).toMatchObject({ country: 'IT', full: '+390612345678' })
  expect(type('+14165550123')).toMatchObject({ country: 'CA', full: '+14165550123', valid: true })
})
