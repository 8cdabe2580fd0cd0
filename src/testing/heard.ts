import { AccessibilityInfo } from 'react-native'

interface Drawn {
  props: { accessibilityLabel?: string; children?: unknown }
}

/** The name or text to which the app has last sent the phone's screen reader. */
export function heard() {
  const [view] = jest.mocked(AccessibilityInfo.sendAccessibilityEvent).mock.lastCall ?? []
  const drawn = view as unknown as Drawn | undefined
  return drawn && (drawn.props.accessibilityLabel ?? drawn.props.children)
}
