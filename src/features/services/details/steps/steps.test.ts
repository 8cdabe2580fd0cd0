/*
 * Pins down, for NOC and Tawtheeq requests, which call a state of the request leads to, what is
 * sent with it and whether a payment follows. `tawtheeq` and `noc` read a made-up answer through
 * the real shapes, pick the step for a user and have `filledIn` give each paper a picture. The
 * first table compares body, payment and path; the second lists states in which a user has nothing
 * to do. The fixtures below are shared by the rows, so changing one shifts many expected bodies.
 */
import type { Fields } from '@/core/records'
import { read } from '@/core/shapes'
import { store } from '@/core/store'
import { Templates } from '@/flows/certificates/templates'
import { connectBackEnd } from '@/testing/inApp'
import type { Draft } from '../Kind'
import { NocAnswer, nocStepOf } from '../noc/steps'
import { decisionStep } from '../tawtheeq/decision'
import { tawtheeqStepOf } from '../tawtheeq/steps'
import { TawtheeqAnswer } from '../tawtheeq/TawtheeqAnswer'
import type { Step } from './Step'

const backEnd = connectBackEnd()

/**
 * By default an entry has status 0 and isn't asked of the tenant; the rows show which combinations
 * make a paper wanted.
 */
const entry = (id_document: number, id_role: number, status = 0, tenant_req = 0) => ({
  id_document,
  issue: `Paper ${id_document}`,
  id_role,
  status,
  tenant_req,
})
/**
 * Paper 12 stands in two exchanges but must be asked for once, as in '[12,7]'. Paper 1, with
 * status 1, is in none of the expected bodies, while paper 9 has the same status and role but
 * `tenant_req` 1, and is asked for at level 10.
 */
const thread = {
  0: [entry(1, 4, 1)],
  1: [entry(12, 3), entry(7, 4), entry(9, 4, 1, 1)],
  2: [entry(12, 3)],
}
/**
 * Some bodies send whole numbers with the fraction cut off, 250.75 as 250, while a rejection
 * passes on the text as it is, '299.50'.
 */
const fees = { tawtheeq_fees: '250.75', tawtheeq_addc_fees: '100.00', tawtheeq_map_fees: '299.50' }
/**
 * The type is the one that the call wants, not that of the picture: `filledIn` gives a png each
 * time, yet some calls must name it pdf.
 */
const file = (type: string) => `data:image/${type};base64,QQ==`
const pair = (title: string, type = 'png') => `["${title}","${file(type)}"]`

/** The step as it is once each of its papers has a picture. */
function filledIn(stepFor: (draft: Draft) => Step | undefined, draft: Partial<Draft> = {}) {
  // The papers are known only once there is a step, so it is worked out twice: with no files to
  // learn the keys, then with a file under each. Where there is no step, both rounds give
  // undefined. Papers below the tick are not filled in.
  const { papers = [] } = stepFor({ files: {}, ...draft }) ?? {}
  const files = Object.fromEntries(papers.map(({ key }) => [key, { img: 'QQ==', typeOfImg: 'png' }]))
  return stepFor({ ...draft, files })
}

/**
 * `request` overrides fields of the request itself, `more` those of the answer around it. An
 * `id_role_twq` in `more` counts before the user's own role: a user with role 4 and 3 there sends
 * `id_role` 3.
 */
function tawtheeq(id_role: number, request: Fields, draft?: Partial<Draft>, more?: Fields) {
  const user = { id_user: '5', id_role }
  // Numbers come as text here, as in `id_precinct` '121', and the bodies must hold 121. An answer
  // that doesn't fit the shape reads as undefined, and the row breaks on it.
  const answer = read(TawtheeqAnswer, {
    tawtheeq: {
      id_service_category: 35,
      status: 60,
      doc_step: '2',
      addc: '1',
      id_precinct: '121',
      id_unit: '1212',
      ...request,
    },
    tawtheeq_documents: thread,
    tawtheeq_addc_fees: '150.5',
    sc_outstanding: '0.50',
    ...more,
  })!
  // The choice rests on the answer and the user alone. It gives a function of the context, the
  // word 'decision' for the owner's choice, which also needs templates, or nothing.
  const stepFor = tawtheeqStepOf(answer, user)
  return filledIn((draft) => {
    const context = { id: '77', answer, user, draft, fees }
    return stepFor === 'decision' ? decisionStep(context, read(Templates, {})) : stepFor?.(context)
  }, draft)
}

function noc(id_role: number, request: Fields, draft?: Partial<Draft>) {
  const user = { id_user: '5', id_role }
  const answer = read(NocAnswer, {
    NOC_details: { id_service_category: 37, status: '60', ...request },
    NOC_documents: thread,
  })!
  // The fee of '100.50' must arrive as 100 in `utility_pay_amount`.
  return filledIn(
    (draft) => nocStepOf(answer, user)?.({ id: '77', answer, user, draft, fee: '100.50' }),
    draft,
  )
}

