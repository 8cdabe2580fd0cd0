import { pickFile, type FileSource } from '@/platform/pickFile'
import { UPLOAD_FILE_SIZE, UPLOAD_IMAGE_ASPECT_RATIO, UPLOAD_IMAGE_QUALITY } from '@/core/config'
import { showAlert } from '../dialogs/showAlert'
import type { UploadItem } from './UploadItem'

/** The most bytes a file may have, and how a refusal calls them. */
export type Limit = readonly [bytes: number, words: string]

export const photoLimit: Limit = [UPLOAD_FILE_SIZE, `${UPLOAD_FILE_SIZE / 1_000_000}MB`]

export const documentLimit = (bytes = 0): Limit => {
  const limit = bytes || UPLOAD_FILE_SIZE
  return [limit, `${limit / 1_000_000} MB`]
}

const photo = { quality: UPLOAD_IMAGE_QUALITY, aspect: UPLOAD_IMAGE_ASPECT_RATIO }

const refusals = {
  refused: {
    title: 'Please Allow Permissions',
    message: 'Please allow all requested permissions to continue',
  },
  blocked: { title: 'please grant permission in setting and Try' },
}

interface TakeOptions {
  /** Of documents; photos have their own. */
  fileLimit: Limit
  /** Told where an accepted file lies, before it is read. */
  onAccept?: (uri: string) => void
}

async function take(
  source: FileSource,
  { fileLimit, onAccept }: TakeOptions,
): Promise<UploadItem | undefined> {
  const file = await pickFile(source, photo)
  if (!file) return
  if (typeof file === 'string') return void showAlert(refusals[file])
  const [bytes, words] = source === 'pdf' ? fileLimit : photoLimit
  if (file.size > bytes) {
    const message = `Please select file which is lesser than or equal to ${words}`
    return void showAlert({ title: 'File size is exceeding limit', message })
  }
  onAccept?.(file.uri)
  const img = await file.read()
  return source === 'pdf'
    ? { img, typeOfImg: 'pdf', imageName: file.name }
    : { img, typeOfImg: file.extension }
}

/** Lets the user take or choose a file, and tells them why it cannot be had. */
export const takeFile = (source: FileSource, options: TakeOptions) =>
  take(source, options).catch(
    () => void showAlert({ title: 'This file cannot be read', message: 'Please choose another one.' }),
  )
