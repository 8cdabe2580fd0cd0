/*
 * Shows the finance amounts as pages to swipe through, with a sheet below that explains the amount
 * in view. useCharges supplies the separate loads; the page index picks a kind, and the kind, or
 * for service charges the chosen tab, decides which list fills the sheet. The headline figures
 * need both the account rows and an answer about the admin fee, while each list waits for its own
 * load. Failures of the figures are gathered into one offer to try again, and the lists keep quiet
 * meanwhile.
 */
import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { isOwner } from '@/core/roles'
import type { Id } from '@/core/shapes'
import { Heading } from '@/flows/details/DetailSheet'
import { BlueButton } from '@/ui/buttons/BlueButton'
import { NoData } from '@/ui/cards/NoData'
import { SwitchTab } from '@/ui/cards/SwitchTab'
import type { Load } from '@/ui/hooks/useLoad'
import { Loaded } from '@/ui/Loaded'
import { go } from '@/ui/navigation/go'
import { useParams } from '@/ui/navigation/useParams'
import { Pager } from '@/ui/Pager'
import { TryAgain } from '@/ui/TryAgain'
import { InvoiceFilter } from '../bills/InvoiceFilter'
import { isDue } from '../bills/invoices'
import { OutstandingDetailCard } from '../bills/OutstandingDetailCard'
import { chargeFigures } from '../figures'
import { FinanceOverviewCard } from '../FinanceOverviewCard'
import { FinancePage } from '../FinancePage'
import { Headline } from '../Headline'
import { PayComponent } from '../PayComponent'
import { RisingSheet } from '../RisingSheet'
import { ViewStatementCard } from '../statement/ViewStatementCard'
import { useAccount } from '../useAccount'
import { Breakdown } from './Breakdown'
import { ServiceDetailComponent } from './ServiceDetailComponent'
import { useCharges } from './useCharges'

/**
 * The order is the order of the pages, and service charges must stay first because others than
 * owners get the list without its first entry. Each figure is a key into the result of
 * chargeFigures, and each id is what the route may ask for.
 */
const allKinds = [
  { id: 0, figure: 'serviceCharges', title: 'Total Service Charges', heading: 'Service Charges Details' },
  { id: 1, figure: 'payable', title: 'Total Payable', heading: 'Total Payable Details' },
  { id: 2, figure: 'others', title: 'Total Others', heading: 'Other Details' },
] as const

const tabs = (['Overview', 'Breakdown', 'Statements'] as const).map((val) => ({ id: val, val }))

/** This page is a glance; the whole statement is one press away, in a list that can be as long as it likes. */
const mostLines = 30

