/*
 * Turns a press on one of three buttons into a code for the caller, and keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native'
import { BlueButton } from '@/ui/buttons/BlueButton'
import { looks } from '../looks'
import type { EventInterestCode } from './useWall'

/**
 * The third entry names the button prop that is switched on: given 2, MAYBE gets primary true and
 * GOING gets blue false.
 */
const replies = [
  [1, 'GOING', 'blue'],
  [2, 'MAYBE', 'primary'],
  [3, 'NOT GOING', 'red'],
] as const

/** Whether the user will come; the answer given is filled. */
export const Replies = ({
  given,
  onPress,
}: {
  given?: number
  onPress: (code: EventInterestCode) => void
}) => (
  <View style={looks.row}>
    {replies.map(([code, title, fill]) => (
      <BlueButton
        key={code}
        title={title}
        {...{ [fill]: code === given }}
        onPress={() => onPress(code)}
        ViewStyle={styles.reply}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({
  reply: { flex: 1, minHeight: 38, borderRadius: 19, paddingHorizontal: 2 },
})
