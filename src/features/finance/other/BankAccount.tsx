/*
 * Shows the bank details for a transfer, taken from what the caller handed over or else from the
 * server. Handed details win and make the request needless. Without them, the loader gives way to
 * the details from the reply or to a button that asks again.
 */
import { StyleSheet, View } from 'react-native'
import type { UnitRecord } from '@/core/records'
import { read, readAnswer } from '@/core/shapes'
import { DetailCard, Heading } from '@/flows/details/DetailSheet'
import { BankDetails } from '@/flows/payment/availability'
import { getPaymentAvailability } from '@/server/actions/profile'
import { useLoad } from '@/ui/hooks/useLoad'
import { Loader } from '@/ui/Loader'
import { TryAgain } from '@/ui/TryAgain'

/**
 * One filled field, say the IBAN alone, is enough to keep the record; the card then puts a dash
 * for the others. With none filled it counts as no bank at all.
 */
const ifAny = (bank: BankDetails) => (Object.values(bank).some(Boolean) ? bank : undefined)

/** Where a transfer for this unit goes. Details that were lost on their way here are asked for anew. */
export function BankAccount({ unit, handed }: { unit: UnitRecord | undefined; handed: unknown }) {
  const known = ifAny(read(BankDetails, handed))
  // The body is null once details are known, and the precinct's id is sent as a number.
  const { reply, loading, reload } = useLoad(
    getPaymentAvailability,
    unit && !known ? { id_precinct: Number(unit.id_precinct) } : null,
  )
  // A precinct that refuses cards still names its bank.
  const bank = known ?? ifAny(readAnswer(BankDetails, reply))
  return (
    <View style={styles.account}>
      <Heading>BANK DETAILS</Heading>
      {bank ? (
        <DetailCard
          rows={[
            ['Bank Account Name', bank.bank_account_name || '–'],
            ['Bank Name', bank.bank_name || '–'],
            ['Account No', bank.bank_account_number || '–'],
            ['Branch Name', bank.bank_branch_name || '–'],
            ['Bank IBAN', bank.bank_iban || '–'],
            ['Bank Swift Code', bank.bank_swfit_code || '–'],
          ]}
        />
      ) : loading ? (
        <Loader height={120} />
      ) : (
        <TryAgain onPress={reload} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ account: { gap: 12, marginBottom: 12 } })
