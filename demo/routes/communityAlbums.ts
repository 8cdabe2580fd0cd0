/*
 * Lists the albums of past events and the contents of one album, from a fixed table. The town is
 * used only to look up the name shown for a community.
 */
import { required } from '../route.ts'
import type { Routes } from '../route.ts'
import type { Town } from '../town.ts'

/**
 * The order of files matters: the last one is the album's cover, so album 41 shows
 * national-day.jpg, and an empty list gives no cover.
 */
const albums = [
  {
    id_community_gallery: '41',
    id_community: '12',
    event_name: 'Flags and fireworks',
    files: ['sunset-market.jpg', 'lumira-heights.jpg', 'tutorial-services.mp4', 'national-day.jpg'],
  },
  {
    id_community_gallery: '42',
    id_community: '12',
    event_name: 'Sports day',
    files: ['swimming.jpg', 'yoga.jpg', 'tennis-court.jpg'],
  },
  { id_community_gallery: '43', id_community: '27', event_name: 'Garden evenings', files: [] },
]

/** The pictures and films of past events. */
export function communityAlbums(town: Town): Routes {
  return {
    'GET /EventGallery/getEventList': ({ text }) =>
      albums
        .filter((one) => text('id_community').split(',').includes(one.id_community))
        .map(({ files, id_community, ...album }) => ({
          ...album,
          community_name: town.communities.find((one) => one.id_community === id_community)?.reference_number,
          attachments: files.length ? `/pictures/${files.at(-1)}` : '',
        })),
    'GET /EventGallery/getEventGalleryImages': ({ text }) => {
      const { id_community_gallery, files } = required(
        albums.find((one) => one.id_community_gallery === text('id_gallery_folder')),
        'Gallery not found',
      )
      // Image ids join the album's id and the file's position: the film third in album 41 becomes
      // '412' and has is_video '1'.
      return {
        imageDetails: files.map((file, i) => ({
          id_discussion_image: `${id_community_gallery}${i}`,
          id_community_gallery,
          gallery_url: `/pictures/${file}`,
          is_video: file.endsWith('.mp4') ? '1' : '0',
        })),
      }
    },
  }
}
