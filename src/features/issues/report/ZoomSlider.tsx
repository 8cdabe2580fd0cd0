/*
 * Sets a zoom between 0 and 1 and keeps no value of its own. The buttons and the finger both go
 * through `moveTo`, which rounds to a whole step, keeps it within 0 and 5 and reports the fraction
 * to `onChange`. The owner must pass that back as `value`, or the thumb does not move.
 */
import { StyleSheet, View, type GestureResponderEvent } from 'react-native'
import Minus from 'lucide-react-native/icons/minus'
import Plus from 'lucide-react-native/icons/plus'
import { theme } from '@/core/theme'
import { Touch } from '@/ui/Touch'

const steps = 5
const length = 170
const thumb = 22

/** From 0 to 1 in five steps: by the finger on its track, or by the buttons at its ends. */
export function ZoomSlider({ value, onChange }: { value: number; onChange: (zoom: number) => void }) {
  // Rounded because a fraction times 5 need not come out whole.
  const step = Math.round(value * steps)
  const moveTo = (to: number) => onChange(Math.min(Math.max(Math.round(to), 0), steps) / steps)
  // A touch at 100 gives 100 / 170 * 5 = 2.94, so step 3 and a zoom of 0.6. A finger that slides
  // off to -20 gives -0.59, which ends at 0.
  const follow = ({ nativeEvent }: GestureResponderEvent) => moveTo((nativeEvent.locationX / length) * steps)
  return (
    <View style={styles.bar}>
      <Touch onPress={() => moveTo(step - 1)} accessibilityLabel="Zoom out" style={styles.end}>
        <Minus size={20} color={white} />
      </Touch>
      <View
        role="slider"
        aria-label="Zoom"
        aria-valuemin={0}
        aria-valuemax={steps}
        aria-valuenow={step}
        onStartShouldSetResponder={() => true}
        onResponderGrant={follow}
        onResponderMove={follow}
        style={styles.room}
      >
        <View style={styles.track}>
          <View style={[styles.passed, { width: value * length }]} />
          <View style={styles.thumb} />
        </View>
      </View>
      <Touch onPress={() => moveTo(step + 1)} accessibilityLabel="Zoom in" style={styles.end}>
        <Plus size={20} color={white} />
      </Touch>
    </View>
  )
}

const { white, yellow, blackTransparent } = theme.colors
/**
 * The negative margins of 11 on each side leave the thumb no width in the row, so its centre sits
 * where `passed` ends: at 102 for a zoom of 0.6.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 24,
    flexDirection: 'row',
    borderRadius: 22,
    backgroundColor: blackTransparent,
  },
  end: { width: 54, height: 44, alignItems: 'center', justifyContent: 'center' },
  room: { width: length, justifyContent: 'center' },
  // A touch is measured from the view that it hits, so the drawing takes none.
  track: {
    height: 4,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: yellow,
    pointerEvents: 'none',
  },
  passed: { height: 4, backgroundColor: white },
  thumb: {
    width: thumb,
    height: thumb,
    marginHorizontal: -thumb / 2,
    borderRadius: thumb / 2,
    backgroundColor: white,
  },
})
