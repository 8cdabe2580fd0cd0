/*
 * Decides what a tawtheeq request waits for from its reader and builds that step. A table pairs
 * level, status and acting role with a builder, or with the word decision, and tawtheeqStepOf
 * looks up the matching row. A builder takes the context and returns the papers, fee, server call
 * and body of its step. Builders share helpers for payments, single files and documents that were
 * turned down, and several choose their server call by whether the request is for a NOC or a
 * contract.
 */
import { sameId, type Fields, type UserRecord } from '@/core/records'
import { feeLine, whole, withExactVat, withWholeVat } from '@/flows/certificates/fees'
import { asked, optional, paperFields } from '@/flows/certificates/papers'
import { sample } from '@/flows/certificates/templates'
import {
  addcDocumentReuploadbyownerAction,
  addcDocumentReuploadbyownerTawNOCAction,
  tawConTenantSubmit,
  tawnocDocumentReuploadbyownerAction,
  tawnocDocumentReuploadbyownerNOCAction,
  tawtheeqAddcPaymentAction,
  tawtheeqAddcUploadByOwnerAction,
  tawtheeqAddcUploadNOCCOByOwnerAction,
  tawtheeqDocumentReTenant,
  tawtheeqDocumentReuploadAction,
  tawtheeqNOCAddcPaymentAction,
  tawtheeqNOCAddcUploadNOCCOByOwnerAction,
  tawtheeqSignedFormUploadAction,
  tawtheeqTenantPaymentApiAction,
} from '@/server/actions/tawtheeq'
import { addcCertificate, inclusive, oneFile, type Step } from '../steps/Step'
import { isWanted, type Entry } from '../steps/thread'
import { actingRole, owner, tenant, type TawtheeqAnswer, type TawtheeqContext } from './TawtheeqAnswer'

type StepFor = (context: TawtheeqContext) => Step
type Request = TawtheeqAnswer['tawtheeq']

const idsIn = ({ id, user }: TawtheeqContext) => ({ id_service: whole(id), id_user: whole(user.id_user) })
/**
 * The category is read as text, so it is compared with a string.
 */
const isNoc = ({ answer }: TawtheeqContext) => answer.tawtheeq.id_service_category === '40'

// Fees

const payment = (heading: string, field: string, fee: unknown, { id }: TawtheeqContext) =>
  ({
    heading,
    fee: inclusive(withWholeVat(fee)),
    button: 'Pay amount ',
    pays: 'always',
    // The amount on show goes through withWholeVat, but the body carries the fee without it, under
    // the field name the caller gave.
    body: () => ({ id_service: whole(id), [field]: whole(fee) }),
  }) as const

const TawTenantPayment: StepFor = (context) => ({
  ...payment('Tawtheeq contract fees', 'tawtheeq_fees_tenant', context.fees.tawtheeq_fees, context),
  send: tawtheeqTenantPaymentApiAction,
})

/**
 * Both server calls get the same body; only the call itself depends on the kind of request.
 */
const AddcNOCFees: StepFor = (context) => ({
  ...payment('ADDC NOC for utilities fees', 'tawtheeq_addc_fees', context.fees.tawtheeq_addc_fees, context),
  send: isNoc(context) ? tawtheeqNOCAddcPaymentAction : tawtheeqAddcPaymentAction,
})

// Single files

const upload = (field: string, look: Parameters<typeof oneFile>[2], context: TawtheeqContext) =>
  oneFile(field, 'pdf', look, context.draft.files, idsIn(context))

const signedForm: StepFor = (context) => ({
  ...upload('signed_tawtheeq_form', { label: 'Upload signed Tawtheeq Registration form' }, context),
  send: tawtheeqSignedFormUploadAction,
})

const addcUpload: StepFor = (context) => ({
  ...upload('tawtheeq_addc_cert', { label: addcCertificate }, context),
  send: tawtheeqAddcUploadByOwnerAction,
})

const AddcUploadNocco: StepFor = (context) => {
  // With an empty address the link stays undefined, and sample is not called at all.
  const address = context.answer.addc_whomsoever_sample
  return {
    ...upload(
      'tawtheeq_addc_cert',
      { label: addcCertificate, link: address ? sample(address) : undefined },
      context,
    ),
    send: isNoc(context) ? tawtheeqNOCAddcUploadNOCCOByOwnerAction : tawtheeqAddcUploadNOCCOByOwnerAction,
  }
}

// The tenant's own documents

const ifAny = { ...optional, detail: '(if applicable)' }
/**
 * The numbers run on from 0 to 3 here to 4 and 5 in occupantPapers, so they stay distinct when
 * both lists are joined for sending. A new paper must not reuse one of them.
 */
