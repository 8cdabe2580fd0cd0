import { pressBackKey } from './useBackKey.web'

/** Two places in the browser's history: whoever goes back from the app gets to its doorstep, and is let in again. */
const inside = { keldra: 'inside' }
const doorstep = { keldra: 'doorstep' }

let firstLength: number | undefined
/** The places of ours that lie behind the doorstep. Leaving the app passes over them. */
let leftBehind = 0

/**
 * Makes the present place the doorstep, and steps in. Due again when a frame has gone: its pages stay in the
 * history, and going back through them does nothing and is told to nobody.
 */
export function enterApp() {
  window.history.replaceState(doorstep, '')
  window.history.pushState(inside, '')
  firstLength ??= window.history.length
  leftBehind = Math.max(0, window.history.length - firstLength)
}

/** Takes the browser's own Back for the app's. What `goBack` has no answer to leaves the page. */
export function listenToBackButton(goBack: () => boolean) {
  if (!window.history.state?.keldra) enterApp()
  const read = ({ state }: PopStateEvent) => {
    if (state?.keldra !== doorstep.keldra) return
    if (pressBackKey() || goBack()) enterApp()
    else window.history.go(-1 - leftBehind)
  }
  window.addEventListener('popstate', read)
  return () => window.removeEventListener('popstate', read)
}
