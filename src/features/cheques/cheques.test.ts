/*
 * Pins the date limits for choosing and postponing a cheque, and which request is found for it.
 */
import { dayjs } from '@/core/dates'
import { read } from '@/core/shapes'
import { ChequeList, isSelectable, postponementWindow, requestOf } from './cheques'

// Whole days are counted: from 10 May 10:00 to 9 June is 29 days and 14 hours, so 29 and too near;
// 10 June gives 30. For 'soon' the difference is NaN, which is not below 30.
test.each([
  ['2024-06-09', '1', false],
  ['2024-06-10', '1', true],
  ['2024-08-01', '6', false],
  ['soon', '1', true],
])('at ten on 10 May, a cheque of %s with status %s can be chosen: %s', (cheque_date, status, can) => {
  expect(isSelectable({ cheque_date, status }, dayjs('2024-05-10 10:00'))).toBe(can)
})

test('an earlier postponement moves the first day, never the last', () => {
  const cheque = { cheque_date: '2024-05-10', cheque_number: '41' }
  expect(postponementWindow(cheque)).toEqual({ minDate: '2024-05-10', maxDate: '2024-06-08' })
  expect(postponementWindow(cheque, new Map([['41', '2024-05-20']]))).toEqual({
    minDate: '2024-05-20',
    maxDate: '2024-06-08',
  })
})

// Cheque 1 stands in both lists, so its case shows that the replacement wins.
test.each([
  [1, true, 'Sent'],
  [2, false, 'Waiting'],
  [3, false, undefined],
])('the request about cheque %s', (id, isReplacement, status) => {
  const list = read(ChequeList, {
    replacement: [{ id: '1', status: 'Sent' }],
    postpone: { 1: [{ id: 1 }], 2: [{ id: '2', status: 'Waiting' }] },
  })!
  const found = requestOf(list, { id })
  expect([found.isReplacement, found.request?.status]).toEqual([isReplacement, status])
})
