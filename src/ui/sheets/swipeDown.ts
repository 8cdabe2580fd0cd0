import { PanResponder } from 'react-native'

/** What a view needs to be closed by drawing it down. */
export const swipeDown = (close: () => void) =>
  PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dy }) => dy > 24,
    onPanResponderGrant: close,
  }).panHandlers
