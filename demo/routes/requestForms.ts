import { openCase, openCaseOf } from '../cases.ts'
import { daysUntil } from '../dates.ts'
import type { Fields } from '../requestSamples.ts'
import { Refusal, required } from '../route.ts'
import type { Call, Routes } from '../route.ts'
import { tenuresOf } from '../town.ts'
import type { Town } from '../town.ts'
import { keepFiles } from '../uploads.ts'
import { catalogue } from './services.ts'

interface Form {
  service: string
  /** The fields that may not be empty. */
  needs: string[]
  /** What else speaks against it. */
  refuses?: (call: Call) => string | false
  /** What its details call the fields that were sent, where that is another name. */
  record?: (sent: Fields) => Fields
}

/** The one call that takes the residents' forms, told apart by `req_type`. */
export function requestForms(town: Town): Routes {
  const forms: Record<string, Form> = {
    tenancy_extension: {
      service: '33',
      needs: ['start_date', 'end_date', 'file_attachment'],
      refuses: ({ text }) =>
        (!tenuresOf(town, text('id_user')).some(
          (one) => one.as === 'tenant' && one.id_property === text('id_unit'),
        ) &&
          'Only the tenant of this unit can extend its tenancy') ||
        (daysUntil(text('end_date')) - daysUntil(text('start_date')) < 15 &&
          'A contract runs for 15 days at least') ||
        (Boolean(openCaseOf(town, text('id_unit'), '33')) &&
          'You have already submitted a tenancy extension for this unit'),
      record: ({ start_date, end_date }) => ({
        domestic_start_date: start_date,
        domestic_end_date: end_date,
      }),
    },
  }

  return {
    '/V2/ServiceRequest/getallservicerequest': (call) => {
      const { text, body } = call
      const form = required(forms[text('req_type')], 'This service is not available yet')
      const missing = form.needs.find((field) => !text(field))
      const objection = missing ? `The ${missing.replaceAll('_', ' ')} is missing` : form.refuses?.(call)
      if (objection) throw new Refusal(objection)

      const { request_id, request_number } = openCase(town, {
        id_user: text('id_user'),
        id_property: text('id_unit'),
        id_service_category: form.service,
        service_category: catalogue.find(([service]) => service === form.service)?.[1] ?? '',
      })
      const sent = keepFiles(town, request_id, body)
      town.files.set(request_id, { record: { ...sent, ...form.record?.(sent) } })
      return { status: 'success', msg: `Your request ${request_number} has been received.` }
    },
  }
}
