import { dayjs } from '@/core/dates'
import { mapped, record, rows, text } from '@/core/shapes'

export const Pictures = mapped(rows(record({ pimages: text })), (all) =>
  all.map(({ pimages }) => pimages).filter(Boolean),
)

/** "17:00" as "05:00 PM". What is no time of day stays as it is. */
export function onTheClock(time: string) {
  const [, hour, minute] = /^(\d{1,2}):(\d\d)/.exec(time) ?? []
  return hour ? dayjs.utc(0).hour(Number(hour)).minute(Number(minute)).format('hh:mm A') : time
}

/** What was typed as a number of people, weeks or months: a whole number, else 0. */
export const countOf = (typed: string) => (/^\d+$/.test(typed) ? Number(typed) : 0)

export const countRules = { isRequired: true, onlyDigit: true, lowerLimit: 1 }

/** Whether a field takes this as a count: digits, or none yet, and no more than there is room for. */
export const fitsIn = (most: number, typed: string) => /^\d*$/.test(typed) && Number(typed) <= most
