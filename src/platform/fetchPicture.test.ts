/*
 * Checks which address and signal fetchPicture hands to the mocked download.
 */
import { File } from 'expo-file-system'
import { fetchPicture } from './fetchPicture'

jest.mock('expo-file-system', () => ({
  File: Object.assign(jest.fn(), { downloadFileAsync: jest.fn(async () => ({ uri: 'file:///img.jpeg' })) }),
  Paths: {},
}))

// A lone % becomes %25, since no two hex digits follow it. The %20 and %3d of the last row are
// escapes already: encodeURI makes them %2520 and %253d, and the replacement turns them back.
test.each([
  ['https://files.test/Pool view [2].jpg', 'https://files.test/Pool%20view%20%5B2%5D.jpg'],
  ['https://files.test/100% green.jpg', 'https://files.test/100%25%20green.jpg'],
  ['https://files.test/a%20b.jpg?sign=x%2Fy%3d&w=1', 'https://files.test/a%20b.jpg?sign=x%2Fy%3d&w=1'],
])('%s is asked for as %s, and can be given up', async (address, asked) => {
  const { signal } = new AbortController()
  await fetchPicture(address, signal)
  expect(File.downloadFileAsync).toHaveBeenLastCalledWith(
    asked,
    expect.anything(),
    expect.objectContaining({ signal }),
  )
})
