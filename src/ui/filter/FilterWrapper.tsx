/*
 * Draws a pressable row with a title and, once something is chosen, the value on a second line. It
 * keeps no state: the caller opens the picker in `onPress` and passes the result back as
 * `isSelected`.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { mmmmDateYear } from '@/core/dates'
import { theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { Touch } from '../Touch'

interface FilterWrapperProps {
  title: string
  /** The chosen value, if any. */
  isSelected?: string | null
  /** The value is a day. */
  isDate?: boolean
  onPress: () => void
  /**
   * Applied last, so it wins over the row's own height and border.
   */
  innerStyle?: StyleProp<ViewStyle>
  testID?: string
}

/** The row of a filter sheet: a criterion and what is chosen for it. */
export const FilterWrapper = ({
  title,
  isSelected,
  isDate,
  onPress,
  innerStyle,
  testID,
}: FilterWrapperProps) => (
  <Touch onPress={onPress} testID={testID} style={[styles.row, isSelected && styles.chosen, innerStyle]}>
    <View style={styles.words}>
      <CustomText look={isSelected ? 'body' : 'heading'} style={styles.title}>
        {title}
      </CustomText>
      {isSelected && (
        <CustomText look="heading" style={styles.value} numberOfLines={1}>
          {isDate ? mmmmDateYear(isSelected) : isSelected}
        </CustomText>
      )}
    </View>
    <ChevronDown size={20} color={theme.colors.lightGray} />
  </Touch>
)

/**
 * `chosen` comes after `row` in the style list, so its 60 replaces the 50 and makes room for the
 * second line.
 */
const styles = StyleSheet.create({
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: theme.colors.lightGray,
  },
  chosen: { height: 60 },
  words: { flex: 1, gap: 5 },
  title: { color: theme.colors.lightGray },
  value: { color: theme.colors.black2 },
})
