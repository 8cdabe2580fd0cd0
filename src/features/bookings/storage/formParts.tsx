import { StyleSheet, View } from 'react-native'
import { inDirhams } from '@/core/amounts'
import { yearDayMonth } from '@/core/dates'
import { settings } from '@/core/settings'
import { amount, read } from '@/core/shapes'
import { getAppFont, theme } from '@/core/theme'
import { isRefusal, reasonOf } from '@/server/words'
import { CustomText } from '@/ui/CustomText'
import { DateField } from '@/ui/forms/DateField'
import { ErrorText } from '@/ui/forms/ErrorText'
import { InputText } from '@/ui/forms/InputText'
import type { Load } from '@/ui/hooks/useLoad'
import { Loader } from '@/ui/Loader'
import { openLink } from '@/ui/openLink'
import { TryAgain } from '@/ui/TryAgain'
import type { Offer, Statement } from './storage'

// What the forms for a new contract and for a renewal have in common.

export const monthsField = (bounds: { minimumValue: number; maximumValue: number }) => ({
  kind: 'text' as const,
  label: 'Months',
  keyboardType: 'number-pad' as const,
  maxLength: 3,
  rules: { isRequired: true, onlyDigit: true, ...bounds, minimumValue: Math.max(bounds.minimumValue, 1) },
})

export const purposeField = (label: string) => ({
  kind: 'text' as const,
  label,
  rules: { isRequired: true, minLengthLetter: 3 },
})

export const termsField = {
  kind: 'tick' as const,
  label: 'I accept the Storage Agreement Terms and Condition',
  rules: { isRequired: true },
  words: (
    <>
      I accept the{' '}
      <CustomText
        role="link"
        onPress={() => void openLink(settings.storage.terms)}
        style={{ color: theme.colors.primary }}
      >
        Storage Agreement Terms and Condition
      </CustomText>
    </>
  ),
}

export const FixedText = ({ label, value }: { label: string; value?: string | null }) => (
  <InputText label={label.trim()} value={value ?? ''} editable={false} />
)

export const FixedDay = ({ label, day }: { label: string; day: string }) => (
  <DateField label={label} value={day} disabled />
)

/** A figure of the statement; empty until that has come. */
export const Figure = ({ label, value }: { label: string; value: unknown }) => (
  <FixedText label={label} value={inDirhams(read(amount, value))} />
)

/** One that shows only where there is something to it. */
export const Extra = (figure: { label: string; value: unknown }) =>
  (read(amount, figure.value) ?? 0) > 0 ? <Figure {...figure} /> : null

/** The server's note on a discount takes the place of the label's own. */
export const Payable = ({ value, suffix, note }: { value?: number; suffix: string; note?: string }) => (
  <View style={styles.payable} accessibilityLiveRegion="polite">
    <CustomText look="body2">Payable Amount {note ? '' : suffix}</CustomText>
    <CustomText look="headH5" style={getAppFont('Bold')}>
      {inDirhams(value) || '--'}
    </CustomText>
    {note ? <CustomText look="body2">{note}</CustomText> : null}
  </View>
)

/** The contract's end with the days that an offer adds to it. */
export function PromotionalEnd({ offer, statement }: { offer?: Offer; statement?: Statement }) {
  const day = yearDayMonth(statement?.discountCheckoutDate)
  return day && offer?.within_contract === 'N' ? (
    <FixedDay label="Promotional Check Out Date" day={day} />
  ) : null
}

/** Says why the form cannot go on yet: an answer is on its way, or brought nothing of use. */
export function Pending({ load, otherwise }: { load: Load<unknown>; otherwise: string }) {
  if (load.loading) return <Loader height={48} />
  if (load.lost) return <TryAgain onPress={load.reload} />
  const reason = load.reply && isRefusal(load.reply) && reasonOf(load.reply)
  return (
    <View style={styles.note}>
      <ErrorText>{reason || otherwise}</ErrorText>
    </View>
  )
}

export const noTenancy = 'The end of your tenancy is not on record. Please contact the management.'
export const noStatement = 'The amount for this period could not be worked out.'

const styles = StyleSheet.create({
  note: { marginBottom: 10 },
  payable: {
    gap: 4,
    marginBottom: 16,
    padding: 14,
    borderRadius: 15,
    backgroundColor: theme.colors.backgroundColor,
  },
})
