/*
 * Shows a form sheet that takes one file and a comment and sends them to the server for the
 * storage contract it is given. Once the sheet hands over its values, submit joins them with the
 * user's ids from the app state and with fields of the contract itself. useSubmit judges the reply
 * with isGranted and is given the words for success and failure. The parent hears of the upload
 * through onSent, and only after a reply that was accepted.
 */
import { useAppState } from '@/core/store'
import { storageDocUpload } from '@/server/actions/storage'
import { isGranted, wordsOf } from '@/server/words'
import { CustomText } from '@/ui/CustomText'
import { noFile } from '@/ui/forms/FormFields'
import { FormSheet } from '@/ui/forms/FormSheet'
import { useForm } from '@/ui/hooks/useForm'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { dataUrl, type UploadItem } from '@/ui/uploads/UploadItem'
import { fileHint, type ContractFormProps } from './bookings'

/** Hands in the signed contract of a storage unit. */
export function StorageContractModel({ contract, onClose, onSent }: ContractFormProps) {
  const { id_user, id_user_type, id_role } = useAppState(({ user }) => user.data)
  const form = useForm({ file: noFile, comment: {} })
  const upload = useSubmit(storageDocUpload, {
    accepts: isGranted,
    // The server's own words come first; the fixed sentence steps in only when wordsOf gives null
    // or undefined.
    success: (reply) => ({ title: 'Success', message: wordsOf(reply) ?? 'documents uploaded successfully!' }),
    failure: { message: 'Request fail! ' },
  })

  const submit = async (file: UploadItem, comment: string) => {
    // A file with no name, or an empty one, goes out as 'image_uploaded'.
    const { ok } = await upload.send({
      original_filename: file.imageName || 'image_uploaded',
      // The server takes every kind of file under this type.
      contract_filename: dataUrl(file, 'jpeg'),
      id_user_type,
      id_user,
      id_role,
      id_storage_booking: contract.id_storage_booking,
      document_comment: comment,
      is_contract_submitted: contract.is_contract_submitted,
    })
    if (ok) onSent()
  }

  return (
    <FormSheet
      title="Contract Document"
      head={
        <CustomText look="headH6" style={{ marginBottom: 16 }}>
          Storage Contract Document Upload
        </CustomText>
      }
      form={form}
      fields={{
        file: {
          kind: 'file',
          label: 'Download Contract Document',
          buttonTitle: 'UPLOAD FILE',
          hint: fileHint,
          rules: { isRequired: true },
        },
        comment: {
          kind: 'text',
          label: 'Contract Document Comment',
          rules: { isRequired: true, minLengthLetter: 3 },
        },
      }}
      action="Update"
      onSubmit={({ file, comment }) => void submit(file!, comment)}
      onClose={onClose}
    />
  )
}
