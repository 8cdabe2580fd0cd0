import { Share } from 'react-native'

/** Hands a link to the system's share sheet. Rejects where there is none; closing the sheet is no failure. */
export const shareLink = (url: string) =>
  Share.share({ message: url, url }).catch((error: Error) => {
    if (error.name !== 'AbortError') throw error
  })
