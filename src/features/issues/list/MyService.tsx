/*
 * Shows a page of details made only of fixed texts: a title bar, an open status and three sample
 * rows, with nothing loaded and no state kept.
 */
import { StyleSheet, View } from 'react-native'
import { theme } from '@/core/theme'
import { DetailCard, StatusLine } from '@/flows/details/DetailSheet'
import { TopBar } from '@/ui/TopBar'

/**
 * Each row is a pair of label and text, in the order shown.
 */
const sample = [
  ['Community', 'Sample community'],
  ['Request Type', 'Sample request'],
  ['Description', 'This is what the details of a request look like.'],
] as const

/** Holds the place of a page of details. */
export default function MyService() {
  return (
    <View style={styles.screen}>
      <TopBar title="My Service" />
      <View style={styles.page}>
        <StatusLine status="Open" />
        <DetailCard rows={sample} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  page: { gap: 16, padding: 20 },
})
