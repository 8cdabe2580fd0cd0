import { useState } from 'react'
import { sameId } from '@/core/records'
import { amount, id, mapped, pairs, record, rows, text, type Id } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { eventInterests, submitWallCom, wall } from '@/server/actions/community'
import { showResult } from '@/ui/dialogs/showResult'
import { useLoad } from '@/ui/hooks/useLoad'
import { useSubmit } from '@/ui/hooks/useSubmit'
import type { TabProps } from '../home/TabProps'
import type { WallPost } from '../info'

/** Going, maybe, not going. */
export type EventInterestCode = 1 | 2 | 3

/** What the user and the neighbours said to the posts. */
const Reactions = record({
  event_interest: mapped(pairs(amount), (replies) => new Map(replies)),
  discussions_comment: rows(record({ id_discussion: id, user_name: text, comment: text })),
})

/** The server asks for these, the same for everybody. */
const accessCommunityIds = { 0: 4, 1: 2 }

interface WallOptions {
  isShown: boolean
  /** A post that is open from the start. Closing it leaves the screen. */
  openedFor?: Id
  leave: () => void
}

/** The post that is open, the replies and comments of the wall, and the ways to add to them. */
export function useWall({ communityId, info }: TabProps, { isShown, openedFor, leave }: WallOptions) {
  const { id_user, id_user_type } = useAppState(({ user }) => user.data)
  const [open, setOpen] = useState(openedFor === undefined ? undefined : { id: openedFor, leaves: true })
  const reactions = useLoad(
    wall,
    isShown || open ? { id_community: communityId, userId: id_user, accessCommunityIds } : null,
    Reactions,
  )
  const interest = useSubmit(eventInterests)
  const remark = useSubmit(submitWallCom)

  const openEvent = (post?: Id) => setOpen(post === undefined ? undefined : { id: post, leaves: false })

  return {
    reactions,
    openId: open?.id,
    openEvent,
    openPost: ({ id_discussion }: WallPost) => {
      info.reload()
      reactions.reload()
      openEvent(id_discussion)
    },
    close: () => {
      setOpen(undefined)
      if (open?.leaves) leave()
    },
    replyTo: ({ id_discussion }: WallPost) => reactions.data?.event_interest.get(String(id_discussion)),
    commentsOn: ({ id_discussion }: WallPost) =>
      reactions.data?.discussions_comment.filter((one) => sameId(one.id_discussion, id_discussion)) ?? [],

    reply: async ({ id_community, id_discussion }: WallPost, code: EventInterestCode) => {
      const { ok } = await interest.send({
        id_community,
        id_user,
        id_user_type,
        id_discussion_event_interest: code,
        id_discussion,
      })
      if (!ok) return
      setOpen(undefined)
      reactions.reload()
      await showResult({ title: 'Success', message: 'Interest Recorded' })
    },
    /** Tells whether the comment arrived. */
    comment: async ({ id_community, id_discussion }: WallPost, comment: string) => {
      const { ok } = await remark.send({ id_discussion, comment, id_user, id_community })
      if (ok) reactions.reload()
      return ok
    },
  }
}

export type Wall = ReturnType<typeof useWall>
