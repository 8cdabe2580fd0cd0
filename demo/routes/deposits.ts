/*
 * Takes a tenant's deposit claim from the first papers through the office's decision to a second
 * upload of what was rejected. claimOf finds or creates the claim for a tenancy, and both contract
 * routes work on that one object. Submitting checks the papers, stores them, opens a case once and
 * leaves the decision to office.later. What can be sent next depends on the status of each paper,
 * so the statuses steer the whole exchange.
 */
import dayjs from 'dayjs'
import { openCase } from '../cases.ts'
import { dayFromNow } from '../dates.ts'
import { pdf } from '../pdf.ts'
import type { Call, Routes } from '../route.ts'
import type { Case, Tenure, Town } from '../town.ts'
import { keepFiles } from '../uploads.ts'
import { createOffice, demand, isFile, tenancyOf, trueToType, uploadsAt } from './rentalOffice.ts'

interface Paper {
  id: string
  doc_name: string
  /**
   * '57' is a paper just sent, '66' one accepted and '67' one rejected. Only '67' is asked for
   * again.
   */
  each_status: '57' | '66' | '67'
  each_reason: string
  document_path: string
  created_date: string
}

interface Claim {
  /**
   * An empty list means nothing has been claimed yet, and submitSecurityRefund relies on that to
   * recognise a first claim.
   */
  papers: Paper[]
  account?: Record<string, string>
  request?: Case
  /** What the inspection finds. */
  damage: number
}

const deposit = 4200
/**
 * These names are also the keys by which uploads are matched, so they must equal the doc_name
 * values that the caller sends.
 */
const [water, cooling, gas, iban] = [
  'Electricity & Water Clearance',
  'District Cooling Clearance',
  'Gas Clearance',
  'IBAN Details',
] as const
const accountFields = ['iban_number', 'account_number', 'account_holder_name', 'swift_code']
const nationalities = [
  'United Arab Emirates',
  'India',
  'Jordan',
  'Philippines',
  'Portugal',
  'United Kingdom',
].map((country, index) => ({ id_nationality: index + 1, country }))

/**
 * Changes the paper itself and returns it, so a claim that holds the paper sees the new status.
 */
const review = (paper: Paper, isRejected: boolean): Paper =>
  Object.assign(paper, {
    each_status: isRejected ? '67' : '66',
    each_reason: isRejected ? 'The stamp cannot be read' : '',
  })

const paperOf = (doc_name: string, index: number, document_path: string): Paper => ({
  id: `${801 + index}`,
  doc_name,
  each_status: '57',
  each_reason: '',
  document_path,
  created_date: dayFromNow(0),
})

/** Daniel has not claimed yet. Omar has, one of his papers was rejected, and his deposit does not cover the damage. */
const createClaim = ({ id_user }: Tenure): Claim =>
  id_user === '1004'
    ? {
        papers: [water, cooling, gas, iban].map((name, index) =>
          review(paperOf(name, index, '/documents/clearance.pdf'), name === gas),
        ),
        account: {
          iban_number: 'AE460090000000123456789',
          account_number: '0123456789',
          account_holder_name: 'Omar Haddad',
          swift_code: 'DEMOAEAD',
          country: 'Jordan',
        },
        damage: 4450,
      }
    : { papers: [], damage: 600 }

