import { StyleSheet } from 'react-native'
import { PushButton } from '@/ui/buttons/PushButton'
import { eventCategories, trackEvent } from '@/ui/trackEvent'

interface BookButtonProps {
  title: string
  /** Until then it is faded, and a press shows what is missing. */
  isReady: boolean
  onPress: () => void
  look?: 'filled' | 'outlined'
  testID?: string
}

export const BookButton = ({ title, isReady, onPress, look = 'filled', testID }: BookButtonProps) => (
  <PushButton
    {...{ title, look, testID }}
    faded={!isReady}
    onPress={() => {
      trackEvent(eventCategories.buttonPress, title, title)
      onPress()
    }}
    style={styles.button}
  />
)

const styles = StyleSheet.create({ button: { marginTop: 12 } })
