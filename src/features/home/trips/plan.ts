import { yearDayMonth } from '@/core/dates'

/** When a trip begins and ends. Days are texts such as 2024-03-05; what is not chosen yet is "". */
export interface Plan {
  startDay: string
  startHour: string
  startMinute: string
  endDay: string
  endHour: string
  endMinute: string
}

export const noPlan: Plan = {
  startDay: '',
  startHour: '',
  startMinute: '',
  endDay: '',
  endHour: '',
  endMinute: '',
}

/** A start after the end leaves no end. */
export const startingOn = (plan: Plan, startDay: string): Plan => ({
  ...plan,
  startDay,
  endDay: plan.endDay < startDay ? '' : plan.endDay,
})

function clockOf(time: string) {
  const [hour = '', minute = ''] = time.split(':')
  return [hour.padStart(2, '0'), minute.padStart(2, '0')] as const
}

/** The plan of a trip as the server holds it. */
export function planOf(trip: Record<'start_date' | 'start_time' | 'end_date' | 'end_time', string>): Plan {
  const [startHour, startMinute] = clockOf(trip.start_time)
  const [endHour, endMinute] = clockOf(trip.end_time)
  const [startDay, endDay] = [yearDayMonth(trip.start_date), yearDayMonth(trip.end_date)]
  return { startDay, startHour, startMinute, endDay, endHour, endMinute }
}

/** What a notice calls the days and times. */
export const timesOf = (plan: Plan) => ({
  visitor_expected_date: plan.startDay,
  visitor_expected_time: `${plan.startHour}:${plan.startMinute}`,
  visitor_expected_last_date: plan.endDay,
  visitor_end_time: `${plan.endHour}:${plan.endMinute}`,
})

/** A trip with its new days and times, as the edit screen takes it. */
export function postponed<Trip extends object>(trip: Trip, plan: Plan) {
  const { visitor_expected_time: start_time, visitor_end_time: end_time } = timesOf(plan)
  return { ...trip, postponeStartDate: plan.startDay, start_time, postponeEndDate: plan.endDay, end_time }
}
