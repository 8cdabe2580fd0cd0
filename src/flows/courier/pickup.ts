import { dayjs, yearDayMonth } from '@/core/dates'
import { mustGive, requiredText } from '@/ui/forms/commonRows'
import type { FieldTable } from '@/ui/forms/FormFields'

/** When and where a courier picks cheques up. */
export interface Pickup {
  pickupDate: string
  pickupAddress: string
  pickupCity: string
}

/** How a form begins without one: `useForm({ ...noPickup })`. */
export const noPickup = { pickupDate: {}, pickupAddress: {}, pickupCity: {} }

interface PickupTerms {
  dateLabel: string
  addressLabel?: string
  /** The first and the last day to choose from, counted from today. */
  days: readonly [first: number, last?: number]
  /** The day that is today where the courier drives, if that may be another than the phone's. */
  today?: string
  cities: readonly { value: string; title: string }[]
}

/** The city that may be sent: one of those listed, or none. */
export const listedCity = (cities: PickupTerms['cities'], pickupCity: string) =>
  cities.find(({ value }) => value === pickupCity)

export const cityField = (cities: PickupTerms['cities']) =>
  ({
    kind: 'choice',
    label: 'City',
    asterisk: true,
    options: cities,
    check: (city: string) => !listedCity(cities, city) && requiredText,
  }) as const

/** The rows of a form that has a courier come. A city is asked for only where there are some to choose from. */
export function pickupFields({
  dateLabel,
  addressLabel = 'Pickup Address',
  days,
  today,
  cities,
}: PickupTerms) {
  const [minDate, maxDate] = days.map((day) => yearDayMonth(dayjs(today).add(day ?? 0, 'day')))
  return {
    pickupDate: {
      kind: 'date',
      label: dateLabel,
      title: 'Calendar',
      minDate,
      maxDate,
      ...mustGive,
    },
    pickupAddress: { kind: 'text', label: addressLabel, rules: { isRequired: true, minLengthLetter: 3 } },
    pickupCity: cities.length > 0 && cityField(cities),
  } satisfies FieldTable<Pickup>
}
