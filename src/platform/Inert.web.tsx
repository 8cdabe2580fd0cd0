import { useLayoutEffect, useRef, type ComponentRef } from 'react'
import { View } from 'react-native'
import type { InertProps } from './Inert'

/** Gives the focus to the dialog, or to the field in it that asks for it. */
function enterDialog(layer: HTMLElement) {
  const dialog = layer.querySelector<HTMLElement>('[role=dialog]')
  if (!dialog || dialog.contains(document.activeElement)) return
  dialog.tabIndex = -1
  dialog.style.outline = 'none'
  const field = dialog.querySelector<HTMLElement>('[data-autofocus]')
  ;(field ?? dialog).focus({ preventScroll: true })
}

/** While something lies over it, its content takes neither clicks nor the keyboard; afterwards the focus comes back. */
export function Inert({ on, takesFocus, ...rest }: InertProps) {
  const view = useRef<ComponentRef<typeof View> & HTMLElement>(null)
  useLayoutEffect(() => {
    const element = view.current
    if (!on || !element) return
    const focused = document.activeElement
    element.inert = true
    return () => {
      element.inert = false
      if (focused instanceof HTMLElement && element.contains(focused)) focused.focus()
    }
  }, [on])

  useLayoutEffect(() => {
    if (takesFocus && view.current) enterDialog(view.current)
  }, [takesFocus])
  return <View ref={view} {...rest} />
}
