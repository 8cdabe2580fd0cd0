/*
 * Draws a centred card with a sign and a message, to stand where a widget's content would be.
 */
import { StyleSheet } from 'react-native'
import { theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { Sign, type Icon } from './Sign'

interface NothingProps {
  sign: Icon
  message: string
  /**
   * The default of 150 applies to undefined alone, so a caller can pass load.reply && height and
   * get 150 while there is no reply.
   */
  height?: number
}

/** What a widget says while there is nothing to show in it. */
export const Nothing = ({ sign, message, height = 150 }: NothingProps) => (
  <Card viewStyle={[styles.card, { height }]}>
    <Sign of={sign} />
    <CustomText look="headH6" style={styles.message}>
      {message}
    </CustomText>
  </Card>
)

const styles = StyleSheet.create({
  card: { alignItems: 'center', justifyContent: 'center', gap: 12 },
  message: { color: theme.colors.lightGray2 },
})
