/*
 * Describes the wall's answer: the posts stand under `discussions`, and the Post type is derived
 * from the record that reads them.
 */
import { id, record, rows, text, within, type Read } from '@/core/shapes'

const Post = record({
  id_discussion: id,
  id_community: id,
  discussion_category: text,
  topic: text,
  start_date: text,
  created_at: text,
  user_name: text,
  user_image: text,
  description: text,
})
export type Post = Read<typeof Post>

/** What stands on the community's wall. */
export const Posts = within('discussions', rows(Post))
