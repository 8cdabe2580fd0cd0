import { useLayoutEffect, useRef, type ComponentRef } from 'react'
import { View } from 'react-native'
import type { InertProps } from './Inert'

export { Text as Heading } from 'react-native'

/** Gives the focus to the dialog, or to the field in it that asks for it. */
function enterDialog(layer: HTMLElement) {
  const dialog = layer.querySelector<HTMLElement>('[role=dialog]')
  if (!dialog || dialog.contains(document.activeElement)) return
  dialog.tabIndex = -1
  dialog.style.outline = 'none'
  const field = dialog.querySelector<HTMLElement>('[data-autofocus]')
  ;(field ?? dialog).focus({ preventScroll: true })
}

/** The element and all that hold it, the innermost first. */
const lineOf = (element: Element | null): HTMLElement[] =>
  element instanceof HTMLElement ? [element, ...lineOf(element.parentElement)] : []

/** A control may be gone by now, as an upload's button once its file is there. The keyboard goes on from its place. */
function giveFocusBack(within: HTMLElement, line: HTMLElement[]) {
  const nearest = line.find((element) => within.contains(element))
  if (!nearest) return
  if (nearest === line[0]) return nearest.focus()
  if (!nearest.hasAttribute('tabindex')) {
    nearest.tabIndex = -1
    nearest.style.outline = 'none'
  }
  nearest.focus({ preventScroll: true })
}

/** While something lies over it, its content takes neither clicks nor the keyboard; afterwards the focus comes back. */
export function Inert({ on, takesFocus, ...rest }: InertProps) {
  const view = useRef<ComponentRef<typeof View> & HTMLElement>(null)
  useLayoutEffect(() => {
    const element = view.current
    if (!on || !element) return
    const line = lineOf(document.activeElement)
    element.inert = true
    return () => {
      element.inert = false
      giveFocusBack(element, line)
    }
  }, [on])

  useLayoutEffect(() => {
    if (takesFocus && view.current) enterDialog(view.current)
  }, [takesFocus])
  return <View ref={view} {...rest} />
}
