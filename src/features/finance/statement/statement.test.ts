/*
 * Checks that each line is rounded before it is added: two lines of -1.005 come to 2.02, not to
 * 2.01. Missing amounts and a negative opening balance are covered too.
 */
import { statementTotals } from './statement'

test.each([
  [undefined, [], { Debit: 0, Credit: 0, balance: 0 }],
  [100, [-250, 50, 0, undefined], { Debit: 250, Credit: 50, balance: 300 }],
  [-10, [0.1, 0.2], { Debit: 0, Credit: 0.3, balance: -10.3 }],
  [0, [-1.005, -1.005], { Debit: 2.02, Credit: 0, balance: 2.02 }],
])('from %s, the lines %j come to %j', (old_invoice, amounts, totals) => {
  expect(statementTotals({ old_invoice, invoices: amounts.map((amount) => ({ amount })) })).toEqual(totals)
})
