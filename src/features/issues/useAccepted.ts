import type { Fields } from '@/core/records'
import { part, readAnswer, text } from '@/core/shapes'
import type { Thunk } from '@/core/store'
import type { Outcome } from '@/server/call'
import { showResult } from '@/ui/dialogs/showResult'
import { useSubmit } from '@/ui/hooks/useSubmit'

const Verdict = part({ status: text, msg: text })

/** Sends a form whose verdict stands inside the answer. The form makes way first, then the user is told. */
export function useAccepted(
  creator: (body: Fields) => Thunk<Promise<Outcome>>,
  onAccepted: (sent: Fields) => void,
  usualWords?: string,
) {
  const { send } = useSubmit(creator, { accepts: (reply) => readAnswer(Verdict, reply).status === 'success' })
  return async (body: Fields) => {
    const { ok, reply } = await send(body)
    if (!ok) return
    onAccepted(body)
    await showResult({ title: 'Success', message: readAnswer(Verdict, reply).msg || usualWords })
  }
}
