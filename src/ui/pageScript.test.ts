/*
 * Runs the script against a made-up window, first with the phone's bridge, which must get one
 * argument, then with a parent only.
 */
import { tellApp } from './pageScript'

test('a page tells the app its text and nothing else, which is all that Android lets through', () => {
  const postMessage = jest.fn()
  const run = new Function('window', `${tellApp}; tellApp('done')`)
  run({ ReactNativeWebView: { postMessage }, parent: {} })
  expect(postMessage.mock.calls).toEqual([['done']])
  run({ parent: { postMessage } })
  expect(postMessage).toHaveBeenLastCalledWith('done', '*')
})
