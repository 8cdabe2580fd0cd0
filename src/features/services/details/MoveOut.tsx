/*
 * Shows the papers of a move-out, takes replacements for the rejected ones and offers the tenant's
 * choices about what is owed. Picked files and the choice live in the draft that the parent holds,
 * while the options are worked out anew from the record and the answer on each render. Submit
 * first checks the papers, then asks for confirmation if something was chosen, and hands both to
 * `useRequest` in one body. A transaction id in the reply leads on to payment; otherwise the
 * update is complete as it is.
 */
import { useState } from 'react'
import { numberFormat } from '@/core/amounts'
import { sameId, type ServerReply } from '@/core/records'
import { amount, asIs, id, ofReply, part, readAnswer, record, rows, text } from '@/core/shapes'
import type { Read } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { DetailCard, Heading } from '@/flows/details/DetailSheet'
import { link } from '@/flows/details/values'
import { moveOutOf } from '@/flows/request/moveOutOf'
import { useRequest } from '@/flows/request/useRequest'
import { updateMOveOutUserDocuments } from '@/server/actions/services'
import { isGranted } from '@/server/words'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { showAlert } from '@/ui/dialogs/showAlert'
import { ErrorText } from '@/ui/forms/ErrorText'
import { FileField } from '@/ui/forms/FileField'
import { RadioGroup, type RadioOption } from '@/ui/forms/RadioGroup'
import { dataUrl, type UploadItem } from '@/ui/uploads/UploadItem'
import type { ActionProps } from './Kind'
import { overstayOf } from './overstay'
import type { Texts } from './texts'

const Document = record({
  document_code: text,
  document_type: text,
  document_name: text,
  status: text,
  comments: text,
})
type Document = Read<typeof Document>

export const MoveOutAnswer = part({
  servicesDetails: part({ id_service_req: asIs }),
  moveOutDocuments: rows(Document),
  nonRenewal: part({ is_paid: text, status: text, approved_amount: amount }),
  furnitureLift: part({ furniture_date: text, furniture_time: text, end_time: text }),
})
type MoveOutAnswer = Read<typeof MoveOutAnswer>

/**
 * The reply is read for two things: words for the user, and a transaction id, whose presence
 * decides whether there is something to pay.
 */
const Updated = ofReply(part({ msg: text, data: part({ payment_trans_id: id }) }))
const transactionIn = (reply: ServerReply) => readAnswer(Updated, reply).data.payment_trans_id

/**
 * The record's statuses in which the tenant can still answer. With another status there are no
 * choices, though rejected papers can still be sent.
 */
const open = ['57', '60']
const rejected = 67
const documentWords: Record<string, string> = { 57: 'pending for approval', 66: 'has been approved' }

/** A better one is sent under the code of the one that was rejected. */
const isWanted = ({ status, document_code }: Document) => sameId(status, rejected) && document_code !== ''

/**
 * `note` is shown with the option, `question` is asked before sending, and `status` is what the
 * server receives.
 */
interface Choice extends RadioOption<'overstay' | 'notice' | 'cancel'> {
  question: string
  status: 'pay_online' | typeof rejected
}

/** Where the answer names no price, none is made up: the payment page tells it before anything is charged. */
const accept = (value: Choice['value'], price?: number): Choice => {
  // 1750.5 gives "Proceed to pay 1,750.50 AED" for both note and question. Without a price the
  // note is left out and the question is just "Proceed to pay".
  const note = price === undefined ? undefined : `Proceed to pay ${numberFormat(price)} AED`
  const title = 'Accept and proceed with my request'
  return { value, title, note, question: note ?? 'Proceed to pay', status: 'pay_online' }
}
/**
 * One shared object, because the component recognises this choice by identity (`choice ===
 * cancel`). A copy made in `choicesOf` would break the demand for a comment.
 */
const cancel: Choice = {
  value: 'cancel',
  title: 'Cancel my request',
  question: 'Are you sure to cancel the request?',
  status: rejected,
}

/** What a tenant can answer: pay for staying on, or for a notice that came late, or give up. */
function choicesOf(record: Texts, notice: MoveOutAnswer['nonRenewal']): Choice[] {
  if (!open.includes(record.status ?? '')) return []
  const isOverstay = record.is_paid === 'N' && sameId(record.overstay_status, 66)
  // The statuses are those of a notice approved with a penalty; other outcomes leave nothing to
  // pay for it.
  const isLate = notice.is_paid === 'N' && ['1', '4', '5'].includes(notice.status)
  // The overstay's sum can already include the notice. With an amount of 1500, a non-renewal
  // amount of 500 and a penalty of 500, the late option notes 500.00 but its question asks for
  // 2,000.00.
  const overstay = accept('overstay', overstayOf(record))
  const late = accept('notice', notice.approved_amount)
  return [
    ...(isOverstay ? [overstay] : []),
    // Whoever owes for both pays for both, by either answer.
    ...(isLate ? [isOverstay ? { ...late, question: overstay.question } : late] : []),
    cancel,
  ]
}

