import { useEffect, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { theme } from '@/core/theme'
import { getText, saveText } from '@/server/session/phoneStorage'
import { TmButtonBright } from './buttons/TmButtonBright'
import { CustomText } from './CustomText'
import { useIsOnTop } from './hooks/useIsOnTop'
import { Layer } from './layers/Layer'
import { Touch } from './Touch'

const marksEntry = '@coachMark'

const readNames = async (): Promise<string[]> => {
  const names = await getText(marksEntry)
  return Array.isArray(names) ? names : []
}

/** One after the other, so that marks which come together lose no name. */
let writes: Promise<unknown> = Promise.resolve()

/** Notes that a mark of this name has been placed; true if it is the first. */
async function recordMark(name: string) {
  const isFirst = !(await readNames()).includes(name)
  if (isFirst)
    writes = writes.then(async () => saveText([...new Set([...(await readNames()), name])], marksEntry))
  return isFirst
}

/** A distance, or a share of the room that the square leaves, such as "50%". */
type Offset = number | string

interface Placing {
  left: Offset
  top: Offset
  markSize: number
}

const textWidth = 300
const margin = 15
const resolve = (offset: Offset, room: number) =>
  typeof offset === 'number' ? offset : (room * parseFloat(offset)) / 100

/** Where the square stands, and where its text: under it, or above it near the bottom edge. */
export function placeMark(
  { left, top, markSize }: Placing,
  { width, height }: { width: number; height: number },
) {
  const x = resolve(left, width - markSize)
  const y = resolve(top, height - markSize)
  const side = x < width / 5 ? 'left' : x < (width * 4) / 5 - markSize ? 'center' : 'right'
  const textLeft = { left: margin, center: (width - textWidth) / 2, right: width - textWidth - margin }[side]
  const below = y + markSize
  return { x, y, side, textLeft, textTop: below < height - markSize ? below : y - markSize - 30 } as const
}

interface GuideMarkProps extends Partial<Placing> {
  /** Each name is explained once per installation, and counts as explained when its mark is created. */
  name?: string
  visible?: boolean
  title?: string
  description?: string
  buttonTitle?: string
  onButtonPress: () => void
  onMarkPress: () => void
}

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
  const [isFirst, setIsFirst] = useState(false)
  const [asked, setAsked] = useState(false)
  const [shown, setShown] = useState(false)
  const isOnTop = useIsOnTop()
  const screen = useSafeAreaFrame()

  useEffect(() => {
    void recordMark(name).then(setIsFirst)
  }, [name])

  if (isFirst && asked !== visible) {
    setAsked(visible)
    if (visible) setShown(true)
  }
  if (!shown || !isOnTop) return null

  const closeWith = (action: () => void) => () => {
    setShown(false)
    action()
  }
  const { x, y, side, textLeft, textTop } = placeMark({ left, top, markSize }, screen)
  const text = { color: theme.colors.white, textAlign: side }
  const panes = [
    { top: 0, left: 0, right: 0, height: y },
    { top: y, left: 0, width: x, height: markSize },
    { top: y, left: x + markSize, right: 0, height: markSize },
    { top: y + markSize, left: 0, right: 0, bottom: 0 },
  ]
  return (
    <Layer onBack={closeWith(onButtonPress)}>
      <Animated.View
        entering={FadeIn}
        exiting={FadeOut}
        role="dialog"
        aria-modal
        aria-label={title}
        accessibilityViewIsModal
        style={StyleSheet.absoluteFill}
      >
        {panes.map((pane, i) => (
          <View key={i} style={[styles.pane, pane]} />
        ))}
        <Touch
          onPress={closeWith(onMarkPress)}
          accessibilityLabel={title}
          style={[styles.mark, { left: x, top: y }]}
        >
          <View style={styles.corners} />
          <Image
            source={require('../../assets/guide-mark.png')}
            tintColor={theme.colors.primary}
            style={{ width: markSize, height: markSize }}
          />
        </Touch>
        <View style={[styles.text, sides[side], { left: textLeft, top: textTop }]}>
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
      </Animated.View>
    </Layer>
  )
}

const sides = {
  left: { alignItems: 'flex-start' },
  center: { alignItems: 'center' },
  right: { alignItems: 'flex-end' },
} as const

const shade = 'rgba(0, 0, 0, 0.75)'
const styles = StyleSheet.create({
  pane: { position: 'absolute', backgroundColor: shade },
  mark: { position: 'absolute', overflow: 'hidden' },
  /** Only the inner edge of this wide border is seen: it rounds the square. */
  corners: { position: 'absolute', inset: -30, borderWidth: 30, borderRadius: 46, borderColor: shade },
  text: { position: 'absolute', width: textWidth, justifyContent: 'center', gap: 4, paddingTop: 8 },
  description: { lineHeight: 20 },
  button: { marginTop: 16, minWidth: 140 },
})
