import type { Selection } from '@/core/records'
import { paymentDetailsOf, totalsOf, typedAmount, waysToPay } from './amounts'

const selection = (owner_type: string, precincts: number[], others: object = {}): Selection => ({
  communities: [{ id_community: 12, reference_number: 'Marina', owner_type }],
  precincts: [],
  units: precincts.map((id_precinct, i) => ({
    id_property: 100 + i,
    id_community: 12,
    id_precinct,
    unit_name: `A-${i}`,
    ...others,
  })),
})
const one = selection('P', [1])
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
  ['rows of another kind', [{ post_type: 'X', total_outstanding_amt: 7 }], one, 0, 0],
  [
    'several communities',
    [{ total_outstanding_amt: 100.1 }, { total_outstanding_amt_dub: '50.2', total_penalty_amount: 9 }],
    both,
    150.3,
    0,
  ],
])('the total of %s', (_, rows, chosen, cost, penalityAmount) => {
  expect(totalsOf(rows, chosen)).toEqual({ cost, penalityAmount })
})

const single = 'Please choose single unit to proceed with Payment'
const singleExpress = 'Please choose single unit to proceed with Express Pay'
const samePrecinct = 'Please choose units from same precinct to proceed'

test.each([
  ['one unit', one, 5, true, [false, undefined], [false, undefined]],
  ['nothing due', one, 0, true, [true, undefined], [true, undefined]],
  ['too much paid', one, -5, true, [true, undefined], [true, undefined]],
  ['amounts still on their way', one, 5, false, [true, undefined], [true, undefined]],
  [
    'no payments',
    selection('P', [1], { finance_option: 'N' }),
    5,
    true,
    [true, undefined],
    [true, undefined],
  ],
  ['one precinct', selection('P', [1, 1]), 5, true, [true, single], [false, undefined]],
  ['two precincts', selection('P', [1, 2]), 5, true, [true, single], [true, samePrecinct]],
  ['two units of type U', selection('U', [1, 1]), 5, true, [true, single], [true, singleExpress]],
])('paying with %s', (_, chosen, cost, isReady, payNow, expressPay) => {
  const ways = waysToPay(chosen, { cost, penalityAmount: 0 }, isReady)
  expect([ways.payNow.disabled, ways.payNow.disabledMessage]).toEqual(payNow)
  expect([ways.expressPay.disabled, ways.expressPay.disabledMessage]).toEqual(expressPay)
})

test.each([
  ['U', [1], { id_unit: 100, id_unit_arr: [100], post_type: 'LT' }],
  ['P', [1], { id_unit: 100, post_type: 'OT', penality_amount: '20.00' }],
  ['P', [1, 1], { id_unit_arr: [100, 101], post_type: 'OT', penality_amount: '20.00' }],
])('the card page learns of a payment in a community of type %s with units in %j', (type, precincts, own) => {
  const user = { id_user: 7, id_partners: 70 }
  const rows = [{ total_penalty_amount: '20.00' }]
  expect(paymentDetailsOf(selection(type, precincts), user, rows, 12.5)).toEqual({
    payable_amount: 12.5,
    id_precinct: 1,
    id_user: 70,
    ...own,
  })
})

test.each([
  ['', ''],
  ['12', '12'],
  ['12.', '12.'],
  ['12,5', '12.5'],
  ['12.345', '12.34'],
  ['1200.50', '1200.50'],
  ['1200.51', '1200.50'],
  ['99999', '1200.50'],
  ['-5', '1200.50'],
  ['1e3', '1200.50'],
  ['abc', '1200.50'],
])('typing "%s" leaves "%s" in a field for at most 1200.50', (typed, shown) => {
  expect(typedAmount(typed, 1200.5)).toBe(shown)
})
