import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { LinkButton } from '../buttons/LinkButton'
import { CustomText } from '../CustomText'
import { openLink } from '../openLink'
import { documentLimit } from '../uploads/takeFile'
import type { UploadItem } from '../uploads/UploadItem'
import { Uploads } from '../uploads/Uploads'
import { requiredText } from './commonRows'
import { ErrorText } from './ErrorText'
import type { FieldProps } from './FieldFrame'
import { SetricSign } from './SetricSign'

export interface FileFieldProps extends Pick<FieldProps, 'label' | 'asterisk' | 'valid' | 'testID'> {
  /** Goes on after the label and its asterisk. */
  detail?: ReactNode
  /** A sample to look at or a form to fill in; without an address yet, a press does nothing. */
  link?: { title: string; address?: string | null }
  /** The most bytes a document may have; the field says so. */
  limit?: number
  /** What kinds of file are taken, under the file. */
  hint?: ReactNode
  buttonTitle?: string
  /** False takes photos only. */
  fileManager?: boolean
  value?: UploadItem | null
  onChangeText?: (file: UploadItem | null) => void
  touched?: boolean
}

/** One photo or PDF document as a field of a form, which alone knows whether there is one. */
export const FileField = ({
  label,
  asterisk,
  detail,
  link,
  limit,
  hint,
  buttonTitle = 'UPLOAD PHOTO',
  fileManager,
  value,
  onChangeText,
  valid = true,
  touched,
  testID,
}: FileFieldProps) => (
  <View role="group" aria-label={label ?? buttonTitle} style={styles.field}>
    {label && (
      <View style={styles.head}>
        <CustomText look="body" style={styles.label}>
          {label}
          {asterisk && <SetricSign />}
          {detail ? <> {detail}</> : null}
          {limit && (
            <CustomText
              style={styles.limit}
            >{`\nMax allowed file size is ${limit / 1_000_000} MB`}</CustomText>
          )}
        </CustomText>
        {link && (
          <LinkButton style={styles.link} onPress={() => link.address && openLink(link.address)}>
            {link.title}
          </LinkButton>
        )}
      </View>
    )}
    <Uploads
      items={value ? [value] : []}
      onChange={([file = null]) => onChangeText?.(file)}
      multiple={false}
      buttonTitle={buttonTitle}
      fileManager={fileManager}
      fileLimit={documentLimit(limit)}
      testID={testID}
    />
    {touched && !valid && <ErrorText>{requiredText}</ErrorText>}
    {hint && (
      <CustomText look="body2" style={styles.hint}>
        {hint}
      </CustomText>
    )}
  </View>
)

const styles = StyleSheet.create({
  field: { gap: 8, marginTop: 8, marginBottom: 20 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  label: { flex: 1, lineHeight: 20, ...getAppFont('Medium') },
  limit: { color: theme.colors.red },
  link: { lineHeight: 20, color: theme.colors.linkColor, textDecorationLine: 'underline' },
  hint: { color: theme.colors.lightGray2 },
})
