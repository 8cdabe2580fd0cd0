/** A browser does not tell which apps there are. */
export const hasUaePassApp = () => Promise.resolve(false)
