import { sameId, type Selection, type UnitRecord } from '@/core/records'
import { amount, read } from '@/core/shapes'
import type { Thunk } from '@/core/store'
import { noConnection } from '@/server/words'
import { openLayer } from '@/ui/layers/layers'
import { LoaderMask } from '@/ui/LoaderMask'
import { go } from '@/ui/navigation/go'
import type { Place } from '../place/place'
import { askAvailability, type BankDetails } from './availability'
import { isPaying } from './isPaying'
import { openOtherPaymentMode, visitOtherPaymentMode } from './openOtherPaymentMode'
import type { Payment, PaymentHandoff, PaymentResult } from './payment'
import { PaymentOption } from './PaymentOption'
import { loadScreen } from './routes'
import { showUnavailable } from './showUnavailable'

const dismissed: PaymentResult = { status: 'dismissed' }
const offline: PaymentResult = { status: 'failed', message: noConnection }

/** Covers everything until something has come. Whoever goes back meanwhile gets nothing. */
const arrival = <T,>(coming: Promise<T>) =>
  openLayer<T | undefined>((close) => {
    void coming.then(close)
    return <LoaderMask />
  }, undefined)

/** The unit that a payment names, with its own community; else the current ones. */
function placePaid(unit: UnitRecord | undefined, chosen: Partial<Selection>, all: Partial<Selection>): Place {
  if (!unit) return { community: chosen.communities?.[0], unit: chosen.units?.[0] }
  const community = all.communities?.find(({ id_community }) => sameId(id_community, unit.id_community))
  return { community, unit }
}

/** The user would rather pay for this unit by transfer, deposit or cheque. */
interface OtherWay {
  unit?: UnitRecord
  bankDetails: BankDetails
}

/** Lets the user choose, where there is a choice, and sees to it that the precinct takes bills by card now. */
const chooseWay =
  (payment: Payment): Thunk<Promise<'card' | OtherWay | PaymentResult>> =>
  async (dispatch, getState) => {
    const { choice, paymentDetails } = payment
    if (!choice && !paymentDetails) return 'card'

    const { filteredData, masterData } = getState().sessions
    const place = placePaid(payment.unit, filteredData, masterData)
    const id_precinct = read(amount, paymentDetails?.id_precinct ?? place.unit?.id_precinct)
    const ask = () => dispatch(askAvailability(id_precinct))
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

    const answer = await arrival(availability)
    if (!answer) return dismissed
    if (way === 'other') return { unit: place.unit, bankDetails: answer.bankDetails }
    if (answer.online === 'open') return 'card'
    if (answer.online === 'lost') return offline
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
  if (code === 'lost') return offline
  return new Promise((resolve) => {
    go(handoff.title === 'rentalOnline' ? 'FABPayment' : 'GenrelPayment', {
      ...handoff,
      getback: (_text, _flag, result) => resolve(result),
    } satisfies PaymentHandoff)
    if (!isPaying()) resolve({ status: 'failed' })
  })
}

/** A second tap asks for nothing new, neither while the first is being answered nor while its page opens. */
let isAsked = false

/** `isCurrent` tells, for whoever comes back from the other ways to pay, whether this is still what there is to pay. */
export const takePayment =
  (payment: Payment, isCurrent = () => true): Thunk<Promise<PaymentResult>> =>
  async (dispatch) => {
    if (isAsked || isPaying()) return dismissed
    isAsked = true
    const way = await dispatch(chooseWay(payment)).finally(() => {
      isAsked = false
    })
    const { title, paymentDetails, paymentBookings } = payment
    if (way === 'card') return payByCard({ title, paymentDetails, paymentBookings })
    if ('status' in way) return way
    // A transaction still waits for whoever comes back from there. A bill may have changed meanwhile.
    if (!paymentBookings) {
      openOtherPaymentMode(way.unit, way.bankDetails)
      return dismissed
    }
    const visit = await visitOtherPaymentMode(way.unit, way.bankDetails)
    if (visit === 'reported') return { status: visit }
    return visit === 'back' && isCurrent() ? dispatch(takePayment(payment, isCurrent)) : dismissed
  }
