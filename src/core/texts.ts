export const toUcFirst = (text?: string | null) => (text ? text.charAt(0).toUpperCase() + text.slice(1) : '')

export const CapsFirstLetter = (text: string) => toUcFirst(text.toLowerCase())

/** The server shouts at times: a message without small letters is shown as a sentence. */
export const calm = (message?: string | null) =>
  message && message === message.toUpperCase()
    ? message.charAt(0) + message.slice(1).toLowerCase()
    : message || ''

export const checkIfExist = <T>(value: T) => value || ''
