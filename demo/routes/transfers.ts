/*
 * Answers the calls around a payment made outside the card page: cities, address, the courier's
 * price, and the proof of payment itself. Saving checks resident, unit, attachment and cheque
 * details in that order, so the first gap decides the refusal. What passes leaves one letter in
 * the town's mail.
 */
import { addressOf, cities, courierCharge } from '../courier.ts'
import { Refusal, required } from '../route.ts'
import type { Routes } from '../route.ts'
import { residentOf, unitsOf } from '../town.ts'
import type { Town } from '../town.ts'

/** Payments that go past the card gateway. No bill changes until the office has seen the money. */
export function transfers(town: Town): Routes {
  return {
    '/ServiceCharge/getCities': () => cities,
    '/ServiceCharge/getCommunityAddress': ({ text }) => addressOf(town, text('id_unit')),
    '/ServiceCharge/getAramexCharges': ({ text }) => ({
      shipping_charge: courierCharge(text('city_id')).toFixed(2),
    }),
    '/ServiceCharge/saveCharges': ({ text }) => {
      // The word null in a field counts as empty too.
      const has = (field: string) => !['', 'null'].includes(text(field))
      // The caller may send a user id or a finance account; the units are then looked up by the
      // resident's own id_user.
      const { id_user, email } = required(residentOf(town, text('created_by')), 'Please login again')
      const { unit_name } = required(
        unitsOf(town, id_user).find((unit) => unit.id_property === text('id_unit')),
        'Please choose a unit',
      )
      if (!has('attachment')) throw new Refusal('Please attach a proof of payment')
      if (text('id_service') === '54' && !['bank_name', 'chq_no', 'account_no'].every(has))
        throw new Refusal('Please fill in the details of the cheque')
      const msg = `Your payment for ${unit_name} has been noted. It will show once the money has arrived.`
      town.mail.push({ to: email, text: msg })
      return { status: 'success', msg }
    },
  }
}
