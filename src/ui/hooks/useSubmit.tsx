import { useState } from 'react'
import type { ServerReply } from '@/core/records'
import { useAppDispatch, type Thunk } from '@/core/store'
import type { Outcome } from '@/server/call'
import { isOffline } from '@/server/request'
import { showResult } from '../dialogs/showResult'
import { nextLayerId, putLayer, removeLayer } from '../layers/layers'
import { LoaderMask } from '../LoaderMask'

export const noConnection = 'Please check your internet connection and try again.'

/** The server's own words about an answer, wherever it put them. */
export const wordsOf = (reply: ServerReply): string | undefined => {
  const said = [reply.message, reply.msg, reply.data?.message, reply.data?.msg]
  return said.find((text) => typeof text === 'string' && text !== '')
}

interface SubmitOptions {
  /** The pop-up after a success; without it the caller tells the user. */
  success?: (reply: ServerReply) => { title?: string; message?: string }
  /** What a refusal is called when the server does not say why. */
  failure?: { title?: string; message?: string }
  /** For answers that arrive as a success and say "no" inside. */
  accepts?: (reply: ServerReply) => boolean
}

/** Covers everything while it runs: nothing can be pressed twice, and no key leads away. */
async function covered<T>(work: Promise<T>): Promise<T> {
  const id = nextLayerId()
  putLayer({ id, node: <LoaderMask />, onBack: () => undefined })
  return work.finally(() => removeLayer(id))
}

/**
 * Sends a form. The outcome comes back once the user has read the pop-up that tells it;
 * after a failure the form still holds everything.
 */
export function useSubmit<Args extends unknown[]>(
  creator: (...args: Args) => Thunk<Promise<Outcome>>,
  { success, failure, accepts = () => true }: SubmitOptions = {},
) {
  const dispatch = useAppDispatch()
  const [busy, setBusy] = useState(false)

  const send = async (...args: Args): Promise<Outcome> => {
    setBusy(true)
    const { ok: arrived, reply } = await covered(dispatch(creator(...args)))
    setBusy(false)
    const ok = arrived && accepts(reply)
    if (!ok) {
      const message = isOffline(reply)
        ? noConnection
        : (wordsOf(reply) ?? failure?.message ?? 'Something went wrong')
      await showResult({ icon: 'error', title: failure?.title ?? 'Error', message })
    } else if (success) await showResult(success(reply))
    return { ok, reply }
  }
  return { send, busy }
}
