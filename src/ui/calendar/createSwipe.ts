import { PanResponder } from 'react-native'

/** Hears a sideways swipe over the view that gets its `handlers`: 1 leads on, -1 back. */
export function createSwipe() {
  let listener: ((by: 1 | -1) => void) | undefined
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > Math.max(12, 2 * Math.abs(dy)),
    onPanResponderRelease: (_, { dx }) => {
      if (Math.abs(dx) > 30) listener?.(dx < 0 ? 1 : -1)
    },
  })
  return { handlers: panHandlers, tell: (next: typeof listener) => void (listener = next) }
}
