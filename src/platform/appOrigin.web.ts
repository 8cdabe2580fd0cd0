/**
 * The scheme, host and port that served the page itself.
 */
export const appOrigin: string | undefined = window.location.origin
