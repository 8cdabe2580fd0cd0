import { useState } from 'react'
import { numberFormat } from '@/core/amounts'
import { sameId, type Fields } from '@/core/records'
import { useAppState } from '@/core/store'
import { showPaymentResult } from '@/flows/payment/showPaymentResult'
import { usePayment } from '@/flows/payment/usePayment'
import { updateMOveOutUserDocuments } from '@/server/actions/services'
import { isSuccess } from '@/server/call'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { showAlert } from '@/ui/dialogs/showAlert'
import { showResult } from '@/ui/dialogs/showResult'
import { ErrorText } from '@/ui/forms/ErrorText'
import { FileField } from '@/ui/forms/FileField'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { dataUrl, type UploadItem } from '@/ui/uploads/UploadItem'
import { Choice } from './Choice'
import { DetailCard, Heading } from '@/flows/details/DetailSheet'
import type { ActionProps } from './Kind'
import { overstayOf } from './overstay'
import { link } from './rows'

const open = ['57', '60']
const rejected = 67
const documentWords: Record<string, string> = { 57: 'pending for approval', 66: 'has been approved' }

interface Answer {
  id: 'overstay' | 'notice' | 'cancel'
  title: string
  /** What it costs. */
  price?: string
  question: string
  status: 'pay_online' | typeof rejected
}

const accept = (id: Answer['id'], amount: number | string): Answer => {
  const price = `Proceed to pay ${numberFormat(amount)} AED`
  return { id, title: 'Accept and proceed with my request', price, question: price, status: 'pay_online' }
}
const cancel: Answer = {
  id: 'cancel',
  title: 'Cancel my request',
  question: 'Are you sure to cancel the request?',
  status: rejected,
}

/** What a tenant can answer: pay for staying on, or for a notice that came late, or give up. */
function choicesOf(record: Fields, notice: Fields): Answer[] {
  if (!open.includes(String(record.status))) return []
  const isOverstay = record.is_paid === 'N' && sameId(record.overstay_status, 66)
  const isLate = notice.is_paid === 'N' && ['1', '4', '5'].includes(String(notice.status))
  return [
    ...(isOverstay ? [accept('overstay', overstayOf(record))] : []),
    ...(isLate ? [accept('notice', notice.approved_amount)] : []),
    cancel,
  ]
}

/** The papers of a move-out, those that have to be sent again, and the tenant's answer to what it costs. */
export function MoveOut({ record, answer, hasComment, draft, setDraft, onDone }: ActionProps) {
  const { id_user, id_role } = useAppState(({ user }) => user.data)
  const { pay } = usePayment()
  const update = useSubmit(updateMOveOutUserDocuments, {
    accepts: isSuccess,
    failure: { message: 'Failed' },
  })
  const { files } = draft
  const [isRefused, setIsRefused] = useState(false)

  const documents: Fields[] = answer.moveOutDocuments ?? []
  const wanted = documents.filter(({ status }) => sameId(status, rejected))
  const missing = wanted.filter(({ document_code }) => !files[document_code])
  const choices = choicesOf(record, answer.nonRenewal ?? {})
  const choice = choices.find(({ id }) => id === draft.choice)
  const needsComment = choice === cancel && !hasComment
  const isReady = choice ? !needsComment : wanted.length > 0

  const settle = async (transaction_id: string) => {
    const result = await pay({ title: 'LateMoveOut', paymentBookings: { id_user, transaction_id } })
    await showPaymentResult(result, { success: 'Success', failure: 'Failed' })
  }
  const submit = async () => {
    setIsRefused(missing.length > 0)
    if (missing.length > 0) return
    if (choice) {
      const said = await showAlert({ title: 'Confirm', message: choice.question, buttons: ['Back', 'Ok'] })
      if (said !== 'Ok') return
    }
    const { ok, reply } = await update.send({
      id_service: record.id_service_req,
      id_user,
      id_role,
      status: choice?.status,
      ...Object.fromEntries(wanted.map(({ document_code: code }) => [code, dataUrl(files[code]!, 'pdf')])),
    })
    if (!ok) return
    const transaction_id = reply.data?.payment_trans_id
    if (transaction_id) await settle(transaction_id)
    else await showResult({ title: 'Success', message: reply.msg || 'Updated Successfully' })
    onDone()
  }
  return (
    <>
      {documents.length > 0 && <Heading>Move-out Document</Heading>}
      {documents.map((document) => (
        <MoveOutDocument
          key={document.document_code}
          document={document}
          file={files[document.document_code]}
          onFile={(file) => setDraft({ ...draft, files: { ...files, [document.document_code]: file } })}
          isRefused={isRefused}
        />
      ))}
      {choices.length > 0 && (
        <Choice
          heading="Status"
          options={choices}
          value={choice?.id}
          onChange={(id) =>
            setDraft({ ...draft, choice: id === 'cancel' && id === choice?.id ? undefined : id })
          }
          error={needsComment && 'Please add comments to cancel your request!'}
        />
      )}
      {(choices.length > 0 || wanted.length > 0) && (
        <KeldButton title="Submit" active onPress={submit} disabled={!isReady} />
      )}
      {isRefused &&
        missing.map(({ document_code, document_type }) => (
          <ErrorText key={document_code}>{document_type}: This field is required.</ErrorText>
        ))}
    </>
  )
}

interface MoveOutDocumentProps {
  document: Fields
  file?: UploadItem | null
  onFile: (file: UploadItem | null) => void
  isRefused: boolean
}

/** A paper that was handed in, and room for a better one where it was rejected. */
const MoveOutDocument = ({ document, file, onFile, isRefused }: MoveOutDocumentProps) => {
  const { document_type: type, document_name, status, comments } = document
  return (
    <DetailCard
      rows={[
        [type, link(document_name, 'View Document', 'Document')],
        ['Document Status', `${type} document ${documentWords[status] ?? 'has been rejected, Upload again'}`],
        ['Comments', comments],
      ]}
    >
      {sameId(status, rejected) && (
        <FileField value={file} onChangeText={onFile} touched={isRefused} valid={Boolean(file)} />
      )}
    </DetailCard>
  )
}
