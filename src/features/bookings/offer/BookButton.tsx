import { StyleSheet } from 'react-native'
import { KeldButton } from '@/ui/buttons/KeldButton'

interface BookButtonProps {
  title: string
  /** Until then it is faded, and a press shows what is missing. */
  isReady: boolean
  onPress: () => void
  look?: 'filled' | 'outlined'
  testID?: string
}

export const BookButton = ({ title, isReady, onPress, look = 'filled', testID }: BookButtonProps) => (
  <KeldButton
    {...{ title, onPress, testID }}
    active={look === 'filled'}
    faded={!isReady}
    parentStyle={styles.button}
  />
)

const styles = StyleSheet.create({ button: { marginTop: 12 } })
