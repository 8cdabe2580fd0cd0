import { noPickup } from '@/flows/courier/pickup'
import { noFile } from '@/ui/forms/FormFields'
import { FormSheet } from '@/ui/forms/FormSheet'
import { InputText } from '@/ui/forms/InputText'
import { RentalRadio } from '@/ui/forms/RadioRow'
import { useForm } from '@/ui/hooks/useForm'
import { guaranteePickup } from './courier'
import { required, type Guarantee } from './entries'
import { bankOptions, type Offer } from './offer'
import { guaranteeOf } from './schedule'

interface BankFormProps {
  offer: Offer
  open: boolean
  onClose: () => void
  onSubmit: (guarantee: Guarantee) => void
}

const needed = { rules: { isRequired: true }, errorText: required }
const fixed = (label: string, value: string) => <InputText label={label} value={value} editable={false} />

/** The cheque that guarantees the card payments. Closed, it keeps what was entered. */
export function BankForm({ offer, open, onClose, onSubmit }: BankFormProps) {
  const form = useForm({
    bank: {},
    photo: noFile,
    shipping: { value: false },
    ...noPickup,
    pickupAddress: { value: offer.unit_address },
  })
  if (!open) return null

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
          ...needed,
          below: (
            <>
              {fixed('Cheque Date', offer.propertyUsers.end_date)}
              {fixed('Cheque Amount', `${guaranteeOf(offer) ?? 'NA'}`)}
            </>
          ),
        },
        photo: { kind: 'file', label: 'Upload', fileManager: false, ...needed },
        shipping: {
          show: ({ value, onChangeText }) => (
            <RentalRadio
              name=" With Shipping (Shipping charges will be applied)"
              size={22}
              containerStyle={{ marginBottom: 16 }}
              value={value}
              onPress={() => onChangeText(!value)}
            />
          ),
        },
        ...(form.values.shipping && {
          pickupDate: { ...courier.pickupDate, below: fixed('Shipping Charges', offer.aramex_charge) },
          pickupAddress: { ...courier.pickupAddress, ...needed },
          pickupCity: courier.pickupCity,
        }),
      }}
      onClose={onClose}
      onSubmit={({ bank, photo, shipping, ...pickup }) => {
        onSubmit({ bank, photo: photo!, pickup: shipping ? pickup : undefined })
        onClose()
      }}
    />
  )
}
