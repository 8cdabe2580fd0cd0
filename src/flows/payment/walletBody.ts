import { roundAmount } from '@/core/amounts'
import type { UserRecord } from '@/core/records'
import { settings } from '@/core/settings'
import { amount, read } from '@/core/shapes'
import type { Wallet } from '@/platform/wallet'
import type { Place } from '../place/place'
import type { GatewayData } from './availability'
import type { OpenPayment, PaymentChoice } from './payment'

/** What a wallet is charged. Access cards have a price each, to which VAT may come. */
export function walletTotal({ source, no_of_cards = 1, ...choice }: PaymentChoice) {
  const price = read(amount, choice.amount) ?? 0
  if (source !== 'accessPass') return roundAmount(price)
  const percent = choice.isCalculateVat === 'Y' ? (choice.vat_percent ?? 0) : 0
  return roundAmount(price * no_of_cards * (1 + percent / 100))
}

/** Whether the precinct's gateway takes this wallet. An empty key switches wallets off, a missing one does not. */
export const takesWallet = (wallet: Wallet, gateway: GatewayData) =>
  gateway.payment_geteway_type === 'ADCB' &&
  gateway.api_key !== '' &&
  (wallet === 'google' || gateway.apple_pay === 'Y')

/** The name under which the gateway knows a merchant account. */
export const merchantOf = (wallet: Wallet, account: string) =>
  wallet === 'google' && account.includes('adcb_') ? account : `adcb_${account}_aed`

interface WalletPayment extends Place {
  wallet: Wallet
  /** The text that the wallet gave for this payment. */
  token: string
  payment: OpenPayment
  gateway: GatewayData
  user: UserRecord
}

/** What the server needs to charge a wallet. */
export function walletBody({ wallet, token, payment, gateway, user, community, unit }: WalletPayment) {
  const { choice, paymentBookings } = payment
  const isApple = wallet === 'apple'
  return {
    id_user: user.id_user,
    id_unit: unit?.id_property,
    id_community: community?.id_community,
    id_precinct: unit?.id_precinct,
    payable_amount: walletTotal(choice),
    merchantID: merchantOf(wallet, gateway.account_mid),
    merchantKey: gateway.api_public_key,
    merchantSKey: gateway.api_secret_key,
    fluidDataval: btoa(token),
    cardType: isApple ? '001' : '012',
    requestHost: settings.cardGateway.apiHost,
    trans_id: paymentBookings?.transaction_id ?? '',
    penality_amount: choice.penalityAmount || 0,
    isamenitysdpay: isApple ? (choice.isamenitysdpay ?? 'Y') : 'N',
    comm_check: community?.owner_type,
    post_type: community?.owner_type === 'U' ? 'LT' : 'OT',
  }
}
