import { asIs, text, type RecordOf } from '@/core/shapes'
import { serComments } from '@/server/actions/services'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { dataUrl, type UploadItem } from '@/ui/uploads/UploadItem'
import { AddComment } from './AddComment'

/** What a comment names of its request or issue: spread it into the shape of `servicesDetails`. */
export const commented = {
  id_service_req: asIs,
  id_service_category: text,
  assigned_to: asIs,
  status: asIs,
  serv_status: text,
  id_user: asIs,
}

interface RequestCommentProps {
  /** The request as its details have it. */
  record: RecordOf<typeof commented>
  onSent: () => void
  /** How the attachment travels, where not as that of a request. */
  pack?: (attachment: UploadItem) => string
}

/** Writes to whoever works on a request or an issue, with papers if need be. */
export function RequestComment({ record, onSent, pack = dataUrl }: RequestCommentProps) {
  const comments = useSubmit(serComments)
  return (
    <AddComment
      attachmentShow
      isClosed={record.serv_status === 'Closed'}
      id={record.id_service_category}
      send={async (comment, attachment, tawtheeq, contract) => {
        const { ok } = await comments.send({
          id_service_request: record.id_service_req,
          assign_to: record.assigned_to,
          comment,
          status: record.status,
          id_user: record.id_user,
          ...(attachment && { file_attachment: pack(attachment) }),
          ...(tawtheeq && { tawtheeq_copy: dataUrl(tawtheeq) }),
          ...(contract && { contract_copy: dataUrl(contract) }),
        })
        if (ok) onSent()
        return ok
      }}
    />
  )
}
