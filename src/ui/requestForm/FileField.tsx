/*
 * Draws a single upload as a form field, with its label above and any error and hint below. It
 * keeps no state itself: the file comes in as `value`, and what UploadWidget reports goes straight
 * to `onChangeText`, so the form around it owns both the file and the verdict on it.
 */
import { StyleSheet, View } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { ErrorText } from '../forms/ErrorText'
import { SetricSign } from '../forms/SetricSign'
import type { UploadItem } from '../uploads/UploadItem'
import { UploadWidget } from '../uploads/UploadWidget'

interface FileFieldProps {
  /**
   * Without it the button's title names the group for screen readers, and no asterisk appears.
   */
  label?: string
  asterisk?: boolean
  /** What kinds of file are taken, under the file. */
  hint?: string
  buttonTitle?: string
  value?: UploadItem | null
  onChangeText?: (file: UploadItem | null) => void
  /**
   * Taken as true when left out. The error needs `touched` as well, so an untouched field shows
   * none.
   */
  valid?: boolean
  touched?: boolean
  testID?: string
}

/** One photo or PDF document as a field of a form. */
export const FileField = ({
  label,
  asterisk,
  hint,
  buttonTitle = 'UPLOAD PHOTO',
  value,
  onChangeText,
  valid = true,
  touched,
  testID,
}: FileFieldProps) => (
  <View role="group" aria-label={label ?? buttonTitle} style={styles.field}>
    {label && (
      <CustomText look="body" style={styles.label}>
        {label}
        {asterisk && <SetricSign />}
      </CustomText>
    )}
    <UploadWidget
      multiple={false}
      buttonTitle={buttonTitle}
      preImages={value}
      onImagesUpdate={onChangeText}
      testID={testID}
    />
    {touched && !valid && <ErrorText>This field is required.</ErrorText>}
    {hint && (
      <CustomText look="body2" style={styles.hint}>
        {hint}
      </CustomText>
    )}
  </View>
)

const styles = StyleSheet.create({
  field: { gap: 8, marginTop: 8, marginBottom: 20 },
  label: { lineHeight: 20, ...getAppFont('Medium') },
  hint: { color: theme.colors.lightGray2 },
})