const contractPapers = [
  asked(0, 'emiratesID', 'Emirates ID'),
  asked(1, 'tenancyContract', 'Tenancy Contract signed with Owner'),
  asked(2, 'addcBill', 'ADDC Bill'),
  asked(3, 'coolingBill', 'District Cooling Bill', ifAny),
]
const occupantPapers = [
  asked(4, 'occupantEid', 'Occupants EID', { label: "Occupant's EID" }),
  asked(5, 'mariageCerticate', 'Occupant Marriage Certificate', ifAny),
]

const TawContractTenant: StepFor = ({ id, user, draft: { files, isTicked = false } }) => {
  // The same list is shown and sent. Without the tick paperFields gets the four contract papers
  // and add_occupant is 0; with it, six papers and 1. Occupant files picked before the tick was
  // removed stay in the draft, but their papers are no longer listed.
  const papersBelow = isTicked ? occupantPapers : []
  return {
    needsUaePass: true,
    papers: contractPapers,
    tick: 'Add occupant to the Contact?',
    papersBelow,
    send: tawConTenantSubmit,
    body: () => ({
      id_user: whole(user.id_user),
      id_service: whole(id),
      add_occupant: Number(isTicked),
      ...paperFields('issue', [...contractPapers, ...papersBelow], files),
    }),
  }
}

// Documents that were turned down

const wantedOf = (role: number) => (entry: Entry) => sameId(entry.id_role, role) && isWanted(entry)

/** Each is asked for once, however often the thread names it. Ids and files both go in the order of the ids. */
function askedAgain(
  { answer, draft }: TawtheeqContext,
  isListed: (entry: Entry) => boolean,
  asterisk = true,
) {
  // Flattens the exchanges and keeps the first entry of each document: ids 7, 3, 7 leave 7 and 3,
  // in the order of the thread.
  const listed = answer.tawtheeq_documents
    .flatMap(({ entries }) => entries.filter(isListed))
    .filter((entry, i, all) => all.findIndex((other) => sameId(other.id_document, entry.id_document)) === i)
  // Sorted as numbers, so that 10 comes after 9. The papers stay in the order of the thread but
  // take their number from this list: for 7 and 3 the ids become 3, 7, and the paper for 7 gets
  // number 1. The ids sent and the numbered files rely on this match.
  const ids = listed.map(({ id_document }) => id_document).sort((a, b) => Number(a) - Number(b))
  const papers = listed.map(({ id_document, issue }) =>
    asked(ids.indexOf(id_document), String(id_document), issue, { asterisk }),
  )
  return { ids, papers, files: () => paperFields('issue', papers, draft.files) }
}

/**
 * Unless addc is 1 the result is undefined, and the step then carries no fee line.
 */
const addcFee = ({ answer }: TawtheeqContext) =>
  sameId(answer.tawtheeq.addc, 1)
    ? { line: feeLine(withExactVat(answer.tawtheeq_addc_fees), 'ADDC NOC') }
    : undefined

/** Both sides' documents were turned down. The server names this level in texts only. */
const isCombined = ({ level, status, reject_doc }: Request) =>
  level === '24' && status === '60' && reject_doc === 'both'

/**
 * Prepares what the tenant's and the owner's steps have in common. The type of call is taken from
 * the tenant's action, so the owner's must accept the same arguments.
 */
function rejection(context: TawtheeqContext, role: number, call: typeof tawtheeqDocumentReTenant) {
  const { tawtheeq } = context.answer
  return {
    head: { ...idsIn(context), id_role: role, reject_doc: tawtheeq.reject_doc, doc_step: tawtheeq.doc_step },
    // Level '24' goes along as a second argument only when both sides were turned down; otherwise
    // the call gets the body alone.
    send: (body: Fields) => (isCombined(tawtheeq) ? call(body, '24') : call(body)),
  }
}

const RejectedDocumentsTenant: StepFor = (context) => {
  const { tawtheeq } = context.answer
  const canHandOver = tawtheeq.addc !== '5'
  // With addc '5' there is no tick to show, and one left in the draft is ignored as well, so
  // chk_own_doc goes as 0.
  const handsOver = canHandOver && Boolean(context.draft.isTicked)
  // Handing over takes the asterisk off the papers, yet they stay listed and their files are still
  // passed to paperFields.
  const { ids, papers, files } = askedAgain(context, wantedOf(tenant), !handsOver)
  const { head, send } = rejection(context, tenant, tawtheeqDocumentReTenant)
  return {
    papers,
    tick: canHandOver ? 'Request owner to upload documents' : undefined,
    send,
    body: () => ({
      ...head,
      chk_own_doc: Number(handsOver),
      ...(isCombined(tawtheeq) && { addc_pay: tawtheeq.addc }),
      ...files(),
      document: JSON.stringify(ids),
    }),
  }
}

