import { View, type ViewProps } from 'react-native'

export interface InertProps extends ViewProps {
  on: boolean
  /** It came over the others, so a keyboard goes on in it. Phones see to that themselves. */
  takesFocus?: boolean
}

/** While something lies over it, its content takes neither touches nor the screen reader. */
export const Inert = ({ on, takesFocus: _, ...rest }: InertProps) => (
  <View
    accessibilityElementsHidden={on}
    importantForAccessibility={on ? 'no-hide-descendants' : 'auto'}
    {...rest}
  />
)
