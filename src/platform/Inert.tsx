import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  type ComponentRef,
} from 'react'
import { Keyboard, Text, TextInput, View, type TextProps, type ViewProps } from 'react-native'
import { moveReaderTo } from './moveReaderTo'

export interface InertProps extends ViewProps {
  on: boolean
  /** It came over the others, so the keyboard goes on in it, and on a phone the screen reader. */
  takesFocus?: boolean
}

const Headings = createContext(new Set<ComponentRef<typeof Text>>())

/** The first heading in something that takes the focus is its title. */
export function Heading(words: TextProps) {
  const headings = use(Headings)
  return (
    <Text
      ref={(heading) => {
        if (!heading) return
        headings.add(heading)
        return () => void headings.delete(heading)
      }}
      {...words}
    />
  )
}

/** By then, in milliseconds, whatever slides in stands still, and a field that wants the keyboard has it. */
const settled = 400

/** While something lies over it, its content takes neither touches nor the screen reader, and needs no keyboard. */
export function Inert({ on, takesFocus, ...rest }: InertProps) {
  const wasOn = useRef(on)
  useLayoutEffect(() => {
    // What is covered from the start never had the keyboard: that is somebody else's.
    if (on && !wasOn.current) Keyboard.dismiss()
    wasOn.current = on
  }, [on])

  const [headings] = useState(() => new Set<ComponentRef<typeof Text>>())
  const readTitle = useEffectEvent(() => {
    const [title] = headings
    if (title && !on && !TextInput.State.currentlyFocusedInput()) moveReaderTo(title)
  })
  useEffect(() => {
    if (!takesFocus) return
    const timer = setTimeout(() => readTitle(), settled)
    return () => clearTimeout(timer)
  }, [takesFocus])
  return (
    <Headings value={headings}>
      <View
        // Else it is a view of its own only while it is covered, and every sheet would rebuild the screens below.
        collapsable={false}
        accessibilityElementsHidden={on}
        importantForAccessibility={on ? 'no-hide-descendants' : 'auto'}
        {...rest}
      />
    </Headings>
  )
}
