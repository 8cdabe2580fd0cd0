import { Buffer } from 'node:buffer'
import { dayFromNow, timeFromNow } from '../dates.ts'
import { pdf } from '../pdf.ts'
import { Refusal, Reply, required } from '../route.ts'
import type { Call, Routes } from '../route.ts'
import type { Case, Town } from '../town.ts'
import { openTransaction } from './gateway.ts'
import { services } from './services.ts'

type Fields = Record<string, unknown>

/** What is kept of a request besides its case: the record itself, and what comes with it. */
interface File {
  record: Fields
  more?: Fields
}
type Sample = File & { name: string; status: Case['status'] }

const papers = (...names: string[]) =>
  Object.fromEntries(
    names.flatMap((name, index) => {
      const field = index ? `file_attachment_${index + 1}` : 'file_attachment'
      return [
        [field, `${name.toLowerCase().replaceAll(' ', '-')}.pdf`],
        [`${field}_name`, name],
      ]
    }),
  )

const bank_name = 'First Gulf Demo Bank'
const cheque = (number: number, days: number) => ({
  id: number,
  bank_name,
  cheque_number: `${number}`,
  cheque_date: dayFromNow(days),
  created_on: timeFromNow(-3, '09:15'),
  cheque_image: `/pictures/cheques/${number}`,
})

const movingIn = {
  emergency_name: 'Lucia Fernandes',
  emergency_mobile: '+971501112233',
  first_name: 'Daniel Fernandes',
  contact1: '+971529876543',
  confirm_move_in_date: timeFromNow(6, '14:30'),
}
const movingPapers = [
  ['proof', 'passport.scan.pdf'],
  ['ewr', 'electricity and water.pdf'],
  ['cr', 'cooling.pdf'],
  ['ejari', 'tenancy.pdf'],
].map(([document_type, original_file_name]) => ({
  document_type,
  original_file_name,
  file_name: `${document_type}.pdf`,
}))

