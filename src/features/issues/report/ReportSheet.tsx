/*
 * Gives both issue reports the same sheet and the same way of sending. On Done the `report`
 * function of the caller turns the values into a body, `signatureOf` adds the sender, the time of
 * that press and the photo, and `send` submits the whole. Once it is accepted, the community of
 * the report is selected and `onReported` runs.
 */
import { useWindowDimensions } from 'react-native'
import type { Fields } from '@/core/records'
import { useAppDispatch, useAppState } from '@/core/store'
import { getAppFont } from '@/core/theme'
import { addComplaintAction } from '@/server/actions/issues'
import { selectCommunity } from '@/server/session/choose'
import { CustomText } from '@/ui/CustomText'
import type { FieldTable, Form } from '@/ui/forms/FormFields'
import { FormSheet } from '@/ui/forms/FormSheet'
import type { UploadItem } from '@/ui/uploads/UploadItem'
import { useAccepted } from '../useAccepted'
import { signatureOf } from './IssueReport'

export interface ReportProps {
  closeModal: () => void
  /** The server has accepted it. */
  onReported: () => void
}

interface ReportSheetProps<Values> extends ReportProps {
  heading: string
  form: Form<Values>
  fields: FieldTable<Values>
  /** What this kind of report says; the photo and who sends it are added. */
  report: (values: Values) => Fields
}

/**
 * `as const` keeps `kind` the literal 'file' instead of any string, so the field table can tell
 * which sort of field it is.
 */
export const photoField = {
  kind: 'file',
  label: 'Image',
  fileManager: false,
  hint: 'Only JPG, and PNG files are allowed',
} as const

/** The sheet of both reports. It keeps everything until the server has said yes. */
export function ReportSheet<Values extends { photo: UploadItem | null }>({
  heading,
  report,
  closeModal,
  onReported,
  ...form
}: ReportSheetProps<Values>) {
  const { height } = useWindowDimensions()
  const id_user = useAppState(({ user }) => user.data.id_user)
  const dispatch = useAppDispatch()
  // Runs on acceptance alone. The community is selected before `onReported`, so whatever that
  // opens finds it already set.
  const send = useAccepted(addComplaintAction, (sent) => {
    // Issues are listed by community.
    dispatch(selectCommunity(sent))
    onReported()
  })
  return (
    <FormSheet
      {...form}
      title="Report an Issue"
      action="Done"
      height={height - 140}
      isTall
      onClose={closeModal}
      onSubmit={(values) => void send({ ...report(values), ...signatureOf(id_user, values.photo) })}
      head={
        <CustomText look="headH5" role="heading" style={[getAppFont('Bold'), { marginBottom: 8 }]}>
          {heading}
        </CustomText>
      }
    />
  )
}
