import type { CommunityTabId } from '@/core/communityTabs'
import { sameId, type Fields, type ServerReply, type UnitRecord } from '@/core/records'
import { id, ofReply, part, readAnswer, text, type Read } from '@/core/shapes'
import { useAppDispatch, useAppState, type Thunk } from '@/core/store'
import { showPaymentResult } from '@/flows/payment/showPaymentResult'
import { useUnpaid, type Subject } from '@/flows/payment/useUnpaid'
import { agreeToTerms } from '@/flows/request/agreeToTerms'
import type { Outcome } from '@/server/call'
import { isFailure } from '@/server/request'
import { selectUnits } from '@/server/session/choose'
import { isRefusal } from '@/server/words'
import { showNotice } from '@/ui/dialogs/showNotice'
import { showResult } from '@/ui/dialogs/showResult'
import { useOneAtATime } from '@/ui/hooks/useOneAtATime'
import { covered } from '@/ui/hooks/useSubmit'
import { go } from '@/ui/navigation/go'
import { useClose } from '@/ui/navigation/useClose'

const Answer = part({ status: text, msg: text, data: part({ payment_trans_id: id }) })
type Answer = Read<typeof Answer>

/** What tells one kind of booking from the others on its way. */
export interface Till extends Subject {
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
  about,
  onResume,
}: Till) {
  const dispatch = useAppDispatch()
  const { id_user } = useAppState(({ user }) => user.data)
  const unsettled = useUnpaid<Answer>({ about, onResume })
  const close = useClose()

  const ask = async ({ body, terms, due }: Order) => {
    if (conditions) await showNotice('warning', ...conditions)
    if (!(await agreeToTerms({ terms }))) return undefined
    const { reply } = await covered(dispatch(send(body)))
    const answer = readAnswer(isWrapped ? Answer : ofReply(Answer), reply)
    const isTaken = answer.status === 'success' || (due && answer.data.payment_trans_id)
    if (isTaken && !isFailure(reply) && !isRefusal(reply)) {
      unsettled.noteSent('beside the others')
      return answer
    }
    await tellRefusal(reply)
    return undefined
  }

  const isPaid = async (answer: Answer, { body, due, unit }: Order) => {
    const transaction_id = answer.data.payment_trans_id
    if (due === 0 || (due === undefined && !transaction_id)) return true
    if (!transaction_id) {
      await showPaymentResult({ status: 'failed' }, { failure: unpaid })
      return false
    }
    const paymentBookings = { id_user, transaction_id, ...(!hidesAmount && { amount: due }) }
    const choice = hasChoice && due ? { amount: due } : undefined
    return unsettled.settle(body, answer, { title, unit, paymentBookings, choice }, unpaid)
  }

  const book = async (order: Order) => {
    const answer = unsettled.answerTo(order.body) ?? (await ask(order))
    if (!answer || !(await isPaid(answer, order))) return false

    if (order.unit) dispatch(bringIntoList(order.unit))
    go('MyBookings', { bookId: tab })
    // Going back to the filled form would invite a second booking.
    close()
    void showResult({ title: 'Success', message: answer.msg || booked })
    return true
  }

  // A second tap that beats the first pop-up would leave terms behind, whose "I AGREE" books once more.
  return useOneAtATime(book)
}
