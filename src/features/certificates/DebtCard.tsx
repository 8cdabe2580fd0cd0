/*
 * Shows one amount owed on a unit and takes its payment in two steps: an order is opened on the
 * server, then the payment runs for the transaction that the order's reply names. The call that
 * opens the order comes with the debt, so the card needs no knowledge of which charge it collects.
 * The debt also supplies its text, its caption and whether it can be paid, while the form supplies
 * the words for the outcome.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Info from 'lucide-react-native/icons/info'
import type { ServerReply, UnitRecord } from '@/core/records'
import { useAppState } from '@/core/store'
import { getAppFont, theme } from '@/core/theme'
import { showPaymentResult } from '@/flows/payment/showPaymentResult'
import { usePayment } from '@/flows/payment/usePayment'
import { ViewPenaltyBreakup } from '@/flows/payment/ViewPenaltyBreakup'
import { transactionOf } from '@/server/actions/payments'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { Touch } from '@/ui/Touch'
import type { Debt } from './debts'

/** What a form says about the payment of a debt. */
export interface DebtWords {
  /**
   * Receives the reply that opened the order, not the result of the payment, so a form can quote
   * the server's own message.
   */
  paid: (order: ServerReply) => string
  failed: string
}

interface DebtCardProps {
  debt: Debt
  unit: UnitRecord
  /** Communities of owner type U keep no late fees apart. */
  hasBreakdown: boolean
  words: DebtWords
}

/** A debt that stands between a unit and its certificate. Whoever is back from the card page finds it read anew. */
export function DebtCard({ debt, unit, hasBreakdown, words }: DebtCardProps) {
  const user = useAppState((state) => state.user.data)
  const { pay } = usePayment()
  const order = useSubmit(debt.order, {
    // A reply without a transaction counts as a failure even if the request itself went through,
    // because the payment below is booked under that id.
    accepts: (reply) => Boolean(transactionOf(reply)),
    failure: { message: words.failed },
  })
  const [isOpen, setIsOpen] = useState(false)

  const amountPay = async () => {
    const { ok, reply } = await order.send(unit, user)
    // Without an accepted order there is no transaction to pay, so the payment page is not opened.
    if (!ok) return
    const paymentBookings = { id_user: user.id_user, transaction_id: transactionOf(reply), amount: '' }
    const result = await pay({ title: 'nocTraffic', paymentBookings, unit })
    // Both texts are handed over, and the result decides between them; the success text is built
    // from the order's reply.
    await showPaymentResult(result, { success: words.paid(reply), failure: words.failed })
  }
  return (
    <Card viewStyle={styles.card}>
      <CustomText look="subTitle">Unit Number : {unit.unit_name}</CustomText>
      <View style={styles.line}>
        <CustomText look="headH4" style={styles.amount}>
          {debt.written}
        </CustomText>
        {hasBreakdown && debt.isPayable && (
          <Touch onPress={() => setIsOpen(true)} accessibilityLabel="View Breakdown" hitSlop={14}>
            <Info size={22} color={theme.colors.metalicGold} />
          </Touch>
        )}
      </View>
      <CustomText look="body" style={styles.caption}>
        {debt.caption}
      </CustomText>
      <KeldButton title="Pay Now" active disabled={!debt.isPayable} onPress={amountPay} />
      <ViewPenaltyBreakup
        isVisible={isOpen}
        closeModal={() => setIsOpen(false)}
        cost={debt.cost}
        penalityAmount={debt.penalityAmount}
      />
    </Card>
  )
}

const styles = StyleSheet.create({
  card: { gap: 6, marginVertical: 8, padding: 20 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  amount: { flexShrink: 1 },
  caption: { marginBottom: 12, lineHeight: 20, ...getAppFont('Medium') },
})
