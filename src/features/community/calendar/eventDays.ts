import { readDate, yearDayMonth } from '@/core/dates'
import type { CommunityEvent } from '../info'

const written = (date: string, format: string) => (yearDayMonth(date) ? readDate(date).format(format) : '')

/** The beginning of a long description. A tag that the cut falls into is left out. */
export const shortened = (markup: string) =>
  markup.length > 60 ? `${markup.slice(0, 80).replace(/<[^>]*$/, '')} ...more` : markup

const rowOf = ({ id_discussion, topic, description, start_date, end_date }: CommunityEvent) => ({
  id: id_discussion,
  title: topic,
  description: shortened(description),
  startTime: written(start_date, 'hh:mm'),
  endTime: written(end_date, 'hh:mm'),
})
export type EventRow = ReturnType<typeof rowOf>

/** The events under their days, each day where its first event stands. */
export function eventDays(events: readonly CommunityEvent[]) {
  const days = new Map<string, EventRow[]>()
  for (const event of events) {
    const date = written(event.start_date, 'ddd\u00a0DD,\u00a0MMMM')
    days.set(date, [...(days.get(date) ?? []), rowOf(event)])
  }
  return [...days].map(([date, rows]) => ({ date, rows }))
}
