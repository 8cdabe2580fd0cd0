/*
 * Shows a unit's payments as a paged list under a headline of totals, and opens their receipts.
 * The account supplies the ids for two separate requests, one for the pages and one for the
 * totals. The period from the filter goes into the page request only, so the totals stay those of
 * the whole history. A press on a card's download leads to useReceipt, which asks for the file's
 * address and opens it.
 */
import { useRef, useState } from 'react'
import { View } from 'react-native'
import { readableAt } from '@/core/addresses'
import { getEndYearDate } from '@/core/dates'
import { readAnswer, text, type Id } from '@/core/shapes'
import { Heading } from '@/flows/details/DetailSheet'
import { getPayInvoices, getPaymentHistory, getPaymentPage } from '@/server/actions/finance'
import { CustomText } from '@/ui/CustomText'
import { useLoad } from '@/ui/hooks/useLoad'
import { usePages } from '@/ui/hooks/usePages'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { openFiles } from '@/ui/openLink'
import { PagedList } from '@/ui/PagedList'
import { TryAgain } from '@/ui/TryAgain'
import { EntryCard } from '../EntryCard'
import { FinanceOverviewCard } from '../FinanceOverviewCard'
import { FinancePage } from '../FinancePage'
import { Headline } from '../Headline'
import { looks } from '../looks'
import { StatementFilter, type Period } from '../StatementFilter'
import { useAccount } from '../useAccount'
import { useDay } from '../useDay'
import { hasReceipt, Payments, PaymentTotals, type Payment } from './payments'

/**
 * Kept outside the component so that usePages is handed the same object on each render.
 */
const listing = { shape: Payments, keyOf: ({ id }: Payment) => String(id) }

/** What was paid for one unit, with the receipts. */
export default function PaymentHistory() {
  const { user, unit } = useAccount()
  const [period, setPeriod] = useState<Period>({})
  // Serves twice: as the end date until one is chosen, and as the filter's limit.
  const yearEnd = useDay(getEndYearDate)
  const [showsFilter, setShowsFilter] = useState(false)
  const openReceipt = useReceipt()

  const { id_user: loggedid_user, id_user_type, id_role } = user
  // The payments are looked up under the partner id, while the user's own id travels separately as
  // loggedid_user. Without a unit this is not an object, and both requests below get null.
  const whose = unit && { id_user: user.id_partners, id_units_array: [unit.id_property] }
  const pages = usePages(
    getPaymentPage,
    whose
      ? {
          ...whose,
          page: 1,
          to_date: period.endDate ?? yearEnd,
          loggedid_user,
          id_user_type,
          id_role,
          from_date: period.startDate,
        }
      : null,
    listing,
  )
  const totals = useLoad(
    getPaymentHistory,
    whose ? { ...whose, query_type: 'count', id_user_type, loggedid_user, id_role } : null,
    PaymentTotals,
  )
  // A figure that is present is shown, even during a reload. A missing one becomes 0 only after
  // the load has ended and was not lost; until then it stays undefined, so a failure does not read
  // as nothing paid.
  const paid = (span: 'totalPaid' | 'monthPaid' | 'yearPaid') =>
    totals.data?.[span] ?? (totals.lost || totals.loading ? undefined : 0)
  // The list and the totals are separate loads, so both have to be started again to agree.
  const refresh = () => {
    pages.reload()
    totals.reload()
  }

  return (
    <FinancePage name="PaymentHistory" onFilter={() => setShowsFilter(true)}>
      <Headline amount={paid('totalPaid')} caption="Total Paid" loading={totals.loading} />
      <View style={[looks.sheet, looks.fill]}>
        <PagedList
          pages={pages}
          card={(payment) => <PaymentHistoryCard values={payment} onPress={openReceipt} />}
          none="No Payment History"
          onRefresh={refresh}
          contentContainerStyle={looks.list}
          ListHeaderComponent={
            <View style={looks.stack}>
              <Heading>Payment History</Heading>
              {pages.rows.length > 0 && (
                <View style={looks.pair}>
                  <FinanceOverviewCard isHalf title="This Month Paid" cost={paid('monthPaid')} />
                  <FinanceOverviewCard isHalf title="Last 12 Months Paid" cost={paid('yearPaid')} />
                </View>
              )}
              {totals.lost && !totals.loading && pages.state !== 'failed' && (
                <TryAgain onPress={totals.reload} />
              )}
            </View>
          }
        />
      </View>
      {showsFilter && (
        <StatementFilter
          period={period}
          until={yearEnd}
          onApply={(days) => {
            // The period lives in the page because the filter is mounted only while it is shown;
            // it gets the last choice back when it opens again.
            setPeriod(days)
            refresh()
          }}
          onClose={() => setShowsFilter(false)}
        />
      )}
    </FinancePage>
  )
}

/** Opens a payment's receipt. The one that came last is not asked for again. */
function useReceipt() {
  // A ref is enough, as nothing drawn depends on it. It holds one receipt: opening A, A, B, A
  // sends three requests.
  const last = useRef<{ id: Id; address: string }>(undefined)
  const { send } = useSubmit(getPayInvoices, {
    // The address is checked along with the status, so a reply that fails either test is neither
    // opened nor remembered.
    accepts: (reply) => reply.status === 'success' && readAnswer(text, reply) !== '',
  })
  return async ({ id }: Payment) => {
    if (last.current?.id !== id) {
      // A refused or lost request returns before the ref is written, so the next press on this
      // payment asks again.
      const { ok, reply } = await send({ txn_id: id })
      if (!ok) return
      last.current = { id, address: readAnswer(text, reply) }
    }
    await openFiles(readableAt(last.current.address))
  }
}

const PaymentHistoryCard = ({
  values,
  onPress,
}: {
  values: Payment
  onPress: (payment: Payment) => void
}) => (
  <EntryCard
    title={`Transaction No. ${values.transaction_no}`}
    date={values.created}
    amount={values.paid_amount}
    foot={`Receipt ID: ${values.receipt_no}`}
    download={hasReceipt(values) ? { onPress: () => onPress(values) } : undefined}
    testID="PaymentHistory-Card"
  >
    <CustomText look="subTitle" numberOfLines={1}>
      {values.unit_name}
    </CustomText>
  </EntryCard>
)
