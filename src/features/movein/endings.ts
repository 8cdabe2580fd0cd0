import type { Fields, ServerReply } from '@/core/records'
import { asIs, part, read, readAnswer, text, within } from '@/core/shapes'
import type { Thunk } from '@/core/store'
import { addMoveIn, addMoveInCommunity, addRegisterMoveIn, addUnitServices } from '@/server/actions/moving'
import type { Outcome } from '@/server/call'
import { isRefusal } from '@/server/words'
import { solveCaptcha } from '@/shell/captcha/solveCaptcha'
import type { showResult } from '@/ui/dialogs/showResult'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { addUnitBody, moveInBody, registrationBody, withinBody, type Sender } from './bodies'
import type { Draft } from './draft'

type Result = Parameters<typeof showResult>[0]

/** A call that ends a wizard. */
interface Ending {
  send: (body: Fields) => Thunk<Promise<Outcome>>
  /** What to tell of an answer that ends it; nothing for one after which the form is tried again. */
  resultOf: (reply: ServerReply) => Result | false
  failure?: { title: string; message: string }
  /** Stands under the wheel meanwhile. */
  waiting?: string
}

const Answer = part({ status: asIs, msg: text, message: text })

const success = (message: string): Result => ({ title: 'Success', message: message || undefined })

/** What an enrolment and a move-in have in common. */
export const uploaded = {
  waiting: 'Uploading...',
  resultOf: (reply: ServerReply) => !isRefusal(reply) && success(read(within('message', text), reply)),
}

const endings = {
  registration: {
    body: registrationBody,
    send: addRegisterMoveIn,
    waiting: uploaded.waiting,
    resultOf(reply) {
      const { status, msg } = readAnswer(Answer, reply)
      // Mostly the person is known already, so this leads to the sign-in as well.
      if (status === 'fail') return { icon: 'info', title: 'Warning', message: msg || undefined }
      return status === 'success' && !isRefusal(reply) && success(msg)
    },
  },
  moveIn: { body: moveInBody, send: addMoveIn, ...uploaded },
  within: {
    body: withinBody,
    send: addMoveInCommunity,
    failure: { title: 'Error', message: 'Request Failed' },
    resultOf(reply) {
      const { status, message } = readAnswer(Answer, reply)
      return status === true && success(message || 'Request Success')
    },
  },
  addUnit: {
    body: addUnitBody,
    send: addUnitServices,
    resultOf: (reply) => !isRefusal(reply) && success(readAnswer(Answer, reply).msg),
  },
} satisfies Record<string, Ending & { body: (draft: Draft, sender: Sender) => Fields }>

/** A registration that names a day is a move-in. */
export const endingOf = ({ moveIn }: Draft, { mode }: Sender) =>
  endings[mode !== 'register' ? mode : moveIn ? 'moveIn' : 'registration']

const failedToSubmit = { title: 'Failed!', message: 'Failed to submit, please try again.' }

/** Sends a body and gives what there is to tell. A failure is told here, and gives nothing. */
export function useEnding({ send: creator, resultOf, waiting, failure = failedToSubmit }: Ending) {
  const { send } = useSubmit(creator, { waiting, failure, accepts: (reply) => Boolean(resultOf(reply)) })
  return async (body: Fields) => {
    const { ok, reply } = await send(body)
    return ok && resultOf(reply)
  }
}

export const passCaptcha = () =>
  solveCaptcha({ failure: 'We could not verify that you are not a robot. Please try again.' })
