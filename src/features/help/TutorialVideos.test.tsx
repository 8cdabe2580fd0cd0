/*
 * Checks what the list of films shows when its request goes wrong. The first test visits the page
 * several times within one session; the others each give a single refused or damaged answer and
 * look for the text that must appear.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { store } from '@/core/store'
import { closeSession } from '@/shell/session'
import { connectBackEnd, renderInApp } from '@/testing/inApp'
import TutorialVideos from './TutorialVideos'

const backEnd = connectBackEnd()
const visit = () => renderInApp(<TutorialVideos />)

// The store remembers the films of an earlier visit, so the session is closed to keep them out of
// the next test.
afterEach(() => store.dispatch(closeSession()))

test('a lost list can be asked for again, and one that was seen stays when nothing new comes', async () => {
  backEnd.faults.next('getTutorialVideo', { drop: true })
  const first = await visit()
  await screen.findByText('This could not be loaded.')
  await fireEvent.press(screen.getByText('Try again'))
  await screen.findByText('Paying your bills')
  await first.unmount()

  // Neither a dropped connection nor an empty list may remove the films that were seen before.
  for (const fault of [{ drop: true }, { body: { status: 'success', data: [] } }]) {
    backEnd.faults.next('getTutorialVideo', fault)
    const again = await visit()
    await screen.findByText('Paying your bills')
    await again.unmount()
  }
})

const listed = (data: unknown) => ({ body: { status: 'success', data } })

// Damage in one place must not cost the rest: a number becomes the title '101', a record in place
// of the list still yields its row, and 'Pets' is shown although the title before it is a record.
test.each([
  ['a refusal', { body: { status: 'fail', msg: 'No records' } }, 'No Tutorial Videos'],
  ['an error of the server', { status: 500 }, 'No Tutorial Videos'],
  ['a null row', listed([null]), 'No Tutorial Videos'],
  ['a text for the list', listed('none'), 'No Tutorial Videos'],
  ['a record for the list', listed({ 3: { title: 101, thumbnail: {}, video: '/a.mp4' } }), '101'],
  ['a record for a title', listed([{ title: { en: 'Bills' } }, { title: 'Pets' }]), 'Pets'],
])('%s', async (_, answer, shown) => {
  backEnd.faults.next('getTutorialVideo', answer)
  await visit()
  expect(await screen.findByText(shown)).toBeTruthy()
})
