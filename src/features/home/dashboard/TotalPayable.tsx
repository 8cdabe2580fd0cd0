/*
 * Loads what the selected homes owe and lets the user pay it, in full or through the express
 * sheet. useFinance joins the selection, the loaded rows, their totals and the ways to pay;
 * TotalPayable passes these to the card and the two sheets. Both ways of paying end in payAmount,
 * which runs the payment, refreshes the dashboard and shows the result.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { isPresent } from '@/core/records'
import { useAppDispatch, useAppState } from '@/core/store'
import { FinanceRows, paymentDetailsOf, totalsOf } from '@/flows/payment/bills'
import type { PaymentChoice } from '@/flows/payment/payment'
import { showPaymentResult } from '@/flows/payment/showPaymentResult'
import { usePayment } from '@/flows/payment/usePayment'
import { ViewPenaltyBreakup } from '@/flows/payment/ViewPenaltyBreakup'
import { useAreHomesKnown } from '@/flows/place/place'
import { totalPay } from '@/server/actions/finance'
import { sessionExpired } from '@/shell/sessionExpired'
import { useReturn } from '@/ui/hooks/useReturn'
import { useSelection } from '@/ui/hooks/useSelection'
import { go } from '@/ui/navigation/go'
import { waysToPay } from './amounts'
import { ExpressPay } from './ExpressPay'
import { edge, Lost } from './Section'
import { TotalPayableCard, totalPayableHeight } from './TotalPayableCard'
import { refreshDashboard, useWidget } from './useWidget'

/** What the chosen homes owe: never the amount of others, nor one that may have been paid since. */
function useFinance() {
  // The same selection goes into the totals, the ways to pay and later the payment details, so all
  // three speak of the same homes.
  const selection = useSelection()
  const overview = useWidget(
    totalPay,
    ({ user, units }) => ({
      id_user: user.id_partners,
      loggedin_user: user.id_user,
      unit_arr: units,
    }),
    FinanceRows,
  )
  // Bills are paid on other screens too.
  useReturn(overview.reload)
  // Once all is paid the server answers without rows: those of before no longer count.
  const rows = (!overview.failed && overview.data) || []
  // While the overview loads, waysToPay is told that the amounts are not ready, which disables
  // both buttons.
  const totals = totalsOf(rows, selection)
  return { selection, overview, rows, totals, ways: waysToPay(selection, totals, !overview.loading) }
}

export function TotalPayable() {
  const dispatch = useAppDispatch()
  const { pay } = usePayment()
  const areHomesKnown = useAreHomesKnown()
  const user = useAppState((state) => state.user.data)
  const { selection, overview, rows, totals, ways } = useFinance()
  // One value for both sheets, so they can never be open together. Closing during render, as
  // below, settles at once: with null the condition no longer holds.
  const [open, setOpen] = useState<'breakdown' | 'express' | null>(null)
  const close = () => setOpen(null)
  const { cost, penalityAmount } = totals

  // What is open was opened for one amount. It goes as soon as that is in doubt, as with every other selection.
  if (open && (overview.loading || (open === 'express' && ways.expressPay.disabled))) close()

  // The sheet closes first, so nothing more can be pressed in it while the payment runs.
  const payAmount = async (amount: number, choice?: PaymentChoice) => {
    close()
    // Without a partner id there is nobody to pay for, so the session is treated as expired before
    // any details are built.
    if (!isPresent(user.id_partners)) return dispatch(sessionExpired())
    const paymentDetails = paymentDetailsOf(selection, user, rows, amount)
    const result = await pay({ paymentDetails, choice })
    // A failed payment refreshes the amounts too; only a dismissed one leaves them as they are.
    // The refresh starts before the result is shown and does not wait for it.
    if (result.status !== 'dismissed') refreshDashboard()
    await showPaymentResult(result, { success: 'Payment Success', failure: 'Payment Failed' })
  }
  // Pays the whole cost with the choice already made. Express pay hands over an amount alone, so
  // its choice stays undefined.
  const payNow = () => payAmount(cost, { amount: cost, penalityAmount, isamenitysdpay: 'N' })

  if (!areHomesKnown) return null
  // During another try the load counts as loading, so the card with its loader comes back in place
  // of the error.
  if (overview.lost && !overview.loading) return <Lost title="Total Payable" height={totalPayableHeight} />
  return (
    <View style={{ marginHorizontal: edge }}>
      <TotalPayableCard
        cost={cost}
        loading={overview.loading}
        onCardPress={() => go('Finance')}
        onViewBrakupPress={() => setOpen('breakdown')}
        {...ways.payNow}
        onPress={payNow}
        express_button_visible={user.role_name === 'Owner'}
        disabledExpressPay={ways.expressPay.disabled}
        expressPayDisabledMessage={ways.expressPay.disabledMessage}
        express_button_onPress={() => setOpen('express')}
        testID="Dashboard-"
      />
      <ViewPenaltyBreakup isVisible={open === 'breakdown'} closeModal={close} {...totals} />
      {open === 'express' && (
        <ExpressPay total={cost} onClose={close} onPay={(amount) => void payAmount(amount)} />
      )}
    </View>
  )
}
