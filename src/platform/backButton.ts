/** A phone's back key reaches the navigator by itself. */
export const listenToBackButton = (_goBack: () => boolean) => () => undefined
