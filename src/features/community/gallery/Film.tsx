import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { useVideoPlayer, VideoView } from 'expo-video'
import { useIsOnTop } from '@/ui/hooks/useIsOnTop'

/** Waits to be started, then plays round and round until it is out of sight. It fills what holds it. */
export function Film({ address, isShown = true }: { address: string; isShown?: boolean }) {
  const player = useVideoPlayer(address, (made) => {
    made.loop = true
  })
  const isOnTop = useIsOnTop()
  useEffect(() => {
    if (!isShown || !isOnTop) player.pause()
  }, [isShown, isOnTop, player])
  return <VideoView player={player} nativeControls playsInline contentFit="contain" style={styles.film} />
}

const styles = StyleSheet.create({ film: { width: '100%', height: '100%' } })
