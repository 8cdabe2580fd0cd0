/*
 * Puts a title into a `RowCard`, which adds the arrow and the press, with an optional colour for
 * the text.
 */
import { StyleSheet } from 'react-native'
import { getAppFont } from '@/core/theme'
import { CustomText } from '../CustomText'
import { RowCard } from './RowCard'

interface RequestButtonProps {
  title: string
  onPress: () => void
  styleColor?: string
  testID?: string
}

/** A row that leads somewhere. */
export const RequestButton = ({ title, onPress, styleColor, testID }: RequestButtonProps) => (
  <RowCard onPress={onPress} testID={testID} viewStyle={styles.row}>
    <CustomText look="body" style={[styles.title, styleColor ? { color: styleColor } : null]}>
      {title}
    </CustomText>
  </RowCard>
)

/**
 * `paddingVertical` overrides the row's padding of 16 above and below only. The title's `flex: 1`
 * pushes the arrow to the far end.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    paddingVertical: 10,
    marginHorizontal: 16,
    marginTop: 5,
    marginBottom: 10,
  },
  title: { flex: 1, ...getAppFont('Medium') },
})
