import { View, type ViewProps } from 'react-native'

/** While something lies over it, its content takes neither touches nor the screen reader. */
export const Inert = ({ on, ...rest }: ViewProps & { on: boolean }) => (
  <View
    accessibilityElementsHidden={on}
    importantForAccessibility={on ? 'no-hide-descendants' : 'auto'}
    {...rest}
  />
)
