/*
 * Draws a full-screen notice over a splash picture, with the logo above and a card with a spinner
 * below. It takes no props and offers nothing to press, so it stays until its parent stops
 * rendering it. The modal and live-region properties are for screen readers: the first keeps
 * VoiceOver out of the views beside it, the second has Android announce the change.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Image } from 'expo-image'
import { theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'

/** Covers the app while newer code of it arrives. */
export const OTAUpdateModal = () => (
  <View style={styles.screen} accessibilityViewIsModal accessibilityLiveRegion="polite">
    <Image
      source={require('../../../assets/splash-scene.jpg')}
      style={StyleSheet.absoluteFill}
      contentFit="cover"
    />
    <Image source={require('../../../assets/logo.png')} style={styles.logo} contentFit="contain" />
    <View style={styles.news}>
      <CustomText look="headH4">Exciting New Updates!</CustomText>
      <ActivityIndicator size="large" color="black" />
      <CustomText look="headH6" style={styles.message}>
        {' Get ready for awesome new features. This will only take a moment. '}
      </CustomText>
    </View>
  </View>
)

/**
 * The logo hangs from the top and the card from the bottom, both in percentages, so they move with
 * the screen's height. The card takes 88% of the width until maxWidth stops it, at screens about
 * 409 wide.
 */
const styles = StyleSheet.create({
  screen: {
    ...StyleSheet.absoluteFill,
    backgroundColor: theme.colors.white,
    alignItems: 'center',
    zIndex: 1,
  },
  logo: { position: 'absolute', top: '22%', width: '80%', height: 80 },
  news: {
    position: 'absolute',
    bottom: '20%',
    width: '88%',
    maxWidth: 360,
    alignItems: 'center',
    gap: 20,
    padding: 24,
    borderRadius: 20,
    backgroundColor: theme.colors.white,
    ...theme.cardShadow,
  },
  message: { textAlign: 'center', lineHeight: 22 },
})
