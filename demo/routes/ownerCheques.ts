/*
 * Shows owners the cheques held for their units, and hands them over at the office or by courier
 * for a charge. The cheques and shipments are made once for each set of routes and changed in
 * place, so a request shows in later answers. The form and the request both select the cheques
 * anew, so one that was asked for in between drops out. A courier request marks nothing until its
 * payment callback runs.
 */
import { addressOf, cities } from '../courier.ts'
import { dayFromNow, now, timeFromNow } from '../dates.ts'
import { Refusal, Reply, required } from '../route.ts'
import type { Routes } from '../route.ts'
import { tenuresOf } from '../town.ts'
import type { Town } from '../town.ts'
import { openTransaction } from './gateway.ts'

/**
 * The form shows this as '45.00', and the same number is charged.
 */
const shipping_charge = 45
const shipper_ref = 'Morlen Office, Lantern Quay'

/** A tenant's cheques that the office holds for the owner. N: not asked for yet, Y: asked for, D: delivered. */
const createHeld = () =>
  (
    [
      ['1213', 25, 'N'],
      ['1222', -150, 'D'],
      ['1222', -60, 'Y'],
      ['1222', 30, 'N'],
      ['1222', 120, 'N'],
      ['2712', 45, 'N'],
    ] as const
  ).map(([id_property, days, state], index) => ({
    id: `${7301 + index}`,
    id_property,
    cheque_number: `${520_011 + index}`,
    cheque_date: dayFromNow(days),
    cheque_amount: '21000.00',
    bank_name: 'Palm Coast Bank',
    is_requested: state as string,
  }))

const createShipments = () =>
  [
    { tracking_id: '44097710', created_on: timeFromNow(-155, '09:10') },
    { tracking_id: '', created_on: timeFromNow(-62, '14:30') },
  ].map((one) => ({
    ...one,
    id_property: '1222',
    prefer_address: 'Oriole Lane 8',
    prefer_city: 'Abu Dhabi',
  }))

/** The cheques that are held for owners, and their shipments. */
export function ownerCheques(town: Town): Routes {
  const held = createHeld()
  const shipments = createShipments()

  // Ownership is looked up on each call, and units that the user only rents do not count.
  const heldFor = (id_user: string) =>
    held.filter(({ id_property }) =>
      tenuresOf(town, id_user).some((one) => one.as === 'owner' && one.id_property === id_property),
    )
  /** Of the cheques named, those that can still be asked for. */
  function waiting(id_user: string, ids: string) {
    // Cheques of others and those already asked for are dropped without a word: for the owner of
    // 1222, '7302,7304' leaves only 7304.
    const cheques = heldFor(id_user).filter(
      (one) => ids.split(',').includes(one.id) && one.is_requested === 'N',
    )
    // The first cheque's unit stands for the whole request, so the ids are expected to belong to
    // one unit. If none is left, the request is refused.
    return { cheques, id_property: required(cheques[0], 'There are no cheques to request').id_property }
  }
  // Only 'SC' bills count, from their due day on, and one paid in part is still owed.
  const owesFees = (id_property: string) =>
    town.bills.some(
      (bill) =>
        bill.id_property === id_property &&
        bill.inv_type === 'SC' &&
        bill.due_date <= dayFromNow(0) &&
        bill.paid < bill.amount,
    )

  return {
    '/contracts/ownerCheques': ({ text }) => {
      const isOfUnit = ({ id_property }: { id_property: string }) => id_property === text('id_property')
      const cheques = heldFor(text('id_user')).filter(isOfUnit)
      // Shipments are shown only while there are cheques for the unit. The last field is 1 if at
      // least one can still be asked for, otherwise 0.
      return {
        cheques,
        shiping_details: cheques.length
          ? shipments.filter(isOfUnit).map((one) => ({ ...one, shipper_ref }))
          : [],
        enable_cheque_req: Number(cheques.some((one) => one.is_requested === 'N')),
      }
    },
    '/contracts/ownerChequeRequestForm': ({ text }) => {
      const { cheques, id_property } = waiting(text('id_user'), text('cheque'))
      const { address, city_id } = addressOf(town, id_property)
      return {
        pay_balance: Number(owesFees(id_property)),
        cheques,
        id_property,
        admin_fee: '0.00',
        chequeId: cheques.map((one) => one.id).join(),
        city_list: cities,
        cityId: city_id,
        unit_address: address,
        shipping_charge: shipping_charge.toFixed(2),
      }
    },
    '/contracts/requestOwnerCheques': ({ text }) => {
      const { cheques, id_property } = waiting(text('id_user'), text('chequeIds'))
      // The form merely reports the balance, while here it stops the request.
      if (owesFees(id_property)) throw new Refusal('Please pay the pending fees first')
      // A function, because a pick-up runs it at once and a courier request only from the payment
      // callback. Until then the cheques stay 'N' and can be chosen again.
      const request = () => cheques.forEach((one) => (one.is_requested = 'Y'))
      if (text('aramex') !== '1') {
        request()
        return new Reply({ status: 'success', message: 'Your cheques are ready at the office.', data: [] })
      }
      const prefer_city = required(cities[text('prefered_city')], 'Please choose a city')
      if (!text('pickup_address')) throw new Refusal('Please enter an address')
      const payment_data = openTransaction(town, shipping_charge, () => {
        request()
        // Counted before the new entry is added: with the two shipments from the start, the first
        // new one gets 44097713. The list only grows, so no number comes twice.
        const tracking_id = `${44_097_711 + shipments.length}`
        shipments.unshift({
          tracking_id,
          created_on: now(),
          id_property,
          prefer_address: text('pickup_address'),
          prefer_city,
        })
      })
      return new Reply({
        status: 'success',
        message: 'The courier will bring your cheques.',
        data: { payment_data },
      })
    },
    '/GeneralMethods/trackMyshipment': ({ text }) => {
      // The id is tested for being filled first, so a shipment without one is not found by a call
      // that names none.
      const shipment = required(
        shipments.find(({ tracking_id }) => tracking_id && tracking_id === text('trackid')),
        'This shipment is not known',
      )
      // The two times are fixed, so only a shipment created before them shows these steps. One
      // created now keeps just its 'Record created' entry, which is the oldest and stands last.
      const later = [
        ['Delivered', shipment.prefer_city, timeFromNow(-153, '11:42')],
        ['Picked up from shipper', 'Lantern Quay', timeFromNow(-154, '16:05')],
      ].filter(([, , time]) => time! > shipment.created_on)
      return {
        shiping_details: { ...shipment, shipper_ref },
        TrackingResult: [...later, ['Record created', 'Abu Dhabi', shipment.created_on]].map(
          ([UpdateDescription, UpdateLocation, time]) => ({
            UpdateDescription,
            UpdateLocation,
            UpdateDateTime: time?.replace(' ', 'T'),
          }),
        ),
      }
    },
  }
}
