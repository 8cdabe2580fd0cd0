/*
 * Fetches the coming payments of the selected unit and draws a card for each. useLoad makes the
 * call and reads the reply through Payments, and Contract takes care of waiting, refusals and a
 * missing unit, so the function inside it deals with rows alone.
 */
import { StyleSheet, View } from 'react-native'
import { dateMonthYear } from '@/core/dates'
import { record, rows, text, within } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { getAppFont } from '@/core/theme'
import { futurePayment } from '@/server/actions/rental'
import { granted } from '@/server/words'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { useLoad } from '@/ui/hooks/useLoad'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { TopBar } from '@/ui/TopBar'
import { Contract } from './Contract'

/**
 * The amount is read as a text and shown as it stands, without number formatting.
 */
const Payments = granted(
  within('payments', rows(record({ payment_date: text, payable_amount: text, comments: text }))),
)

/** The rent that will be taken from the tenant's card. */
export default function FuturePayment() {
  const id_user = useAppState(({ user }) => user.data.id_user)
  const { unit } = useKeptSelection()
  // Without a unit there is no id_property to send, so null goes in instead of the arguments, and
  // Contract can say that there is no unit yet.
  const load = useLoad(futurePayment, unit ? { id_property: unit.id_property, id_user } : null, Payments)
  return (
    <View style={styles.screen}>
      <TopBar title="Future Recurring Payment" />
      <Contract load={load}>
        {(payments) =>
          payments.map(({ payment_date, payable_amount, comments }, i) => (
            <Card key={i} viewStyle={styles.card}>
              <View style={styles.row}>
                <CustomText look="headH6" style={styles.day}>
                  {dateMonthYear(payment_date)}
                </CustomText>
                <CustomText look="headH6" style={getAppFont('Bold')}>
                  {payable_amount && `${payable_amount} AED`}
                </CustomText>
              </View>
              {comments ? <CustomText look="subTitle">{comments}</CustomText> : null}
            </Card>
          ))
        }
      </Contract>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  card: { gap: 6, padding: 16 },
  row: { flexDirection: 'row', gap: 12 },
  day: { flex: 1 },
})