/** A deposit's way back to the tenant. The office finds fault with one paper of a first claim. */
export function deposits(town: Town): Routes {
  const office = createOffice()
  // Keyed by the tenure object and not by an id, so a claim is found again only while tenancyOf
  // returns the same object.
  const claims = new Map<Tenure, Claim>()

  function claimOf({ text }: Call) {
    // Runs before the claim is read, so that anything it settles is already in what the routes
    // see.
    office.catchUp()
    const tenure = tenancyOf(town, text('id_user'), text('id_unit') || undefined)
    const claim = claims.get(tenure) ?? createClaim(tenure)
    claims.set(tenure, claim)
    return { tenure, claim }
  }

  function accountIn({ text }: Call) {
    const country = nationalities.find((one) => `${one.id_nationality}` === text('nationality_id'))?.country
    demand(country && accountFields.every(text), 'Please give your bank details')
    // Two letters, two digits and 11 to 30 letters or digits, 15 to 34 characters in all. Spaces
    // are removed for this test only, and the number is stored as it was typed.
    demand(
      /^[A-Z]{2}\d{2}[A-Z\d]{11,30}$/i.test(text('iban_number').replaceAll(' ', '')),
      'This IBAN is not valid',
    )
    return { ...Object.fromEntries(accountFields.map((name) => [name, text(name)])), country }
  }

  return {
    '/contracts/securityRefund': (call) => {
      const { tenure, claim } = claimOf(call)
      // Damage of 4450 against a deposit of 4200 leaves 250 to pay. Damage of 600 would give
      // -3600, which becomes 0.
      const pending = Math.max(claim.damage - deposit, 0)
      return {
        userDetails: { start_date: tenure.start, end_date: tenure.end },
        movingDetails: { moveout_time: `${dayjs(tenure.end).format('MMM D, YYYY')} 10:00 AM` },
        is_requested: { count: claim.papers.length ? 1 : 0, status: claim.request?.status ?? 57 },
        sdDocuments: claim.papers,
        g_clearance: tenure.id_property.startsWith('122') ? 1 : 0,
        iban_details: claim.account,
        nationalities,
        show_deficit: claim.papers.some((paper) => paper.each_status !== '57') ? 1 : 0,
        deficit: { total_damage: claim.damage, security_deposit: deposit, outstanding: 0, pending },
        inspectionBreakDown: [
          { label: 'Move-out inspection', attachment: '/documents/move-out-inspection.pdf' },
        ],
        pending,
      }
    },
    '/contracts/submitSecurityRefund': (call) => {
      const { tenure, claim } = claimOf(call)
      // Read before any paper is added, because the list is no longer empty afterwards. The later
      // decision uses this remembered value.
      const isFirst = claim.papers.length === 0
      const rejected = claim.papers.filter((paper) => paper.each_status === '67')
      // A first claim needs three papers, and the gas clearance may be sent but isn't demanded.
      // After that only the rejected ones are wanted. While the papers are waiting or accepted the
      // list is empty and the claim is refused.
      const wanted = isFirst ? [water, cooling, iban] : rejected.map((paper) => paper.doc_name)
      const contents = call.list('refund_document')
      // Names and files are paired by position. A name without a file gets '', and a repeated name
      // keeps its last file.
      const sent = new Map(call.list('doc_name').map((name, index) => [name, contents[index] ?? '']))
      demand(wanted.length, 'You have claimed your deposit already')
      demand(
        wanted.every((name) => isFile(sent.get(name))) &&
          rejected.every(({ id }) => call.list('doc_id').includes(id)),
        'Please upload every document',
      )
      // Bank details are read and checked only when the claim has none, so a second upload needn't
      // repeat them. Coming after the check on documents, a refusal here has stored no files.
      claim.account ??= accountIn(call)

      const fresh = [...sent].flatMap(([name, content], index) => {
        if (!isFile(content)) return []
        const prefix = `${tenure.id_property}-${name.split(' ')[0]}`
        const { paper } = keepFiles(town, prefix, { paper: trueToType(content) })
        return [paperOf(name, index, uploadsAt(call.origin) + String(paper))]
      })
      for (const paper of fresh) {
        const earlier = claim.papers.find((one) => one.doc_name === paper.doc_name)
        // A replaced paper keeps its id and its place but takes the new file and status '57', so
        // it waits for a decision again.
        if (earlier) Object.assign(earlier, { ...paper, id: earlier.id })
        else claim.papers.push(paper)
      }
      const { id_user, id_property } = tenure
      // The case is opened once, and a second upload goes on with the same request.
      const request = (claim.request ??= openCase(
        town,
        { id_user, id_property, id_service_category: '28', service_category: 'Security Deposit Refund' },
        { record: {}, more: { sdDocuments: claim.papers } },
      ))
      // After a first claim the cooling paper is rejected and the case goes to 60. After a later
      // one all papers are accepted and it goes to 66.
      office.later(() => {
        for (const paper of claim.papers) review(paper, isFirst && paper.doc_name === cooling)
        request.status = isFirst ? 60 : 66
      })
      return { request_id: request.request_id }
    },
    'GET uploads/documents/KLD-PM-F-020-BANK-TRANSFER-REQUEST.pdf': () =>
      new Response(pdf('Bank transfer request'), { headers: { 'content-type': 'application/pdf' } }),
  }
}
