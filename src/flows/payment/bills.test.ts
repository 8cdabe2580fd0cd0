/*
 * Checks the two steps from finance rows to a card payment: adding up what the chosen units owe,
 * and describing that payment to the card page. The rows of the first table go through
 * `FinanceRows` first, so texts and values that are no rows are covered too. The second table
 * passes its row as it is, since the penalty has to come out unchanged.
 */
import { read } from '@/core/shapes'
import { selection } from '@/testing/selection'
import { FinanceRows, paymentDetailsOf, totalsOf } from './bills'

const one = selection('P', [1])
/**
 * With more than one community the type of the first row no longer matters, and no penalty is
 * split off: 100.1 and 50.2 give 150.3, and the 9 is left out.
 */
const both = { communities: [...one.communities, ...selection('U', []).communities] }

test.each([
  ['nothing', [], one, 0, 0],
  [
    'texts as well as numbers',
    [
      { post_type: 'P', total_outstanding_amt: '1,200.50', total_penalty_amount: 200 },
      { post_type: 'P', total_outstanding_amt: 0.1, total_penalty_amount: '0.20' },
      { post_type: 'P', total_outstanding_amt: '', total_penalty_amount: 99 },
    ],
    one,
    1200.6,
    200.2,
  ],
  [
    'a community with amounts of its own',
    [{ post_type: 'U', total_outstanding_amt: 7, total_outstanding_amt_dub: 500, total_penalty_amount: 3 }],
    one,
    500,
    0,
  ],
  ['what is no row', [null, false, { post_type: 'P', total_outstanding_amt: 7 }], one, 7, 0],
  ['rows of another kind', [{ post_type: 'X', total_outstanding_amt: 7 }], one, 0, 0],
  [
    'several communities',
    [{ total_outstanding_amt: 100.1 }, { total_outstanding_amt_dub: '50.2', total_penalty_amount: 9 }],
    both,
    150.3,
    0,
  ],
])('the total of %s', (_, rows, chosen, cost, penalityAmount) => {
  // In the case of texts, the row without an outstanding amount drops out together with its
  // penalty of 99, which leaves 1200.50 + 0.1 and 200 + 0.20.
  expect(totalsOf(read(FinanceRows, rows), chosen)).toEqual({ cost, penalityAmount })
})

test.each([
  ['U', [1], { id_unit: 100, id_unit_arr: [100], post_type: 'LT' }],
  ['P', [1], { id_unit: 100, post_type: 'OT', penality_amount: '20.00' }],
  ['P', [1, 1], { id_unit_arr: [100, 101], post_type: 'OT', penality_amount: '20.00' }],
])('the card page learns of a payment in a community of type %s with units in %j', (type, precincts, own) => {
  // The two ids differ so that the test shows which one is sent: the payment's `id_user` is the 70
  // of `id_partners`.
  const user = { id_user: 7, id_partners: 70 }
  const rows = [{ total_penalty_amount: '20.00' }]
  expect(paymentDetailsOf(selection(type, precincts), user, rows, 12.5)).toEqual({
    payable_amount: 12.5,
    id_precinct: 1,
    id_user: 70,
    ...own,
  })
})
