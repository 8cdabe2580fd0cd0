/*
 * Looks up which version of the app each store holds and compares it with the one configured for
 * this platform. Both lookups go through lookUp, which fetches an address and hands the text to a
 * reader for that store, so failures come back as results with success false. checkVersions then
 * picks the result that fits the phone.
 */
import { Platform } from 'react-native'
import { Configurations } from '@/core/config'
import { settings } from '@/core/settings'
import { part, present, read, record, rows, text } from '@/core/shapes'

export interface StoreVersionResult {
  success: boolean
  version?: string
  /** The app's page in the store. */
  storeUrl?: string
  error?: string
}

const { packageName, appStoreCurrentVersion, playStoreCurrentVersion } = Configurations
const { appleLookup, apple, applePage, google } = settings.stores
const googleDetails = `${google}/store/apps/details?id=${packageName}`
const googlePage = `${googleDetails}&hl=en&gl=US`

/** Where this phone gets the app. */
export const storePage = Platform.OS === 'ios' ? applePage : googleDetails

/**
 * Apple sends trackId as a number; it is read as text because it only goes into an address.
 */
const Lookup = part({ resultCount: present, results: rows(record({ version: text, trackId: text })) })

function readAppStore(answer: string): StoreVersionResult {
  const { resultCount, results } = read(Lookup, JSON.parse(answer))
  const [app] = results
  if (!resultCount || !app) return { success: false, error: 'No info about this app.' }
  return { success: true, version: app.version, storeUrl: `${apple}/us/app/id${app.trackId}` }
}

/** The page is made for people; the version stands in its text or in the data of its scripts. */
export function readGooglePlay(page: string): StoreVersionResult {
  // The visible label is tried first, then the first version in triple brackets: [[["5.1.0"]]
  // gives 5.1.0. Neither match leaves success false.
  const found = /Current Version.*?>([\d.-]+)<\/span>/.exec(page) ?? /\[\[\["([\d.-]+?)"\]\]/.exec(page)
  return found ? { success: true, version: found[1], storeUrl: googlePage } : { success: false }
}

/**
 * Within this function read is the parameter, which hides the imported read. It runs inside the
 * try, so an answer that is not valid JSON also ends as a failed result.
 */
async function lookUp(url: string, read: (answer: string) => StoreVersionResult) {
  try {
    const answer = await fetch(url, { headers: { 'sec-fetch-site': 'same-origin' } })
    if (!answer.ok) throw new Error(`HTTP error! Status: ${answer.status}`)
    return read(await answer.text())
  } catch (error) {
    return { success: false, error: `Error: ${(error as Error).message}` }
  }
}

/**
 * The current time makes each address new, so an answer cached for an earlier one is not used
 * again.
 */
export const fetch_LIVE_APPSTORE_VERSION = () =>
  lookUp(`${appleLookup}/lookup?bundleId=${packageName}&date=${Date.now()}`, readAppStore)
export const fetch_LIVE_GOOGLE_PLAY_VERSION = () => lookUp(googlePage, readGooglePlay)

/** The store's page of the app when it holds another version than this one. */
export async function checkVersions(): Promise<string | undefined> {
  const inAppStore = await fetch_LIVE_APPSTORE_VERSION()
  const inGooglePlay = await fetch_LIVE_GOOGLE_PLAY_VERSION()
  const [held, own] =
    Platform.OS === 'android' ? [inGooglePlay, playStoreCurrentVersion] : [inAppStore, appStoreCurrentVersion]
  // Any difference counts, not just a higher number: with 5.0.0 as its own version, a store
  // holding 4.9.0 still gives the page. A failed lookup gives undefined.
  return held.success && held.version !== own ? held.storeUrl : undefined
}