/**
 * Keys are compared in order, so `ids` can be spread only where `id_service` comes before
 * `id_user`; the other rows write them out.
 */
const ids = { id_service: 77, id_user: 5 }
const open = { level: 1, status: '57' }
/**
 * The level is text here. The second table puts the number 24 over it for an owner and expects no
 * step.
 */
const combined = { level: '24', status: '60', reject_doc: 'both' }
/**
 * `sc_amount` is 0 because the debt of '0.50' loses its fraction. The two fees stay text, unlike
 * in an approval.
 */
const rejection = {
  id_service: 77,
  addc_fees: '100.00',
  tawtheeq_noc_fees: '299.50',
  sc_amount: 0,
  id_precinct: 121,
  id_unit: 1212,
}
const waiver = { 'issue[0]': pair('Signed “Waiver of Liability Form”') }
/**
 * The paper's id is text within the list, '["12"]', where other calls send '[12]'.
 */
const again = {
  ...ids,
  tawtheeq_addc_fees: 150,
  addc_pay: '1',
  document: '["12"]',
  'issue[0]': pair('Paper 12'),
}
const certificate = { ...ids, tawtheeq_addc_cert: file('pdf') }
/**
 * The places match: `issue[0]` is paper 12 and `issue[1]` is paper 7, in the order of `document`.
 */
const wanted = { 'issue[0]': pair('Paper 12', 'pdf'), 'issue[1]': pair('Paper 7', 'pdf'), document: '[12,7]' }

