/*
 * Draws the amount owed with its buttons and holds no state of its own: what is shown, disabled or
 * pressed comes in through the props. The card is one large touch area with smaller ones inside
 * it, for the breakdown, for paying and for express pay.
 */
import { StyleSheet, View } from 'react-native'
import Info from 'lucide-react-native/icons/info'
import { numberFormat } from '@/core/amounts'
import { getAppFont, theme } from '@/core/theme'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { Loader } from '@/ui/Loader'
import { Touch } from '@/ui/Touch'

/**
 * The plain disabled, disabledMessage and onPress belong to Pay Now; express pay has its own three
 * under longer names.
 */
interface TotalPayableCardProps {
  cost: number
  /**
   * The loader replaces the sign as well as the figure, so no breakdown can be opened for an
   * amount that is still on its way.
   */
  loading?: boolean
  onCardPress: () => void
  /** The sign beside the amount. */
  onViewBrakupPress: () => void
  disabled: boolean
  disabledMessage?: string
  onPress: () => void
  /**
   * Hides the express button altogether, whereas disabledExpressPay leaves it in sight and passes
   * on the reason, if there is one.
   */
  express_button_visible: boolean
  disabledExpressPay: boolean
  expressPayDisabledMessage?: string
  express_button_onPress: () => void
  /**
   * A prefix, joined without a separator: "Dashboard-" gives "Dashboard-Total Payble-Card".
   */
  testID?: string
}

/**
 * Also the height of the error panel that TotalPayable shows, so the page does not jump when one
 * replaces the other.
 */
export const totalPayableHeight = 166

/** What is owed, and the ways to pay it. */
export const TotalPayableCard = ({ cost, loading, testID = '', ...rest }: TotalPayableCardProps) => (
  // For the eye and the finger the whole card leads on; a screen reader finds the buttons in it, and the tab.
  <Touch
    onPress={rest.onCardPress}
    accessible={false}
    accessibilityRole="none"
    tabIndex={-1}
    dim={0.85}
    testID={`${testID}Total Payble-Card`}
  >
    <Card viewStyle={styles.card}>
      <CustomText look="subTitle" style={styles.heading}>
        Total Payable
      </CustomText>
      <View style={styles.amount}>
        {loading ? (
          <Loader color={theme.colors.yellow} />
        ) : (
          <>
            <CustomText look="headH3" numberOfLines={1} adjustsFontSizeToFit style={styles.figure}>
              <CustomText look="headH6">AED </CustomText>
              {numberFormat(cost)}
            </CustomText>
            <Touch onPress={rest.onViewBrakupPress} accessibilityLabel="View Breakdown" style={styles.info}>
              <Info size={20} color={theme.colors.metalicGold} />
            </Touch>
          </>
        )}
      </View>
      <View style={styles.buttons}>
        <KeldButton
          title="Pay Now"
          active
          disabled={rest.disabled}
          disabledMessage={rest.disabledMessage}
          onPress={rest.onPress}
          parentStyle={[styles.button, styles.payNow]}
          parentText={styles.payNowText}
          testID={`${testID}Total Payble- PayNow Btn`}
        />
        {rest.express_button_visible && (
          <KeldButton
            title="Express Pay "
            active
            disabled={rest.disabledExpressPay}
            disabledMessage={rest.expressPayDisabledMessage}
            onPress={rest.express_button_onPress}
            parentStyle={styles.button}
          />
        )}
      </View>
    </Card>
  </Touch>
)

/**
 * The fixed height has to hold everything: 36 of padding, 8 of gaps, 50 for the amount and 52 for
 * the buttons with their margin leave 20 of the 166 for the heading.
 */
const styles = StyleSheet.create({
  card: { height: totalPayableHeight, padding: 18, gap: 4 },
  heading: { textTransform: 'uppercase', letterSpacing: 0.8, ...getAppFont('SemiBold') },
  amount: { height: 50, flexDirection: 'row', alignItems: 'center' },
  figure: { flexShrink: 1 },
  info: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10, marginTop: 8 },
  button: { minHeight: 44, borderRadius: 22 },
  payNow: { backgroundColor: theme.colors.primary, borderColor: theme.colors.primary },
  payNowText: { color: theme.colors.white },
})
