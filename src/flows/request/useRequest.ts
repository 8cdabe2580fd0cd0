import { useNavigation } from '@react-navigation/native'
import type { Fields, ServerReply } from '@/core/records'
import { asIs, part, read, record, text } from '@/core/shapes'
import { useAppDispatch, type Thunk } from '@/core/store'
import type { Outcome } from '@/server/call'
import { isOffline } from '@/server/request'
import { isRefusal } from '@/server/words'
import { showResult } from '@/ui/dialogs/showResult'
import { useOneAtATime } from '@/ui/hooks/useOneAtATime'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { sendCovered, showFailure, type SubmitOptions } from '@/ui/hooks/useSubmit'
import type { Reception } from '../payment/ledger'
import type { Payment } from '../payment/payment'
import { notTaken, useLedger, type Purpose } from '../payment/useLedger'
import { agreeToTerms, type Terms } from './agreeToTerms'
import { showRequests, useBackToRequests } from './useBackToRequests'

export interface RequestSteps extends Terms, Purpose {
  send: (body: Fields) => Thunk<Promise<Outcome>>
  /** Which replies are a yes. Unless it is given, those whose `data` says "success". */
  accepts?: SubmitOptions['accepts']
  /** What the server's answer asks to be paid, if anything. `reply` is all that it came wrapped in. */
  payment?: (answer: ServerReply, reply: ServerReply) => Payment | undefined
  paymentFailed?: string
  /** What to say when the server accepts without a word. A function has the last word. */
  accepted: string | ((answer: ServerReply, reply: ServerReply) => { title?: string; message?: string })
  refused?: SubmitOptions['failure']
  waiting?: SubmitOptions['waiting']
  /** Says true when it has led the user elsewhere with this answer: nothing is paid or told then. */
  takesOver?: (answer: ServerReply) => boolean
  /** Goes on so many milliseconds after the good news, read or not. */
  leavesAfter?: number
  /** Where a request ends that does not end at the list. */
  onDone?: () => void
  /** The server has not taken it, or it was not paid for. Runs once the user has read why. */
  onFailed?: () => void
}

const Said = part({ status: asIs, msg: text })

/** The answer to the call mostly wraps the answer to the request. */
const answerIn = (reply: ServerReply) =>
  read(record({ status: asIs }), reply.data)?.status ? (reply.data as ServerReply) : reply

const isAccepted = (reply: ServerReply) => !isRefusal(reply) && read(Said, reply.data).status === 'success'

const atMost = (milliseconds: number, waiting: Promise<unknown>) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, milliseconds)
    void waiting.then(() => {
      clearTimeout(timer)
      resolve()
    })
  })

/**
 * The way of a request: terms, send, pay, tell, and on to the list of requests.
 * Gives the function that takes a body along it, and tells whether it came to the end.
 */
export function useRequest({
  send,
  accepts = isAccepted,
  terms,
  confirmText,
  payment,
  paymentFailed = 'Request Failed',
  accepted,
  refused,
  waiting,
  takesOver,
  leavesAfter,
  onDone,
  onFailed,
  ...purpose
}: RequestSteps) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const backToRequests = useBackToRequests()
  const { ids } = useKeptSelection()
  const settle = useLedger(purpose)

  const ask = async (body: Fields): Promise<Reception> => {
    if (terms !== undefined && !(await agreeToTerms({ terms, confirmText }))) return { kind: 'aside' }
    const { ok, reply } = await sendCovered(() => dispatch(send(body)), waiting)
    if (!ok || !accepts(reply))
      return notTaken(reply, async () => {
        await showFailure(reply, refused)
        if (!isOffline(reply)) onFailed?.()
      })
    const answer = answerIn(reply)
    if (takesOver?.(answer)) return { kind: 'aside' }
    return { kind: 'taken', answer: reply, payment: payment?.(answer, reply) }
  }

  const walk = async (body: Fields) => {
    const list = {
      name: 'My Services',
      // Not every body names its unit.
      visit: () => dispatch(showRequests(body.id_unit ?? ids.id_unit)),
      leaveFor: onDone ?? (() => backToRequests(body.id_unit)),
    }
    const end = await settle({ body, send: () => ask(body), list, isFree: !payment, unpaid: paymentFailed })
    if (end.kind === 'unpaid') onFailed?.()
    if (end.kind !== 'settled') return false
    const reply = end.answer
    const answer = answerIn(reply)
    const told = showResult({
      title: 'Success',
      ...(typeof accepted === 'function'
        ? accepted(answer, reply)
        : { message: read(Said, answer).msg || accepted }),
    })
    if (leavesAfter !== undefined) await atMost(leavesAfter, told)
    // The clock takes nobody away from a screen that has opened meanwhile.
    if (leavesAfter === undefined || !navigation.isFocused()) await told
    list.leaveFor()
    return true
  }

  return useOneAtATime(walk)
}
