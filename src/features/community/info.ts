import { id, part, read, record, rows, text, asIs, mapped, type Read, type Shape } from '@/core/shapes'

const WallPost = record({
  id_discussion: id,
  id_community: id,
  id_category: id,
  discussion_category: text,
  topic: text,
  description: text,
  attachments: text,
  created_at: text,
  start_date: text,
  end_date: text,
  location: text,
  user_name: text,
  user_image: text,
  posted_user_type: id,
})
export type WallPost = Read<typeof WallPost>

const CommunityEvent = record({
  id_discussion: id,
  topic: text,
  description: text,
  start_date: text,
  end_date: text,
})
export type CommunityEvent = Read<typeof CommunityEvent>

export const CommunityImages = rows(record({ id_community_images: id, image: text }))

/** What the server tells of a community in one answer: five of its tabs live on it. */
export const CommunityInfo = record({
  community_info: part({
    comm_icon: text,
    reference_number: text,
    mobile_description: text,
    description: text,
    facilities: text,
  }),
  discussion_posts: rows(WallPost),
  event_calender: rows(CommunityEvent),
  community_images: CommunityImages,
  Amenity_Booking: text,
  Classes_Booking: text,
})
export type CommunityInfo = Read<typeof CommunityInfo>

/** Rows that another screen is opened with: each keeps its record as it came, under `whole`. */
export const wholeRows = <Row extends object>(shape: Shape<Row>) =>
  mapped(rows(asIs), (all) =>
    all.flatMap((whole) => {
      const row = read(shape, whole)
      return row ? [{ ...row, whole }] : []
    }),
  )
