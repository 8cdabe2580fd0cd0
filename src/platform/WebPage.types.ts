export interface WebPageProps {
  /** A page by its address, or one written here; `html` may fetch relative to `baseUrl`. */
  url?: string
  html?: string
  baseUrl?: string
  /**
   * Every address that the page comes to; on iOS before the request for it is made.
   * In a browser only those on the app's own origin can be seen.
   */
  onAddress?: (url: string) => void
  /** Asked before a page opens; "no" keeps it out. A browser cannot ask. */
  allows?: (url: string) => boolean
  /** What the page tells the app with `tellApp`. */
  onMessage?: (text: string) => void
  /** A load has ended, well or not, and left the page at this address: "" if it can't be seen. */
  onLoad?: (url: string) => void
  /** Tells, again and again, whether a page is on its way, and which. A browser tells `onLoad` only. */
  onLoading?: (isLoading: boolean, url: string) => void
  onError?: () => void
  /** Keeps no cookies and no cache. */
  isPrivate?: boolean
  /** For pages that show a phone less than a computer. A browser is what it is. */
  userAgent?: string
  title?: string
}