/** What a tenant asks for, by the id of the category. */
const tenantSamples = (): Record<string, Sample> => ({
  6: {
    name: 'Access Card',
    status: 57,
    record: {
      sub_category: 'Parking',
      number_of_card: 2,
      card_name: 'Vehicle sticker',
      comment: '<p>Two cards, <strong>one for each car</strong>.</p>',
    },
    more: {
      requested_card: ['P-2210', 'P-2211'].map((card_number) => ({
        card_number,
        expire_date: dayFromNow(200),
      })),
    },
  },
  10: {
    name: 'Guest Registration',
    status: 60,
    record: {
      visitor_name: 'Ana Fernandes',
      visitor_mobile_no: '+351912345678',
      visitor_expected_date: dayFromNow(4),
      visitor_expected_time: '14:30:00',
      visitor_expected_last_date: dayFromNow(11),
    },
  },
  28: {
    name: 'Security Deposit Refund',
    status: 57,
    record: {},
    more: {
      sdDocuments: [
        ['Bank details', '/documents/bank-details.pdf'],
        ['Final cheque', '/pictures/cheques/4188'],
      ].map(([doc_name, document_path], id) => ({
        id,
        doc_name,
        document_path,
        created_date: dayFromNow(-15),
      })),
    },
  },
  27: {
    name: 'Rent Renewal',
    status: 60,
    record: { comment: 'Two cheques, as before' },
    more: {
      userDetails: {
        unit_rent: '84000',
        additional_days: 5,
        additional_days_fee: '1150',
        message: 'The new contract begins on the day after the old one.',
        is_additionalfee_paid: 'N',
      },
      wire_transfer: {
        renewal_choice: 1,
        is_replied: 1,
        remittance_image: 'transfer.pdf',
        remittance_image_admin: 'transfer-of-the-fee.pdf',
      },
      cheques: [4171, 4172].map((number, index) => ({
        bank_name,
        remark: `Instalment ${index + 1}`,
        cheque_date: dayFromNow(180 * index),
        cheque_amount: '42000',
        cheque_image: `/pictures/cheques/${number}`,
      })),
    },
  },
  26: {
    name: 'Inspection',
    status: 57,
    record: {
      first_name: 'Daniel',
      inspection_date: dayFromNow(2),
      inspection_time: '09:00',
      comment: 'Ring twice',
    },
  },
  25: {
    name: 'Cheque Postponement',
    status: 57,
    record: { comment: 'My salary comes on the 28th' },
    more: { postpone: [{ ...cheque(4173, 20), new_date: dayFromNow(35) }] },
  },
  24: {
    name: 'Cheque Replacement',
    status: 57,
    record: { comment: 'I have a new account' },
    more: { requested_cheque: [cheque(4174, 20), cheque(4175, 50), cheque(4176, 80)] },
  },
  33: {
    name: 'Tenancy Extension',
    status: 66,
    record: {
      domestic_start_date: dayFromNow(-160),
      domestic_end_date: dayFromNow(205),
      ...papers('Tawtheeq contract', 'Tenancy contract'),
    },
  },
  9: {
    name: 'General Request',
    status: 57,
    record: { sub_category: 'Parking', sub_category_name: 'Visitors' },
  },
  8: {
    name: 'NOC for Traffic Police',
    status: 57,
    record: {
      comment: '<p>Somebody hit the <strong>gate of the car park</strong>.</p>',
      ...papers('Licence', 'Accident report', 'Registration', 'Payment'),
    },
  },
  4: {
    name: 'NOC for Unit Alteration',
    status: 60,
    record: {
      type_of_alterations: 'Kitchen cabinets',
      alteration_name_contractor: 'Blue Door Interiors',
      alteration_contact_person: 'Hanna Lindqvist',
      alteration_contact_number: '+971502223344',
      alteration_contact_email: 'hanna.lindqvist@example.com',
      comment: 'Two days of work, no noise after five',
      ...papers('Drawings', 'Contract'),
    },
  },
  7: {
    name: 'Pet Registration',
    status: 66,
    record: {
      pet_type: 'Cat',
      pet_breed: 'Arabian Mau',
      pet_microchip_number: '784010000123456',
      pet_name: 'Saffron',
      pet_age: '3',
      pet_gender: 'Female',
      pet_colour: JSON.stringify({ colour: 'Sand', weight: '4 kg' }),
      ...papers('Vaccinations', 'Pet passport', 'Photo'),
    },
  },
  43: {
    name: 'Add Unit',
    status: 67,
    record: {
      residential_status: 'Tenant',
      name1: 'Daniel Fernandes',
      phone: '+971529876543',
      nationality: 'Indian',
    },
    more: {
      newUserDocument: ['passport.pdf', 'tenancy.pdf'].map((name) => ({
        file_name: name,
        original_file_name: name,
      })),
    },
  },
  32: {
    name: 'Delivery and Disposal',
    status: 57,
    record: {
      move_type_name: 'DELIVERY',
      first_name: 'Daniel Fernandes',
      phone: '+971529876543',
      email: 'daniel@example.com',
      DeterminationCount: 3,
      confirm_move_in_date: dayFromNow(3),
      start_time: '10:00:00',
      end_time: '12:00:00',
      name1: 'Harbour Movers',
      contact1: '+971504445566',
      comments: '<p>A sofa and two&nbsp;chairs</p>',
    },
  },
  38: {
    name: 'Move In Within Community',
    status: 57,
    record: movingIn,
    more: { document: movingPapers.slice(0, 2) },
  },
  1: { name: 'Move In', status: 66, record: movingIn, more: { document: movingPapers } },
  2: {
    name: 'Move Out',
    status: 57,
    record: {
      preferred_date: dayFromNow(12),
      preferred_time: '10:00:00',
      partial_booking: 1,
      reasons_for_leaving: 'A new job in another city',
      moving_out_to: 'Sharjah',
      additional_days: 6,
      amount: '1500.00',
      non_renewal_amount: '250.50',
      overstay_status: 66,
      is_paid: 'N',
    },
    more: {
      furnitureLift: { furniture_date: dayFromNow(12), furniture_time: '10:00:00', end_time: '12:00:00' },
      moveOutDocuments: [
        ['passport', 'Passport', 67, 'The second page is missing.'],
        ['clearance', 'Utility Clearance', 66, null],
      ].map(([document_code, document_type, status, comments]) => ({
        document_code,
        document_type,
        document_name: `/documents/${document_code}.pdf`,
        status,
        comments,
      })),
    },
  },
})

