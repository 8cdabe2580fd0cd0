/*
 * Collects the bank, photo and optional courier pickup of a guarantee cheque. The draft lives in
 * this component's own form, while the parent holds what was last handed in. Submitting passes the
 * draft up; closing compares the two and withdraws the accepted guarantee if they differ.
 */
import { isSameBody } from '@/core/records'
import { noPickup } from '@/flows/courier/pickup'
import { mustGive } from '@/ui/forms/commonRows'
import { noFile } from '@/ui/forms/FormFields'
import { FormSheet } from '@/ui/forms/FormSheet'
import { InputText } from '@/ui/forms/InputText'
import { RentalRadio } from '@/ui/forms/RadioRow'
import { useForm } from '@/ui/hooks/useForm'
import { guaranteePickup } from './courier'
import type { Guarantee } from './entries'
import { bankOptions, type Offer } from './offer'
import { guaranteeOf } from './schedule'

interface BankFormProps {
  offer: Offer
  open: boolean
  /** What the form handed in last. */
  accepted: Guarantee | null
  onChange: (guarantee: Guarantee | null) => void
  onClose: () => void
}

const fixed = (label: string, value: string) => <InputText label={label} value={value} editable={false} />

/** The cheque that guarantees the card payments. Closed, it keeps what was entered; changed, it has to be handed in again. */
export function BankForm({ offer, open, accepted, onChange, onClose }: BankFormProps) {
  // The hook must run before the early return below, so that the order of hooks stays the same and
  // the entries outlast a closed sheet.
  const form = useForm({
    bank: {},
    photo: noFile,
    shipping: { value: false },
    ...noPickup,
    pickupAddress: { value: offer.unit_address },
  })
  if (!open) return null

  // After bank, photo and shipping are taken out, the remaining values are the pickup details.
  const { bank, photo, shipping, ...pickup } = form.values
  const amount = guaranteeOf(offer)
  // Without a photo there is no guarantee to hand in. With shipping off, pickup is undefined, so
  // courier details entered earlier do not count.
  const entered = photo && { amount, bank, photo, pickup: shipping ? pickup : undefined }
  // Compared by identity: closing an unchanged form passes the accepted object itself, so the
  // parent hears nothing. A changed draft passes null on closing, which takes the guarantee back.
  const closeWith = (guarantee: Guarantee | null) => {
    if (guarantee !== accepted) onChange(guarantee)
    onClose()
  }

  const courier = guaranteePickup()
  return (
    <FormSheet
      title="Bank Guarantee Cheque"
      action="Submit"
      form={form}
      fields={{
        bank: {
          kind: 'choice',
          label: 'Bank',
          options: bankOptions(offer),
          ...mustGive,
          below: (
            <>
              {fixed('Cheque Date', offer.propertyUsers.end_date)}
              {fixed('Cheque Amount', `${amount ?? 'NA'}`)}
            </>
          ),
        },
        photo: { kind: 'file', label: 'Upload', fileManager: false, ...mustGive },
        shipping: {
          show: ({ value, onChangeText }) => (
            <RentalRadio
              name=" With Shipping (Shipping charges will be applied)"

              containerStyle={{ marginBottom: 16 }}
              value={value}
              onPress={() => onChangeText(!value)}
            />
          ),
        },
        ...(shipping && {
          pickupDate: { ...courier.pickupDate, below: fixed('Shipping Charges', offer.aramex_charge) },
          pickupAddress: { ...courier.pickupAddress, ...mustGive },
          pickupCity: courier.pickupCity,
        }),
      }}
      onClose={() => closeWith(isSameBody(entered, accepted) ? accepted : null)}
      onSubmit={() => closeWith(entered)}
    />
  )
}
