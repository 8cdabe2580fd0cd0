/*
 * Draws the form sections for renewing by bank transfer and by letter of intent. Both get values
 * and faults through form.field, so what is typed or uploaded lives in the entries of useRenewal
 * and nothing is kept here.
 */
import { View } from 'react-native'
import { DetailCard } from '@/flows/details/DetailSheet'
import { FileField } from '@/ui/forms/FileField'
import { InputText } from '@/ui/forms/InputText'
import { RenewalChargesTable } from './RenewalChargesTable'
import type { SectionProps } from './useRenewal'

// The ways to renew that are proved by a scanned paper.

const scanned = { asterisk: true, buttonTitle: 'UPLOAD Scanned copy' }

/** The rent and the admin fee go to the same account, in a transfer each. */
export function WireTransfer({ form }: SectionProps) {
  const { userDetails, fee, account, banks } = form.offer
  // Each name is a key of the entries, so the two uploads are held and checked apart. An amount is
  // cut, not rounded: 100.75 reads 100 AED.
  const transfers = [
    ['remittance', userDetails.current_rent],
    ['adminRemittance', fee.value],
  ] as const
  return (
    <>
      <RenewalChargesTable load={form.charges} />
      {transfers.map(([name, amount]) => (
        <DetailCard
          key={name}
          rows={[
            amount !== undefined && ['Amount to be transfered', `${Math.trunc(amount)} AED`],
            ['Bank Name', new Map(banks).get(account.bank_id)?.bank_name],
            ['IBAN', account.micr],
            ['Account No.', account.account_number],
            ['Account Holder', account.account_holder],
          ]}
        >
          <View style={{ marginTop: -8, marginBottom: -20 }}>
            <FileField label="Wire transfer remittance" {...scanned} {...form.field(name)} />
          </View>
        </DetailCard>
      ))}
    </>
  )
}

/**
 * The amount is checked against the rent: with a rent of 100, faultsOf accepts 100 and refuses
 * 100.01.
 */
export const LetterOfIntent = ({ form }: SectionProps) => (
  <View>
    <FileField label="Letter of Intent" {...scanned} {...form.field('loi')} />
    <InputText
      label="Amount of Letter of Intent (LOI)"
      asterisk
      inputMode="decimal"
      {...form.field('loiAmount')}
    />
  </View>
)
