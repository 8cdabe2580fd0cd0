import { StyleSheet } from 'react-native'
import { getAppFont, theme } from '@/core/theme'

/** What the pages of the tab look like below their dark head. */
export const looks = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    overflow: 'hidden',
    backgroundColor: theme.colors.lightGray1,
  },
  fill: { flex: 1 },
  list: { flexGrow: 1, padding: 16, paddingTop: 12, paddingBottom: 48, gap: 12 },
  stack: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  pair: { flexDirection: 'row', gap: 12 },
  card: { padding: 16, gap: 6 },
  strong: getAppFont('SemiBold'),
})
