/*
 * Builds the pickup fields for rent cheques and for the guarantee cheque from the same days and
 * cities; Dubai, for instance, is sent as "2". `pickupFaults` checks the first set.
 */
import { pickupFields } from '@/flows/courier/pickup'

/** The server counts the emirates from 1, in this order. */
const cities = ['Abu Dhabi', 'Dubai', 'Sharjah', 'Ajman', 'Umm Al Quwain', 'Ras Al Khaimah', 'Fujairah'].map(
  (title, i) => ({ title, value: `${i + 1}` }),
)

const days = [2, 7] as const

export const chequePickup = () =>
  pickupFields({
    dateLabel: 'Pickup Date (Subject to availability) ',
    addressLabel: 'Pickup Address ',
    days,
    cities,
  })

export const guaranteePickup = () => pickupFields({ dateLabel: 'Preferred Date', days, cities })
