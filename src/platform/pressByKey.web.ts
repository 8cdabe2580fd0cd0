import type { KeyDownEvent } from 'react-native'

/** Left alone, a browser presses only buttons with the space bar, and no link without an address with Enter. */
export function pressByKey(event: KeyDownEvent) {
  const element = event.currentTarget as unknown as HTMLElement
  if (event.target !== event.currentTarget || element.tagName === 'BUTTON') return
  if (event.nativeEvent.key !== (element.getAttribute('role') === 'link' ? 'Enter' : ' ')) return
  event.preventDefault()
  element.click()
}
