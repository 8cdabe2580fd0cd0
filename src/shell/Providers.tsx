/*
 * Wraps the app in the safe area and the store, and holds its children back until the fonts are
 * there.
 */
import type { ReactNode } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { store } from '@/core/store'
import { theme } from '@/core/theme'
import { useAppFonts } from '@/ui/hooks/useAppFonts'

/** What every screen stands on. In a wide browser window the app keeps the shape of a phone. */
export function Providers({ children }: { children: ReactNode }) {
  // Until this is true the children are not mounted, so none of their effects run either.
  const hasFonts = useAppFonts()
  return (
    <View style={styles.window}>
      <SafeAreaProvider style={styles.phone}>
        <Provider store={store}>{hasFonts ? children : <View />}</Provider>
      </SafeAreaProvider>
    </View>
  )
}

/**
 * A browser window 1280 wide leaves 400 of the border colour on either side of the 480. On a phone
 * the condition is false, and spreading that adds nothing.
 */
const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: theme.colors.borderColor },
  phone: {
    flex: 1,
    backgroundColor: theme.colors.white,
    ...(Platform.OS === 'web' && { width: '100%', maxWidth: 480, alignSelf: 'center', overflow: 'hidden' }),
  },
})