const tenant = {
  first_name: 'Jonas',
  last_name: 'Weber',
  email: 'jonas@example.com',
  phone: '+971507778899',
}
/** What an owner has to decide on, or asked for. */
const ownerSamples = (): Record<string, Sample> => ({
  41: { name: 'Owner Cheques', status: 60, record: { comment: 'Please send them by courier' } },
  55: {
    name: 'Late Non-Renewal',
    status: 57,
    record: {
      contract_renewal_id: 611,
      current_rent: '96000',
      end_date: dayFromNow(20),
      tenant_name: `${tenant.first_name} ${tenant.last_name}`,
      tenant_email: tenant.email,
      tenant_phone: tenant.phone,
      penalty_days: 7,
      penalty_amount: '1841.10',
      prior_days: 20,
      status: 0,
    },
  },
  0: {
    name: 'Late Move-Out',
    status: 57,
    record: {
      ...tenant,
      additional_days: 9,
      amount: '2367.12',
      non_renewal_amount: '250.50',
      preferred_date: dayFromNow(-2),
      preferred_time: '16:00:00',
    },
  },
})

const overstay = ({ amount, non_renewal_amount }: Fields) => Number(amount) + Number(non_renewal_amount)

const drawing = (number: string) => `
  <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 180 180" font-family="sans-serif" fill="#24505c">
    <rect width="180" height="180" fill="#dfeeee"/>
    <rect x="12" y="46" width="156" height="88" rx="5" fill="#fff" stroke="#7fb0b5" stroke-width="2"/>
    <text x="22" y="66" font-size="11">${bank_name}</text>
    <path d="M22 86h136M22 102h90M118 122q9-18 14-4t10-6 14 2" fill="none" stroke="#7fb0b5" stroke-width="2"/>
    <text x="22" y="125" font-size="11">${Number(number)}</text>
  </svg>`

