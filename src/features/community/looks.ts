import { StyleSheet } from 'react-native'
import { textLook } from '@/ui/CustomText'
import { getAppFont, theme } from '@/core/theme'

const { white, lightGray1, lightGray2 } = theme.colors

/** What the cards and pages of a community have in common. */
export const looks = StyleSheet.create({
  screen: { flex: 1, backgroundColor: lightGray1 },
  /** A picture at the top of a card. */
  cover: { height: 200, borderTopLeftRadius: 15, borderTopRightRadius: 15, overflow: 'hidden' },
  overCover: { marginTop: 'auto', padding: 16, gap: 2 },
  coverTitle: { ...textLook('headH4', white), fontSize: 22 },
  coverText: { ...textLook('headH6', white), ...getAppFont('SemiBold') },
  words: { padding: 16, gap: 8 },
  foot: { marginHorizontal: 16, marginBottom: 16 },
  title: { ...textLook('headH5'), ...getAppFont('Bold') },
  text: { ...textLook('body'), lineHeight: 21 },
  quiet: { ...textLook('body', lightGray2), fontSize: 13 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  rest: { flex: 1 },
})
