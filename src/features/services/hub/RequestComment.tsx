/*
 * Feeds a comment sheet for one request: the modal supplies the text and up to three papers, the
 * record supplies the ids and the status, and the result returns to the modal.
 */
import type { Fields } from '@/core/records'
import { serComments } from '@/server/actions/services'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { CommentModal } from '@/ui/sheets/CommentModal'
import { dataUrl } from '@/ui/uploads/UploadItem'

interface RequestCommentProps {
  /** The request as its details have it. */
  record: Fields
  open: boolean
  onClose: () => void
  onSent: () => void
}

/** Writes to whoever works on the request, with papers if need be. */
export function RequestComment({ record, open, onClose, onSent }: RequestCommentProps) {
  const comments = useSubmit(serComments)
  return (
    <CommentModal
      isVisible={open}
      closeModal={onClose}
      attachmentShow
      id={record.id_service_category}
      submitComment={async (comment, attachment, tawtheeq, contract) => {
        // Papers pass through `dataUrl` first. A missing one adds no key at all, because spreading
        // a falsy value into an object yields nothing.
        const { ok } = await comments.send({
          id_service_request: record.id_service_req,
          assign_to: record.assigned_to,
          comment,
          status: record.status,
          id_user: record.id_user,
          ...(attachment && { file_attachment: dataUrl(attachment) }),
          ...(tawtheeq && { tawtheeq_copy: dataUrl(tawtheeq) }),
          ...(contract && { contract_copy: dataUrl(contract) }),
        })
        // The caller hears of success alone; a failure reaches just the modal, as false.
        if (ok) onSent()
        return ok
      }}
    />
  )
}
