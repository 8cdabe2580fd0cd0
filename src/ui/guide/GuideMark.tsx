/*
 * Darkens the screen around one square and puts a text panel with a button beside it. Mounting
 * records the name, and the answer decides whether this instance may show at all; after that a
 * change of `visible` opens it. The button, the square and the layer's back action each hide it
 * before they call the owner. The position is worked out on each render that shows the mark, so it
 * follows the screen frame and the measured height of the text.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { theme } from '@/core/theme'
import { Appearing } from '@/platform/Appearing'
import { TmButtonBright } from '../buttons/TmButtonBright'
import { CustomText } from '../CustomText'
import { useIsOnTop } from '../hooks/useIsOnTop'
import { Layer } from '../layers/Layer'
import { dialogRole } from '../layers/Panel'
import { Touch } from '../Touch'
import { panesAround, placeMark, textWidth, type Placing } from './placeMark'
import { recordMark } from './recordMark'

/**
 * Without offsets the square stands in the top left corner, 150 wide.
 */
interface GuideMarkProps extends Partial<Placing> {
  /** Each name is explained once per installation, and counts as explained when its mark is created. */
  name?: string
  /**
   * Turning true opens the mark. Turning false again does not close an open one; it only lets the
   * next true open it anew.
   */
  visible?: boolean
  title?: string
  description?: string
  buttonTitle?: string
  /**
   * Also runs when the layer is closed by its back action, so it stands for every way out but a
   * press on the square.
   */
  onButtonPress: () => void
  onMarkPress: () => void
}

const fade = { by: 'fading', duration: 300 } as const

/** Points at one control of a screen, the first time it is there. */
export function GuideMark({
  name = 'default',
  visible = false,
  title,
  description,
  buttonTitle = 'GOT IT',
  left = 0,
  top = 0,
  markSize = 150,
  onButtonPress,
  onMarkPress,
}: GuideMarkProps) {
  // False until the storage has answered, so nothing shows before it is known whether the name is
  // new.
  const [isFirst, setIsFirst] = useState(false)
  // The value of `visible` that was last acted on.
  const [asked, setAsked] = useState(false)
  const [shown, setShown] = useState(false)
  // Undefined until the first layout, and placeMark then reckons with the height of the square
  // instead.
  const [textHeight, setTextHeight] = useState<number>()
  const isOnTop = useIsOnTop()
  const screen = useSafeAreaFrame()

  // Does not wait for `visible`: a mark that is mounted but never shown uses up its name too.
  useEffect(() => {
    void recordMark(name).then(setIsFirst)
  }, [name])

  // Setting state while rendering is sound here because `asked` then equals `visible` and the
  // branch is not entered again. The comparison also keeps a closed mark closed while `visible`
  // stays true. If `visible` was true before the storage answered, `asked` is still false and the
  // mark opens now.
  if (isFirst && asked !== visible) {
    setAsked(visible)
    if (visible) setShown(true)
  }
  // `shown` is left alone while another screen lies above, so an open mark is there again on
  // return. The hooks all stand before this line, since their order must not change between
  // renders.
  if (!shown || !isOnTop) return null

  const closeWith = (action: () => void) => () => {
    setShown(false)
    action()
  }
  // The measured height can move the text. On a screen 800 high, a square of 150 at 480 first gets
  // its text at 630; once that measures 220, the limit falls to 565 and the text goes above, to
  // 230.
  const { x, y, side, textLeft, textTop } = placeMark({ left, top, markSize }, screen, textHeight)
  const text = { color: theme.colors.white, textAlign: side }
  return (
    <Layer onBack={closeWith(onButtonPress)}>
      <Appearing entering={fade} exiting={fade} {...dialogRole(title)} style={StyleSheet.absoluteFill}>
        {panesAround(x, y, markSize).map((pane, i) => (
          <View key={i} style={[styles.pane, pane]} />
        ))}
        <Touch
          onPress={closeWith(onMarkPress)}
          accessibilityLabel={title}
          style={[styles.mark, { left: x, top: y, width: markSize, height: markSize }]}
        >
          <View style={styles.corners} />
          <View style={styles.ring} />
        </Touch>
        <View
          onLayout={({ nativeEvent }) => setTextHeight(nativeEvent.layout.height)}
          style={[styles.panel, sides[side], { left: textLeft, top: textTop }]}
        >
          {title ? (
            <CustomText look="headH3" style={text}>
              {title}
            </CustomText>
          ) : null}
          {description ? (
            <CustomText look="body" style={[text, styles.description]}>
              {description}
            </CustomText>
          ) : null}
          <TmButtonBright title={buttonTitle} onPress={closeWith(onButtonPress)} style={styles.button} />
        </View>
      </Appearing>
    </Layer>
  )
}

/**
 * Keyed by the side that placeMark returns, so the button lines up with the text, whose textAlign
 * takes the same word.
 */
const sides = {
  left: { alignItems: 'flex-start' },
  center: { alignItems: 'center' },
  right: { alignItems: 'flex-end' },
} as const

const shade = theme.colors.darkShade
/**
 * The border of `corners` has an outer radius of 46 and a width of 30, which leaves an inner
 * radius of 16, the same as the ring's. `mark` clips the 30 that reach beyond the square.
 */
const styles = StyleSheet.create({
  pane: { position: 'absolute', backgroundColor: shade },
  mark: { position: 'absolute', overflow: 'hidden' },
  /** Only the inner edge of this wide border is seen: it rounds the square. */
  corners: { position: 'absolute', inset: -30, borderWidth: 30, borderRadius: 46, borderColor: shade },
  ring: { ...StyleSheet.absoluteFill, borderWidth: 3, borderRadius: 16, borderColor: theme.colors.primary },
  panel: {
    position: 'absolute',
    width: textWidth,
    gap: 4,
    padding: 16,
    borderRadius: 16,
    backgroundColor: '#211E1C',
  },
  description: { lineHeight: 20 },
  button: { marginTop: 16, minWidth: 140 },
})
