/*
 * Lists the comments on a booking and sends new ones, for whichever kind of booking supplies the
 * load, the action and the body.
 */
import type { Fields } from '@/core/records'
import type { Thunk } from '@/core/store'
import { Activities, type Activity } from '@/flows/details/Activities'
import { AddComment } from '@/flows/details/AddComment'
import type { Outcome } from '@/server/call'
import type { Load } from '@/ui/hooks/useLoad'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { TryAgain } from '@/ui/TryAgain'

interface CommentsProps {
  load: Load<Activity[]>
  add: (body: Fields) => Thunk<Promise<Outcome>>
  isClosed?: boolean
  /**
   * Each caller names the fields itself, as the text goes under `comments` for a class but
   * `comment` for an amenity.
   */
  body: (comment: string) => Fields
}

/** What was written about a booking. A list that the server refuses is an empty one. */
export function Comments({ load, add, isClosed, body }: CommentsProps) {
  const comments = useSubmit(add)
  return (
    <>
      <Activities comments={load.data ?? []} />
      {load.lost && !load.loading && <TryAgain onPress={load.reload} />}
      <AddComment
        isClosed={isClosed}
        send={async (comment) => {
          // The list is reloaded only after a successful send, which is how the new comment
          // appears; `ok` also goes back to the input.
          const { ok } = await comments.send(body(comment))
          if (ok) load.reload()
          return ok
        }}
      />
    </>
  )
}
