/*
 * Lists the cheques held for an owner and asks for them, with or without a courier. The offer
 * comes in ready from the caller, so nothing is loaded here but the recheck of whether the request
 * can still be made. The form holds just the shipping values; the field table built from them
 * draws the fields and decides whether a press sends the request or points out what is missing.
 */
import { StyleSheet, View } from 'react-native'
import { dateMonthYear } from '@/core/dates'
import { getAppFont } from '@/core/theme'
import { pickupFields } from '@/flows/courier/pickup'
import { noShipping, shippingField } from '@/flows/courier/shipping'
import { useRecheck } from '@/flows/details/useRecheck'
import { requestOwnerChequesActions } from '@/server/actions/finance'
import { loginId } from '@/server/request'
import { wordsOf } from '@/server/words'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { FormFields, isComplete, type FieldTable } from '@/ui/forms/FormFields'
import { useForm } from '@/ui/hooks/useForm'
import { ownerRequestBody, type OwnerOffer } from './bodies'
import type { RequestSheetProps } from './ChequeReplaceModal'
import { Bill, ChequeSheet } from './ChequeSheet'
import { areHeld } from './rechecks'
import { useChequeRequest } from './useChequeRequest'

/**
 * Cheques and ids are left out because the request covers everything in the offer, not a choice
 * ticked in a list.
 */
type ChequeRequestModalProps = Omit<RequestSheetProps, 'cheques' | 'ids'> & { offer: OwnerOffer }

/** Asks for the cheques that are held for an owner, to be fetched or sent. Hidden, it keeps what was entered. */
export function ChequeRequestModal({ asker, offer, onDone, ...sheet }: ChequeRequestModalProps) {
  const form = useForm(noShipping)
  const { values } = form
  // Takes only the asker, as there are no chosen ids to check.
  const recheck = useRecheck(areHeld(asker))
  const request = useChequeRequest({
    send: requestOwnerChequesActions,
    title: 'CheckRequest',
    field: 'payment_data',
    // Only an empty array counts as free. A reply with no data, or with data of another type,
    // doesn't.
    isFree: ({ data }) => Array.isArray(data) && data.length === 0,
    // The server's own words are preferred; the fixed text appears when wordsOf gives null or
    // undefined.
    accepted: (answer) => ({ message: wordsOf(answer) ?? 'Cheque Request Success' }),
    failed: 'Cheque Request Failed',
    about: [asker.unit.id_property],
    onResume: recheck.askAgain,
    onDone,
  })

  // The unit's address is filled in only when the offer has a cityId; otherwise the address starts
  // blank. The pickup fields join the table only with shipping on, so they can't hold up a request
  // without it.
  const fields: FieldTable<typeof values> = {
    withShipping: shippingField(values, {
      pickupAddress: offer.cityId ? offer.unit_address : '',
      pickupCity: '1',
    }),
    ...(values.withShipping &&
      pickupFields({
        dateLabel: 'Pickup Date (subject to availablity)',
        days: [2, 6],
        cities: offer.city_list,
      })),
  }
  const submit = () =>
    isComplete(fields, values) ? request(ownerRequestBody(asker, offer, values, loginId())) : form.touchAll()
  // Stays falsy when the offer has no shipping charge, which the bill shows as a dash rather than
  // a bare "AED". The same figure serves as charge and total, since nothing else is added.
  const charge = offer.shipping_charge && `AED ${offer.shipping_charge}`

  return (
    <ChequeSheet {...sheet} title="Cheque Request">
      {offer.cheques.map(({ cheque_number, cheque_date, cheque_amount }, i) => (
        <Card key={i} viewStyle={styles.card}>
          <View style={styles.words}>
            <CustomText look="headH6" style={getAppFont('Bold')}>
              {cheque_number ? `#${cheque_number}` : 'Cheque Number unavailable'}
            </CustomText>
            <CustomText look="subTitle">{dateMonthYear(cheque_date).replace(', ', ',')}</CustomText>
          </View>
          <CustomText look="body" style={getAppFont('SemiBold')}>
            {cheque_amount && `AED ${cheque_amount}`}
          </CustomText>
        </Card>
      ))}
      <FormFields form={form} fields={fields} />
      <Bill
        isReady={isComplete(fields, values)}
        charges={
          values.withShipping
            ? [
                ['Shipping Charge:', charge],
                ['Total:', charge],
              ]
            : []
        }
        action="Submit"
        recheck={recheck}
        onSubmit={submit}
      />
    </ChequeSheet>
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, marginBottom: 12 },
  words: { flex: 1, gap: 4 },
})
