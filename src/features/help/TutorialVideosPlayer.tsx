/*
 * Plays one film in a web view, with its address taken from the route's parameters. On iOS the
 * view gets a small HTML page in a box 300 high, centred by its automatic margins; elsewhere it
 * opens the address itself and fills the space below the bar.
 */
import { Platform, StyleSheet, View } from 'react-native'
import { WebPage } from '@/platform/WebPage'
import { theme } from '@/core/theme'
import { useParams } from '@/ui/navigation/useParams'
import { escaped } from '@/ui/pageScript'
import { TopBar } from '@/ui/TopBar'

/**
 * The address lands inside a quoted attribute and is escaped for that reason, since a raw quote
 * would end `src` early. `playsinline` keeps an iPhone from switching to its full-screen player.
 */
const film = (address: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<body style="margin:0;padding:0">
  <video controls autoplay playsinline style="width:100%;height:100%">
    <source src="${escaped(address)}" type="video/mp4">
  </video>
</body>`

/** The films' pages keep their player from phones. */
const desktop =
  'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_14_6) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/77.0.3865.90 Safari/537.36'

/** An iPhone would leave the app for a bare film, so it gets a page around it. */
export default function TutorialVideosPlayer() {
  const { _videourl = '' } = useParams<{ _videourl: string }>()
  const page = Platform.OS === 'ios' ? { html: film(_videourl) } : { url: _videourl, userAgent: desktop }
  return (
    <View style={styles.screen}>
      <TopBar title="Video Player" />
      <View style={Platform.OS === 'ios' ? styles.box : styles.screen}>
        <WebPage title="Video Player" {...page} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  box: {
    height: 300,
    marginVertical: 'auto',
    borderTopLeftRadius: 9,
    borderTopRightRadius: 9,
    overflow: 'hidden',
  },
})
