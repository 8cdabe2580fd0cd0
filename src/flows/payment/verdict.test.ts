import { settings } from '@/core/settings'
import { verdictOf } from './verdict'

const portal = `${settings.portal}/pay`
const failed = { status: 'failed' }
const said = (message: string) => ({ status: 'failed', message })
/** "Your bank said “no”" in UTF-8, with a "+" and a "/" in its Base64. */
const words = 'WW91ciBiYW5rIHNhaWQg4oCcbm/igJ0+'

test.each([
  ['an address without a marker', `${portal}?id=7`, undefined, undefined],
  ['success', `${portal}/successPayment?id=7`, { status: 'success' }, { status: 'success' }],
  [
    'success, whatever else it holds',
    `${portal}/successPayment?back=cancelPayment`,
    { status: 'success' },
    { status: 'success' },
  ],
  ['cancelled without words', `${portal}/cancelPayment?id=7`, failed, undefined],
  [
    'cancelled with words',
    `${portal}/cancelPaymentMsg?id=7&msgCode=${words}&x=1`,
    said('Your bank said “no”>'),
    failed,
  ],
  [
    'words escaped',
    `${portal}/cancelPaymentMsg?msgCode=${encodeURIComponent(words)}`,
    said('Your bank said “no”>'),
    failed,
  ],
  ['words in broken UTF-8', `${portal}/cancelPaymentMsg?msgCode=QYDC`, said('A\uFFFD\uFFFD'), failed],
  ['words that are not Base64', `${portal}/cancelPaymentMsg?msgCode=no!`, failed, failed],
  ['no words at all', `${portal}/cancelPaymentMsg?msgCode=&x=1`, failed, failed],
  ['another field’s name', `${portal}/cancelPaymentMsg?themsgCode=${words}`, failed, failed],
  ['a malformed escape', `${portal}/cancelPaymentMsg?msgCode=QQ==&x=%E0%A4%A`, failed, failed],
  ['the portal’s dashboard', `${settings.portal}/dashboard/index`, failed, undefined],
  ['the gateway’s way out', `${settings.cardGateway.pages}/canceled`, failed, undefined],
])('%s', (_, address, card, rent) => {
  expect(verdictOf(address)).toEqual(card)
  expect(verdictOf(address, true)).toEqual(rent)
})
