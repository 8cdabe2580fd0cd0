/*
 * Checks the rules for what a bill costs, what is sent when it is paid and how its due date is
 * worded. A handful of invoices is passed through invoicesOf once and shared by the cases on
 * figures. The clock stands at 10 May 2024, 14:30, and the expected words and sums depend on it.
 */
import type { UnitRecord } from '@/core/records'
import { read } from '@/core/shapes'
import { describeQuarter, Quarters } from '../charges/quarters'
import { billFigures, billPayment, dueText, Invoices, invoicesOf, isSelected, lumpFigures } from './invoices'

beforeAll(() => jest.useFakeTimers({ now: new Date(2024, 4, 10, 14, 30) }))
afterAll(() => jest.useRealTimers())

/**
 * The id is the text "7" while the invoices carry the number 7; sameId has to match the two.
 */
const unit: UnitRecord = { id_property: '7', id_community: '1', id_precinct: '12', unit_name: 'A' }
/**
 * Three invoices remain: the second is the first again under a text id, and the last belongs to
 * unit 8. They come to 250.10 + 1,000.20 + 5 = 1,255.30, of which just the first is due.
 */
const invoices = invoicesOf(
  unit,
  read(Invoices, [
    { id_billing: 1, id_unit: 7, due_date: '2024-05-10', balance_amount: '250.10' },
    { id_billing: '1', id_unit: 7, due_date: '2024-05-10', balance_amount: '250.10' },
    { id_billing: 2, id_unit: 7, due_date: '2024-05-11', balance_amount: '1,000.20' },
    { id_billing: 3, id_unit: 7, due_date: null, balance_amount: 5 },
    { id_billing: 4, id_unit: 8, due_date: '2024-01-01', balance_amount: 9000 },
  ]),
)

// A positive pending figure adds nothing, while a negative one is a credit taken off each sum:
// 250.10 - 100 = 150.10. A credit of 300 would leave -49.90, so payable and due stop at 0 and the
// total is 955.30.
test.each([
  ['what is due, once', [], 0, { payable: 250.1, due: 250.1, total: 1255.3 }],
  ['what is ticked besides', [2, 3], 250.1, { payable: 1255.3, due: 250.1, total: 1255.3 }],
  ['less a credit', [], -100, { payable: 150.1, due: 150.1, total: 1155.3 }],
  ['nothing where the credit is larger', [], -300, { payable: 0, due: 0, total: 955.3 }],
])('to pay: %s', (_, ticked, pending_outstanding, figures) => {
  const selected = invoices.filter((invoice) => isSelected(invoice, ticked))
  expect(billFigures(invoices, selected, [{ pending_outstanding }])).toEqual(figures)
})

test('without invoices the totals are those of every type of bill, and nothing is paid', () => {
  const row = { total_outstanding_amt: 70, pending_outstanding: 20 }
  expect(billFigures([], [], [row, row])).toEqual({ payable: 0, total: 140, due: 40 })
})

// A credit of 70 remains visible in total and due, but the sum to pay never goes below 0.
test.each([
  [70, 70],
  [-70, 0],
])('with %s outstanding, a community of owner type U is paid %s', (total, payable) => {
  expect(lumpFigures([{ total_outstanding_amt_dub: total }])).toEqual({ payable, total, due: total })
})

test.each([
  [false, { total_penalty_amount: '12.00' }, { post_type: 'OT', penality_amount: '12.00', id_unit: '7' }],
  [false, undefined, { post_type: 'OT', penality_amount: '', id_unit: '7' }],
  [true, { total_penalty_amount: '12.00' }, { post_type: 'LT', id_unit: '7', id_unit_arr: ['7'] }],
])('the payment of a bill (owner type U: %s, %j)', (isDubai, row, rest) => {
  // Strict equality also rejects extra keys, so the LT form must not carry penality_amount, not
  // even as undefined. id_user is the partner id 71, not the user's own id 1.
  expect(billPayment({ user: { id_user: 1, id_partners: 71 }, unit, isDubai }, 99.5, row)).toStrictEqual({
    payable_amount: 99.5,
    amount: 99.5,
    id_precinct: 12,
    id_user: 71,
    ...rest,
  })
})

test.each([
  ['2024-05-10', '14 hours overdue'],
  ['2024-05-11', '9 hours left'],
  ['', ''],
])('an invoice due on "%s" reads "%s"', (day, words) => {
  expect(dueText(day, (length) => `${length} left`)).toBe(words)
})

test('a quarter keeps its number when one before it has no bill', () => {
  const quarter = (due_date: string, balance_amount: string) => ({ 7: { due_date, balance_amount } })
  // The empty second entry yields no line, yet the third is still called Q3, because the number
  // comes from the position.
  const quarters = [quarter('2024-01-05', '0.00'), [], quarter('2024-05-10', '5'), quarter('2024-05-13', '5')]
  expect(read(Quarters, quarters).map(describeQuarter)).toEqual([
    'Q1 Services paid on 5 January, 2024',
    'Overdue by 14 hours to pay Q3',
    '2 days left to pay Q4',
  ])
})
