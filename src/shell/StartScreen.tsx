import type { ReactNode } from 'react'
import { ActivityIndicator, Image, Platform, StyleSheet, View } from 'react-native'
import { StatusBar } from 'expo-status-bar'
import { Configurations } from '@/core/config'
import { theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'

const version =
  Platform.OS === 'android' ? Configurations.playStoreCurrentVersion : Configurations.appStoreCurrentVersion

/** What a resident sees until it is known who they are and where they live. */
export const StartScreen = ({
  text = 'Loading please wait...',
  children,
}: {
  text?: string
  children?: ReactNode
}) => (
  <View style={styles.screen}>
    <StatusBar style="dark" />
    <Image
      source={require('../../assets/splash-scene.jpg')}
      style={StyleSheet.absoluteFill}
      resizeMode="cover"
    />
    <View style={styles.middle} accessibilityLiveRegion="polite">
      <ActivityIndicator size="large" color={theme.colors.secondary} />
      {text !== '' && <CustomText look="body">{text}</CustomText>}
      <CustomText look="body2">{version}</CustomText>
    </View>
    {children}
  </View>
)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  middle: { marginTop: 300, alignItems: 'center', gap: 8 },
})
