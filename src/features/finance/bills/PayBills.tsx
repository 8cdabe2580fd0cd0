/*
 * Shows the open invoices of the chosen unit, keeps the sum to pay in step with what is ticked,
 * and takes the payment. useAccount gives the unit and the request body, useBills turns them into
 * invoices, selection and totals, and payNow hands the sum to the payment flow and then asks for
 * the bills again. The page's own state covers just the type shown, the open sheet and the invoice
 * being read. Totals come from useBills and not from the visible rows, so narrowing the list by
 * type leaves the sum to pay unchanged.
 */
import { useState } from 'react'
import { isPresent } from '@/core/records'
import { amount, read } from '@/core/shapes'
import { useAppDispatch } from '@/core/store'
import { showPaymentResult } from '@/flows/payment/showPaymentResult'
import { usePayment } from '@/flows/payment/usePayment'
import { ViewPenaltyBreakup } from '@/flows/payment/ViewPenaltyBreakup'
import { sessionExpired } from '@/shell/sessionExpired'
import { NoData } from '@/ui/cards/NoData'
import { CustomText } from '@/ui/CustomText'
import { useSelection } from '@/ui/hooks/useSelection'
import { Loader } from '@/ui/Loader'
import { TryAgain } from '@/ui/TryAgain'
import { FinancePage } from '../FinancePage'
import { Headline } from '../Headline'
import { PayButton } from '../PayComponent'
import { TotalsList } from '../TotalsList'
import { TypeFilter } from '../TypeFilter'
import { useAccount } from '../useAccount'
import { InvoiceFilter } from './InvoiceFilter'
import { billPayment, invoiceTypes, ofType, type Invoice, type InvoiceType } from './invoices'
import { OutstandingDetailCard } from './OutstandingDetailCard'
import { PayBillsMark } from './PayBillsMark'
import { useBills } from './useBills'

/**
 * Said in two places when several units are chosen: by the disabled pay button and in place of the
 * list.
 */
const oneUnitOnly = 'Please choose single unit to proceed with Payment'

/** The open invoices of one unit: those that are due, and whichever others the user adds, are paid together. */
export default function PayBills() {
  const dispatch = useAppDispatch()
  const { pay } = usePayment()
  // Several units that were chosen here stay chosen, though they cannot be paid together.
  const [isOwnChoice, setIsOwnChoice] = useState(false)
  // Narrowing is asked for until the user picks units on this page; from then on the choice is
  // left as it was made.
  const account = useAccount({ narrows: !isOwnChoice })
  const { user, unit, isDubai } = account
  const isWide = useSelection().units.length > 1
  // With several units the request body is withheld. useBills then reports payable, total and due
  // as undefined, which keeps the pay button disabled.
  const bills = useBills(isWide ? { ...account, billsBody: null } : account)
  const { payable, row, loading } = bills

  const [type, setType] = useState<InvoiceType>('All')
  const [open, setOpen] = useState<'type' | 'breakdown' | null>(null)
  // Kept apart from open because it has to say which invoice is read, not just that a sheet is up.
  const [viewed, setViewed] = useState<Invoice>()
  const close = () => setOpen(null)
  // Rows are held back during each load, so the loader never stands above invoices that are about
  // to be replaced.
  const listed = loading ? [] : ofType(bills.invoices, type)

  const payNow = async () => {
    // Stops on an undefined sum as well as on 0, so no payment is started for nothing or for an
    // unknown amount.
    if (!unit || !payable) return
    // id_partners is what billPayment sends as id_user, so without it there is no payer to name
    // and the session is treated as expired.
    if (!isPresent(user.id_partners)) return dispatch(sessionExpired())
    const result = await pay({
      unit,
      paymentDetails: billPayment({ user, unit, isDubai }, payable, row),
      choice: { amount: payable, penalityAmount: row?.total_penalty_amount, isamenitysdpay: 'N' },
    })
    // A success clears the ticks along with the reload, since those invoices are settled. Any
    // other outcome but a dismissal reloads and keeps the ticks, so the user can try again with
    // the same choice. Both start before the result is shown, so fresh bills are on their way
    // while it is being read.
    if (result.status === 'success') bills.refresh()
    // The money may have moved all the same, and only the answer been lost.
    else if (result.status !== 'dismissed') bills.reload()
    await showPaymentResult(result, { success: 'Payment Success', failure: 'Payment Failed' })
  }

  return (
    <FinancePage
      name="PayBills"
      onFilter={() => setOpen('type')}
      rules={{ isUnitMultiselect: !isDubai, onlySinglePrecinctUnitsAllow: true }}
      onUnitsChosen={() => setIsOwnChoice(true)}
    >
      <Headline
        amount={payable}
        loading={loading}
        onInfo={row && !isDubai ? () => setOpen('breakdown') : undefined}
      >
        <PayBillsMark>
          <PayButton
            title="PAY NOW"
            onPress={payNow}
            disabled={!payable || loading || unit?.finance_option === 'N'}
            disabledMessage={isWide && oneUnitOnly}
          />
        </PayBillsMark>
      </Headline>
      <TotalsList
        title="Pay Bills"
        totals={[
          {
            title: 'Total Payable',
            cost: bills.total,
            active: bills.isAll,
            locked: !bills.hasChoice,
            onPress: bills.toggleAll,
          },
          { title: 'Due Immediately', cost: bills.due, active: bills.hasDue, locked: true },
        ]}
        rows={listed}
        card={(invoice) => (
          <OutstandingDetailCard
            label="Invoice"
            data={invoice}
            active={bills.selected.includes(invoice)}
            addToActive={bills.toggle}
            onPress={setViewed}
          />
        )}
        onRefresh={bills.refresh}
      >
        {loading && <Loader height={120} />}
        {bills.lost && <TryAgain onPress={bills.reload} />}
        {listed.length > 0 && <CustomText look="title">Select Invoices to Pay</CustomText>}
        {!listed.length && !loading && !bills.lost && (isWide || !isDubai) && (
          <NoData message={isWide ? oneUnitOnly : 'No Invoices'} />
        )}
      </TotalsList>
      {open === 'type' && (
        <TypeFilter types={invoiceTypes} value={type} onSelectType={setType} onClose={close} />
      )}
      <ViewPenaltyBreakup
        isVisible={open === 'breakdown'}
        closeModal={close}
        cost={bills.total}
        penalityAmount={read(amount, row?.total_penalty_amount)}
      />
      {viewed && <InvoiceFilter id={viewed.id_billing} onClose={() => setViewed(undefined)} />}
    </FinancePage>
  )
}
