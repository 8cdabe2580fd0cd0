import { useState, type ReactNode } from 'react'
import { KeyboardAvoidingView, Platform, ScrollView, StyleSheet, View } from 'react-native'
import { Image } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { theme } from '@/core/theme'
import { Loader } from '@/ui/Loader'
import { Logo } from './Logo'

/** Keeps the name in the clear where the towers reach up to it. */
const haze = ['#FFF6E6', '#FFF6E6D0', '#FFF6E600'] as const

/** The town at sunset, and a panel over its foreground. The town gives way when the panel needs the room. */
export function SignInScene({ busy, children }: { busy?: boolean; children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets()
  /** The panel keeps its height while a spinner stands in for what is on it. */
  const [height, setHeight] = useState(0)
  return (
    <KeyboardAvoidingView behavior="padding" enabled={Platform.OS === 'android'} style={styles.screen}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        bounces={false}
        contentContainerStyle={styles.content}
      >
        <View style={[styles.town, { paddingTop: top + 28 }]}>
          <Image
            source={require('../../../assets/signin.jpg')}
            contentFit="cover"
            contentPosition="bottom"
            style={StyleSheet.absoluteFill}
          />
          <LinearGradient colors={haze} style={styles.haze} />
          <Logo width={176} />
        </View>
        <View style={[styles.panel, { paddingBottom: bottom + 24 }]}>
          {busy ? (
            <View style={{ height }}>
              <Loader color={theme.colors.primary} />
            </View>
          ) : (
            <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.form}>
              {children}
            </View>
          )}
        </View>
      </ScrollView>
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  content: { flexGrow: 1 },
  town: { flexGrow: 1, minHeight: 176, alignItems: 'center' },
  haze: { position: 'absolute', top: 0, left: 0, right: 0, height: 150 },
  panel: {
    marginTop: -28,
    paddingTop: 28,
    paddingHorizontal: 24,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    backgroundColor: theme.colors.white,
  },
  form: { gap: 14 },
})
