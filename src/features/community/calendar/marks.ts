/*
 * Decides which days of the calendar are marked and which entries belong to a chosen day. A choice
 * is looked up in a table whose rows each pick their entries from the same bundle, and the picked
 * entries are then reduced to day strings. The day test for single entries is shared with the
 * class list, which narrows itself by it.
 */
import { yearDayMonth } from '@/core/dates'
import type { Id } from '@/core/shapes'

interface Dated {
  start_date: string
  pstart_date?: string
}

/** All that can stand in the calendar. */
export interface Entries {
  events: readonly Dated[]
  classes: readonly (Dated & { class_category: string; fees: string })[]
  booked: readonly Dated[]
}

export const onlyEvents = 1
export const onlyBooked = 4

export const calenderFiltData: { id: Id; title: string; pick: (all: Entries) => readonly Dated[] }[] = [
  { id: onlyEvents, title: 'Events', pick: ({ events }) => events },
  {
    id: 2,
    title: 'Fitness & Lifestyle Classes',
    // Matches the category by its exact text, so "Kids" is left to the free classes and to the
    // choice that takes everything.
    pick: ({ classes }) => classes.filter((one) => ['Fitness', 'Lifestyle'].includes(one.class_category)),
  },
  { id: 3, title: 'Free Classes', pick: ({ classes }) => classes.filter(({ fees }) => fees === '0.00') },
  { id: onlyBooked, title: 'My Classes', pick: ({ booked }) => booked },
]

/** The days that carry a dot. A choice that the table lacks means all classes and events. */
export function markedDays(choice: Id, all: Entries) {
  // The fallback applies when no row has this id. A row that picks nothing gives an empty list,
  // which ?? keeps, so "My Classes" without bookings marks no day.
  const entries = calenderFiltData.find(({ id }) => id === choice)?.pick(all) ?? [
    ...all.classes,
    ...all.events,
  ]
  // start_date goes first and pstart_date stands in when it gives no day. Entries without either
  // are dropped, and two entries on one day give that day twice.
  return entries.map((one) => yearDayMonth(one.start_date) || yearDayMonth(one.pstart_date)).filter(Boolean)
}

/**
 * Either date may match here, whereas a mark uses the first one that is filled. A class with
 * start_date 2024-02-02 and pstart_date 2024-02-09 is marked on the 2nd, yet is found for both
 * days.
 */
export const beginsOn = (day: string) => (one: Dated) =>
  [one.start_date, one.pstart_date].some((date) => yearDayMonth(date) === day)
