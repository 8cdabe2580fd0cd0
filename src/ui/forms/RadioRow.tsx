/*
 * Builds radio rows in layers: `Face` draws the ring and its words, `RadioRow` makes that
 * pressable and tells a screen reader its state, and two thin versions differ in whether a press
 * sends an event. None of them remembers whether it is chosen; that comes in as `value` or
 * `isSelected`. The two wrappers at the end draw a bare `Face`, for rows that are pressable
 * already.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { CustomText } from '../CustomText'
import { Touch } from '../Touch'
import { eventCategories, radioBtn, trackEvent } from '../trackEvent'
import { Radio } from './Radio'

interface FaceProps {
  value: boolean
  label: ReactNode
  size?: number
  /**
   * Takes effect only while the radio is checked, and on the ring, not on the words.
   */
  opacity?: number
  testID?: string
}

/**
 * A `size` or `opacity` left undefined falls through to the defaults of `Radio`, so the layers
 * above need none of their own.
 */
const Face = ({ value, label, size, opacity, testID }: FaceProps) => (
  <View testID={testID} style={styles.face}>
    <Radio value={value} size={size} opacity={opacity} />
    <CustomText look="headH6" style={styles.label}>
      {label}
    </CustomText>
  </View>
)

/**
 * The `testID` goes to the pressable row and is kept back from the face, so that a test finds one
 * element and not two.
 */
interface RadioRowProps extends FaceProps {
  onPress: () => void
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** A radio button with its words: the whole row takes the press. */
export const RadioRow = ({ value, onPress, disabled, style, testID, ...face }: RadioRowProps) => (
  <Touch
    onPress={onPress}
    disabled={disabled}
    testID={testID}
    accessibilityRole="radio"
    aria-checked={value}
    style={style}
  >
    <Face value={value} {...face} />
  </Touch>
)

interface ServiceRadioProps {
  value: boolean
  title: string
  change: () => void
  size?: number
  testID?: string
}

/** One of several answers in a form. */
export function ServiceRadio({ value, title, change, size, testID }: ServiceRadioProps) {
  // The event goes out before the change and carries the title with a fixed ending, as both action
  // and label.
  const press = () => {
    const said = title + radioBtn.e
    trackEvent(eventCategories.radioButton, said, said)
    change()
  }
  return <RadioRow value={value} label={title} onPress={press} size={size} testID={testID} />
}

/**
 * Everything may be left out: without `onPress` the row still takes a press but does nothing with
 * it, and without `value` it is unchecked.
 */
interface RentalRadioProps {
  value?: boolean
  name?: ReactNode
  onPress?: () => void
  disabled?: boolean
  size?: number
  opacity?: number
  containerStyle?: StyleProp<ViewStyle>
  testID?: string
}

/** A choice that sends no event and can be locked. */
export const RentalRadio = ({
  value = false,
  name,
  onPress = () => undefined,
  containerStyle,
  ...rest
}: RentalRadioProps) => (
  <RadioRow value={value} label={name} onPress={onPress} style={containerStyle} {...rest} />
)

interface WrapperProps<Shown> {
  data: Shown
  isSelected: boolean
  testID?: string
}

/** A unit in a list whose rows take the press themselves. */
export const RadioWrapper = ({ data, isSelected, testID = '' }: WrapperProps<{ unit_name: string }>) =>
  data.unit_name ? (
    <Face value={isSelected} label={data.unit_name} testID={`${testID} ${data.unit_name}`} />
  ) : null

/**
 * Unlike `RadioWrapper`, it draws a row even if its text is empty. Its `testID` ends in a space,
 * which a test must match.
 */
export const CommunityWrapper = ({
  data,
  isSelected,
  testID = '',
}: WrapperProps<{ reference_number: string }>) => (
  <Face value={isSelected} label={data.reference_number} testID={`${testID} ${data.reference_number} `} />
)

/**
 * Long words shrink to the width that is left and wrap, instead of pushing out of the row.
 */
const styles = StyleSheet.create({
  face: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 40 },
  label: { flexShrink: 1, paddingVertical: 6 },
})
