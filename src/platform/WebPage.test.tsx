/*
 * Puts a mock in the web view's place and calls the onLoadProgress that WebPage hands it, to see
 * which callbacks hear of it.
 */
import { render } from '@testing-library/react-native'
import { WebView } from 'react-native-webview'
import { WebPage } from './WebPage'

jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }))
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }))

test('progress tells that a page is on its way, not that it has come', async () => {
  const [onLoading, onAddress] = [jest.fn(), jest.fn()]
  const url = 'https://gateway.test/charge'
  await render(<WebPage {...{ url, onLoading, onAddress }} />)
  const [{ onLoadProgress }] = (WebView as unknown as jest.Mock).mock.lastCall
  // 0.1 is below 1, so onLoading gets true; 1 is not, so it gets false.
  for (const progress of [0.1, 1]) onLoadProgress({ nativeEvent: { url, progress } })
  expect(onLoading.mock.calls).toEqual([
    [true, url],
    [false, url],
  ])
  expect(onAddress).not.toHaveBeenCalled()
})