/** The papers of a move-out, those that have to be sent again, and the tenant's answer to what it costs. */
export function MoveOut({ record, answer, hasComment, draft, setDraft, onDone }: ActionProps<MoveOutAnswer>) {
  const { id_user, id_role } = useAppState(({ user }) => user.data)
  const { files } = draft
  const [isRefused, setIsRefused] = useState(false)

  const documents = answer.moveOutDocuments
  const wanted = documents.filter(isWanted)
  // A file that was removed is null and counts as missing, just like one that was never picked.
  const missing = wanted.filter(({ document_code }) => !files[document_code])
  const choices = choicesOf(record, answer.nonRenewal)
  // The draft outlives a reload, so its choice is looked up among the present options. One that is
  // no longer offered becomes undefined and cannot be sent.
  const choice = choices.find(({ value }) => value === draft.choice)
  const needsComment = choice === cancel && !hasComment
  // A choice decides alone, and cancelling needs a comment first. Without a choice there must be
  // papers to send again; otherwise the button stays disabled.
  const isReady = choice ? !needsComment : wanted.length > 0

  const update = useRequest({
    // Papers alone change nothing about what there is to pay.
    subject: choice && moveOutOf(record.precinct_name, record.unit_name),
    onResume: onDone,
    isAnswer: true,
    // The same answer to another price is another answer. The server needs no word of it.
    send: ({ price: _price, ...body }) => updateMOveOutUserDocuments(body),
    accepts: isGranted,
    // Returning undefined means no payment is needed, as when papers alone were sent.
    payment: (_, reply) => {
      const transaction_id = transactionIn(reply)
      return transaction_id
        ? { title: 'LateMoveOut', paymentBookings: { id_user, transaction_id } }
        : undefined
    },
    // With a transaction id the server's own words are passed over; without one they are shown, or
    // a stock phrase if they are empty.
    accepted: (_, reply) => ({
      message: transactionIn(reply) ? 'Success' : readAnswer(Updated, reply).msg || 'Updated Successfully',
    }),
    refused: { message: 'Failed' },
    paymentFailed: 'Failed',
    onDone,
  })
  const submit = async () => {
    // Set to false as well, so that the errors of an earlier attempt go away once every wanted
    // paper is there.
    setIsRefused(missing.length > 0)
    if (missing.length > 0) return
    if (choice) {
      // Any button but Ok stops here with nothing sent, and the draft is kept. Papers without a
      // choice skip the question.
      const said = await showAlert({ title: 'Confirm', message: choice.question, buttons: ['Back', 'Ok'] })
      if (said !== 'Ok') return
    }
    // Each wanted paper travels under its own document code, for instance `passport:
    // 'data:image/pdf;base64,…'`. The `!` on the file holds because the check above has returned
    // if one was missing. A file picked for a paper that is no longer wanted is left out.
    void update({
      id_service: answer.servicesDetails.id_service_req,
      id_user,
      id_role,
      status: choice?.status,
      price: choice?.question,
      ...Object.fromEntries(wanted.map(({ document_code: code }) => [code, dataUrl(files[code]!, 'pdf')])),
    })
  }
  // Choosing cancel a second time clears the choice, so the user can go back to sending papers
  // alone. The group is `touched` from the start, which makes the demand for a comment appear as
  // soon as cancel is chosen.
  return (
    <>
      {documents.length > 0 && <Heading>Move-out Document</Heading>}
      {documents.map((document, i) => (
        <MoveOutDocument
          key={i}
          document={document}
          file={files[document.document_code]}
          onFile={(file) => setDraft({ ...draft, files: { ...files, [document.document_code]: file } })}
          isRefused={isRefused}
        />
      ))}
      {choices.length > 0 && (
        <RadioGroup
          silent
          label="Status"
          options={choices}
          value={choice?.value}
          onChangeText={(value) =>
            setDraft({ ...draft, choice: value === 'cancel' && choice === cancel ? undefined : value })
          }
          touched
          valid={!needsComment}
          errorText="Please add comments to cancel your request!"
        />
      )}
      {(choices.length > 0 || wanted.length > 0) && (
        <KeldButton title="Submit" active onPress={submit} disabled={!isReady} />
      )}
      {isRefused &&
        missing.map(({ document_code, document_type }) => (
          <ErrorText key={document_code}>{document_type || 'Document'}: This field is required.</ErrorText>
        ))}
    </>
  )
}

interface MoveOutDocumentProps {
  document: Document
  file?: UploadItem | null
  onFile: (file: UploadItem | null) => void
  isRefused: boolean
}

/** A paper that was handed in, and room for a better one where it was rejected. */
const MoveOutDocument = ({ document, file, onFile, isRefused }: MoveOutDocumentProps) => {
  // A passport with status 57 reads "passport document pending for approval"; without a type the
  // sentence begins with "Document". The field for a new file appears under the same condition
  // that makes the paper wanted on submit.
  const { document_type: type, document_name, status, comments } = document
  return (
    <DetailCard
      rows={[
        [type || 'Document', document_name ? link(document_name, 'View Document', 'Document') : '--'],
        [
          'Document Status',
          `${type ? `${type} document` : 'Document'} ${documentWords[status] ?? 'has been rejected, Upload again'}`,
        ],
        ['Comments', comments],
      ]}
    >
      {isWanted(document) && (
        <FileField value={file} onChangeText={onFile} touched={isRefused} valid={Boolean(file)} />
      )}
    </DetailCard>
  )
}
