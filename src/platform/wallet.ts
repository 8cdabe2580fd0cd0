import { Platform } from 'react-native'
import {
  EnvironmentEnum,
  PaymentComplete,
  PaymentMethodNameEnum,
  PaymentRequest,
  SupportedNetworkEnum,
  type PaymentMethodData,
} from '@rnw-community/react-native-payments'

export type Wallet = 'apple' | 'google'

interface WalletRequest {
  /** The merchant account, and the name under which the gateway knows it. */
  account: string
  merchant: string
  total: number
}

/** What the wallet gives for a payment that the user has allowed. */
export interface WalletToken {
  text: string
  /** Lets the wallet's own sheet say how it ended. */
  complete: (isPaid: boolean) => void
}

/** The wallet that comes with this device. */
export const wallet: Wallet | undefined = Platform.OS === 'ios' ? 'apple' : 'google'

const currency = 'AED'
const cards = {
  currencyCode: currency,
  supportedNetworks: [SupportedNetworkEnum.Visa, SupportedNetworkEnum.Mastercard],
}

const methodFor = ({ account, merchant }: WalletRequest): PaymentMethodData =>
  wallet === 'apple'
    ? {
        supportedMethods: PaymentMethodNameEnum.ApplePay,
        data: { ...cards, countryCode: 'AE', merchantIdentifier: `merchant.${account}` },
      }
    : {
        supportedMethods: PaymentMethodNameEnum.AndroidPay,
        data: {
          ...cards,
          environment: EnvironmentEnum.PRODUCTION,
          gatewayConfig: { gateway: 'cybersource', gatewayMerchantId: merchant },
        },
      }

/** Google shows the total's label as the merchant's name. */
const label = wallet === 'apple' ? 'KELDRA' : 'KELDRA REALESTATE MANAGEMENT - SOLE PROPRIETORSHIP L.L.C'

/** Shows the wallet's sheet. Nothing comes back when the device cannot pay or the user does not want to. */
export async function askWallet(wanted: WalletRequest): Promise<WalletToken | undefined> {
  try {
    const total = { label, amount: { currency, value: String(wanted.total) } }
    const request = new PaymentRequest([methodFor(wanted)], { total })
    if (!(await request.canMakePayment())) return undefined
    const response = await request.show()
    const { applePayToken, androidPayToken } = response.details
    return {
      text: wallet === 'apple' ? JSON.stringify(applePayToken.paymentData) : androidPayToken.rawToken,
      complete: (isPaid) =>
        void response
          .complete(isPaid ? PaymentComplete.SUCCESS : PaymentComplete.FAIL)
          .catch(() => undefined),
    }
  } catch {
    return undefined
  }
}
