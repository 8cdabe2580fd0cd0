import { FileField } from '../requestForm/FileField'
import type { UploadItem } from '../uploads/UploadItem'

export interface DocumentRow<Key extends string = string> {
  key: Key
  title: string
  required?: boolean
  /** Goes on after the title and its asterisk. */
  detail?: string
  /** A sample to look at or a form to fill in; without an address yet, a press does nothing. */
  link?: { title: string; address?: string | null }
  /** What to mind, under the file. */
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
}: DocumentsProps<Key>) =>
  rows.map(({ key, title, required, note, ...row }) => (
    <FileField
      key={key}
      {...row}
      label={title}
      asterisk={required}
      hint={note}
      buttonTitle={buttonTitle}
      value={value[key]}
      onChangeText={(file) => onChange({ ...value, [key]: file })}
      valid={!required || Boolean(value[key])}
      touched={touched}
    />
  ))
