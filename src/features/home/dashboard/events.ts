import { readDate } from '@/core/dates'
import type { Id } from '@/core/shapes'
import type { Post } from './posts'

export interface EventRow {
  /** Day of the month and weekday. */
  data: string
  timing: string
  title?: string
  id?: Id
  id_community?: Id
}

/** Empty for an event whose day is not settled. */
const written = (date: string, format: string) => {
  const day = readDate(date)
  return day.isValid() ? day.format(format) : ''
}

/** The next events among the posts of the wall, and the months they fall in. */
export function eventsOf(posts: readonly Post[]): { month: string[]; information: EventRow[] } {
  const events = posts.filter((post) => post.discussion_category === 'Events')
  return {
    month: events.map(({ start_date }) => written(start_date, 'MMMM')),
    information: events.slice(0, 2).map(({ start_date, topic, id_discussion, id_community }) => ({
      data: written(start_date, 'DD\u00a0ddd'),
      timing: written(start_date, 'hhA\u00a0'),
      title: topic,
      id: id_discussion,
      id_community,
    })),
  }
}