// The steps are made while the table is built, before a test runs, so an error in one of them
// fails the whole file and not just its row.
test.each<[call: string, step: Step | undefined, pays: Step['pays'], body: Fields]>([
  [
    'tawtheeqOwnerApprove',
    tawtheeq(3, open, { isTicked: true, words: { reason: 'other' } }),
    undefined,
    {
      id_service: 77,
      addc_fees: 100,
      tawtheeq_fees: 250,
      id_user: 5,
      addc_chk: 0,
      pay_by_tenant: 1,
      ...waiver,
    },
  ],
  [
    'tawtheeqOwnerReject',
    tawtheeq(4, open, { choice: 'reject', isTicked: true }, { id_role_twq: '3' }),
    'always',
    { ...rejection, rejreason: 0, id_user: 5, addc_chk_rea: 0, isApiPayment: 'Y', ...waiver },
  ],
  [
    'tawtheeqOwnerReject',
    tawtheeq(3, open, { choice: 'reject', words: { reason: 'other', comment: 'No' } }),
    undefined,
    { ...rejection, rejreason: 1, comment: 'No' },
  ],
  [
    'tawtheeqTenantPayment',
    tawtheeq(4, { level: 2, pay_by_tenant: 'Y' }),
    'always',
    { id_service: 77, tawtheeq_fees_tenant: 250 },
  ],
  [
    'tawtheeqSignedFormUpload',
    tawtheeq(4, { level: '4' }),
    undefined,
    { ...ids, signed_tawtheeq_form: file('pdf') },
  ],
  [
    'tawtheeqDocumentReuploadTenant',
    tawtheeq(4, { level: 9, reject_doc: 'owner', addc: '5' }, { isTicked: true }),
    undefined,
    {
      ...ids,
      id_role: 4,
      reject_doc: 'owner',
      doc_step: '2',
      chk_own_doc: 0,
      'issue[0]': pair('Paper 7'),
      document: '[7]',
    },
  ],
  [
    'tawtheeqDocumentReuploadCombine',
    tawtheeq(4, combined, { isTicked: true }),
    undefined,
    {
      ...ids,
      id_role: 4,
      reject_doc: 'both',
      doc_step: '2',
      chk_own_doc: 1,
      addc_pay: '1',
      'issue[0]': pair('Paper 7'),
      document: '[7]',
    },
  ],
  [
    'tawtheeqDocumentReupload',
    tawtheeq(4, { level: 10, reject_doc: 'both' }, {}, { id_role_twq: 3 }),
    'always',
    {
      ...ids,
      id_role: 3,
      reject_doc: 'both',
      doc_step: '2',
      tawtheeq_addc_fees: 150,
      addc_pay: '1',
      isApiPayment: 'Y',
      'issue[0]': pair('Paper 9'),
      'issue[1]': pair('Paper 12'),
      document: '[9,12]',
    },
  ],
  [
    'tawtheeqNOCAddcPayment',
    tawtheeq(3, { level: 11, payment_addc: 'N', id_service_category: '40' }),
    'always',
    { id_service: 77, tawtheeq_addc_fees: 100 },
  ],
  ['tawtheeqAddcUploadByOwner', tawtheeq(3, { level: 13 }), undefined, certificate],
  ['tawtheeqAddcUploadNOCCOByOwner', tawtheeq(3, { level: 15 }), undefined, certificate],
  [
    'tawtheeqNOCAddcUploadNOCCOByOwner',
    tawtheeq(3, { level: 15, id_service_category: 40 }),
    undefined,
    certificate,
  ],
  ['addcDocumentReuploadbyowner', tawtheeq(3, { level: 17 }), undefined, again],
  [
    'addcDocumentReuploadbyownerTawNOC',
    tawtheeq(3, { level: 17, id_service_category: 40 }),
    undefined,
    again,
  ],
  ['tawnocDocumentReuploadbyowner', tawtheeq(3, { level: 19 }), undefined, again],
  ['tawnocDocumentReuploadbyownerNOC', tawtheeq(3, { level: 19, id_service_category: 40 }), 'always', again],
  [
    'tawtheeqContractTenantSubmit',
    tawtheeq(4, { level: 22 }),
    undefined,
    {
      id_user: 5,
      id_service: 77,
      add_occupant: 0,
      'issue[0]': pair('Emirates ID'),
      'issue[1]': pair('Tenancy Contract signed with Owner'),
      'issue[2]': pair('ADDC Bill'),
      'issue[3]': pair('District Cooling Bill'),
    },
  ],
  [
    'nocOwnerUpload',
    noc(3, { level: '2' }, { words: { '0/12': 'A "new" one' } }),
    undefined,
    {
      id_user: 5,
      id_service: 77,
      is_app: 1,
      'issue[0]': `["Paper 12","A \\"new\\" one",\t"${file('pdf')}"]`,
      document: '[12]',
    },
  ],
  [
    'nocDocumentReuploadNocAdmin',
    noc(3, { level: 7, utility_pay: '', addc: '0' }),
    undefined,
    {
      id_user: 5,
      id_service: 77,
      is_app: 1,
      addc_pay: '0',
      isApiPayment: 'Y',
      utility_pay_amount: 100,
      ...wanted,
    },
  ],
  [
    'nocUtilityPayment',
    noc(3, { level: 7, utility_pay: 1, utility_pay_done: 'T' }),
    'always',
    { id_service: '77', utility_pay_amount: 100, isApiPayment: 'Y' },
  ],
  [
    'nocUtilityCertificateUploadbyOwner',
    noc(3, { level: 7, utility_pay: '2', utility_pay_done: 'Y' }),
    undefined,
    { id_service: '77', id_user: '5', ut_certificate: file('jpg') },
  ],
  [
    'nocUtilityDocumentReupload',
    noc(3, { level: 2, id_service_category: '39' }),
    undefined,
    { ...ids, is_app: 1, ...wanted },
  ],
])('a step goes to %s', async (call, step, pays, body) => {
  // Comparing entries makes the order of the keys count, and a key whose value is undefined too;
  // `toEqual` on the objects themselves would overlook both.
  expect(Object.entries(step!.body())).toEqual(Object.entries(body))
  expect(step!.pays).toBe(pays)
  // The expected body is sent only to see which path the step's `send` takes. The calls add up
  // over the rows, so the last one is looked at.
  await store.dispatch(step!.send(body))
  expect(backEnd.calls.at(-1)!.path).toBe(`/api/ServiceRequest/${call}`)
})

// Several rows differ in one field from a state that has a step: `pay_by_tenant` 'N' instead of
// 'Y' at level 2, `payment_addc` 'Y' instead of 'N' at level 11, `utility_pay_done` 'Y' instead of
// 'T' at level 7.
test.each([
  ['the tenant, while the owner decides', tawtheeq(4, open)],
  ['a resident who is neither', tawtheeq(18, { level: 4 }, {}, { id_role_twq: 3 })],
  ['anybody, without a thread', tawtheeq(3, open, {}, { tawtheeq_documents: [] })],
  ['the tenant, where the owner pays', tawtheeq(4, { level: 2, pay_by_tenant: 'N' })],
  ['the owner, once the fee is paid', tawtheeq(3, { level: 11, payment_addc: 'Y' })],
  ['the owner, at a level 24 that is a number', tawtheeq(3, { ...combined, level: 24 })],
  ['a tenant about a NOC', noc(4, { level: 2 })],
  ['the owner of an approved NOC', noc(3, { level: 2, status: 66 })],
  ['the owner, where nothing is said of the utilities', noc(3, { level: 7 })],
  ['the owner, once the transfer is paid', noc(3, { level: 7, utility_pay: 1, utility_pay_done: 'Y' })],
])('there is no step for %s', (_, step) => {
  expect(step).toBeUndefined()
})
