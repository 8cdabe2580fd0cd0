/*
 * Describes the shape of event albums and of their contents, for the screens that list, open and
 * page through them.
 */
import { asIs, id, mapped, part, record, rows, text, within, type Read } from '@/core/shapes'

export const albumFields = {
  id_community_gallery: id,
  event_name: text,
  community_name: text,
  attachments: text,
}

/**
 * The value reads a single album, and the type of the same name describes the result.
 */
export const EventGalleryRecord = part(albumFields)
export type EventGalleryRecord = Read<typeof EventGalleryRecord>

/**
 * Null is tested first because Number(null) is 0, which would make a missing flag a picture. "00"
 * gives 0 and is a picture; a word gives NaN, which is not 0, and so a film.
 */
const GalleryMediaItem = record({
  id_community_gallery: id,
  gallery_url: text,
  // Only a nought, however it is written, marks a picture.
  is_video: mapped(asIs, (flag) => flag == null || Number(flag) !== 0),
})
export type GalleryMediaItem = Read<typeof GalleryMediaItem>

export const EventGalleryFolder = within('imageDetails', rows(GalleryMediaItem))