/**
 * Besides the owner's own wanted documents this lists entries whose tenant_req is '1', whatever
 * their role. That is how documents the tenant handed over reach the owner.
 */
const RejectedDocumentsOwner: StepFor = (context) => {
  const { answer } = context
  const { ids, papers, files } = askedAgain(
    context,
    (entry) => wantedOf(owner)(entry) || entry.tenant_req === '1',
  )
  const { head, send } = rejection(context, owner, tawtheeqDocumentReuploadAction)
  return {
    papers,
    fee: addcFee(context),
    pays: 'always',
    send,
    body: () => ({
      ...head,
      tawtheeq_addc_fees: whole(answer.tawtheeq_addc_fees),
      addc_pay: answer.tawtheeq.addc,
      isApiPayment: 'Y',
      ...files(),
      document: JSON.stringify(ids),
    }),
  }
}

/**
 * Takes the server calls first and returns a builder, so two rows of the table can share it. For a
 * NOC the second argument may set pays too; for a contract only send is set.
 */
const TawReuploadOwner =
  (ofContract: Step['send'], ofNoc: Pick<Step, 'send' | 'pays'>): StepFor =>
  (context) => {
    const { answer } = context
    const { ids, papers, files } = askedAgain(context, wantedOf(owner))
    return {
      ...(isNoc(context) ? ofNoc : { send: ofContract }),
      papers,
      fee: addcFee(context),
      // The ids go as strings here, such as ["3","7"], while the two steps for rejected documents
      // send them in the type they were read in.
      body: () => ({
        ...idsIn(context),
        tawtheeq_addc_fees: whole(answer.tawtheeq_addc_fees),
        addc_pay: answer.tawtheeq.addc,
        document: JSON.stringify(ids.map(String)),
        ...files(),
      }),
    }
  }

/**
 * Guards levels 9 and 10. Level 24 uses the narrower isCombined, which accepts 'both' alone.
 */
const isRejected = ({ reject_doc }: Request) => ['both', 'tenant', 'owner'].includes(reject_doc)

/**
 * The first three must all match; when adds a condition on the request, and a row without it needs
 * nothing more.
 */
type Row = [
  level: number,
  status: number,
  role: number,
  step: StepFor | 'decision',
  when?: (request: Request) => boolean,
]

/**
 * No two rows share level, status and role, so their order has no effect. A row that repeats the
 * three would need a when that excludes the other, since the search stops at the first match.
 */
const TawtheeqLevel: Row[] = [
  [1, 57, owner, 'decision'],
  [2, 60, tenant, TawTenantPayment, ({ pay_by_tenant }) => pay_by_tenant === 'Y'],
  [4, 60, tenant, signedForm],
  [9, 60, tenant, RejectedDocumentsTenant, isRejected],
  [10, 60, owner, RejectedDocumentsOwner, isRejected],
  [11, 60, owner, AddcNOCFees, ({ payment_addc }) => payment_addc === 'N'],
  [13, 60, owner, addcUpload],
  [15, 60, owner, AddcUploadNocco],
  [
    17,
    60,
    owner,
    TawReuploadOwner(addcDocumentReuploadbyownerAction, { send: addcDocumentReuploadbyownerTawNOCAction }),
  ],
  [
    19,
    60,
    owner,
    TawReuploadOwner(tawnocDocumentReuploadbyownerAction, {
      send: tawnocDocumentReuploadbyownerNOCAction,
      pays: 'always',
    }),
  ],
  [22, 60, tenant, TawContractTenant],
  [24, 60, owner, RejectedDocumentsOwner, isCombined],
  [24, 60, tenant, RejectedDocumentsTenant, isCombined],
]

/** What the request waits for this user to do, if anything. */
export function tawtheeqStepOf(answer: TawtheeqAnswer, user: UserRecord) {
  const { tawtheeq, tawtheeq_documents } = answer
  // A request with an empty thread gets no step, whatever its level.
  if (!tawtheeq_documents.length) return undefined
  // For level 2, status 60 and acting role 4, pay_by_tenant 'Y' gives TawTenantPayment. With 'N'
  // the condition fails, no other row has level 2, and the result is undefined. Roles are compared
  // strictly, so actingRole has to return a number.
  return TawtheeqLevel.find(
    ([level, status, role, , when]) =>
      sameId(tawtheeq.level, level) &&
      sameId(tawtheeq.status, status) &&
      role === actingRole(answer, user) &&
      (when?.(tawtheeq) ?? true),
  )?.[3]
}
