import type { Field } from '@/ui/forms/FormFields'
import { noPickup, type Pickup } from './pickup'

/** A form in which a courier may be asked for. */
export interface Shipping extends Pickup {
  withShipping: boolean
}

export const noShipping = { withShipping: { value: false }, ...noPickup }

/** The box that asks for a courier. Its first tick fills in the home's address; without it no day is kept. */
export const shippingField = <Values extends Shipping>(
  { pickupAddress, pickupCity }: Values,
  home: Omit<Pickup, 'pickupDate'>,
): Field<Values, boolean> => ({
  kind: 'tick',
  label: 'With Shipping (Shipping charges will be applied)',
  also: (isTicked) =>
    (!isTicked ? { pickupDate: '' } : pickupAddress || pickupCity ? {} : home) as Partial<Values>,
})
