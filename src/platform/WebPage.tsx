import { WebView } from 'react-native-webview'
import type { WebPageProps } from './WebPage.types'

/** A page of the web inside a screen, which it fills. */
export const WebPage = ({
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
}: WebPageProps) => (
  <WebView
    source={html === undefined ? { uri: url ?? '' } : { html, baseUrl }}
    originWhitelist={['*']}
    incognito={isPrivate}
    userAgent={userAgent}
    allowsFullscreenVideo
    style={{ backgroundColor: 'transparent' }}
    accessibilityLabel={title}
    mediaPlaybackRequiresUserAction={false}
    allowsInlineMediaPlayback
    onNavigationStateChange={({ url: address, loading }) => {
      onLoading?.(loading)
      onAddress?.(address)
    }}
    onShouldStartLoadWithRequest={({ url: address }) => allows?.(address) ?? true}
    onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
    onLoadEnd={onLoad}
    onError={onError}
  />
)
