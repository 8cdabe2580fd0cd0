import type { Selection, ServerReply } from '@/core/records'
import type { Thunk } from '@/core/store'
import { getPaymentAvailability } from '@/server/actions/profile'
import { isFailure } from '@/server/request'
import { noConnection } from '@/server/words'
import { openLayer } from '@/ui/layers/layers'
import { LoaderMask } from '@/ui/LoaderMask'
import { go, navigationRef } from '@/ui/navigation/go'
import type { Payment, PaymentHandoff, PaymentResult } from './payment'
import { PaymentOption } from './PaymentOption'
import { loadScreen } from './routes'
import { showUnavailable } from './showUnavailable'

const dismissed: PaymentResult = { status: 'dismissed' }

/** Covers everything until something has come. Whoever goes back meanwhile gets nothing. */
const arrival = <T,>(coming: Promise<T>) =>
  openLayer<T | undefined>((close) => {
    void coming.then(close)
    return <LoaderMask />
  }, undefined)

/** Only the server closes a precinct: where no answer came, the payment itself will tell. */
const isClosed = (reply?: ServerReply) => reply && !isFailure(reply) && reply.status !== 'success'

/** Lets the user choose, where there is a choice, and sees to it that the precinct takes bills by card now. */
const chooseWay =
  (payment: Payment): Thunk<Promise<'card' | PaymentResult>> =>
  async (dispatch, getState) => {
    const { choice, paymentDetails } = payment
    if (!choice && !paymentDetails) return 'card'

    const { communities, units }: Partial<Selection> = getState().sessions.filteredData
    const place = { community: communities?.[0], unit: units?.[0] }
    const id_precinct = Number(paymentDetails?.id_precinct ?? place.unit?.id_precinct)
    const ask = async () => (id_precinct ? dispatch(getPaymentAvailability({ id_precinct })) : undefined)
    const availability = ask()

    const way =
      choice &&
      (await openLayer<'card' | 'other' | PaymentResult>(
        (close) => (
          <PaymentOption payment={{ ...payment, choice }} {...{ place, availability }} onChoose={close} />
        ),
        dismissed,
      ))
    if (choice) void ask()
    if (typeof way === 'object') return way
    if (way !== 'other' && !paymentDetails) return 'card'

    const answer = await arrival(availability.then((outcome) => ({ reply: outcome?.reply })))
    if (!answer) return dismissed
    if (way === 'other') {
      choice?.navigateToOtherMode(answer.reply?.data)
      return dismissed
    }
    if (!isClosed(answer.reply)) return 'card'
    await showUnavailable(place.unit?.id_community)
    return dismissed
  }

/** Opens the card page once its code is there: a page that cannot load would never tell how it ended. */
async function payByCard(handoff: PaymentHandoff): Promise<PaymentResult> {
  const code = await arrival(
    loadScreen().then(
      () => 'here',
      () => 'lost',
    ),
  )
  if (!code) return dismissed
  if (code === 'lost') return { status: 'failed', message: noConnection }
  return new Promise((resolve) => {
    go(handoff.title === 'rentalOnline' ? 'FABPayment' : 'GenrelPayment', {
      ...handoff,
      getback: (_text, _flag, result) => resolve(result),
    } satisfies PaymentHandoff)
    if (!isPaying()) resolve({ status: 'failed' })
  })
}

/** Whether the card page is on screen. */
function isPaying() {
  const name = navigationRef.getCurrentRoute()?.name
  return name === 'GenrelPayment' || name === 'FABPayment'
}

/** A second tap asks for nothing new, neither while the first is being answered nor while its page opens. */
let isAsked = false

export const takePayment =
  ({ title, paymentDetails, paymentBookings, choice }: Payment): Thunk<Promise<PaymentResult>> =>
  async (dispatch) => {
    if (isAsked || isPaying()) return dismissed
    isAsked = true
    const way = await dispatch(chooseWay({ title, paymentDetails, paymentBookings, choice })).finally(() => {
      isAsked = false
    })
    return way === 'card' ? payByCard({ title, paymentDetails, paymentBookings }) : way
  }
