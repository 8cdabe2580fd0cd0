import type { UploadItem } from '../uploads/UploadItem'
import { FileField, type FileFieldProps } from './FileField'

export interface DocumentRow<Key extends string = string> extends Pick<
  FileFieldProps,
  'label' | 'asterisk' | 'detail' | 'link' | 'limit' | 'hint'
> {
  key: Key
  /** Its asterisk holds, and is not drawn. */
  isUnmarked?: boolean
}

export type DocumentFiles<Key extends string = string> = { [Name in Key]?: UploadItem | null }

/** Whether every file with an asterisk is there. */
export const hasDocuments = <Key extends string>(
  rows: readonly DocumentRow<Key>[],
  files: DocumentFiles<Key>,
) => rows.every(({ key, asterisk }) => !asterisk || files[key])

interface DocumentsProps<Key extends string> {
  rows: readonly DocumentRow<Key>[]
  value: DocumentFiles<Key>
  onChange: (files: DocumentFiles<Key>) => void
  /** Shows which required files are missing. */
  touched?: boolean
}

/** The files that a request asks for, each in a row of its own. */
export const Documents = <Key extends string>({ rows, value, onChange, touched }: DocumentsProps<Key>) =>
  rows.map(({ key, isUnmarked, ...row }) => (
    <FileField
      key={key}
      {...row}
      asterisk={row.asterisk && !isUnmarked}
      buttonTitle="UPLOAD FILE"
      value={value[key]}
      onChangeText={(file) => onChange({ ...value, [key]: file })}
      valid={!row.asterisk || Boolean(value[key])}
      touched={touched}
    />
  ))
