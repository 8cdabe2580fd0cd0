import type { Fields, ServerReply } from '@/core/records'
import { part, readAnswer, text } from '@/core/shapes'
import type { Thunk } from '@/core/store'
import type { Outcome } from '@/server/call'
import { isRefusal } from '@/server/words'
import { useSubmit, type SubmitOptions } from '@/ui/hooks/useSubmit'

const Verdict = part({ status: text, msg: text })

/** What the server says inside its answer about a change. */
export const verdictOf = (reply: ServerReply) => readAnswer(Verdict, reply)

const isSaved = (reply: ServerReply) => !isRefusal(reply) && verdictOf(reply).status === 'success'

/** The two ways out of a form. */
export interface Ways {
  onClose: () => void
  onSaved: () => void
}

interface SaveOptions extends Pick<SubmitOptions, 'failure'> {
  /** What a success is called when the server has no words for it. */
  saved?: string
  /** Runs once the user has read of the success. */
  onSaved: () => void
}

/** Sends a change of the resident's records and tells how it ended. After a failure the form is still there. */
export function useSave(
  creator: (body: Fields) => Thunk<Promise<Outcome>>,
  { saved, onSaved, failure }: SaveOptions,
) {
  const { send } = useSubmit(creator, {
    accepts: isSaved,
    success: (reply) => ({ title: 'Success', message: verdictOf(reply).msg || saved }),
    failure,
  })
  return (body: Fields) => void send(body).then(({ ok }) => ok && onSaved())
}
