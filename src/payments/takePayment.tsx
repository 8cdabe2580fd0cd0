import type { Selection, ServerReply } from '@/core/records'
import type { Thunk } from '@/core/store'
import { getPaymentAvailability } from '@/server/actions/profile'
import { isFailure } from '@/server/request'
import { noConnection } from '@/ui/hooks/useSubmit'
import { openLayer } from '@/ui/layers/layers'
import { LoaderMask } from '@/ui/LoaderMask'
import { go, navigationRef } from '@/ui/navigation/go'
import type { Payment, PaymentHandoff, PaymentResult } from './payment'
import { PaymentOption } from './PaymentOption'
import { loadScreen } from './routes'
import { showUnavailable } from './showUnavailable'

const dismissed: PaymentResult = { status: 'dismissed' }

/** Covers everything until something has come. Whoever goes back meanwhile, or waits in vain, gets nothing. */
const arrival = <T,>(coming: Promise<T>) =>
  openLayer<T | undefined>((close) => {
    coming.then(close, () => close(undefined))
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

    const { units: [unit] = [] }: Partial<Selection> = getState().sessions.filteredData
    const id_precinct = Number(paymentDetails?.id_precinct ?? unit?.id_precinct)
    const ask = async () => (id_precinct ? dispatch(getPaymentAvailability({ id_precinct })) : undefined)
    const availability = ask()

    const way =
      choice &&
      (await openLayer<'card' | 'other' | PaymentResult>(
        (close) => <PaymentOption {...{ payment, choice, availability }} onChoose={close} />,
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
    await showUnavailable(unit?.id_community)
    return dismissed
  }

/** Opens the card page once its code is there: a page that cannot load would never tell how it ended. */
async function payByCard(handoff: PaymentHandoff): Promise<PaymentResult> {
  const page = await arrival(loadScreen())
  if (!page) return { status: 'failed', message: noConnection }
  return new Promise((resolve) => {
    const route = handoff.title === 'rentalOnline' ? 'FABPayment' : 'GenrelPayment'
    go(route, { ...handoff, getback: (_text, _flag, result) => resolve(result) } satisfies PaymentHandoff)
    const here = navigationRef.getCurrentRoute() as { name: string } | undefined
    if (here?.name !== route) resolve({ status: 'failed' })
  })
}

/** A second tap asks for nothing new: the first is still being answered. */
let isAsked = false

export const takePayment =
  ({ title, paymentDetails, paymentBookings, choice }: Payment): Thunk<Promise<PaymentResult>> =>
  async (dispatch) => {
    if (isAsked) return dismissed
    isAsked = true
    const way = await dispatch(chooseWay({ title, paymentDetails, paymentBookings, choice })).finally(() => {
      isAsked = false
    })
    return way === 'card' ? payByCard({ title, paymentDetails, paymentBookings }) : way
  }
