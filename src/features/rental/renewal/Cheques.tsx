/*
 * Shows the charges, a card for each instalment of the schedule, the shipping choice and the form
 * of the cheque that is open. Entries are kept in the shared renewal form under their position in
 * the schedule, and this component remembers just which position is open. An edit goes back
 * through form.change, after which isSavedFor decides again whether the card is done.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { useAppDispatch } from '@/core/store'
import { getAramexDetails } from '@/server/actions/finance'
import { CustomText } from '@/ui/CustomText'
import { ErrorText } from '@/ui/forms/ErrorText'
import { FormFields } from '@/ui/forms/FormFields'
import { InputText } from '@/ui/forms/InputText'
import { RentalRadio } from '@/ui/forms/RadioRow'
import { ChequeCard } from './ChequeCard'
import { chequePickup } from './courier'
import { isSavedFor, type Entries } from './entries'
import { bankOptions } from './offer'
import { RenewalChargesTable } from './RenewalChargesTable'
import { RenewalForm } from './RenewalForm'
import { scheduleOf } from './schedule'
import type { SectionProps } from './useRenewal'

/**
 * The charge is left out when the offer has none or it is 0. The city field is likewise left out
 * when chequePickup gives none.
 */
function Courier({ form }: SectionProps) {
  const dispatch = useAppDispatch()
  const { pickupDate, pickupAddress, pickupCity } = chequePickup()
  const charge = form.offer.aramex_charge
  return (
    <FormFields<Entries>
      form={form}
      fields={{
        pickupDate,
        pickupAddress: {
          ...pickupAddress,
          below: charge ? (
            <InputText label="Shipping Charge" value={`${charge} AED`} editable={false} />
          ) : null,
        },
        pickupCity: pickupCity && {
          ...pickupCity,
          // The server is told the city, but the charge that holds is the offer's.
          onSelect: ({ value }) => void dispatch(getAramexDetails({ cityId: value, noAdminCharge: 'Y' })),
        },
      }}
    />
  )
}

/** One cheque for each instalment, and the courier who may fetch them. */
export function Cheques({ form }: SectionProps) {
  // An edit copies this record and replaces one position: changing cheque 1 leaves 0 and 2 as they
  // were.
  const { cheques, shipping } = form.values
  const schedule = scheduleOf(form.offer)
  // Undefined means that no form is open. Position 0 is the first cheque, so this must be tested
  // against undefined, not for truth.
  const [opened, setOpened] = useState<number>()
  // If the schedule gets shorter while a form is open, the position may lie past its end; this is
  // then undefined and no form is drawn.
  const installment = opened === undefined ? undefined : schedule[opened]
  // The fault's text stays hidden until the form shows its errors.
  const isMissing = form.showError && form.fault('cheques')
  return (
    <View style={{ gap: 12 }}>
      <RenewalChargesTable load={form.charges} />
      {schedule.map((installment, i) => (
        <ChequeCard
          key={installment.name}
          title={installment.name}
          isDone={isSavedFor(installment, cheques[i])}
          isAskedFor={form.showError}
          onPress={() => setOpened(i)}
        />
      ))}
      {isMissing && <ErrorText>{isMissing}</ErrorText>}
      <View style={{ gap: 10 }}>
        <RentalRadio
          name={
            <>
              With Shipping <CustomText look="body2">(Shipping charges will be applied)</CustomText>
            </>
          }

          value={shipping}
          onPress={() => form.change({ shipping: !shipping })}
        />
        {shipping && (
          <View>
            <Courier form={form} />
          </View>
        )}
      </View>
      {opened !== undefined && installment && (
        <RenewalForm
          installment={installment}
          banks={bankOptions(form.offer)}
          entry={cheques[opened] ?? {}}
          onChange={(entry) => form.change({ cheques: { ...cheques, [opened]: entry } })}
          onClose={() => setOpened(undefined)}
        />
      )}
    </View>
  )
}
