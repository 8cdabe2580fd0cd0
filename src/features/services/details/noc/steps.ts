/*
 * Works out what the owner of a NOC request has to do next and builds that step: its papers, its
 * fee, the action to send and the body. nocStepOf picks a builder from a table by category, level
 * and the state of the utility payment, without calling it. The builder then gets a context with
 * the answer, the user, the draft and the fee. The bodies are functions, so files and comments are
 * collected when a step is sent.
 */
import { UPLOAD_FILE_SIZE_2_MB } from '@/core/config'
import { sameId, type ServerReply, type UserRecord } from '@/core/records'
import { isOwner } from '@/core/roles'
import { amount, asIs, part, read, record, text, type Id, type Read } from '@/core/shapes'
import { refusedAs } from '@/flows/certificates/answers'
import { feeLine, whole, withExactVat, type Fee } from '@/flows/certificates/fees'
import { asked, paperFields } from '@/flows/certificates/papers'
import {
  nocSaleDocReuploadCo,
  nocSaleOwnerUpload,
  nocUtilityPayment,
  nocUtilityReupload,
  nocUtilityUpload,
} from '@/server/actions/noc'
import { dataUrl } from '@/ui/uploads/UploadItem'
import type { Draft } from '../Kind'
import { addcCertificate, inclusive, oneFile, type Step } from '../steps/Step'
import { isWanted, Thread, type Entry } from '../steps/thread'

/**
 * The level and the status become numbers and the category a text, because they are compared
 * strictly further down. The fields utility_pay and addc stay as they came, since an empty text
 * and a missing value mean different things there.
 */
export const NocAnswer = record({
  NOC_details: part({
    id_service_category: text,
    level: amount,
    status: amount,
    utility_pay: asIs,
    utility_pay_done: text,
    addc: asIs,
  }),
  NOC_documents: Thread,
  roleDetails: part({ role_name: text }),
})
export type NocAnswer = Read<typeof NocAnswer>

interface NocContext {
  id?: Id
  answer: NocAnswer
  user: UserRecord
  draft: Draft
  /** Of the transfer of the utilities to the buyer. */
  fee: Fee
}

/** An empty text counts as 0; what is missing counts as nothing. */
const is = (value: unknown, number: number) => sameId(value === '' ? 0 : read(amount, value), number)

/**
 * The server's own words come first; the given text is used only when its reply has no message.
 */
const said = (otherwise: string) => (reply: ServerReply) => ({
  title: read(text, reply.status) || 'Success',
  message: read(text, reply.message) || otherwise,
})

/** The staff's requests are answered in their order, and named again by their ids. */
const answering = (entries: Entry[], limit?: number) => ({
  papers: entries.map(({ id_document, issue }, i) => asked(i, `${i}/${id_document}`, issue, { limit })),
  document: JSON.stringify(entries.map(({ id_document }) => id_document)),
  manner: { isEager: true, reloadsAfterFailure: true, done: said('Request Added successfully!') },
})

/**
 * Takes the group of the thread with the key '1' and keeps only the entries that are still wanted.
 * A thread without that group gives an empty list.
 */
const stillWanted = ({ NOC_documents }: NocAnswer) =>
  NOC_documents.find(({ key }) => key === '1')?.entries.filter(isWanted) ?? []

/** Each of the staff's last questions gets a file and a comment. */
function NocOaDocUpload({ id, answer, user, draft: { files, words = {} } }: NocContext): Step {
  // The last group of the thread, with all its entries, unlike the steps that ask only for what is
  // still wanted.
  const { papers, document, manner } = answering(answer.NOC_documents.at(-1)?.entries ?? [])
  // Called from the body and not before, because every paper needs its file by then.
  const fields = () =>
    papers.map(({ key, title, position }) => {
      // Each part is encoded by itself, so quotes and commas in a comment cannot break the list
      // that is put together below.
      const [name, comment, file] = [title, words[key], dataUrl(files[key]!, 'pdf')].map((one) =>
        JSON.stringify(one),
      )
      // The server has always been sent this tab.
      return [`issue[${position}]`, `[${name},${comment},\t${file}]`]
    })
  return {
    ...manner,
    papers,
    // A blank comment is told that it is required, and one of two characters such as 'ok' gets the
    // second message. From three characters on there is no fault.
    commentFault: (comment) =>
      !comment.trim() ? 'This field is required' : comment.length < 3 ? 'Require' : undefined,
    send: nocSaleOwnerUpload,
    body: () => ({
      id_user: whole(user.id_user),
      id_service: whole(id),
      is_app: 1,
      ...Object.fromEntries(fields()),
      document,
    }),
    refused: refusedAs('Request failed!!'),
  }
}

