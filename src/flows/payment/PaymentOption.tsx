import { Suspense, use, useState } from 'react'
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native'
import CreditCard from 'lucide-react-native/icons/credit-card'
import Landmark from 'lucide-react-native/icons/landmark'
import SmartphoneNfc from 'lucide-react-native/icons/smartphone-nfc'
import { getAppFont, theme } from '@/core/theme'
import { useAppDispatch } from '@/core/store'
import { wallet, type Wallet } from '@/platform/wallet'
import { CustomText } from '@/ui/CustomText'
import { DialogLayer } from '@/ui/dialogs/DialogLayer'
import { Loader } from '@/ui/Loader'
import { Sheet } from '@/ui/sheets/Sheet'
import { Touch } from '@/ui/Touch'
import type { Place } from '../place/place'
import type { Availability, GatewayData } from './availability'
import { payByWallet } from './payByWallet'
import type { OpenPayment, PaymentResult } from './payment'
import { takesWallet, walletTotal } from './walletBody'

interface WayProps {
  title: string
  icon: typeof CreditCard
  disabled?: boolean
  onPress: () => void
}

/** With all three ways the sheet covers half the screen. */
const useWayHeight = () => useWindowDimensions().height / 7

const Way = ({ title, icon: Icon, ...press }: WayProps) => (
  <Touch {...press} style={[styles.way, { minHeight: useWayHeight() }]}>
    <View style={styles.sign}>
      <Icon size={24} color={theme.colors.primary} strokeWidth={1.75} />
    </View>
    <CustomText style={styles.title}>{title}</CustomText>
  </Touch>
)

interface WalletWayProps {
  wallet: Wallet
  availability: PaymentOptionProps['availability']
  disabled: boolean
  onPay: (wallet: Wallet, gateway: GatewayData) => void
}

/** Where the precinct's gateway takes it, the phone's own wallet comes first. */
function WalletWay({ wallet, availability, disabled, onPay }: WalletWayProps) {
  const { gateway } = use(availability)
  if (!takesWallet(wallet, gateway)) return null
  const press = { disabled, onPress: () => void onPay(wallet, gateway) }
  if (wallet === 'google') return <Way {...press} title="Pay with Google Pay..." icon={SmartphoneNfc} />
  return (
    <Touch {...press} accessibilityLabel="Apple Pay" style={styles.apple}>
      {/* The system's own typeface draws this sign as the wallet's mark. */}
      <CustomText style={styles.appleText}>{'\uF8FF'} Pay</CustomText>
    </Touch>
  )
}

interface PaymentOptionProps {
  payment: OpenPayment
  /** The home that is paid for, whichever a notification may have chosen since. */
  place: Place
  /** What the server says about the precinct's gateway. */
  availability: Promise<Availability>
  /** The way chosen, or how it ended where a wallet has paid already. */
  onChoose: (way: 'card' | 'other' | PaymentResult) => void
}

/** Asks how to pay. While a wallet pays, nothing here can be pressed or closed until the server's verdict. */
export function PaymentOption({ payment, place, availability, onChoose }: PaymentOptionProps) {
  const dispatch = useAppDispatch()
  const height = useWayHeight()
  const [busy, setBusy] = useState(false)

  const payNow = async (wallet: Wallet, gateway: GatewayData) => {
    setBusy(true)
    const paying = dispatch(payByWallet(wallet, payment, place, gateway))
    const result = await paying.finally(() => setBusy(false))
    if (result) onChoose(result)
  }
  return (
    <Sheet open firm title="Payment Mode" onClose={() => onChoose({ status: 'dismissed' })}>
      <View style={styles.ways}>
        {wallet && walletTotal(payment.choice) > 0 && (
          <Suspense
            fallback={
              <View style={{ height }}>
                <Loader />
              </View>
            }
          >
            <WalletWay {...{ wallet, availability }} disabled={busy} onPay={payNow} />
          </Suspense>
        )}
        <Way title="Pay with Credit / Debit Card" icon={CreditCard} onPress={() => onChoose('card')} />
        {place.community?.owner_type !== 'U' && (
          <Way title="Other Payment Mode" icon={Landmark} onPress={() => onChoose('other')} />
        )}
      </View>
      <DialogLayer isVisible={busy} from="top" label="Loading">
        <ActivityIndicator size="large" color={theme.colors.primary} />
        <CustomText look="headH5" role="heading">
          Loading
        </CustomText>
        <CustomText look="body">Processing your payment..</CustomText>
      </DialogLayer>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  ways: { padding: 16, gap: 12 },
  way: {
    paddingHorizontal: 20,
    paddingVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: theme.colors.borderColor,
  },
  sign: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.backgroundColor,
  },
  title: { flex: 1, fontSize: 16, color: theme.colors.black, ...getAppFont('Medium') },
  apple: {
    height: 45,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#000',
  },
  appleText: { fontSize: 20, color: theme.colors.white },
})
