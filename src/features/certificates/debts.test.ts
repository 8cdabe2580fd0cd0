/*
 * Feeds hand-made replies to the shapes of the two ledgers and checks which debts come out, how
 * they are worded and which of them can be paid. Nothing is loaded or rendered.
 */
import { readAnswer } from '@/core/shapes'
import { saleCharges, serviceCharge } from './debts'

// The amount keeps the server's own writing, thousands comma included, while zero, negative and
// null sums leave no debt at all.
test.each([
  ['1,250.00', ['ADE 1,250.00']],
  [1520.5, ['ADE 1520.5']],
  ['0.01', ['ADE 0.01']],
  ['0.00', []],
  ['-15.00', []],
  [null, []],
])('a service charge of %p is shown as %p', (outstanding_amount, shown) => {
  const reply = { status: 'success', data: { outstanding_amount } }
  expect(readAnswer(serviceCharge.shape, reply)?.map(({ written }) => written)).toEqual(shown)
})

// The sum is 0.00, so reading it would give an empty list. Undefined keeps a refusal apart from a
// unit that owes nothing.
test('a refusal says nothing of the service charge', () => {
  const reply = { status: 'fail', data: { outstanding_amount: '0.00' } }
  expect(readAnswer(serviceCharge.shape, reply)).toBeUndefined()
})

/**
 * The two letters are taken apart in order: 'YN' gives calculate_amount 'Y' and current_year_sc
 * 'N'.
 */
const row = (outstanding_amount: string, [calculate_amount, current_year_sc]: string) => ({
  outstanding_amount,
  calculate_amount,
  current_year_sc,
  start_date: '2026-01-01',
  end_date: '2026-03-09',
})
const period = 'Service charge calculated from 1 January, 2026 to 9 March, 2026'

test.each([
  ['a single row can always be paid', [row('10', 'YY')], [[period, true]]],
  [
    'of several only what was billed',
    [row('1,250.00', 'NN'), row('10', 'YN'), row('10', 'YY'), row('0.00', 'NN')],
    [
      ['Outstanding charges', true],
      ['Current year invoice has not been issued', false],
      [period, false],
    ],
  ],
  ['the last that is due can be paid', [row('0.00', 'NN'), row('10', 'YY')], [[period, true]]],
])('before a sale, %s', (_, sc_details, cards) => {
  const debts = readAnswer(saleCharges.shape, { data: { sc_details } })
  expect(debts?.map(({ caption, isPayable }) => [caption, isPayable])).toEqual(cards)
})
