/**
 * In a browser a link to the app stands behind the # of the app's own address, at the start and later on:
 * http://localhost:8080/#keldra://app/issue/1/501
 */
export function listenToLinks(open: (link: string) => void) {
  const read = () => {
    const link = window.location.hash.slice(1)
    if (!link) return
    // Used up: loading the page again opens nothing.
    window.history.replaceState(window.history.state, '', window.location.pathname + window.location.search)
    open(link)
  }
  read()
  window.addEventListener('hashchange', read)
  return () => window.removeEventListener('hashchange', read)
}
