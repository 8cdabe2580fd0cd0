import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { WebPage } from '@/platform/WebPage'
import type { WebPageProps } from '@/platform/WebPage.types'
import { TopBar } from '@/ui/TopBar'

interface PageScreenProps extends WebPageProps {
  title: string
  /** What lies over the page, never over the way back. */
  children?: ReactNode
}

/** A page of the web with the app's own bar above it. */
export const PageScreen = ({ children, ...page }: PageScreenProps) => (
  <View style={styles.fill}>
    <TopBar title={page.title} />
    <View style={styles.fill}>
      <WebPage {...page} />
      {children}
    </View>
  </View>
)

const styles = StyleSheet.create({ fill: { flex: 1 } })
