/*
 * Adds sample requests to the town and serves requests in full: their details, new documents,
 * payments of debts and the owner's decisions. Cases live in the town's requests and issues, and
 * their papers in `town.files` under the request id; `found` joins the two. Handlers change these
 * objects in place, so later calls see the result. The routes of `services` are spread in first,
 * and two handlers here call their namesakes among them and add to the answers.
 */
import { timeFromNow } from '../dates.ts'
import { pdf } from '../pdf.ts'
import { bank_name, lateNotice, ownerSamples, tenantSamples } from '../requestSamples.ts'
import type { Sample } from '../requestSamples.ts'
import { Refusal, Reply, required } from '../route.ts'
import type { Call, Routes } from '../route.ts'
import type { Case, Fields, File, Town } from '../town.ts'
import { keepFiles, keptFile } from '../uploads.ts'
import { openTransaction } from './gateway.ts'
import { services } from './services.ts'

/** What somebody who moves out still owes: for staying too long, or for a notice that came too late. */
function debtOf({ record, more }: File) {
  // A charge for overstaying goes before one for late notice, and counts only at status 66.
  // `Number` makes sure that amounts held as text are added, not joined: 1,000 and 500 give 1,500.
  // `of` is the stored object itself, so the caller can mark it as paid.
  const notice = (more?.nonRenewal ?? {}) as Fields
  if (record.is_paid === 'N' && record.overstay_status === 66)
    return { of: record, amount: Number(record.amount) + Number(record.non_renewal_amount) }
  if (notice.is_paid === 'N') return { of: notice, amount: Number(notice.approved_amount) }
  throw new Refusal('There is nothing to pay')
}

/**
 * `Number` drops leading zeros, so 000123 is drawn as 123, and turns other text into NaN.
 */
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
  const { files } = town

  const samples = tenantSamples()
  // Has to run before `add`, or it would replace the papers of the requests added there.
  for (const one of town.requests)
    files.set(one.request_id, samples[one.id_service_category] ?? { record: {} })
  const add = (id_user: string, id_property: string, all: Record<string, Sample>) =>
    Object.entries(all).forEach(([id_service_category, { name, status, ...file }], index) => {
      // Counts on from the last request, read afresh for each sample because every push moves it.
      // After 1040 comes 1041, shown as SR-1041. The list must not be empty, or the id becomes
      // NaN.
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
  add('1002', '1212', { 2: lateNotice() })
  add('1001', '1213', ownerSamples())

  const base = services(town)
  // Reaches the handlers in `base` directly, since the object returned below has its own under the
  // same paths.
  const answerOf = (path: string, call: Call) => base[path]?.(call) as Fields

  /** The record that an owner decides on has an id of its own. */
  const decisionOf = (request_id: unknown) => `9${request_id}`
  // Looks through requests and issues alike, and refuses when neither matches. A case without
  // papers gets an empty record, so handlers can spread it.
  const found = (is: (one: Case) => boolean) => {
    const one = required([...town.requests, ...town.issues].find(is), 'This request does not exist')
    return { one, ...(files.get(one.request_id) ?? { record: {} }) }
  }
  const byId = (id: string) => found((one) => one.request_id === id)
  // Compares the longer id, so request 1041 is found by 91041.
  const byDecision = (id: string) => found((one) => decisionOf(one.request_id) === id)

  const placeOf = ({ id_property }: Case) => {
    const unit = town.units.find((one) => one.id_property === id_property)
    // One reference number fills three fields of the answer. They stay undefined when the property
    // has no unit in the town.
    const name = town.communities.find((one) => one.id_community === unit?.id_community)?.reference_number
    return {
      community_code: name,
      community_name: name,
      reference_number: name,
      precinct_name: unit?.precinct_name,
      unit_name: unit?.unit_name,
    }
  }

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
      // Later spreads win: the details from `base` go over the record, and the record over the
      // place.
      return {
        ...answer,
        ...more,
        servicesDetails: { ...placeOf(one), ...record, ...(answer.servicesDetails as Fields) },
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
      // `more` comes last, so papers stored there can replace the empty `document`.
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

    '/ServiceRequest/updateRequestStatus': ({ text, body, origin }) => {
      const { one, record, more } = byId(text('id_service'))
      const papers = (more?.moveOutDocuments ?? []) as Fields[]
      // Papers at 67 were rejected. Each needs a new file in this call, sent under its document
      // code.
      const wanted = papers.filter((paper) => paper.status === 67)
      const pays = text('status') === 'pay_online'
      const cancels = text('status') === '67'
      if (wanted.some((paper) => !text(paper.document_code as string)))
        throw new Refusal('Please upload every rejected document')
      // Paying and cancelling need a request at 57 or 60. Sending documents is not held to this.
      if ((pays || cancels) && one.status !== 57 && one.status !== 60)
        throw new Refusal('This request is closed')
      // Throws when nothing is owed, and so has to come before files are kept or papers changed.
      const debt = pays && debtOf({ record, more })

      const files = keepFiles(town, one.request_id, body)
      for (const paper of wanted) {
        const document_name = `${origin}/theme/vorn/uploads/srv_req/${files[paper.document_code as string]}`
        // Back at 57, the paper is no longer asked for in the next call.
        Object.assign(paper, { document_name, status: 57, comments: null })
      }
      if (cancels) one.status = 67
      const msg = cancels ? 'Your request has been cancelled.' : 'Thank you. We will look at your documents.'
      if (!debt) return new Reply({ status: 'success', msg, data: {} })
      // Marks only the debt that was paid. When that was the overstay, an unpaid late notice can
      // still be settled afterwards, because 60 counts as open.
      const settle = () => {
        debt.of.is_paid = 'Y'
        one.status = 60
      }
      return { payment_trans_id: openTransaction(town, debt.amount, settle) }
    },

    '/ServiceRequest/ownerLateMoveDetails': ({ text }) => {
      const { one, record } = byDecision(text('id'))
      return {
        details: { ...placeOf(one), ...record, request_number: one.request_number, status: `${one.status}` },
      }
    },
    '/ServiceRequest/saveLateMoveStatus': ({ text }) => {
      const { one, record } = byDecision(text('id'))
      // Only 57 awaits a decision. Choosing 57 again is accepted and leaves the request open.
      if (one.status !== 57) throw new Refusal('You have decided on this request already')
      const status = required(
        ([57, 66, 67] as const).find((status) => `${status}` === text('status')),
        'Please choose a status',
      )
      // An approval has to come with one of the two sub statuses; the other choices are not held
      // to that.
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
      // The record has a status of its own, in which the number 0 means undecided. The status of
      // the case is separate and follows below.
      if (record.status !== 0) throw new Refusal('You have decided on this request already')
      // "0" says that the answer is in `status_option`: "0" with option "4" gives 4, while "3"
      // counts directly. An empty option reads as 0 and is refused.
      const decision = Number(text('status') === '0' ? text('status_option') : text('status'))
      if (![1, 2, 3, 4, 5].includes(decision)) throw new Refusal('Please choose an answer')
      record.status = decision
      // Answer 3 is the only one that sets the case to 67.
      one.status = decision === 3 ? 67 : 66
      return new Reply({ status: 'success', message: 'Your tenant will be told.', data: {} })
    },

    'GET pictures/cheques/:number': ({ params }) =>
      new Response(drawing(params.number ?? ''), { headers: { 'content-type': 'image/svg+xml' } }),
    'GET theme/vorn/uploads/srv_req/:name': ({ params: { name = '' } }) =>
      keptFile(town, name) ?? new Response(pdf(name), { headers: { 'content-type': 'application/pdf' } }),
  }
}
