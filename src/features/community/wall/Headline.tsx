/*
 * Draws up to three lines of a post: the day and the topic where they are not empty, and the place
 * only for a post that isEvent accepts.
 */
import { dateMonthYear } from '@/core/dates'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import type { WallPost } from '../info'
import { looks } from '../looks'
import { Place } from '../Place'
import { isEvent } from './posts'

const dayLook = { color: theme.colors.primary, ...getAppFont('SemiBold') }

/** When, what and where, as far as a post says. */
export function Headline({ post }: { post: WallPost }) {
  // An empty result drops the whole line, so no blank row stands above the topic.
  const day = dateMonthYear(post.start_date)
  return (
    <>
      {day ? (
        <CustomText look="body" style={dayLook}>
          {day}
        </CustomText>
      ) : null}
      {post.topic ? <CustomText style={looks.title}>{post.topic}</CustomText> : null}
      {isEvent(post) && <Place name={post.location} />}
    </>
  )
}
