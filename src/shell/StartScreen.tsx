import type { ReactNode } from 'react'
import { ActivityIndicator, Image, Platform, StyleSheet, View } from 'react-native'
import { Configurations } from '@/core/config'
import { theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { layoutWith } from './ScreenStack'
import { Logo } from './signIn/Logo'

const version =
  Platform.OS === 'android' ? Configurations.playStoreCurrentVersion : Configurations.appStoreCurrentVersion

/** What a resident sees until it is known who they are and where they live. */
export const StartScreen = ({ children }: { children?: ReactNode }) => (
  <View style={styles.screen}>
    <Image
      source={require('../../assets/splash-scene.jpg')}
      style={[StyleSheet.absoluteFill, styles.scene]}
      resizeMode="cover"
    />
    <View style={styles.logo}>
      <Logo width={200} />
    </View>
    <View style={styles.middle} accessibilityLiveRegion="polite">
      <ActivityIndicator size="large" color={theme.colors.secondary} />
      <CustomText look="body">Loading please wait...</CustomText>
      <CustomText look="body2">{version}</CustomText>
    </View>
    {children}
  </View>
)

/** For the screens that follow on it, so that nothing else flashes up between. */
export const startLayout = layoutWith(<StartScreen />)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.backgroundColor },
  // Else the picture keeps its own size, of which a phone shows a corner.
  scene: { width: '100%', height: '100%' },
  logo: { position: 'absolute', top: 160, left: 0, right: 0, alignItems: 'center' },
  middle: { marginTop: 300, alignItems: 'center', gap: 8 },
})
