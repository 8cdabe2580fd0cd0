/*
 * Describes the guest form: what it needs, when it refuses, and what it remembers once filed. The
 * `visitors` map, keyed by mobile number, links the three: filing writes it, while the refusal
 * check and the lookup call read it.
 */
import type { Form } from '../form.ts'
import { required } from '../route.ts'
import type { Town } from '../town.ts'

/** Guests. Whoever has come once is known by their number from then on. */
export function guestForm(town: Town): Form {
  const visitors = new Map([
    [
      '+971501112244',
      {
        id_visitors: '801',
        visitor_name: 'Layla Mansour',
        visitor_email: 'layla@example.com',
        file_attachment: '/documents/visitor-id.pdf',
      },
    ],
  ])

  return {
    service: '10',
    needs: ['visitor_name', 'visitor_mobile_no', 'visitor_expected_date', 'visitor_expected_last_date'],
    // Gives the first message that applies, or false. The dates are compared as text, so they must
    // be written year first.
    refuses: ({ text }) =>
      (text('visitor_expected_last_date') < text('visitor_expected_date') &&
        'A guest cannot leave before coming') ||
      (text('id_community') === '12' &&
        !text('attachment') &&
        !visitors.get(text('visitor_mobile_no'))?.file_attachment &&
        'Please add the visitor’s ID proof'),
    filed: ({ request_id }, { text, origin }) => {
      const known = visitors.get(text('visitor_mobile_no'))
      const proof = town.files.get(request_id)?.record.attachment
      // A known number keeps its id, and its old proof if none came now. The second number ever
      // filed gets 801 + 1 = 802.
      visitors.set(text('visitor_mobile_no'), {
        id_visitors: known?.id_visitors ?? `${801 + visitors.size}`,
        visitor_name: text('visitor_name'),
        visitor_email: text('visitor_email'),
        file_attachment: proof
          ? `${origin}/theme/vorn/uploads/srv_req/${proof}`
          : (known?.file_attachment ?? ''),
      })
      return undefined
    },

    routes: {
      '/ServiceRequest/getVisitorsDetails': ({ text }) =>
        required(visitors.get(text('requestor_num')), 'No visitor found'),
    },
  }
}
