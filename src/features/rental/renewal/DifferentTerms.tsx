/*
 * Lets a tenant ask for changed terms: another rent, another number of instalments, or a short
 * period with its own end date. The entries live in the shared form, so ticks and typing go out
 * through `fill` and `field` and come back in `values`; the warning about the rent is the one
 * piece of state held here. Pressing the short-period radio clears the two other choices, and
 * while it is chosen their radios are disabled.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Heading } from '@/flows/details/DetailSheet'
import { GeneralModal } from '@/ui/dialogs/GeneralModal'
import { DateField } from '@/ui/forms/DateField'
import { ErrorText } from '@/ui/forms/ErrorText'
import { InputText } from '@/ui/forms/InputText'
import { RentalRadio } from '@/ui/forms/RadioRow'
import { outsideOf } from '../band'
import { asksShortPeriod, entriesFor, rentBand } from './entries'
import { RenewalChargesTable } from './RenewalChargesTable'
import { shortPeriodDays } from './schedule'
import type { SectionProps } from './useRenewal'

/** Another rent, other instalments, or both; or else a period of less than a year. */
export function DifferentTerms({ form }: SectionProps) {
  const { offer, plan, values, field, fill } = form
  const { changeAmount, changeInstallment, changeTime } = values
  // Unticking a choice writes these back, so an edited rent or count returns to the offer's own
  // figure instead of lingering in a field that is closed again.
  const { expectedAmount, expectedInstallments } = entriesFor(offer)
  // Set when the rent field loses focus while its radio is on; undefined keeps the dialog shut. It
  // does not block anything itself: `termsFaults` holds the rent to the same `rentBand`.
  const [warning, setWarning] = useState<ReturnType<typeof outsideOf>>()
  // Also true when the office set the period, so the end date is open even while `changeTime` is
  // false.
  const isShort = asksShortPeriod(offer, plan, values)
  // Shared by the rent and instalment radios. The short-period radio goes without it, since it
  // must stay pressable to be undone.
  const figures = { size: 22, disabled: changeTime || plan.shortPeriodSet }
  // `termsFaults` fills this key when nothing is chosen, and also when a chosen entry fails its
  // own check.
  const fault = form.fault('terms')
  return (
    <View style={{ gap: 6 }}>
      <Heading>Different Terms</Heading>
      <RentalRadio
        {...figures}
        name="I am expecting change in rental amount"
        value={changeAmount}
        onPress={() => fill(changeAmount ? { changeAmount: false, expectedAmount } : { changeAmount: true })}
      />
      <InputText
        {...field('expectedAmount')}
        label="Expected Amount"
        inputMode="decimal"
        returnKeyType="next"
        editable={changeAmount}
        errorText=""
        onBlur={() =>
          changeAmount && setWarning(outsideOf(rentBand(offer), parseFloat(values.expectedAmount)))
        }
      />
      {offer.shortTermRequested !== 1 && (
        <>
          <RentalRadio
            {...figures}
            name="I am expecting different installments"
            value={changeInstallment}
            onPress={() =>
              fill(
                changeInstallment
                  ? { changeInstallment: false, expectedInstallments }
                  : { changeInstallment: true },
              )
            }
          />
          <InputText
            {...field('expectedInstallments')}
            label="Expected number of Installments"
            inputMode="numeric"
            editable={changeInstallment}
          />
          <RentalRadio
            name="I would like to renew for a short period of time"
            value={isShort}
            onPress={() => fill({ changeTime: !changeTime, changeAmount: false, changeInstallment: false })}
          />
          <DateField
            {...field('endDate')}
            {...shortPeriodDays(offer.userDetails.end_date)}
            label="End Date"
            disabled={!isShort}
            errorText=""
          />
        </>
      )}
      {fault && <ErrorText>{fault}</ErrorText>}
      {/* A period that the office set is priced too, but only one asked for is paid with the answer. */}
      {changeTime && <RenewalChargesTable load={form.charges} />}
      <GeneralModal
        isVisible={Boolean(warning)}
        headerText={warning?.title}
        detailText={warning?.message}
        buttonText="OK"
        navigateTo={() => setWarning(undefined)}
      />
    </View>
  )
}
