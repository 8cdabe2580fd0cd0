/*
 * Checks hasReceipt on records read through Payments, including that a missing number matters for
 * 'LT' but not for 'OT'.
 */
import { read } from '@/core/shapes'
import { hasReceipt, Payments } from './payments'

test.each([
  [{ post_type: 'AR', document_no: 7 }, true],
  [{ post_type: 'OT', document_no: null }, true],
  [{ post_type: 'LT', document_no: null }, false],
  [{ post_type: 'AR', document_no: 7, trtype: 'PSC' }, false],
])('%j has a receipt: %s', (payment, has) => {
  expect(read(Payments, [{ id: 1, ...payment }]).map(hasReceipt)).toEqual([has])
})
