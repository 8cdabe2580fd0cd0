import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Image } from 'expo-image'
import { getFullUrl } from '@/core/addresses'
import { dateMonthYear } from '@/core/dates'
import type { Fields } from '@/core/records'
import { theme } from '@/core/theme'
import { LinkButton } from '@/ui/buttons/LinkButton'
import type { DetailRow } from '@/ui/DetailRows'
import { HtmlText } from '@/ui/HtmlText'
import { openLink } from '@/ui/openLink'

/** What a row may depend on besides the data: who reads it, and its own label. */
interface RowContext {
  isOwner: boolean
  label: string
}
export type Reader = (record: Fields, answer: Fields, context: RowContext) => ReactNode

/**
 * A label and what stands beside it: the name of a field, which reads "--" when it is empty, or a function of the
 * record and of all that came with it, whose row is left out when it gives nothing.
 */
export type Row = readonly [label: string, value: string | Reader]

/** In place of a row: as many as the answer has something for. */
export type Rows = readonly (Row | ((answer: Fields) => Row[]))[]

export const fillRows = (rows: Rows, record: Fields, answer: Fields, isOwner: boolean): DetailRow[] =>
  rows
    .flatMap((row) => (typeof row === 'function' ? row(answer) : [row]))
    .map(([label, value]) => [
      label,
      typeof value === 'string' ? record[value] || '--' : value(record, answer, { isOwner, label }) || null,
    ])

/** A field that is left out when it is empty. */
export const optional =
  (field: string): Reader =>
  (record) =>
    record[field]

export const day =
  (field: string, missing = ''): Reader =>
  (record) =>
    dateMonthYear(record[field]) || missing

const markup = (html: string) => <HtmlText html={html} inRow />

/** A text with markup in it. */
export const formatted =
  (field: string): Reader =>
  (record) =>
    record[field] && markup(record[field])

export const picture = (source: string | number) => (
  <Image source={source} style={styles.picture} contentFit="cover" transition={200} />
)

/** Stands in for a picture that is missing. */
export const noPicture: number = require('../../../../assets/default-user.png')

/** Something that opens outside the app. Without a name it goes by its file's. */
export const link = (address: string, name?: string | null, id?: string) => (
  <LinkButton
    onPress={() => void openLink(address)}
    style={styles.link}
    testID={id && `ServiceRequest-Details-${id}`}
  >
    {name || address.split('/').at(-1)}
  </LinkButton>
)

/** A paper of a request. The server has a place for them, and names some by their whole address. */
export const paper = (file?: string | null, name?: string | null, id?: string) => {
  if (!file) return '--'
  const address = file.startsWith('https:') ? file : getFullUrl(`theme/vorn/uploads/srv_req/${file}`, '')
  return link(address, name, id)
}

/** The paper in this field, under the name that its owner gave it or under another. */
export const attached =
  (field: string, name?: string): Reader =>
  (record, _, { label }) =>
    paper(record[field], name ?? record[`${field}_name`], label.split('/')[0])

const styles = StyleSheet.create({
  link: { color: theme.colors.linkColor, lineHeight: 20, textDecorationLine: 'underline' },
  picture: { width: 90, height: 90, borderRadius: 12, backgroundColor: theme.colors.lightGray9 },
})
