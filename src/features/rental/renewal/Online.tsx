/*
 * Shows a tenant who pays by card what there is to pay: the charges besides the rent, then one
 * read-only card for each instalment of `scheduleOf`, and a guarantee cheque where the plan calls
 * for one. The schedule is worked out from the offer on render, and nothing is stored here.
 * Filling in the guarantee is left to the parent through `onGuarantee`, and the outcome is read
 * back from the form's values.
 */
import { StyleSheet, View } from 'react-native'
import SquareCheck from 'lucide-react-native/icons/square-check'
import { numberFormat } from '@/core/amounts'
import { dateMonthYear } from '@/core/dates'
import { getAppFont, theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { ErrorText } from '@/ui/forms/ErrorText'
import { ChequeCard } from './ChequeCard'
import { RenewalChargesTable } from './RenewalChargesTable'
import { isGuaranteed } from './entries'
import { scheduleOf, type Installment } from './schedule'
import type { SectionProps } from './useRenewal'

/** One payment by card. None can be left out, so it is only there to be read. */
const RentalPay = ({ title, day, amount }: Installment & { title: string }) => (
  <Card viewStyle={styles.card}>
    <SquareCheck size={24} color={theme.colors.primary} />
    <View style={styles.words}>
      <CustomText look="headH6" numberOfLines={2} style={getAppFont('Medium')}>
        {title}
      </CustomText>
      {amount !== undefined && (
        <CustomText look="headH5" style={getAppFont('Bold')}>
          <CustomText look="body">AED </CustomText>
          {numberFormat(amount)}
        </CustomText>
      )}
      <CustomText look="subTitle">{dateMonthYear(day)}</CustomText>
    </View>
  </Card>
)

/** The rent by card: the first instalment now, the others as they fall due. */
export function Online({ form, onGuarantee }: SectionProps & { onGuarantee: () => void }) {
  // Both must hold for the cheque card to appear. It shows as done while the saved amount equals
  // `guaranteeOf` the present offer: a cheque accepted for 5000 no longer counts once the offer
  // asks for 6000.
  const { needsGuarantee, showsSubmit } = form.plan
  // The `online` check fills this key, and leaves it empty when the plan needs no guarantee.
  const fault = form.fault('guarantee')
  return (
    <View style={{ gap: 12 }}>
      <RenewalChargesTable load={form.charges} />
      {scheduleOf(form.offer).map((installment, i) => (
        <RentalPay key={i} title={i ? 'Set up recurring payment' : 'Pay Now'} {...installment} />
      ))}
      {needsGuarantee && showsSubmit && (
        <ChequeCard
          title="Bank Guarantee Cheque"
          isDone={isGuaranteed(form.offer, form.values.guarantee)}
          isAskedFor={form.showError}
          onPress={onGuarantee}
        />
      )}
      {fault && <ErrorText>{fault}</ErrorText>}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, padding: 16, borderWidth: 1, borderColor: theme.colors.secondary },
  words: { flex: 1, gap: 4 },
})
