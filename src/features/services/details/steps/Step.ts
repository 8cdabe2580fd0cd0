import type { Fields, ServerReply } from '@/core/records'
import type { Thunk } from '@/core/store'
import { asked, type Paper } from '@/flows/certificates/papers'
import type { Outcome } from '@/server/call'
import type { DocumentFiles, DocumentRow } from '@/ui/forms/Documents'
import type { SubmitOptions } from '@/ui/hooks/useSubmit'
import { dataUrl } from '@/ui/uploads/UploadItem'

/** What a request waits for its resident to do, worked out from the request and from what is filled in so far. */
export interface Step {
  /** Of a step that is only a payment. */
  heading?: string
  papers?: readonly Paper[]
  /** What is wrong with the comment on each paper, where each needs one. */
  commentFault?: (comment: string) => string | undefined
  /** What is missing is marked from the first change on, not only after a try. */
  isEager?: boolean
  tick?: string
  /** The papers that the tick asks for. */
  papersBelow?: readonly Paper[]
  /** Without a line it is still unknown, and nothing can be sent. */
  fee?: { line?: string }
  /** Without a yes to UAE PASS nothing can be sent. */
  needsUaePass?: boolean
  button?: string
  send: (body: Fields) => Thunk<Promise<Outcome>>
  /** Asked for once all is there: the files make it large. */
  body: () => Fields
  /** A payment follows: `always`, or only where the answer names one. */
  pays?: 'always' | 'if asked'
  /** What the card page is told that it takes money for. */
  paymentTitle?: string
  /** The server may move the request on although the call or its payment failed. */
  reloadsAfterFailure?: boolean
  done?: (reply: ServerReply) => { title: string; message: string }
  refused?: SubmitOptions['failure']
}

export const addcCertificate = '“To whomsoever it may concern” certificate from ADDC authorities'

/** One file in a field of its own, named as the type that its call wants. */
export function oneFile(
  field: string,
  type: 'jpg' | 'pdf',
  look: Pick<DocumentRow, 'label' | 'link'>,
  files: DocumentFiles,
  ids: Fields,
) {
  return {
    papers: [asked(0, field, '', look)],
    body: () => ({ ...ids, [field]: dataUrl(files[field]!, type) }),
  }
}

export const inclusive = (total?: number) => ({
  line: total === undefined ? undefined : `AED ${total} (Inclusive VAT)`,
})
