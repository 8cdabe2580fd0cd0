/** A browser build takes cards only. */
export const wallet = undefined
export const askWallet = async () => undefined
