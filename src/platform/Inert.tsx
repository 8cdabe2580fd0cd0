import { useLayoutEffect, useRef } from 'react'
import { Keyboard, View, type ViewProps } from 'react-native'

export interface InertProps extends ViewProps {
  on: boolean
  /** It came over the others, so a keyboard goes on in it. Phones see to that themselves. */
  takesFocus?: boolean
}

/** While something lies over it, its content takes neither touches nor the screen reader, and needs no keyboard. */
export function Inert({ on, takesFocus: _, ...rest }: InertProps) {
  const wasOn = useRef(on)
  useLayoutEffect(() => {
    // What is covered from the start never had the keyboard: that is somebody else's.
    if (on && !wasOn.current) Keyboard.dismiss()
    wasOn.current = on
  }, [on])
  return (
    <View
      // Else it is a view of its own only while it is covered, and every sheet would rebuild the screens below.
      collapsable={false}
      accessibilityElementsHidden={on}
      importantForAccessibility={on ? 'no-hide-descendants' : 'auto'}
      {...rest}
    />
  )
}
