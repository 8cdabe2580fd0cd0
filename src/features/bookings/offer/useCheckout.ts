import type { CommunityTabId } from '@/core/communityTabs'
import { sameId, type Fields, type ServerReply, type UnitRecord } from '@/core/records'
import { id, ofReply, part, readAnswer, text } from '@/core/shapes'
import { useAppDispatch, useAppState, type Thunk } from '@/core/store'
import type { Reception } from '@/flows/payment/ledger'
import { showPaymentResult } from '@/flows/payment/showPaymentResult'
import { notTaken, useLedger, type Purpose } from '@/flows/payment/useLedger'
import { agreeToTerms } from '@/flows/request/agreeToTerms'
import type { Outcome } from '@/server/call'
import { isFailure } from '@/server/request'
import { selectUnits } from '@/server/session/choose'
import { isRefusal } from '@/server/words'
import { showNotice } from '@/ui/dialogs/showNotice'
import { showResult } from '@/ui/dialogs/showResult'
import { useOneAtATime } from '@/ui/hooks/useOneAtATime'
import { covered } from '@/ui/hooks/useSubmit'
import { go, openAbove } from '@/ui/navigation/go'
import { useClose } from '@/ui/navigation/useClose'

const Answer = part({ status: text, msg: text, data: part({ payment_trans_id: id }) })

/** What tells one kind of booking from the others on its way. */
export interface Till extends Purpose {
  send: (body: Fields) => Thunk<Promise<Outcome>>
  /** The payment's name for this kind. */
  title: 'Amenity' | 'Class' | 'Storage'
  /** The community's tab to which "My Bookings" leads back. */
  tab: CommunityTabId
  /** The answer to the booking lies inside the `data` of the answer to the call. */
  isWrapped?: boolean
  /** Are read before the terms. */
  conditions?: readonly string[]
  /** Offers wallets and other ways beside the card. */
  hasChoice?: boolean
  /** The card page is not told the amount. */
  hidesAmount?: boolean
  /** What to say when the server, or the gateway, says nothing. */
  booked: string
  unpaid: string
  tellRefusal: (reply: ServerReply) => Promise<void>
}

interface Order {
  body: Fields
  terms: string
  /** What the screen calls payable. Where it is not known, the server's answer says whether anything is. */
  due: number | undefined
  unit: UnitRecord | undefined
}

/** "My Bookings" lists the chosen units of the current community only. */
const bringIntoList =
  (unit: UnitRecord): Thunk<void> =>
  (dispatch, getState) => {
    const { communities = [], units = [] } = getState().sessions.filteredData
    const isListed =
      sameId(unit.id_community, communities[0]?.id_community) &&
      units.some(({ id_property }) => sameId(id_property, unit.id_property))
    if (!isListed) dispatch(selectUnits([unit]))
  }

/**
 * The way of a booking: terms, send, pay if something is due, tell, and on to "My Bookings".
 * Gives the function that takes an order along it, and tells whether it came to the end.
 */
export function useCheckout({
  send,
  title,
  tab,
  isWrapped,
  conditions,
  hasChoice,
  hidesAmount,
  booked,
  unpaid,
  tellRefusal,
  ...purpose
}: Till) {
  const dispatch = useAppDispatch()
  const { id_user } = useAppState(({ user }) => user.data)
  const settle = useLedger(purpose)
  const close = useClose()
  const answerIn = (reply: ServerReply) => readAnswer(isWrapped ? Answer : ofReply(Answer), reply)

  const ask = async ({ body, terms, due, unit }: Order): Promise<Reception> => {
    if (conditions) await showNotice('warning', ...conditions)
    if (!(await agreeToTerms({ terms }))) return { kind: 'aside' }
    const { reply } = await covered(dispatch(send(body)))
    const { status, data } = answerIn(reply)
    const transaction_id = data.payment_trans_id
    const isTaken = status === 'success' || (due && transaction_id)
    if (!isTaken || isFailure(reply) || isRefusal(reply)) return notTaken(reply, () => tellRefusal(reply))

    if (due === 0 || (due === undefined && !transaction_id)) return { kind: 'taken', answer: reply }
    if (!transaction_id)
      return notTaken(reply, () => showPaymentResult({ status: 'failed' }, { failure: unpaid }))
    const paymentBookings = { id_user, transaction_id, ...(!hidesAmount && { amount: due }) }
    const choice = hasChoice && due ? { amount: due } : undefined
    return { kind: 'taken', answer: reply, payment: { title, unit, paymentBookings, choice } }
  }

  const book = async (order: Order) => {
    const { body, unit } = order
    const open = (way: () => void) => () => {
      if (unit) dispatch(bringIntoList(unit))
      way()
    }
    const list = {
      name: 'My Bookings',
      visit: open(() => openAbove('MyBookings')),
      leaveFor: open(() => {
        go('MyBookings', { bookId: tab })
        // Going back to the filled form would invite a second booking.
        close()
      }),
    }
    const end = await settle({ body, send: () => ask(order), list, unpaid })
    if (end.kind !== 'settled') return false

    list.leaveFor()
    void showResult({ title: 'Success', message: answerIn(end.answer).msg || booked })
    return true
  }

  // A second tap that beats the first pop-up would leave terms behind, whose "I AGREE" books once more.
  return useOneAtATime(book)
}
