import { StyleSheet } from 'react-native'
import { Image } from 'expo-image'
import { getFullUrl } from '@/core/addresses'
import { theme } from '@/core/theme'
import { LinkButton } from '@/ui/buttons/LinkButton'
import { HtmlText } from '@/ui/HtmlText'
import { openLink } from '@/ui/openLink'

// What can stand beside a label in the rows of a record, other than a text.

export const markup = (html: string) => <HtmlText html={html} look="value" />

export const picture = (source: string | number) => (
  <Image source={source} style={styles.picture} contentFit="cover" transition={200} />
)

/** Stands in for a picture that is missing. */
export const noPicture: number = require('../../../assets/default-user.png')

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

/** The server has a place for the papers of requests, and names some by their whole address. */
export const paperAddress = (file: string) =>
  /^https?:/.test(file) ? file : getFullUrl(`theme/vorn/uploads/srv_req/${file}`, '')

/** A paper of a request. */
export const paper = (file?: string | null, name?: string | null, id?: string) =>
  file ? link(paperAddress(file), name, id) : '--'

const styles = StyleSheet.create({
  link: { color: theme.colors.linkColor, lineHeight: 20, textDecorationLine: 'underline' },
  picture: { width: 90, height: 90, borderRadius: 12, backgroundColor: theme.colors.lightGray9 },
})
