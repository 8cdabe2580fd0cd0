/*
 * Checks how a wallet payment is priced, which wallets a gateway admits, and the body that is sent
 * to charge one. Gateway data passes through `read(GatewayData, …)` first, so these cases also
 * depend on how that shape treats absent fields. The body cases share one gateway, unit, user and
 * token, and vary only the wallet, the owner type and the payment.
 */
import { read } from '@/core/shapes'
import { GatewayData } from './availability'
import type { PaymentChoice } from './payment'
import { merchantOf, takesWallet, walletBody, walletTotal } from './walletBody'

const cards = { source: 'accessPass', no_of_cards: 3, vat_percent: 5 } as const

// Only access cards are multiplied and taxed: 50 × 3 = 150, and with 5 percent VAT 157.5. Rounding
// comes last: 0.333 × 3 × 1.05 = 1.04895 gives 1.05, whereas a price rounded to 0.33 beforehand
// would end at 1.04.
test.each<[number, PaymentChoice]>([
  [1200, { amount: '1,200' }],
  [0, { amount: null }],
  [0.3, { amount: 0.1 + 0.2 }],
  [50, { amount: 50, ...cards, source: undefined, isCalculateVat: 'Y' }],
  [150, { amount: 50, ...cards }],
  [157.5, { amount: '50', ...cards, isCalculateVat: 'Y' }],
  [1.05, { amount: 0.333, ...cards, isCalculateVat: 'Y' }],
])('a wallet is charged %d for %j', (total, choice) => {
  expect(walletTotal(choice)).toBe(total)
})

const adcb = { payment_geteway_type: 'ADCB', api_key: 'k', apple_pay: 'Y' }
// The last two columns are Google, then Apple. Undefined and null must still read as an object,
// since `takesWallet` looks at its fields without a check.
test.each([
  ['both', adcb, true, true],
  ['both without a key field', { ...adcb, api_key: undefined }, true, true],
  ['Google only', { ...adcb, apple_pay: 'N' }, true, false],
  ['none with an empty key', { ...adcb, api_key: '' }, false, false],
  ['none at another bank', { ...adcb, payment_geteway_type: 'FAB' }, false, false],
  ['none while nothing is known', undefined, false, false],
  ['none after a refusal', null, false, false],
])('a gateway takes %s', (_, data, google, apple) => {
  const gateway = read(GatewayData, data)
  expect([takesWallet('google', gateway), takesWallet('apple', gateway)]).toEqual([google, apple])
})

const gateway = read(GatewayData, {
  account_mid: 'keldra',
  api_public_key: 'public',
  api_secret_key: 'secret',
})
/**
 * The body sends `id_property` under the name `id_unit`, hence 1213 there.
 */
const unit = { id_property: 1213, id_community: 12, id_precinct: 121, unit_name: 'A-1204' }
const place = { user: { id_user: 1001, id_partners: 7101 }, unit }
const community = { id_community: 12, reference_number: 'Marina' }
const booking = { paymentBookings: { id_user: 1001, transaction_id: 'T5' } }

// Each row ends in two partial bodies, one that follows from the payment and wallet, one from the
// community's owner type. Apple Pay passes `isamenitysdpay` on and falls back to Y; Google Pay
// sends N regardless.
test.each([
  [
    'a bill with Apple Pay',
    { wallet: 'apple', community: { ...community, owner_type: 'U' } },
    { choice: { amount: 1200, penalityAmount: 200, isamenitysdpay: 'N' } },
    { payable_amount: 1200, penality_amount: 200, isamenitysdpay: 'N', trans_id: '', cardType: '001' },
    { comm_check: 'U', post_type: 'LT' },
  ],
  [
    'a booking with Apple Pay',
    { wallet: 'apple', community: { ...community, owner_type: 'P' } },
    { ...booking, choice: { amount: 80 } },
    { payable_amount: 80, penality_amount: 0, isamenitysdpay: 'Y', trans_id: 'T5', cardType: '001' },
    { comm_check: 'P', post_type: 'OT' },
  ],
  [
    'access cards with Google Pay',
    { wallet: 'google', community: { ...community, owner_type: 'P' } },
    { ...booking, choice: { amount: 50, ...cards, isCalculateVat: 'Y' } },
    { payable_amount: 157.5, penality_amount: 0, isamenitysdpay: 'N', trans_id: 'T5', cardType: '012' },
    { comm_check: 'P', post_type: 'OT' },
  ],
] as const)('%s', (_, way, payment, ...expected) => {
  // Compares the whole body, so a field added to `walletBody` with a defined value fails here
  // until it is expected too.
  expect(walletBody({ ...way, ...place, gateway, token: '{"a":1}', payment })).toEqual({
    id_user: 1001,
    id_unit: 1213,
    id_community: 12,
    id_precinct: 121,
    merchantID: 'adcb_keldra_aed',
    merchantKey: 'public',
    merchantSKey: 'secret',
    fluidDataval: 'eyJhIjoxfQ==',
    requestHost: expect.any(String),
    ...Object.assign({}, ...expected),
  })
})

test('only Google Pay knows accounts that carry the bank’s name already', () => {
  // An account with the prefix stays as it is for Google, while Apple wraps it again, which
  // doubles the prefix.
  expect(merchantOf('google', 'adcb_keldra')).toBe('adcb_keldra')
  expect(merchantOf('apple', 'adcb_keldra')).toBe('adcb_adcb_keldra_aed')
})
