/*
 * Leads from choosing a unit to a certificate request, with everything that may stand in between.
 * The caller's `checked` holds the chosen place and the verdict on it, and the ledger says how the
 * unit's debts are loaded. `obstacle` looks at both in a fixed order and returns what to show in
 * place of the form, or nothing once the way is clear. Choosing another place renews the check and
 * the debts together, so they must stay in step.
 */
import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { Fields, UnitRecord, UserRecord } from '@/core/records'
import { useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { asksForPayment, transactionIn } from '@/flows/certificates/answers'
import { useResume } from '@/flows/details/useResume'
import { useHomes, withKnownPrecinct, type Place } from '@/flows/place/place'
import { PlacePickers } from '@/flows/place/PlacePickers'
import { RequestForm } from '@/flows/request/RequestForm'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { CustomText } from '@/ui/CustomText'
import { useLoad } from '@/ui/hooks/useLoad'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { Loader } from '@/ui/Loader'
import { TryAgain } from '@/ui/TryAgain'
import { DebtCard, type DebtWords } from './DebtCard'
import type { Ledger } from './debts'
import type { CheckedUnit } from './useUnitCheck'

/**
 * The parts of `RequestForm` that this component fills itself, hence closed to callers.
 */
type Own = 'head' | 'instead' | 'body' | 'payment'

interface CertificateFormProps<Values> extends Omit<ComponentProps<typeof RequestForm<Values>>, Own> {
  checked: CheckedUnit
  unitLabel?: string
  /** How the pickers look above a debt, where that differs. */
  aboveDebt?: Pick<ComponentProps<typeof PlacePickers>, 'unitLabel' | 'asterisk'>
  /** Under the pickers, whatever they hold. */
  guide?: ReactNode
  /**
   * Supplies the request, its body and the shape of the answer. Its `isBinding` decides whether
   * debts that could not be loaded hold the form back.
   */
  ledger: Ledger
  /** False for those who need not pay the unit's debts first. */
  paysDebts?: boolean
  debtWords: DebtWords
  body: (unit: UnitRecord, user: UserRecord) => Fields
  /** What the card page is told that it takes money for. */
  paymentTitle?: string
}

const Notice = ({ children }: { children: string }) => (
  <CustomText look="body" style={styles.notice}>
    {children}
  </CustomText>
)

/** The way to every certificate: choose a unit, have it checked, pay what it owes, and only then fill in the form. */
export function CertificateForm<Values>({
  checked,
  unitLabel,
  aboveDebt,
  guide,
  ledger,
  paysDebts = true,
  debtWords,
  body,
  paymentTitle,
  ...request
}: CertificateFormProps<Values>) {
  const user = useAppState((state) => state.user.data)
  const homes = useHomes()
  const { units } = useKeptSelection()
  const { place, verdict } = checked
  const { unit, community } = place
  // No debts are asked for until a unit is chosen.
  const debts = useLoad(ledger.load, unit ? ledger.body(unit, user) : null, ledger.shape)
  // Needs a verdict that allows the form, so the pickers keep their usual look while some earlier
  // obstacle is showing.
  const isInDebt = Boolean(verdict?.form && paysDebts && debts.data?.length)
  // Without a debt the form is being filled in by now.
  useResume(() => {
    // Debts on show, or still loading, may have changed by the time the user comes back, so they
    // are fetched again.
    if (debts.loading || debts.data?.length) debts.reload()
  })
  const choose = (picked: Place) => {
    checked.choose(withKnownPrecinct(picked, place, homes, units))
    debts.restart()
  }

  // The order matters: unit, verdict, then debts, each step relying on the one before. An empty
  // fragment is still an element and holds the form's place with nothing to see, unlike the null
  // that clears the way.
  const obstacle = () => {
    if (!unit) return <></>
    if (!verdict) return <Loader height={160} />
    if (verdict.unanswered === 'server') return <TryAgain onPress={checked.again} />
    if (verdict.unanswered) return <KeldButton title="Continue" onPress={checked.again} />
    if (!verdict.form) return verdict.notice ? <Notice>{verdict.notice}</Notice> : <></>
    // Comes before the debts are looked at, so neither their loading nor their failure delays
    // those who need not pay.
    if (!paysDebts) return null
    if (debts.loading) return <Loader height={160} />
    // What an earlier answer said may have been paid since.
    if (debts.failed && debts.data?.length) return <TryAgain onPress={debts.reload} />
    // With no earlier debts known, a failure stops only a binding ledger. Otherwise this yields
    // false, which lets the form through like null.
    if (debts.failed) return ledger.isBinding && <TryAgain onPress={debts.reload} />
    if (!debts.data) return <Notice>No service charge details were found for this unit.</Notice>
    // An empty list means that nothing is owed, whereas missing data was met by the notice above.
    if (!debts.data.length) return null
    return debts.data.map((debt, i) => (
      <DebtCard
        key={i}
        debt={debt}
        unit={unit}
        hasBreakdown={community?.owner_type !== 'U'}
        words={debtWords}
      />
    ))
  }
  // `request` is spread after `subject` and `accepts`, so callers can replace those two. The four
  // parts below follow it and stay fixed.
  return (
    <RequestForm
      subject={unit && `${request.title} of ${unit.id_property}`}
      accepts={asksForPayment}
      {...request}
      head={
        <>
          <PlacePickers value={place} onChange={choose} unitLabel={unitLabel} {...(isInDebt && aboveDebt)} />
          {guide}
        </>
      }
      instead={obstacle()}
      body={() => body(unit!, user)}
      payment={(_, reply) => {
        const transaction_id = transactionIn(reply)
        const paymentBookings = { id_user: user.id_user, transaction_id, amount: '' }
        // Payment needs both a title from the caller and a transaction in the reply. If either is
        // missing there is none.
        return paymentTitle && transaction_id ? { title: paymentTitle, paymentBookings, unit } : undefined
      }}
    />
  )
}

const styles = StyleSheet.create({
  notice: {
    marginTop: 8,
    padding: 16,
    borderRadius: 12,
    lineHeight: 20,
    backgroundColor: theme.colors.lightGray1,
  },
})
