/*
 * Lays a card over a full-screen picture, with room for something above it and something at the
 * foot. Header and card scroll together, while the footer lies outside the scroll view and stays
 * where it is. The code screen and the UAE PASS notice are built on it.
 */
import type { ReactNode } from 'react'
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native'
import { Image } from 'expo-image'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { theme } from '@/core/theme'

interface SceneCardProps {
  /** What stands above the card. */
  header?: ReactNode
  /** What stands at the foot of the screen. */
  footer?: ReactNode
  children: ReactNode
}

/** A white card in the middle of the app's picture. */
export function SceneCard({ header, footer, children }: SceneCardProps) {
  // The insets are added to the spacing, so a top inset of 47 gives a padding of 71.
  const { top, bottom } = useSafeAreaInsets()
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <Image
        source={require('../../../assets/splash-scene.jpg')}
        contentFit="cover"
        contentPosition="bottom"
        style={StyleSheet.absoluteFill}
      />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingTop: top + 24, paddingBottom: bottom + 24 }]}
      >
        {header}
        <View style={styles.card}>{children}</View>
      </ScrollView>
      {footer}
    </KeyboardAvoidingView>
  )
}

/**
 * `flexGrow` lets short content fill the screen and be centred in it, while taller content can
 * still grow and scroll.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.backgroundColor },
  content: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', paddingHorizontal: 20, gap: 28 },
  card: {
    width: '100%',
    maxWidth: 400,
    padding: 24,
    gap: 16,
    borderRadius: 24,
    overflow: 'hidden',
    backgroundColor: theme.colors.white,
    ...theme.cardShadow,
  },
})
