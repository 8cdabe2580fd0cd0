import { StyleSheet, View } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { LinkButton } from '../buttons/LinkButton'
import { CustomText } from '../CustomText'
import { openLink } from '../openLink'
import type { UploadItem } from '../uploads/UploadItem'
import { UploadWidget } from '../uploads/UploadWidget'
import { ErrorText } from './ErrorText'
import { SetricSign } from './SetricSign'

export interface DocumentRow<Key extends string = string> {
  key: Key
  title: string
  required?: boolean
  /** Goes on after the title and its asterisk. */
  detail?: string
  /** A sample to look at or a form to fill in; without an address yet, a press does nothing. */
  link?: { title: string; address?: string | null }
  /** What to mind, in red under the file. */
  note?: string
  /** The most bytes a document may have; the row says so. */
  limit?: number
}

export type DocumentFiles<Key extends string = string> = { [Name in Key]?: UploadItem | null }

/** Whether every required file is there. */
export const hasDocuments = <Key extends string>(
  rows: readonly DocumentRow<Key>[],
  files: DocumentFiles<Key>,
) => rows.every(({ key, required }) => !required || files[key])

interface DocumentsProps<Key extends string> {
  rows: readonly DocumentRow<Key>[]
  value: DocumentFiles<Key>
  onChange: (files: DocumentFiles<Key>) => void
  /** Shows which required files are missing. */
  touched?: boolean
  buttonTitle?: string
}

/** The files that a request asks for, each in a row of its own. */
export const Documents = <Key extends string>({
  rows,
  value,
  onChange,
  touched,
  buttonTitle = 'UPLOAD FILE',
}: DocumentsProps<Key>) => (
  <View style={styles.list}>
    {rows.map(({ key, title, required, detail, link, note, limit }) => (
      <View key={key} role="group" aria-label={title} style={styles.row}>
        <View style={styles.head}>
          <CustomText look="body" style={styles.title}>
            {title}
            {required && <SetricSign />}
            {detail && ` ${detail}`}
            {limit && (
              <CustomText
                style={styles.red}
              >{`\nMax allowed file size is ${limit / 1_000_000} MB`}</CustomText>
            )}
          </CustomText>
          {link && (
            <LinkButton style={styles.link} onPress={() => link.address && openLink(link.address)}>
              {link.title}
            </LinkButton>
          )}
        </View>
        <UploadWidget
          multiple={false}
          buttonTitle={buttonTitle}
          fileSizeLimit={limit}
          preImages={value[key]}
          onImagesUpdate={(file) => onChange({ ...value, [key]: file })}
        />
        {touched && required && !value[key] && <ErrorText>This field is required.</ErrorText>}
        {note && (
          <CustomText look="body2" style={styles.red}>
            {note}
          </CustomText>
        )}
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  list: { gap: 26, marginBottom: 16 },
  row: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 16 },
  title: { flex: 1, lineHeight: 20, ...getAppFont('Medium') },
  link: { lineHeight: 20, color: theme.colors.linkColor, textDecorationLine: 'underline' },
  red: { color: theme.colors.red },
})
