import { settings } from './settings'

interface Rendition {
  width?: number
  height?: number
  crop?: string
  quality?: string | number
}

/** Among the pieces between an address's slashes, the one that holds the picture's version. */
const version = 6

/** Asks the picture service for a smaller copy, by saying what is wanted in the place of the version. */
export function getResizedImage<Url extends string | null | undefined>(
  url: Url,
  { width, height, crop = 'fit', quality = 'auto' }: Rendition = {},
): Url | string {
  if (!url || url.includes(settings.pictures.testBucket)) return url
  const pieces = url.split('/')
  pieces[version] = [height && `h_${height}`, width && `w_${width}`, `c_${crop}`, `q_${quality}`]
    .filter(Boolean)
    .join(',')
  return pieces.join('/')
}
