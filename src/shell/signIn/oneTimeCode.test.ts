/*
 * Pins down how codes are compared and how contact details are masked.
 */
import { isSameCode, maskEmail, maskPhone } from './oneTimeCode'

// A number has lost its leading zero, a text has not. The empty entry matters because `Number('')`
// is 0.
test.each([
  ['123456', '123456', true],
  ['012345', 12345, true],
  ['012345', '12345', false],
  ['', 0, false],
  ['', '', false],
  ['123456', null, false],
  ['123456', undefined, false],
])('%p typed for %p: %p', (typed, expected, same) => {
  expect(isSameCode(typed, expected)).toBe(same)
})

test('a phone number and an e-mail address are told by their ends', () => {
  expect(['0501234567', '1234', '123'].map(maskPhone)).toEqual(['05******67', '1234', '1223'])
  expect(['a@x.ae', 'ab@x.ae', 'abc@x.ae', 'abcdefghij@x.ae'].map(maskEmail)).toEqual([
    'a@x.ae',
    'a*@x.ae',
    'a*c@x.ae',
    'a******j@x.ae',
  ])
})
