/*
 * Lists invoices that are already in the store under a heading and a total, with no request of its
 * own. The finance state supplies two things: data, whose rows are summed for the price, and
 * outstanding, which becomes the cards. Both are passed through their shapes on each render before
 * use. The total therefore comes from the account's figures and is not added up from the cards
 * below it.
 */
import { FlatList, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import { settings } from '@/core/settings'
import { read } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { Heading } from '@/flows/details/DetailSheet'
import { FinanceRows, sumOf } from '@/flows/payment/bills'
import { NoData } from '@/ui/cards/NoData'
import { FilterButtons, NavFilterButton } from '@/ui/filter/NavFilterButton'
import { useParams } from '@/ui/navigation/useParams'
import { Backdrop } from '../FinancePage'
import { looks } from '../looks'
import { PayComponent } from '../PayComponent'
import { Invoices } from './invoices'
import { OutstandingDetailCard } from './OutstandingDetailCard'

/** The open invoices that were loaded last, to read. It asks for nothing itself. */
export default function PreviousOutstanding() {
  const { goBack } = useNavigation()
  // The title is used twice, above the price and above the list, and is empty when the route
  // brings none.
  const { title = '' } = useParams<{ title: string }>()
  const { data, outstanding } = useAppState(({ finance }) => finance)
  // The cards get neither addToActive nor onPress, so their boxes are locked and their arrows open
  // nothing.
  return (
    <Backdrop>
      <NavFilterButton
        inverted
        filterEn={false}
        onBackPress={goBack}
        navRight={
          <FilterButtons
            title={settings.outstandingCommunity}
            unitTitle="ALL UNITS"
            onPress={() => undefined}
          />
        }
      />
      <PayComponent title={title} price={sumOf(read(FinanceRows, data), 'total_outstanding_amt')} />
      <View style={[looks.sheet, looks.fill]}>
        <FlatList
          data={read(Invoices, outstanding)}
          renderItem={({ item }) => <OutstandingDetailCard label="outstanding" data={item} />}
          contentContainerStyle={looks.list}
          ListHeaderComponent={<Heading>{title}</Heading>}
          ListEmptyComponent={<NoData message="No Invoices" />}
        />
      </View>
    </Backdrop>
  )
}
