/*
 * Builds the finance page of one unit. The account supplies what the amounts are loaded with, the
 * loaded rows are reduced to one set of figures, and the headline, the overview cards and the
 * breakdown all read from that set, so they agree with each other. Pulling the sheet down and the
 * try again button reload the same rows. Which shortcuts and details are on offer depends on the
 * user's role, on whether there is a unit and on isDubai.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Banknote from 'lucide-react-native/icons/banknote'
import FileText from 'lucide-react-native/icons/file-text'
import ReceiptText from 'lucide-react-native/icons/receipt-text'
import Wallet from 'lucide-react-native/icons/wallet'
import { isOwner, isTenant } from '@/core/roles'
import { theme } from '@/core/theme'
import { Heading } from '@/flows/details/DetailSheet'
import { ViewPenaltyBreakup } from '@/flows/payment/ViewPenaltyBreakup'
import { CommunityUtilityButton } from '@/ui/cards/CommunityUtilityButton'
import { useReturn } from '@/ui/hooks/useReturn'
import { go } from '@/ui/navigation/go'
import { TryAgain } from '@/ui/TryAgain'
import { homeFigures } from './figures'
import { FinanceOverviewCard } from './FinanceOverviewCard'
import { FinancePage } from './FinancePage'
import { Headline } from './Headline'
import { RisingSheet } from './RisingSheet'
import { useAccount, useAmounts, type Account } from './useAccount'

/** What one unit owes, and the ways to everything about its money. */
export default function MyFinance() {
  const account = useAccount()
  const { user, unit, isDubai } = account
  const amounts = useAmounts(account.billsBody)
  useReturn(amounts.reload)
  const [showsBreakdown, setShowsBreakdown] = useState(false)

  // Until rows arrive there are no figures: each amount below is then undefined and shows as a
  // dash, and the breakdown is not mounted. An empty list still counts as rows and goes through
  // homeFigures.
  const figures = amounts.rows && homeFigures(amounts.rows)
  const hasDetails = unit && !isDubai
  // Gives back a handler and does not navigate itself; where there are no details it gives
  // undefined, and the card then has no arrow.
  const opening = (params: object) => (hasDetails ? () => go('Service', params) : undefined)
  return (
    <FinancePage name="MyFinance" isFirst>
      <RisingSheet
        onRefresh={amounts.reload}
        head={
          <View style={styles.head}>
            <Headline
              amount={figures?.cost}
              caption="Total Payable"
              loading={amounts.loading}
              onInfo={figures && !isDubai ? () => setShowsBreakdown(true) : undefined}
            />
            <Shortcuts {...account} />
          </View>
        }
        title={<Heading>My Finances Overview</Heading>}
      >
        {amounts.lost && !amounts.loading && <TryAgain onPress={amounts.reload} />}
        {isOwner(user) && (
          <FinanceOverviewCard
            title="Total Service Charges"
            cost={figures?.serviceCharges}
            onPress={opening({ id: 0, isDubai })}
          />
        )}
        <FinanceOverviewCard title=" Total Payable" cost={figures?.payable} onPress={opening({ id: 1 })} />
        <FinanceOverviewCard title=" Total Others" cost={figures?.others} onPress={opening({ id: 2 })} />
      </RisingSheet>
      {figures && (
        <ViewPenaltyBreakup
          isVisible={showsBreakdown}
          closeModal={() => setShowsBreakdown(false)}
          {...figures}
        />
      )}
    </FinancePage>
  )
}

function Shortcuts({ user, unit, isDubai }: Account) {
  // Title, icon, route and whether it is shown. A tenant with a unit where isDubai is false gets
  // three of the four, as Pay Bills drops out; without a unit My Cheques goes too.
  const shortcuts = [
    ['Payment History', ReceiptText, 'PaymentHistory', true],
    ['My Cheques', Banknote, 'MyCheque', unit && !isDubai],
    ['Pay Bills', Wallet, 'Bills', !isTenant(user)],
    ['View Statements', FileText, 'Statements', true],
  ] as const
  // Without a unit Statements stays in the row, but disabled.
  return (
    <View style={styles.shortcuts}>
      {shortcuts.map(
        ([title, Drawing, route, isShown]) =>
          isShown && (
            <View key={route} style={styles.cell}>
              <CommunityUtilityButton
                title={title}
                icons={<Drawing size={24} color={white} />}
                onPress={() => go(route)}
                disabled={route === 'Statements' && !unit}
                outerWrapper={styles.circle}
                innerText={styles.name}
              />
            </View>
          ),
      )}
    </View>
  )
}

/**
 * The components above read these only while rendering, after the module has run; the styles below
 * read them at once, so these must come first.
 */
const { white, primary } = theme.colors
const styles = StyleSheet.create({
  head: { paddingTop: 20, paddingBottom: 24, gap: 8 },
  shortcuts: { flexDirection: 'row', justifyContent: 'space-evenly', paddingHorizontal: 8 },
  cell: { width: 72 },
  circle: { width: 50, height: 50, borderRadius: 25, backgroundColor: primary },
  name: { fontSize: 12, lineHeight: 16, color: white },
})