/** The requests in full, with their papers, and what residents decide about them. */
export function requests(town: Town): Routes {
  const files = new Map<string, File>()
  const uploads = new Map<string, string>()

  const samples = tenantSamples()
  for (const one of town.requests)
    files.set(one.request_id, samples[one.id_service_category] ?? { record: {} })
  const add = (id_user: string, id_property: string, all: Record<string, Sample>) =>
    Object.entries(all).forEach(([id_service_category, { name, status, ...file }], index) => {
      const request_id = `${Number(town.requests.at(-1)?.request_id) + 1}`
      town.requests.push({
        request_id,
        request_number: `SR-${request_id}`,
        id_user,
        id_property,
        id_service_category,
        service_category: name,
        status,
        created_at: timeFromNow(-1 - index, '11:45'),
      })
      files.set(request_id, file)
    })
  add('1002', '1212', samples)
  add('1001', '1222', ownerSamples())

  const base = services(town)
  const answerOf = (path: string, call: Call) => base[path]?.(call) as Fields

  /** The record that an owner decides on has an id of its own. */
  const decisionOf = (request_id: unknown) => `9${request_id}`
  const found = (is: (one: Case) => boolean) => {
    const one = required(town.requests.find(is), 'This request does not exist')
    return { one, ...(files.get(one.request_id) ?? { record: {} }) }
  }
  const byId = (id: string) => found((one) => one.request_id === id)
  const byDecision = (id: string) => found((one) => decisionOf(one.request_id) === id)

  const placeOf = ({ id_property }: Case) => {
    const unit = town.units.find((one) => one.id_property === id_property)
    const name = town.communities.find((one) => one.id_community === unit?.id_community)?.reference_number
    return {
      community_code: name,
      community_name: name,
      reference_number: name,
      precinct_name: unit?.precinct_name,
      unit_name: unit?.unit_name,
    }
  }
  /** What a form sends as text is kept as a file, which the details name. */
  const filed = (id: string, fields: Fields) =>
    Object.fromEntries(
      Object.entries(fields).flatMap(([field, value]) => {
        const [type, content] = `${value as string}`.split(';base64,')
        if (!content) return [[field, value]]
        const name = `${id}-${field}.${type?.split('/')[1]}`
        uploads.set(name, content)
        return [
          [field, name],
          [`${field}_name`, name],
        ]
      }),
    )

  return {
    ...base,
    '/V2/ServiceRequest/myservicereqlist': (call) =>
      (answerOf('/V2/ServiceRequest/myservicereqlist', call) as unknown as Fields[]).map((row) => ({
        ...row,
        id: decisionOf(row.request_id),
      })),
    '/ServiceRequest/srvdetails': (call) => {
      const { one, record, more } = byId(call.text('id_service_request'))
      const answer = answerOf('/ServiceRequest/srvdetails', call)
      const { start_date, end_date, ...sent } = answer.servicesDetails as Fields
      return {
        ...answer,
        ...more,
        servicesDetails: {
          domestic_start_date: start_date,
          domestic_end_date: end_date,
          ...placeOf(one),
          ...record,
          ...filed(one.request_id, sent),
        },
      }
    },
    '/Movein/getmoveindetails': ({ text }) => {
      const { one, record, more } = byId(text('id_move_in_out'))
      const services = {
        ...placeOf(one),
        ...record,
        id_service_category: one.id_service_category,
        service_req_num: one.request_number,
        movein_status: one.status,
        created_on: one.created_at,
      }
      return { services, document: [], ...more }
    },
    '/ServiceRequest/getAddUnitDetails': ({ text }) => {
      const { one, record, more } = byId(text('id_service_request'))
      const requestor_details = {
        ...placeOf(one),
        ...record,
        service_num: one.request_number,
        status: one.status,
        created_on: one.created_at,
      }
      return { requestor_details, ...more }
    },

    '/ServiceRequest/updateRequestStatus': ({ text }) => {
      const { one, record, more } = byId(text('id_service'))
      const papers = (more?.moveOutDocuments ?? []) as Fields[]
      const wanted = papers.filter((paper) => paper.status === 67)
      if (wanted.some((paper) => !text(paper.document_code as string)))
        throw new Refusal('Please upload every rejected document')
      if (text('status') && one.status !== 57 && one.status !== 60)
        throw new Refusal('This request is closed')
      for (const paper of wanted) Object.assign(paper, { status: 57, comments: null })
      if (text('status') === '67') one.status = 67
      if (text('status') !== 'pay_online') return {}
      if (record.is_paid !== 'N' || record.overstay_status !== 66)
        throw new Refusal('There is nothing to pay')
      return {
        payment_trans_id: openTransaction(town, overstay(record), () =>
          Object.assign(record, { is_paid: 'Y' }),
        ),
      }
    },

    '/ServiceRequest/ownerLateMoveDetails': ({ text }) => {
      const { one, record } = byDecision(text('id'))
      return {
        details: { ...placeOf(one), ...record, request_number: one.request_number, status: `${one.status}` },
      }
    },
    '/ServiceRequest/saveLateMoveStatus': ({ text }) => {
      const { one, record } = byDecision(text('id'))
      if (one.status !== 57) throw new Refusal('You have decided on this request already')
      const status = required(
        ([57, 66, 67] as const).find((status) => `${status}` === text('status')),
        'Please choose a status',
      )
      if (status === 66 && !['X', 'Y'].includes(text('is_paid')))
        throw new Refusal('Please choose a sub status')
      one.status = status
      record.is_paid = text('is_paid')
      return {}
    },
    '/ServiceRequest/ownerRenewalDetails': ({ text }) => {
      const { one, record } = byDecision(text('id'))
      return {
        contracts: {
          ...placeOf(one),
          ...record,
          request_number: one.request_number,
          created_on: one.created_at,
        },
      }
    },
    '/ServiceRequest/lateNonRenewalUpdate': ({ text }) => {
      const { one, record } = byDecision(text('id'))
      if (record.status !== 0) throw new Refusal('You have decided on this request already')
      const decision = Number(text('status') === '0' ? text('status_option') : text('status'))
      if (![1, 2, 3, 4, 5].includes(decision)) throw new Refusal('Please choose an answer')
      record.status = decision
      one.status = decision === 3 ? 67 : 66
      return new Reply({ status: 'success', message: 'Your tenant will be told.', data: {} })
    },

    'GET pictures/cheques/:number': ({ params }) =>
      new Response(drawing(params.number ?? ''), { headers: { 'content-type': 'image/svg+xml' } }),
    'GET theme/vorn/uploads/srv_req/:name': ({ params: { name = '' } }) => {
      const upload = uploads.get(name)
      const isPicture = upload && !name.endsWith('pdf')
      return new Response(upload ? Buffer.from(upload, 'base64') : pdf(name), {
        headers: { 'content-type': isPicture ? 'image/png' : 'application/pdf' },
      })
    },
  }
}
