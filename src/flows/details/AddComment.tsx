import { useState, type ComponentProps } from 'react'
import { CommentModal } from '@/ui/sheets/CommentModal'
import { DetailButton } from './DetailSheet'

type Sheet = ComponentProps<typeof CommentModal>

interface AddCommentProps extends Pick<Sheet, 'attachmentShow' | 'id'> {
  /** The record takes no new comment. One that was begun before is not thrown away. */
  isClosed?: boolean
  /** Tells whether it arrived. If not, the sheet stays with all that was written. */
  send: (...written: Parameters<Sheet['submitComment']>) => Promise<boolean>
}

/** The card under a record's comments, and the sheet that it opens. */
export function AddComment({ isClosed, send, ...sheet }: AddCommentProps) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      {!isClosed && <DetailButton title="Add Comment" onPress={() => setIsOpen(true)} />}
      <CommentModal {...sheet} isVisible={isOpen} closeModal={() => setIsOpen(false)} submitComment={send} />
    </>
  )
}
