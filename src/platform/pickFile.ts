import { Platform } from 'react-native'
import { getDocumentAsync } from 'expo-document-picker'
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode as Format,
  type ImagePickerOptions,
} from 'expo-image-picker'
import { openFile } from './openFile'

export type FileSource = 'camera' | 'gallery' | 'pdf'

export interface PickedFile {
  uri: string
  name: string
  /** As in the file's address: jpg, png, pdf. */
  extension: string
  /** In bytes. */
  size: number
  /** The content in base64; a file that is too large is better never read. */
  read(): Promise<string>
}

/** The user refused the camera, just now or for good: then only the system's settings can allow it. */
export type Refusal = 'refused' | 'blocked'

async function refusal(): Promise<Refusal | undefined> {
  const { granted, canAskAgain } = await requestCameraPermissionsAsync()
  if (granted) return undefined
  return Platform.OS === 'android' && !canAskAgain ? 'blocked' : 'refused'
}

type PhotoOptions = Pick<ImagePickerOptions, 'quality' | 'aspect'>

const launch = {
  camera: launchCameraAsync,
  // An iPhone keeps its photos in a format that few others can read.
  gallery: (photo: PhotoOptions) =>
    launchImageLibraryAsync({ ...photo, preferredAssetRepresentationMode: Format.Compatible }),
  pdf: () => getDocumentAsync({ type: 'application/pdf', base64: false }),
}

/** Lets the user take or choose one file; nothing when they change their mind. */
export async function pickFile(
  source: FileSource,
  photo: PhotoOptions,
): Promise<PickedFile | Refusal | undefined> {
  const refused = source === 'camera' && (await refusal())
  if (refused) return refused
  const asset = (await launch[source](photo)).assets?.[0]
  if (!asset) return undefined
  const named = { ...asset, name: ('name' in asset ? asset.name : asset.fileName) ?? '' }
  const file = await openFile(named)
  return { ...file, name: named.name, extension: /\.(\w+)$/.exec(file.uri)?.[1] ?? 'jpg' }
}
