/*
 * Checks how amounts and file sizes are rounded and written, including input that is missing or no
 * number.
 */
import { formatBytes, numberFormat, roundAmount } from './amounts'

test.each([
  [undefined, 2, 0],
  [null, 2, 0],
  [0, 2, '0.00'],
  ['2500', 2, '2,500.00'],
  ['1,250.00', 2, '1,250.00'],
  ['1,234,567.5 AED', 2, '1,234,567.50'],
  [1048576, 2, '1,048,576.00'],
  [-1234, 2, '-1,234.00'],
  [-123456, 0, '-123,456'],
  [1234.5, 0, '1,235'],
  [0.125, 2, '0.13'],
  [-0.125, 2, '-0.13'],
  [1.005, 2, '1.01'],
  [-0.001, 2, '0.00'],
  [1234.56789, 4, '1,234.5679'],
  ['free', 2, 'NaN'],
])('%p with %i decimals is written %p', (value, decimals, text) => {
  // A missing value gives the number 0, not a text, and toBe tells the two apart.
  expect(numberFormat(value, decimals)).toBe(text)
})

test('a sum of prices is rounded to the fils', () => {
  expect(roundAmount(0.1 + 0.2)).toBe(0.3)
  expect(roundAmount(3 * 8.335)).toBe(25.01)
})

test.each([
  [undefined, '0.5 KB'],
  [0, '0.5 KB'],
  [1023, '1023 Bytes'],
  [1536, '1.5 KB'],
  ['1048576', '1 MB'],
  [1024 ** 3 - 1, '1024 MB'],
  [1024 ** 5, '1 PB'],
])('%p bytes read %p', (bytes, text) => {
  // 1024 ** 3 - 1 still falls in the MB range, where 1023.999999 rounds up to 1024.
  expect(formatBytes(bytes)).toBe(text)
})
