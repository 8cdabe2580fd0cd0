import { useEffect, useState } from 'react'
import { Keyboard, Platform } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { WebView } from 'react-native-webview'
import { openAddress } from './openAddress'
import type { WebPageProps } from './WebPage.types'

/** What the phone's own bar takes of the screen and, on Android, the keyboard. An iPhone's pages mind theirs. */
function useCoveredHeight() {
  const { bottom } = useSafeAreaInsets()
  const [keyboard, setKeyboard] = useState(0)
  useEffect(() => {
    if (Platform.OS !== 'android') return
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setKeyboard(endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setKeyboard(0)),
    ]
    return () => subscriptions.forEach((subscription) => subscription.remove())
  }, [])
  return bottom + keyboard
}

/** A page of the web inside a screen, which it fills. */
export function WebPage({
  url,
  html,
  baseUrl,
  onAddress,
  allows,
  onMessage,
  onLoad,
  onLoading,
  onError,
  isPrivate,
  userAgent,
  title,
}: WebPageProps) {
  const marginBottom = useCoveredHeight()
  const mayOpen = (address: string) => {
    // A web view has no idea of letters and calls.
    const isForOthers = /^(mailto|tel):/i.test(address)
    if (isForOthers) openAddress(address).catch(() => undefined)
    return !isForOthers && (allows?.(address) ?? true)
  }
  return (
    <WebView
      source={html === undefined ? { uri: url ?? '' } : { html, baseUrl }}
      originWhitelist={['*']}
      incognito={isPrivate}
      userAgent={userAgent}
      allowsFullscreenVideo
      // Nobody would follow a window of its own: a bank's confirmation opens in place, as on an iPhone.
      setSupportMultipleWindows={false}
      style={{ backgroundColor: 'transparent', marginBottom }}
      accessibilityLabel={title}
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      onNavigationStateChange={({ url: address, loading }) => {
        onLoading?.(loading, address)
        onAddress?.(address)
      }}
      // Android tells of a new address only once its answer is there. Until then there is the progress alone.
      onLoadProgress={({ nativeEvent }) => onLoading?.(nativeEvent.progress < 1, nativeEvent.url ?? '')}
      onShouldStartLoadWithRequest={({ url: address }) => mayOpen(address)}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onLoadEnd={({ nativeEvent }) => onLoad?.(nativeEvent.url)}
      onError={onError}
      onRenderProcessGone={onError}
      onContentProcessDidTerminate={onError}
    />
  )
}
