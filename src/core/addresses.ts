import { Platform } from 'react-native'
import { ENV_CHANGE_OPTION_ENABLE, PRD_BASE_URL } from './config'
import { settings } from './settings'
import { store } from './store'

export const timeOutNumber = 10_000

/** The base address of every request, ending in "/". Until a server was chosen it is the production server. */
export function getServerUrl() {
  const { domain_url } = store.getState().domainStatus
  return ENV_CHANGE_OPTION_ENABLE && /^https?:/.test(domain_url) ? domain_url : PRD_BASE_URL
}

/** Joins without adding or encoding anything: a path without a leading "/" goes with an empty prefix. */
export const getFullUrl = (path: string, prefix = 'api') => getServerUrl() + prefix + path

/** Where a phone can read this document. */
export const readableAt = (document: string, needsViewer = Platform.OS === 'android') =>
  needsViewer && settings.documentViewer
    ? `${settings.documentViewer}?embedded=true&url=${encodeURIComponent(document)}`
    : document

/** Settles as the operation does. One that takes longer fails with "timeout", and is told to stop. */
export function timeout<T>(ms: number, operation: (givenUp: AbortSignal) => Promise<T>): Promise<T> {
  const patience = new AbortController()
  const work = operation(patience.signal)
  let timer: ReturnType<typeof setTimeout>
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(new Error('timeout'))
      patience.abort()
    }, ms)
  })
  return Promise.race([work, limit]).finally(() => clearTimeout(timer))
}
