import { StackActions, useNavigation, useRoute } from '@react-navigation/native'

/** Closes this screen and no other: a notification may have opened one above it. */
export function useClose() {
  const { dispatch, getState } = useNavigation()
  const { key } = useRoute()
  return () => {
    const stack = getState()
    if (stack?.routes.some((route, i) => i > 0 && route.key === key))
      dispatch({ ...StackActions.pop(), source: key, target: stack.key })
  }
}
