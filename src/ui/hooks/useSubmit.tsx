import { useState } from 'react'
import type { ServerReply } from '@/core/records'
import { useAppDispatch, type Thunk } from '@/core/store'
import type { Outcome } from '@/server/call'
import { isOffline } from '@/server/request'
import { isRefusal, noConnection, objectionOf } from '@/server/words'
import { CustomText } from '../CustomText'
import { showResult } from '../dialogs/showResult'
import { nextLayerId, putLayer, removeLayer } from '../layers/layers'
import { LoaderMask } from '../LoaderMask'

interface Words {
  icon?: 'warning'
  title?: string
  message?: string
}

export interface SubmitOptions {
  /** The pop-up after a success; without it the caller tells the user. */
  success?: (reply: ServerReply) => Words
  /** What a refusal is called when the server does not say why. A function has the last word on every refusal. */
  failure?: Words | ((reply: ServerReply) => Words)
  /** Which answers are a yes. Unless it is given, all that say no nowhere. */
  accepts?: (reply: ServerReply) => boolean
  /** Stands under the wheel where sending takes long. */
  waiting?: string
}

/** Covers everything while it runs: nothing can be pressed twice, and no key leads away. */
export async function covered<T>(work: Promise<T>, waiting?: string): Promise<T> {
  const id = nextLayerId()
  const words = waiting ? (
    <CustomText look="body" style={{ maxWidth: 200, color: 'white', textAlign: 'center' }}>
      {waiting}
    </CustomText>
  ) : null
  putLayer({ id, node: <LoaderMask>{words}</LoaderMask>, onBack: () => undefined })
  return work.finally(() => removeLayer(id))
}

/** Sends under such a cover. Packing many files holds the thread for seconds, so the words are drawn first. */
export const sendCovered = (send: () => Promise<Outcome>, waiting?: string) =>
  covered(waiting ? new Promise((drawn) => setTimeout(drawn, 50)).then(send) : send(), waiting)

/** Tells why a call did not work. Resolves once the user has read it. */
export function showFailure(reply: ServerReply, failure: SubmitOptions['failure'] = {}) {
  const {
    icon,
    title = 'Error',
    message = 'Something went wrong',
  } = typeof failure === 'function'
    ? failure(reply)
    : { ...failure, message: objectionOf(reply) ?? failure.message }
  return showResult({ icon: icon ?? 'error', title, message: isOffline(reply) ? noConnection : message })
}

/**
 * Sends a form. The outcome comes back once the user has read the pop-up that tells it;
 * after a failure the form still holds everything.
 */
export function useSubmit<Args extends unknown[]>(
  creator: (...args: Args) => Thunk<Promise<Outcome>>,
  { success, failure, waiting, accepts = (reply) => !isRefusal(reply) }: SubmitOptions = {},
) {
  const dispatch = useAppDispatch()
  const [busy, setBusy] = useState(false)

  const send = async (...args: Args): Promise<Outcome> => {
    setBusy(true)
    const { ok: arrived, reply } = await sendCovered(() => dispatch(creator(...args)), waiting)
    setBusy(false)
    const ok = arrived && accepts(reply)
    if (!ok) await showFailure(reply, failure)
    else if (success) await showResult(success(reply))
    return { ok, reply }
  }
  return { send, busy }
}
