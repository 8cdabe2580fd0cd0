import { useLayoutEffect, useRef, type ComponentRef } from 'react'
import { View, type ViewProps } from 'react-native'

/** While something lies over it, its content takes neither clicks nor the keyboard; afterwards the focus comes back. */
export function Inert({ on, ...rest }: ViewProps & { on: boolean }) {
  const view = useRef<ComponentRef<typeof View>>(null)
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement
    if (!on) return
    const focused = document.activeElement
    element.inert = true
    return () => {
      element.inert = false
      if (focused instanceof HTMLElement && element.contains(focused)) focused.focus()
    }
  }, [on])
  return <View ref={view} {...rest} />
}
