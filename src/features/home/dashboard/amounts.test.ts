/*
 * Checks which ways to pay are open for a selection, what the amount field shows after typing, and
 * which number it stands for. The tables call the functions directly and render nothing.
 */
import { selection } from '@/testing/selection'
import { amountIn, typedAmount, waysToPay } from './amounts'

const one = selection('P', [1])

/**
 * The messages are written out here and not imported, so a change of wording makes the tests fail.
 */
const single = 'Please choose single unit to proceed with Payment'
const singleExpress = 'Please choose single unit to proceed with Express Pay'
const samePrecinct = 'Please choose units from same precinct to proceed'

// Each pair at the end is the expected disabled flag and message, first for Pay Now, then for
// Express Pay.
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

// "1,300" loses its comma, exceeds the total and gives way to it; "12.345" is merely cut to two
// decimals.
test.each([
  ['', ''],
  ['12', '12'],
  ['12.', '12.'],
  ['12,5', '12,5'],
  ['1,000.25', '1000.25'],
  ['1,300', '1200.50'],
  ['1200,51', '1200.50'],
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

// Replays each key on what the field held before. "1,00" keeps its comma, and the next zero
// removes it, leaving "1000". The limit of 2e6 is above every amount here, so it never steps in.
test.each([
  ['1,000', 1000],
  ['1,200.50', 1200.5],
  ['1,000,000', 1000000],
  ['12,5', 12.5],
  ['12,50', 12.5],
  [',', 0],
])('"%s", typed key by key, pays %d', (keys, paid) => {
  expect(amountIn([...keys].reduce((field, key) => typedAmount(field + key, 2e6), ''))).toBe(paid)
})
