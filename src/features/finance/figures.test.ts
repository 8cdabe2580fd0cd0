/*
 * Pins the sums of homeFigures and chargeFigures on rows that first pass through FinanceRows, so
 * amounts written as text, such as '1,000.00', are covered as well.
 */
import { read } from '@/core/shapes'
import { FinanceRows } from '@/flows/payment/bills'
import { chargeFigures, homeFigures } from './figures'

const owed = (inv_type: string, total: string, pending = '0.00', fees = '0.00') => ({
  inv_type,
  post_type: 'P',
  total_outstanding_amt: total,
  pending_outstanding: pending,
  total_penalty_amount: fees,
})
const dubai = {
  inv_type: 'SC',
  post_type: 'U',
  total_outstanding_amt_dub: '700.10',
  total_penalty_amount: '9',
}

// The expected numbers follow the parameter order in the callback. With fines after the charge,
// the last SC or Fines row counts alone, so serviceCharges is 120. For type U, payable uses the
// first row only, 700.1 + 20.2 = 720.3, while cost adds both rows.
test.each([
  ['nothing', [], [0, 0, 0, 0, 0]],
  [
    'a charge and a fee',
    [owed('SC', '1,000.00', '400', '100'), owed('Gas', '50', '50')],
    [1050, 100, 1000, 450, 50],
  ],
  ['fines after the charge', [owed('SC', '1000'), owed('Fines', '120', '120')], [1120, 0, 120, 120, 0]],
  ['a credit', [owed('SC', '0.1', '-100'), owed('Gas', '0.2', '0.2')], [0.3, 0, 0.1, -99.8, 0.2]],
  ['a row without an amount', [owed('SC', 'n/a', '', '30')], [0, 0, 0, 0, 0]],
  ['owner type U', [{ ...dubai, total_invoices_amt_dub: '20.20' }, dubai], [1400.2, 0, 700.1, 720.3, 20.2]],
  ['owner type U without other invoices', [dubai], [700.1, 0, 700.1, 0, 0]],
])('the home with %s', (_, rows, [cost, penalityAmount, serviceCharges, payable, others]) => {
  expect(homeFigures(read(FinanceRows, rows))).toEqual({
    cost,
    penalityAmount,
    serviceCharges,
    payable,
    others,
  })
})

// Utilities are 120.1 + 0.2 = 120.3, and the fee of 262.5 brings the others to 382.8.
test('behind the cards, fines and the admin fee count among the others', () => {
  const rows = read(FinanceRows, [
    owed('SC', '1000', '-10'),
    owed('Fines', '120.1', '120.1'),
    owed('Gas', '0.2'),
  ])
  expect(chargeFigures(rows, 262.5)).toEqual({
    serviceCharges: 1000,
    payable: 110.1,
    others: 382.8,
    utilities: 120.3,
  })
})
