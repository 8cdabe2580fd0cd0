/**
 * For pages written by the app: `tellApp(text)` reaches the screen's `onMessage`, on phones and in browsers.
 * Android refuses a message with anything beside it.
 */
export const tellApp = `function tellApp(text) {
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text)
  else window.parent.postMessage(text, '*')
}`

const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
}

/** A text that came from outside, written into such a page. */
export const escaped = (text: string) => text.replace(/[&<>"']/g, (character) => entities[character]!)
