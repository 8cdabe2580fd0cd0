/*
 * Draws a unit's statement with its debit and credit totals, a filter and a document to download.
 * Two loads run side by side: the rows of the chosen period, and the document that the cards open.
 * The period is part of the rows' request, while the chosen side only narrows rows that have
 * already arrived. The totals come from the whole answer, so choosing a side does not change them.
 */
import { useState } from 'react'
import { readableAt } from '@/core/addresses'
import { getStartYearDate, getTodaysDate } from '@/core/dates'
import { text } from '@/core/shapes'
import { getStatementDocument, getStatementOfPeriod } from '@/server/actions/finance'
import { NoData } from '@/ui/cards/NoData'
import { useLoad } from '@/ui/hooks/useLoad'
import { Loader } from '@/ui/Loader'
import { TryAgain } from '@/ui/TryAgain'
import { FinanceOverviewCard } from '../FinanceOverviewCard'
import { FinancePage } from '../FinancePage'
import { Headline } from '../Headline'
import type { Total } from '../PayBillsCard'
import { StatementFilter, type Period } from '../StatementFilter'
import { TotalsList } from '../TotalsList'
import { newest, useAccount } from '../useAccount'
import { useDay } from '../useDay'
import { documentBody, sideOf, Statement, statementTotals, type Side } from './statement'
import { sideColors, ViewStatementCard } from './ViewStatementCard'

const nothingYet = { Debit: 'Not Debited Yet', Credit: 'Not Credit Yet' }

/** The statement of account of one unit. */
export default function ViewStatement() {
  const { user, unit, isDubai } = useAccount()
  // Until a first day is applied, the server chooses one.
  const [period, setPeriod] = useState<Period>({})
  // The day is part of the request body, so a new day leads to a new request unless an applied end
  // date takes its place.
  const today = useDay(getTodaysDate)
  // The filter and the document use this fallback. The rows' request takes `period.startDate`
  // itself, which stays undefined until a day is applied.
  const startDate = period.startDate ?? getStartYearDate()
  const [type, setType] = useState<Side>()
  const [showsFilter, setShowsFilter] = useState(false)

  const load = useLoad(
    getStatementOfPeriod,
    unit
      ? {
          id_user: user.id_partners,
          start_date: period.startDate,
          end_date: period.endDate ?? today,
          id_unit: unit.id_property,
          id_role: user.id_role,
        }
      : null,
    Statement,
  )
  const paper = useLoad(getStatementDocument, unit ? documentBody(user, unit, startDate) : null, text)
  // Both loads are asked again together, because the retry button appears when either one is lost
  // and does not tell which.
  const reload = () => {
    load.reload()
    paper.reload()
  }

  // Undefined totals mean "unknown" and differ from 0. A refused answer gives
  // `statementTotals(undefined)`, which is all zeros, so the page says "No Statements". A lost
  // answer gives no totals, and so neither a zero nor that message.
  const statement = newest(load)
  const isWaiting = load.loading && !statement
  const totals = load.lost || isWaiting ? undefined : statementTotals(statement)
  const document = paper.data && readableAt(paper.data)
  const total = (side: Side): Total => ({
    title: totals?.[side] === 0 ? nothingYet[side] : `${side}(AED)`,
    name: `${side} (AED)`,
    cost: totals?.[side],
    color: sideColors[side],
    active: type === side,
    // Pressing the active side clears the choice. A side whose total is 0 or unknown cannot be
    // chosen here, as its value is falsy.
    onPress: () => (type === side ? setType(undefined) : totals?.[side] && setType(side)),
    testID: `ViewStatement-${side}`,
  })

  return (
    <FinancePage name="ViewStatement" onFilter={() => setShowsFilter(true)}>
      <Headline amount={totals?.balance} caption="Balance" loading={load.loading} />
      <TotalsList
        title="View Statements"
        totals={[total('Debit'), total('Credit')]}
        rows={statement?.invoices.filter((line) => !type || sideOf(line) === type) ?? []}
        card={(line) => (
          <ViewStatementCard {...{ line, isDubai, document }} hasDownload={line.inv_type !== 'PSC'} />
        )}
        onRefresh={reload}
      >
        {isWaiting && <Loader height={120} />}
        {[load, paper].some(({ lost, loading }) => lost && !loading) && <TryAgain onPress={reload} />}
        {statement?.old_invoice ? (
          <FinanceOverviewCard title="Opening Balance" cost={Math.abs(statement.old_invoice)} />
        ) : null}
        {totals && !statement?.invoices.length && <NoData message="No Statements" />}
      </TotalsList>
      {showsFilter && (
        <StatementFilter
          period={{ ...period, startDate }}
          until={today}
          onApply={(days) => {
            // Applying the same days again must still ask the server, so the reload does not
            // depend on whether the period has changed.
            setPeriod(days)
            reload()
          }}
          type={type}
          onSelectType={setType}
          onClose={() => setShowsFilter(false)}
        />
      )}
    </FinancePage>
  )
}
