/*
 * Checks which days marksOf marks for a set of rules and a fixed today. Each mark is reduced by
 * kindOf to one word, so a case can list its expected days as plain text, and whole objects are
 * compared, so a surplus day fails as well as a missing one.
 */
import { marksOf, type MarkRules } from './marks'

// A Thursday.
const today = '2024-03-07'
const dot = { marked: true, dotColor: 'green' }

/**
 * Selected and untouchable is blocked, untouchable alone is closed, selected alone is the start;
 * whatever is left counts as a dot.
 */
const kindOf = (mark: ReturnType<typeof marksOf>[string]) =>
  mark?.disableTouchEvent ? (mark.selected ? 'blocked' : 'closed') : mark?.selected ? 'start' : 'dot'

/**
 * In the weekday case 5 is Friday and 0 is Sunday. Marking begins with the week of today, on
 * Sunday 3 March, so Friday 1 March is absent, and the last day, Friday 15 March, is included.
 */
const cases: [name: string, rules: MarkRules, marks: Record<string, string>][] = [
  ['today without a start date', {}, { '2024-03-07': 'start' }],
  [
    "today for the server's way of saying no date",
    { calenderStartDate: '0000-00-00' },
    { '2024-03-07': 'start' },
  ],
  ['the start date', { calenderStartDate: '2024-05-01' }, { '2024-05-01': 'start' }],
  [
    'today in place of the start date',
    { calenderStartDate: '2024-05-01', showCurrentDate: false },
    { '2024-03-07': 'start' },
  ],
  [
    'a start date that cannot be chosen',
    { calenderStartDate: '2024-05-01', hideStartDateIfMaxDateEmpty: true },
    { '2024-05-01': 'closed' },
  ],
  [
    'blocked days in any form, the start date among them',
    { calenderStartDate: '2024-05-01', blocked: ['2024-05-01', '2024-05-03 10:00:00'] },
    { '2024-05-01': 'blocked', '2024-05-03': 'blocked' },
  ],
  [
    "the caller's own days",
    { selectedDates: { '2024-03-09': dot } },
    { '2024-03-07': 'start', '2024-03-09': 'dot' },
  ],
  [
    "none of the caller's own days beside a start date",
    { selectedDates: { '2024-03-09': dot }, calenderStartDate: '2024-05-01' },
    { '2024-05-01': 'start' },
  ],
  [
    'every listed weekday from this week to the last day',
    { disabledWeekends: [{ days: 5 }, { days: 0 }], maxDate: '2024-03-15' },
    {
      '2024-03-03': 'blocked',
      '2024-03-07': 'start',
      '2024-03-08': 'blocked',
      '2024-03-10': 'blocked',
      '2024-03-15': 'blocked',
    },
  ],
]

test.each(cases)('marks %s', (_, rules, marks) => {
  const kinds = Object.entries(marksOf(rules, today)).map(([day, mark]) => [day, kindOf(mark)])
  expect(Object.fromEntries(kinds)).toEqual(marks)
})

// The zero date counts as no last day. Sorting the texts puts the latest day at the end: 7 March
// 2025, a Friday exactly one year after today.
test('blocks a weekday for a year when there is no last day', () => {
  const marks = marksOf({ disabledWeekends: [{ days: 5 }], maxDate: '0000-00-00' }, today)
  expect(Object.keys(marks).sort().at(-1)).toBe('2025-03-07')
})
