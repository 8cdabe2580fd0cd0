import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import type { Load } from '@/ui/hooks/useLoad'
import { TryAgain } from '@/ui/TryAgain'
import { refreshDashboard } from './useWidget'

/** The distance of everything on the dashboard from the edges of the screen. */
export const edge = 16

interface ArrivingProps {
  /** Names what got lost, where the heading belongs to the content. */
  title?: string
  load: Load<unknown>
  /** What the content takes: it is kept free until it comes. */
  height: number
  children: ReactNode
}

/** A heading and, under it, what was loaded. */
export const Section = ({ title, ...arriving }: ArrivingProps & { title: string }) => (
  <View>
    <CustomText look="headH5" role="heading" style={styles.title}>
      {title}
    </CustomText>
    <Arriving {...arriving} />
  </View>
)

/** Holds the place of something on its way, and offers to try again when it got lost. What has come stays. */
export function Arriving({ load, height, title, children }: ArrivingProps) {
  if (load.data !== undefined) return children
  if (load.loading && (!load.reply || load.lost))
    return (
      <Animated.View
        accessibilityLabel="Loading"
        role="progressbar"
        style={[styles.place, pulse, { height }]}
      />
    )
  return load.lost ? <Lost title={title} height={height} /> : children
}

/** Stands in the place of a widget that cannot be shown. */
export const Panel = ({ title, height, children }: Partial<Omit<ArrivingProps, 'load'>>) => (
  <View style={[styles.place, styles.panel, { height }]}>
    {title && (
      <CustomText look="headH5" style={styles.panelTitle}>
        {title}
      </CustomText>
    )}
    {children}
  </View>
)

export const Lost = (place: Pick<ArrivingProps, 'title' | 'height'>) => (
  <Panel {...place}>
    <TryAgain onPress={refreshDashboard} />
  </Panel>
)

const styles = StyleSheet.create({
  title: { marginHorizontal: edge, marginBottom: 12, ...getAppFont('Bold') },
  place: { marginHorizontal: edge, borderRadius: 15, backgroundColor: theme.colors.white },
  panel: { alignItems: 'center', justifyContent: 'center' },
  // As far from the edge as the button is.
  panelTitle: { marginTop: 24, marginBottom: -12, ...getAppFont('Bold') },
})

const pulse = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0.45 } },
  animationDuration: '800ms',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
} as const
