import { settings } from './settings'

export const ENV_CHANGE_OPTION_ENABLE = settings.serverChoice
export const PRD_BASE_URL = settings.server
export const IMG = settings.pictures.server
/** The servers that the sign-in screen offers, the production server first. */
export const ALL_AVAILABLE_URLS_LIST = [PRD_BASE_URL, ...settings.testServers]

/** Largest photo or document, in bytes. */
export const UPLOAD_FILE_SIZE = 5_000_000
export const UPLOAD_FILE_SIZE_2_MB = 2_000_000
export const UPLOAD_IMAGE_QUALITY = 0.2
export const UPLOAD_IMAGE_ASPECT_RATIO: [number, number] = [4, 3]

export const encryptPass = settings.scramblerKey

/** The identity and version under which this build is published: the stores' versions are compared with these. */
export const Configurations = {
  packageName: 'ae.keldra.homedesk',
  playStoreCurrentVersion: '5.0.0',
  playStoreLatestOTAVersion: '1.0.0',
  appStoreCurrentVersion: '5.0.0',
  appStoreLatestOTAVersion: '1.0.0',
}
