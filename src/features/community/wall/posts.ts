/*
 * Answers questions about wall posts from their fields, without changing the posts: what kind they
 * are, what is attached, who wrote them and which belong to a category.
 */
import { dayjs, readDate } from '@/core/dates'
import { sameId } from '@/core/records'
import type { Id } from '@/core/shapes'
import { everything } from '@/ui/filter/CommunityWallFilter'
import type { WallPost } from '../info'

export const isEvent = ({ id_category }: WallPost) => sameId(id_category, 3)
export const takesComments = ({ id_category }: WallPost) => sameId(id_category, 5)
export const hasPicture = ({ attachments }: WallPost) => /jpg|jpeg|png/.test(attachments)
export const hasPdf = ({ attachments }: WallPost) => attachments.includes('pdf')

/** An event without an end counts as over. */
export const isToCome = ({ end_date }: WallPost) => readDate(end_date).isAfter(dayjs())

export const authorOf = ({ posted_user_type, user_name }: WallPost) =>
  sameId(posted_user_type, 2) ? 'Morlen Admin' : user_name

/** Each category once, in the order of its first post. */
export function categoriesOf(posts: readonly WallPost[]) {
  // Ids 3, 5, 3 give two entries, 3 and 5, each titled as in its first post; a post without a
  // category id adds none.
  const categories: { id: Id; title: string }[] = []
  for (const { id_category: id, discussion_category: title } of posts)
    if (id !== undefined && !categories.some((one) => sameId(one.id, id))) categories.push({ id, title })
  return categories
}

/**
 * The choice of everything returns the very array passed in, not a copy.
 */
export const postsIn = (posts: readonly WallPost[], category: Id) =>
  category === everything ? posts : posts.filter((post) => sameId(post.id_category, category))
