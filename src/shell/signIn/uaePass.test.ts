/*
 * Pins down how addresses are read and rewritten during a UAE PASS sign-in: parsing parameters,
 * replacing one, judging how an attempt ended, and the round trip through the UAE PASS app.
 */
import { settings } from '@/core/settings'
import { answerIn, authorizeUrl, getParamsFromUrl, handOver, updateURLParameter, verdictOf } from './uaePass'

const { returnOrigin } = settings.uaePass

// The later x wins and keeps its %20. A name runs up to the next equals sign, so a bare flag
// merges with the name after it.
test.each([
  ['https://a.b/c', {}],
  ['https://a.b/c?x=1&y=&x=2%20#z=3', { x: '2%20', y: '' }],
  ['https://a.b/c?flag&code=7', { 'flag&code': '7' }],
])('the parameters of %s', (address, expected) => {
  expect(getParamsFromUrl(address)).toEqual(expected)
})

// Earlier values of n are dropped, duplicates too, and whatever follows a second question mark is
// lost.
test.each([
  ['x://a', 'x://a?n=1'],
  ['x://a?', 'x://a?n=1'],
  ['x://a?n=0&b=2&n=3', 'x://a?b=2&n=1'],
  ['x://a?b=2?c=3', 'x://a?b=2&n=1'],
])('%s with a parameter set', (address, expected) => {
  expect(updateURLParameter(address, 'n', '1')).toBe(expected)
})

// An empty canGoForward counts as 0 and so cancels, while an empty code decides nothing.
test.each([
  ['https://portal/oauth?code=7&state=mine', { code: '7' }],
  ['https://portal/oauth?code=7&state=another', 'failed'],
  ['https://portal/oauth?code=7', 'failed'],
  ['https://portal/oauth?error=access_denied&state=mine', 'cancelled'],
  ['https://portal/oauth?error=cancelledOnApp', 'cancelled'],
  ['https://portal/oauth?canGoForward=0', 'cancelled'],
  ['https://portal/oauth?canGoForward=', 'cancelled'],
  ['https://portal/oauth?error=server_error', 'failed'],
  [authorizeUrl('mine', false), undefined],
  ['https://id/login?code=', undefined],
])('%s ends the attempt as %p', (address, verdict) => {
  expect(verdictOf(address, 'mine')).toEqual(verdict)
})

test('the UAE PASS app is told to come back here, and the page goes on where it would have', () => {
  const next = 'https://id/go-on?session=1'
  const { link, ...rest } = handOver(
    `uaepass://digitalid?x=1&successurl=${encodeURIComponent(next)}&failureurl=f&y=2`,
  )
  expect(rest).toEqual({ next })
  expect(link).toBe(
    `uaepass://digitalid?x=1&y=2&successurl=${returnOrigin}://success&failureurl=${returnOrigin}://failure`,
  )
  // The last link contains the word success but not the return origin, so it is no answer.
  expect(
    [`${returnOrigin}://success`, `${returnOrigin}://failure`, 'https://other/success'].map(answerIn),
  ).toEqual(['success', 'failure', undefined])
})
