/*
 * Gathers a comment and up to three files in a sheet, and closes once they are handed over. The
 * form holds all four values throughout, while `id` and `attachmentShow` decide which file fields
 * are drawn. Submitting passes the values to the caller and waits for its answer. The outer
 * component mounts the inner one only while visible, so each opening starts with a new form.
 */
import { ScrollView, useWindowDimensions } from 'react-native'
import { useForm } from '../hooks/useForm'
import { Sheet } from './Sheet'
import type { UploadItem } from '../uploads/UploadItem'
import { FormFields, noFile } from '../forms/FormFields'

type Paper = UploadItem | null

interface CommentProps {
  /**
   * Runs when the sheet is closed and after a successful submit. The caller has to turn
   * `isVisible` off, since nothing here hides the sheet.
   */
  closeModal: () => void
  /** Coming to false, it leaves the sheet as it is: the comment did not arrive. */
  submitComment: (
    comment: string,
    attachment: Paper,
    signedTawtheeq: Paper,
    signedContract: Paper,
  ) => void | Promise<boolean | void>
  /** Takes a photo or document along. */
  attachmentShow?: boolean
  /** The category of the request that is commented on: a rent renewal, "27", takes its signed papers too. */
  id?: string | number
}

/**
 * For the contract and the attachment; the Tawtheeq copy has its own hint, which names GIF too.
 */
const hint = 'Only PDF, JPG and PNG files are allowed'

function Comment({ closeModal, submitComment, attachmentShow, id }: CommentProps) {
  const { height } = useWindowDimensions()
  const form = useForm({ comment: {}, tawtheeq: noFile, contract: noFile, attachment: noFile })
  // Fields that are not drawn are still passed on, with the values the form began with.
  const { comment, attachment, tawtheeq, contract } = form.values
  const isRenewal = id === '27'
  const submit = async () => {
    // Only an exact false keeps the sheet open, so a caller that returns nothing closes it too. If
    // the promise rejects, `closeModal` is not reached.
    if ((await submitComment(comment, attachment, tawtheeq, contract)) !== false) closeModal()
  }
  return (
    <Sheet
      open
      onClose={closeModal}
      title="Comment"
      closeID="AddComment-Close btn"
      action={{
        title: 'Submit',
        onPress: () => void submit(),
        disabled: !comment,
        testID: 'AddComment-Submit btn',
      }}
      height={height * 0.85}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ padding: 20 }}>
        <FormFields
          form={form}
          fields={{
            comment: {
              kind: 'text',
              label: 'Comment',
              testID: 'AddComment-Comment',
              rules: { isRequired: true },
              multiline: true,
            },
            tawtheeq: isRenewal && {
              kind: 'file',
              buttonTitle: 'Signed Tawtheeq Copy',
              testID: 'AddComment-Signed Tawtheeq Copy',
              hint: 'Only PDF, GIF, JPG and PNG files are allowed',
            },
            contract: isRenewal && {
              kind: 'file',
              label: 'Image',
              buttonTitle: 'Signed Contract Copy',
              testID: 'AddComment-Signed Contract Copy',
              hint,
            },
            attachment: attachmentShow && {
              kind: 'file',
              label: 'Image',
              buttonTitle: 'UPLOAD ATTACHMENT',
              testID: 'AddComment-Image-UPLOAD ATTACHMENT',
              hint,
            },
          }}
        />
      </ScrollView>
    </Sheet>
  )
}

/** Asks for a comment on whatever the app shows in detail. Closed, it forgets everything. */
export const CommentModal = ({ isVisible, ...comment }: CommentProps & { isVisible: boolean }) =>
  isVisible ? <Comment {...comment} /> : null
