import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { getAppFont, theme } from '@/core/theme'
import { isFailure } from '@/server/request'
import { CustomText } from '@/ui/CustomText'
import { TryAgain } from '@/ui/TryAgain'
import { refreshDashboard, type Load } from './useWidget'

/** The distance of everything on the dashboard from the edges of the screen. */
export const edge = 17

interface ArrivingProps {
  /** Names what got lost, where the heading belongs to the content. */
  title?: string
  load: Load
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

/** Holds the place of something on its way, and offers to try again when it got lost. */
export function Arriving({ load, height, title, children }: ArrivingProps) {
  const isLost = isFailure(load.reply)
  if (load.loading && (!load.reply || isLost))
    return (
      <Animated.View
        accessibilityLabel="Loading"
        role="progressbar"
        style={[styles.place, pulse, { height }]}
      />
    )
  return isLost ? <Lost title={title} height={height} /> : children
}

export const Lost = ({ title, height }: Pick<ArrivingProps, 'title' | 'height'>) => (
  <View style={[styles.place, styles.lost, { height }]}>
    {title && (
      <CustomText look="headH5" style={styles.lostTitle}>
        {title}
      </CustomText>
    )}
    <TryAgain onPress={refreshDashboard} />
  </View>
)

const styles = StyleSheet.create({
  title: { marginHorizontal: edge, marginBottom: 12, ...getAppFont('Bold') },
  place: { marginHorizontal: edge, borderRadius: 15, backgroundColor: theme.colors.white },
  lost: { alignItems: 'center', justifyContent: 'center' },
  // As far from the edge as the button is.
  lostTitle: { marginTop: 24, marginBottom: -12, ...getAppFont('Bold') },
})

const pulse = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0.45 } },
  animationDuration: '800ms',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
} as const
