import dayjs from 'dayjs'

/** The day so many days from today, as the back end writes dates. */
export const dayFromNow = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD')

/** The same day at a time of the clock, such as '18:30'. */
export const timeFromNow = (days: number, clock: string) => `${dayFromNow(days)} ${clock}:00`

export const now = () => dayjs().format('YYYY-MM-DD HH:mm:ss')

export const daysUntil = (day: string) => dayjs(day).diff(dayjs().startOf('day'), 'day')