function NocCordDocUpload({ id, answer, user, draft, fee }: NocContext): Step {
  // The papers and the list of ids in document come from the same entries, so their order agrees.
  const { papers, document, manner } = answering(stillWanted(answer), UPLOAD_FILE_SIZE_2_MB)
  const { addc } = answer.NOC_details
  // True for 0 and for an empty text. A missing value is not free, so it leads to a payment.
  const isFree = is(addc, 0)
  const line = feeLine(withExactVat(fee), 'Utility transfer(ADDC)')
  // With addc 1 the fee is shown, even while its line is not there yet. With 0 it is left out. For
  // any other value it appears only when no line could be made.
  return {
    ...manner,
    papers,
    fee: is(addc, 1) || (!isFree && !line) ? { line } : undefined,
    pays: isFree ? undefined : 'always',
    send: nocSaleDocReuploadCo,
    body: () => ({
      id_user: whole(user.id_user),
      id_service: whole(id),
      is_app: 1,
      addc_pay: addc,
      isApiPayment: 'Y',
      utility_pay_amount: whole(fee),
      ...paperFields('issue', papers, draft.files, 'pdf'),
      document,
    }),
  }
}

/**
 * The card shows this amount with VAT worked in, while the body sends the plain 100.
 */
const transferFee = 100

const utilityTransfer = ({ id }: NocContext): Step => ({
  heading: 'Utility Transfer',
  fee: inclusive(withExactVat(transferFee)),
  button: 'Pay Now',
  pays: 'always',
  paymentTitle: 'nocTraffic',
  send: nocUtilityPayment,
  body: () => ({ id_service: id, utility_pay_amount: transferFee, isApiPayment: 'Y' }),
  done: said('Payment Successful!'),
})

const utilityCertificate = ({ id, user: { id_user }, draft }: NocContext): Step => ({
  ...oneFile('ut_certificate', 'jpg', { label: addcCertificate }, draft.files, { id_service: id, id_user }),
  button: 'Upload Certificate',
  send: nocUtilityUpload,
})

/**
 * Asks again for the papers still wanted, as the step above for a sale does, but without a size
 * limit of its own and without a payment.
 */
function NocUtilityReupload({ id, answer, user, draft }: NocContext): Step {
  const { papers, document, manner } = answering(stillWanted(answer))
  return {
    ...manner,
    papers,
    send: nocUtilityReupload,
    body: () => ({
      id_service: whole(id),
      id_user: whole(user.id_user),
      is_app: 1,
      ...paperFields('issue', papers, draft.files, 'pdf'),
      document,
    }),
  }
}

type Details = NocAnswer['NOC_details']

/**
 * The first row that fits wins. At level 7 of a sale the state of the payment decides: 0 or 3 asks
 * for papers, 1 with 'T' for the payment, 2 with 'Y' for the certificate. These conditions exclude
 * one another, so their order does not matter. An empty utility_pay counts as 0 and asks for
 * papers; a missing one fits no row.
 */
const steps: [
  category: string,
  level: number,
  step: (context: NocContext) => Step,
  when?: (noc: Details) => boolean,
][] = [
  ['37', 2, NocOaDocUpload],
  ['37', 7, NocCordDocUpload, ({ utility_pay }) => is(utility_pay, 0) || is(utility_pay, 3)],
  ['37', 7, utilityTransfer, (noc) => is(noc.utility_pay, 1) && noc.utility_pay_done === 'T'],
  ['37', 7, utilityCertificate, (noc) => is(noc.utility_pay, 2) && noc.utility_pay_done === 'Y'],
  ['39', 2, NocUtilityReupload],
]

/** What a request in progress waits for its owner to do, if anything. */
export function nocStepOf({ NOC_details: noc, NOC_documents }: NocAnswer, user: UserRecord) {
  // Nothing is asked of a reader who is not an owner, at any status but 60, or before the thread
  // has a group.
  if (!isOwner(user) || noc.status !== 60 || !NOC_documents.length) return undefined
  // Returns the builder itself, so a sale at level 2 gives NocOaDocUpload. A row without a
  // condition fits by category and level alone, and no fitting row gives undefined.
  return steps.find(
    ([category, level, , when]) =>
      category === noc.id_service_category && level === noc.level && (when?.(noc) ?? true),
  )?.[2]
}
