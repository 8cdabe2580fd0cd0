/*
 * Checks which message showFirstFault picks and where it sends the screen reader. Positions come
 * from stubs: each message is looked up by its text in `heights`, so a new message needs an entry
 * there.
 */
import { ScrollView, Text } from 'react-native'
import { render, waitFor } from '@testing-library/react-native'
import { heard } from '@/testing/heard'
import { Touch } from '../Touch'
import { ErrorText } from './ErrorText'
import { FieldScroll, showFirstFault } from './FieldScroll'

// FieldScroll registers itself for showFirstFault only while it is on top.
jest.mock('../hooks/useIsOnTop', () => ({ useIsOnTop: () => true }))

/** The phone's side of it: how far down each message stands. */
const heights: Record<string, number> = { 'No name': 300, 'No date': 100 }
// Scrolling stops early without an inner view; the stub below ignores what it is given, so an
// empty object will do.
Object.assign(ScrollView.prototype, { getInnerViewRef: () => ({}) })
Object.assign(Text.prototype, {
  measureLayout(this: { props: { children: string } }, _: object, found: (x: number, y: number) => void) {
    found(0, heights[this.props.children]!)
  },
})

test('a screen reader goes to the topmost fault, or to the button that holds it', async () => {
  const form = (hasDate: boolean) => (
    <FieldScroll>
      <ErrorText>No name</ErrorText>
      {!hasDate && (
        <Touch accessibilityLabel="Start: no date">
          <ErrorText>No date</ErrorText>
        </Touch>
      )}
    </FieldScroll>
  )
  const { rerender } = await render(form(false))
  showFirstFault()
  // "No date" wins at 100 against 300 although it is mounted second. The wait is needed because
  // the work starts in an animation frame and goes on in promises.
  await waitFor(() => expect(heard()).toBe('Start: no date'))
  // Unmounting takes "No date" out of the known messages, so only "No name" is left to measure.
  await rerender(form(true))
  showFirstFault()
  await waitFor(() => expect(heard()).toBe('No name'))
})
