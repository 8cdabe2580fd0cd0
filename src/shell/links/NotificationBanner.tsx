/*
 * Draws a push payload as a card pinned under the top inset, over whatever screen is open. A tap
 * calls onPress; ten seconds on screen, or a drag that is let go, calls onClose. Nothing here
 * hides the card, so the parent decides how long it is rendered and has to drop it when onClose
 * comes.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { PanResponder, StyleSheet, View } from 'react-native'
import { Image } from 'expo-image'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { getAppFont, theme } from '@/core/theme'
import { Appearing } from '@/platform/Appearing'
import { CustomText } from '@/ui/CustomText'
import { Touch } from '@/ui/Touch'
import type { PushPayload } from './targets'

interface NotificationBannerProps {
  payload: PushPayload
  onPress: () => void
  onClose: () => void
}

const showTime = 10_000
const slide = { by: 'top', duration: 300 } as const

/** A notification that arrives while the app is open. It leaves by itself, or with a flick. */
export function NotificationBanner({ payload, onPress, onClose }: NotificationBannerProps) {
  const { top } = useSafeAreaInsets()
  const [offset, setOffset] = useState(0)

  // The effect event reads the newest onClose without being a dependency, so a parent that passes
  // a new function on each render does not start the ten seconds again.
  const leave = useEffectEvent(onClose)
  useEffect(() => {
    // A new payload object restarts the countdown, so a second notification gets its full time.
    const timer = setTimeout(() => leave(), showTime)
    return () => clearTimeout(timer)
  }, [payload])

  const { panHandlers } = PanResponder.create({
    // Below 5 points of vertical movement the touch stays a tap for the card inside; from 5 on, up
    // or down, it becomes a drag.
    onMoveShouldSetPanResponder: (_, { dy }) => Math.abs(dy) >= 5,
    onPanResponderMove: (_, { dy }) => setOffset(dy),
    onPanResponderRelease: onClose,
    // When another responder takes the gesture over, the card returns to its place and stays open.
    onPanResponderTerminate: () => setOffset(0),
  })
  return (
    <Appearing entering={slide} exiting={slide} style={[styles.place, { top: top + 8 }]}>
      <View {...panHandlers} role="alert" style={{ transform: [{ translateY: offset }] }}>
        <Touch dim={1} onPress={onPress} style={styles.card}>
          <Image source={require('../../../assets/icon.png')} style={styles.icon} />
          <View style={styles.text}>
            <CustomText look="title" numberOfLines={1} style={getAppFont('SemiBold')}>
              {payload.title}
            </CustomText>
            <CustomText look="body" numberOfLines={3}>
              {payload.body}
            </CustomText>
          </View>
        </Touch>
      </View>
    </Appearing>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 12, right: 12 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: theme.colors.white,
    ...theme.cardShadow,
  },
  icon: { width: 50, height: 50, borderRadius: 12 },
  text: { flex: 1, gap: 2 },
})
