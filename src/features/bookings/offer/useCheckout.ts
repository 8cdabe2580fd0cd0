import type { CommunityTabId } from '@/core/communityTabs'
import { sameId, type Fields, type ServerReply, type UnitRecord } from '@/core/records'
import { id, ofReply, part, readAnswer, text } from '@/core/shapes'
import { useAppDispatch, useAppState, type Thunk } from '@/core/store'
import { showPaymentResult } from '@/flows/payment/showPaymentResult'
import { usePayment } from '@/flows/payment/usePayment'
import { agreeToTerms } from '@/flows/request/agreeToTerms'
import type { Outcome } from '@/server/call'
import { isFailure } from '@/server/request'
import { selectUnits } from '@/server/session/choose'
import { isRefusal } from '@/server/words'
import { showNotice } from '@/ui/dialogs/showNotice'
import { showResult } from '@/ui/dialogs/showResult'
import { useOneAtATime } from '@/ui/hooks/useOneAtATime'
import { covered } from '@/ui/hooks/useSubmit'
import { useSelection } from '@/ui/hooks/useSelection'
import { go } from '@/ui/navigation/go'
import { useClose } from '@/ui/navigation/useClose'

const Answer = part({ status: text, msg: text, data: part({ payment_trans_id: id }) })

/** What tells one kind of booking from the others on its way. */
export interface Till {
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
}: Till) {
  const dispatch = useAppDispatch()
  const { id_user } = useAppState(({ user }) => user.data)
  const { community, units } = useSelection()
  const { pay } = usePayment()
  const close = useClose()

  const isPaid = async (transaction_id: unknown, { due, unit }: Order) => {
    if (due === 0 || (due === undefined && !transaction_id)) return true
    const result = transaction_id
      ? await pay({
          title,
          unit,
          paymentBookings: { id_user, transaction_id, ...(!hidesAmount && { amount: due }) },
          choice: hasChoice && due ? { amount: due } : undefined,
        })
      : { status: 'failed' as const }
    await showPaymentResult(result, { failure: unpaid })
    return result.status === 'success'
  }

  /** "My Bookings" lists the chosen units of the current community only. */
  const isListed = (unit: UnitRecord) =>
    sameId(unit.id_community, community?.id_community) &&
    units.some(({ id_property }) => sameId(id_property, unit.id_property))

  const book = async (order: Order) => {
    if (conditions) await showNotice('warning', ...conditions)
    if (!(await agreeToTerms({ terms: order.terms }))) return false
    const { reply } = await covered(dispatch(send(order.body)))
    const { status, msg, data } = readAnswer(isWrapped ? Answer : ofReply(Answer), reply)
    if (
      isFailure(reply) ||
      isRefusal(reply) ||
      !(status === 'success' || (order.due && data.payment_trans_id))
    ) {
      await tellRefusal(reply)
      return false
    }
    if (!(await isPaid(data.payment_trans_id, order))) return false

    if (order.unit && !isListed(order.unit)) dispatch(selectUnits([order.unit]))
    go('MyBookings', { bookId: tab })
    // Going back to the filled form would invite a second booking.
    close()
    void showResult({ title: 'Success', message: msg || booked })
    return true
  }

  // A second tap that beats the first pop-up would leave terms behind, whose "I AGREE" books once more.
  return useOneAtATime(book)
}
