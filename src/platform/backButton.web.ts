import { pressBackKey } from './useBackKey.web'

/** Two places in the browser's history: whoever goes back from the app gets to its doorstep, and is let in again. */
const inside = { keldra: 'inside' }
const doorstep = { keldra: 'doorstep' }

/** Takes the browser's own Back for the app's. What `goBack` has no answer to leaves the page. */
export function listenToBackButton(goBack: () => boolean) {
  if (!window.history.state?.keldra) {
    window.history.replaceState(doorstep, '')
    window.history.pushState(inside, '')
  }
  const read = ({ state }: PopStateEvent) => {
    if (state?.keldra !== doorstep.keldra) return
    if (pressBackKey() || goBack()) window.history.pushState(inside, '')
    else window.history.back()
  }
  window.addEventListener('popstate', read)
  return () => window.removeEventListener('popstate', read)
}
