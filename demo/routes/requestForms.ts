/*
 * Takes the residents' service requests through one route, driven by a table of forms. `req_type`
 * picks a form, which says what is needed, when to refuse, and what to record or answer. The
 * checks run before a case is opened; then the files are kept under the case's id, the record is
 * stored and the form's own answer is merged in. Forms can also bring routes of their own, which
 * are added beside the shared one.
 */
import { openCase, openCaseOf } from '../cases.ts'
import { daysUntil } from '../dates.ts'
import type { Form } from '../form.ts'
import { createLifts } from '../lifts.ts'
import { Refusal, required } from '../route.ts'
import type { Routes } from '../route.ts'
import { tenuresOf } from '../town.ts'
import type { Fields, Town } from '../town.ts'
import { keepFiles } from '../uploads.ts'
import { accessCardForm } from './accessCardForm.ts'
import { deliveryForm } from './deliveryForm.ts'
import { openTransaction } from './gateway.ts'
import { guestForm } from './guestForm.ts'
import { moveOutForm } from './moveOutForm.ts'
import { catalogue, petsOf, petsPerUnit, tooManyPets } from './services.ts'

const vat = 1.05
const trafficFee = 150

/** Gives bare files the type by which they are kept. */
const withTypes = (body: Fields) =>
  Object.fromEntries(
    Object.entries(body).map(([field, value]) => [
      field,
      field.startsWith('file_attachment')
        ? `data:image/${`${value}`.startsWith('JVBERi0') ? 'pdf' : 'jpeg'};base64,${value}`
        : value,
    ]),
  )

/** The one call that takes the residents' forms, told apart by `req_type`. */
export function requestForms(town: Town): Routes {
  // Both the move-out and the delivery form get this one object, so what one changes in it the
  // other sees.
  const lifts = createLifts(town)
  const forms: Record<string, Form> = {
    move_out: moveOutForm(town, lifts),
    delivery_request: deliveryForm(town, lifts),
    req_access_card: accessCardForm(town),
    visitor_registration: guestForm(town),
    domestic_help: {
      service: '16',
      needs: ['domestic_name', 'domestic_mobile', 'domestic_start_date', 'domestic_end_date'],
    },
    pet_registration: {
      service: '7',
      needs: ['pet_type', 'pet_Name', 'file_attachment', 'file_attachment_2', 'file_attachment_3'],
      // Gives false while the unit has room for another pet, which the route reads as no
      // objection.
      refuses: ({ text }) => petsOf(town, text('id_unit')).length >= petsPerUnit && tooManyPets,
      record: ({ pet_Name, pet_Age, pet_colour, pet_weight }) => ({
        pet_name: pet_Name,
        pet_age: pet_Age,
        pet_colour: JSON.stringify({ colour: pet_colour, weight: pet_weight }),
      }),
    },
    noc_traffic_police: {
      service: '8',
      needs: ['comment', 'file_attachment', 'file_attachment_2', 'file_attachment_3', 'file_attachment_4'],
      hasBareFiles: true,
      // The case is already open when the fee of 150 × 1.05 = 157.50 is asked for. Payment sets
      // its status to 60.
      filed: (one) => ({
        data: { transaction_id: openTransaction(town, trafficFee * vat, () => (one.status = 60)) },
      }),
    },
    unit_alteration: {
      service: '4',
      needs: ['type_of_alterations', 'alteration_name_contractor', 'file_attachment', 'file_attachment_2'],
    },
    tenancy_extension: {
      service: '33',
      needs: ['start_date', 'end_date', 'file_attachment'],
      // The first objection that holds is the one reported. The length is the difference of the
      // two dates: 1 to 16 March makes 15 days and passes, 1 to 15 March makes 14 and does not.
      refuses: ({ text }) =>
        (!tenuresOf(town, text('id_user')).some(
          (one) => one.as === 'tenant' && one.id_property === text('id_unit'),
        ) &&
          'Only the tenant of this unit can extend its tenancy') ||
        (daysUntil(text('end_date')) - daysUntil(text('start_date')) < 15 &&
          'A contract runs for 15 days at least') ||
        (Boolean(openCaseOf(town, text('id_unit'), '33')) &&
          'You have already submitted a tenancy extension for this unit'),
      // Repeats the dates under the field names that `domestic_help` uses. The originals stay in
      // the record as well.
      record: ({ start_date, end_date }) => ({
        domestic_start_date: start_date,
        domestic_end_date: end_date,
      }),
    },
  }

  return {
    ...Object.fromEntries(Object.values(forms).flatMap(({ routes = {} }) => Object.entries(routes))),
    '/V2/ServiceRequest/getallservicerequest': (call) => {
      const { text, body } = call
      const form = required(forms[text('req_type')], 'This service is not available yet')
      if (!tenuresOf(town, text('id_user')).some((one) => one.id_property === text('id_unit')))
        throw new Refusal('This unit is not yours')
      // Only the first empty field is named, in the order of `needs`. `refuses` is asked only when
      // none is missing, so it can count on them.
      const missing = form.needs.find((field) => !text(field))
      const objection = missing ? `The ${missing.replaceAll('_', ' ')} is missing` : form.refuses?.(call)
      if (objection) throw new Refusal(objection)
      // A form can answer in place of a case; then nothing is opened or kept here.
      const diversion = form.diverts?.(call)
      if (diversion) return { status: 'success', ...diversion }

      // Has to come before the files and the record, as both are stored under the new id.
      const one = openCase(town, {
        id_user: text('id_user'),
        id_property: text('id_unit'),
        id_service_category: form.service,
        service_category: catalogue.find(([service]) => service === form.service)?.[1] ?? '',
      })
      const sent = keepFiles(town, one.request_id, form.hasBareFiles ? withTypes(body) : body)
      // The form's fields come last and win. For a pet, `pet_colour` is thus replaced by JSON with
      // colour and weight.
      town.files.set(one.request_id, { record: { ...sent, ...form.record?.(sent, call) } })
      return {
        status: 'success',
        msg: `Your request ${one.request_number} has been received.`,
        ...form.filed?.(one, call),
      }
    },
  }
}
