/*
 * Runs each gateway address through `verdictOf` twice, as a card payment and as online rent, and
 * compares each verdict with its own column of the table. The addresses are built from the same
 * settings that `verdictOf` reads, so the ways out match in whatever setup the tests run.
 */
import { settings } from '@/core/settings'
import { verdictOf } from './verdict'

const portal = `${settings.portal}/pay`
const declined = { status: 'declined' }
const said = (message: string) => ({ status: 'declined', message })
/** "Your bank said “no”" in UTF-8, with a "+" and a "/" in its Base64. */
const words = 'WW91ciBiYW5rIHNhaWQg4oCcbm/igJ0+'

// Columns are name, address, card verdict, rent verdict. Undecodable words must cost only the
// message, never the verdict: a bad escape or bad Base64 still ends as declined.
test.each([
  ['an address without a marker', `${portal}?id=7`, undefined, undefined],
  ['success', `${portal}/successPayment?id=7`, { status: 'success' }, { status: 'success' }],
  [
    'success, whatever else it holds',
    `${portal}/successPayment?back=cancelPayment`,
    { status: 'success' },
    { status: 'success' },
  ],
  ['cancelled without words', `${portal}/cancelPayment?id=7`, declined, undefined],
  [
    'cancelled with words',
    `${portal}/cancelPaymentMsg?id=7&msgCode=${words}&x=1`,
    said('Your bank said “no”>'),
    declined,
  ],
  [
    'words escaped',
    `${portal}/cancelPaymentMsg?msgCode=${encodeURIComponent(words)}`,
    said('Your bank said “no”>'),
    declined,
  ],
  ['words in broken UTF-8', `${portal}/cancelPaymentMsg?msgCode=QYDC`, said('A\uFFFD\uFFFD'), declined],
  ['words that are not Base64', `${portal}/cancelPaymentMsg?msgCode=no!`, declined, declined],
  ['no words at all', `${portal}/cancelPaymentMsg?msgCode=&x=1`, declined, declined],
  ['another field’s name', `${portal}/cancelPaymentMsg?themsgCode=${words}`, declined, declined],
  ['a malformed escape', `${portal}/cancelPaymentMsg?msgCode=QQ==&x=%E0%A4%A`, declined, declined],
  ['the portal’s dashboard', `${settings.portal}/dashboard/index`, declined, undefined],
  ['the gateway’s way out', `${settings.cardGateway.pages}/canceled`, declined, undefined],
])('%s', (_, address, card, rent) => {
  // `toEqual` ignores keys that are undefined, so plain `declined` also matches a result whose
  // `message` is undefined.
  expect(verdictOf(address)).toEqual(card)
  expect(verdictOf(address, true)).toEqual(rent)
})