/** The amounts of the finance home, one to a page, each over what it is made of. */
export default function ServiceCharges() {
  const account = useAccount()
  const charges = useCharges(account)
  const { amounts, adminFee, document } = charges
  const { id } = useParams<{ id: number }>()
  // Positions shift for those who are not owners: id 2 is page 2 for an owner and page 1 for
  // anyone else.
  const kinds = isOwner(account.user) ? allKinds : allKinds.slice(1)
  // The route names an id, but the state is a position in kinds. An id that is missing or not
  // offered to this user gives -1, which becomes the first page. The parameter is read for the
  // first render only; afterwards the pager moves the page.
  const [page, setPage] = useState(
    Math.max(
      kinds.findIndex((kind) => kind.id === id),
      0,
    ),
  )
  const [tab, setTab] = useState(tabs[0]!.id)
  // Set from a quarter or from a payable invoice, and both open the same sheet. It is compared
  // with undefined, so an id of 0 would open it too.
  const [viewed, setViewed] = useState<Id>()

  const { figure, heading } = kinds[page]!
  // One word decides the body of the sheet. The tabs count just on the service charges page, and
  // the chosen tab is remembered while other pages are in view.
  const view = figure === 'serviceCharges' ? tab : figure
  // A fee that the server refuses to tell hides nothing but itself.
  const isFeeUnknown = adminFee.data === undefined && (adminFee.lost || !adminFee.reply)
  // A refused fee counts as 0 in the sums, so the other figures still appear. A fee that is lost
  // or not yet answered holds back all of them, since a sum without it could be wrong.
  const figures = amounts.rows && !isFeeUnknown ? chargeFigures(amounts.rows, adminFee.data ?? 0) : undefined
  const isWaiting = amounts.loading || adminFee.loading
  // Nothing is called incomplete while the figures are loading. The document matters on the
  // Statements tab alone, so losing it does not disturb the other views.
  const isIncomplete =
    !isWaiting && (!figures || (view === 'Statements' && document.lost && !document.loading))

  // Without figures a headline with no amount takes the pager's place. The page index lives here,
  // so when the figures return the pager starts at the page that was in view. Pressing Try again
  // or refreshing the sheet reloads everything, not just the part that failed.
  return (
    <FinancePage name="ServiceCharges">
      <RisingSheet
        onRefresh={charges.reload}
        head={
          <View style={styles.head}>
            {figures ? (
              <Pager
                items={kinds}
                first={page}
                onIndexChanged={setPage}
                style={styles.pages}
                dotsAt={8}
                page={(kind) => (
                  <View style={styles.page}>
                    <PayComponent
                      title={kind.title}
                      price={figures[kind.figure]}
                      loading={amounts.loading}
                      disabled={figures[kind.figure] === 0}
                    />
                  </View>
                )}
              />
            ) : (
              <Headline amount={undefined} loading={isWaiting} caption={kinds[page]!.title} />
            )}
          </View>
        }
        title={
          <>
            <Heading>{heading}</Heading>
            {figure === 'serviceCharges' && (
              <SwitchTab value={tabs} selected={tab} onChange={({ id }) => setTab(id)} />
            )}
          </>
        }
      >
        {isIncomplete && <TryAgain onPress={charges.reload} />}
        {view === 'Overview' && (
          <Listed load={charges.quarters} quiet={isIncomplete} none="No Overview">
            {(quarters) =>
              quarters.map((quarter) => (
                <ServiceDetailComponent
                  key={quarter.name}
                  quarter={quarter}
                  onPress={() => setViewed(quarter.id_billing)}
                />
              ))
            }
          </Listed>
        )}
        {view === 'Breakdown' && (
          <Listed load={charges.shares} quiet={isIncomplete} none="No Breakdown">
            {(shares) => (
              <Breakdown
                shares={shares}
                total={amounts.rows && (amounts.rows[0]?.total_outstanding_amt ?? 0)}
              />
            )}
          </Listed>
        )}
        {view === 'Statements' && (
          <>
            <Listed load={charges.lines} quiet={isIncomplete} none="No Statements">
              {(lines) =>
                lines
                  .slice(0, mostLines)
                  .map((line, i) => (
                    <ViewStatementCard
                      key={i}
                      line={line}
                      isDubai={account.isDubai}
                      document={document.data}
                    />
                  ))
              }
            </Listed>
            <BlueButton title="View More" onPress={() => go('Statements')} ViewStyle={styles.more} />
          </>
        )}
        {view === 'payable' && (
          <Listed load={charges.invoices} quiet={isIncomplete} none="No Payable Details">
            {(invoices) =>
              invoices.map((invoice, i) => (
                <OutstandingDetailCard
                  key={i}
                  label="outstanding"
                  data={invoice}
                  active={isDue(invoice)}
                  showCheckbox={false}
                  onPress={({ id_billing }) => setViewed(id_billing)}
                />
              ))
            }
          </Listed>
        )}
        {view === 'others' && figures && (
          <>
            {adminFee.data !== undefined && <FinanceOverviewCard title="Admin Fees" cost={adminFee.data} />}
            <FinanceOverviewCard title="Total Utility" cost={figures.utilities} />
          </>
        )}
      </RisingSheet>
      {viewed !== undefined && <InvoiceFilter id={viewed} onClose={() => setViewed(undefined)} />}
    </FinancePage>
  )
}

/**
 * Ties one load to the way its rows are drawn, so that each list of the page treats failure and
 * emptiness alike.
 */
interface ListedProps<Row> {
  load: Load<Row[]>
  /** The page offers to ask for everything again: the list need not offer it a second time. */
  quiet: boolean
  /**
   * Shown both when the server refuses the list and when it sends one without rows.
   */
  none: string
  /**
   * Called with at least one row, so a caller need not handle an empty list.
   */
  children: (rows: Row[]) => ReactNode
}

/** The server refuses a list that has no rows. */
function Listed<Row>({ load, quiet, none, children }: ListedProps<Row>) {
  // Rows that arrived earlier are still shown after a failed reload; the list gives way only when
  // it has nothing to draw.
  if (quiet && load.lost && !load.data) return null
  const nothing = <NoData message={none} height={240} />
  return (
    <Loaded load={load} refused={nothing}>
      {(rows) => (rows.length ? children(rows) : nothing)}
    </Loaded>
  )
}

/**
 * The head has a fixed height, so the sheet below does not jump when the headline gives way to the
 * pager.
 */
const styles = StyleSheet.create({
  head: { height: 190, justifyContent: 'center' },
  pages: { flex: 1 },
  page: { flex: 1, justifyContent: 'center', paddingBottom: 18 },
  more: { alignSelf: 'center', minHeight: 40, paddingHorizontal: 24, borderRadius: 20 },
})
