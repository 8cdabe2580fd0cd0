/*
 * Runs the community screen inside the app's navigation against a pretended back end, and checks
 * both what is shown and what was sent. Each test signs in, opens the screen with its own
 * parameters and acts through visible names. Faults are prepared just before the request they
 * should hit, so the order of steps matters. Most of the cases are about failure: refused, dropped
 * or odd answers, and what must stay on show after them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Text } from 'react-native'
import { CommunityTab } from '@/core/communityTabs'
import { store } from '@/core/store'
import { closeSession } from '@/shell/session'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import { go, interrupt, navigationRef } from '@/ui/navigation/go'
import GalleryImageView from '../gallery/GalleryImageView'
import CommunityDetails from './CommunityDetails'

const backEnd = connectBackEnd()
// The store is one for the whole file, so the session is closed lest one test's data reach the
// next.
afterEach(() => store.dispatch(closeSession()))

/**
 * Signing in comes first, since the requests carry the user's id. "Start" lies beneath the screen
 * and gives it something to go back to.
 */
async function visit(params: object) {
  await signInAs('Mariam')
  await renderScreens({
    Start: () => <Text>Start</Text>,
    CommunityDetails,
    GalleryImageView,
    ClassDetails: () => null,
  })
  await act(() => go('CommunityDetails', params))
}
/**
 * Waits for the button to appear, so a press can follow directly on a step that is still loading.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }))
/**
 * The outer status is a success and the inner one a failure: the request arrived, but its wish was
 * refused.
 */
const refusal = (msg: string) => ({ body: { status: 'success', data: { status: 'fail', msg } } })

test('a link moves the app to its community before anything loads, and closing its post leaves', async () => {
  // Both ids are given and differ. The requests below carry 27, so id_community goes before
  // community.
  await visit({ id_community: '27', community: '12', selectedId: '6', eventId: 902 })
  await screen.findByText('About')
  expect(backEnd.sent('getcommunityinfo')).toMatchObject([{ id_community: '27' }])
  expect(backEnd.sent('/cwall/getall')).toMatchObject([
    { id_community: '27', userId: '1001', accessCommunityIds: { 0: 4, 1: 2 } },
  ])
  await press('Close')
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Start'))
})

// The last number is how often "Amenity Booking" may stand on the screen: not at all for community
// 12, which has just said no, and once for 27, which has not answered yet.
test.each([
  ['holds for that community', 12, 0],
  ['says nothing of another', 27, 1],
])('until a home has its own answer, the last word on the tabs %s', async (_, community, offered) => {
  const flags = { Amenity_Booking: 'N', Classes_Booking: 'Y' }
  // The first visit gets these flags, so there is a last word to remember.
  backEnd.faults.next('getcommunityinfo', {
    body: { data: { community_info: { reference_number: 'Lumira Heights' }, ...flags } },
  })
  await visit({ community: 12 })
  await waitFor(() => expect(screen.queryByText('Amenity Booking')).toBeNull())
  // With the second answer dropped, the tabs can rest only on what was known before.
  backEnd.faults.next('getcommunityinfo', { drop: true })
  await act(() => go('CommunityDetails', { community }))
  await screen.findByText('Gallery')
  expect(screen.queryAllByText('Amenity Booking')).toHaveLength(offered)
})

test('a comment that is refused stays in its sheet, in the words of the server', async () => {
  await visit({ community: 12, selectedId: CommunityTab.wall, eventId: '905' })
  await fireEvent.press(await screen.findByText('Add Comment'))
  await fireEvent.changeText(screen.getByTestId('AddComment-Comment'), 'Found him')
  backEnd.faults.next('communitydiscussionscomment', refusal('Comments are closed'))
  await press('Submit')
  await screen.findByText('Comments are closed')
  // This closes the message. The sheet behind it must still hold the typed comment.
  await press('Close')
  expect(await screen.findByDisplayValue('Found him')).toBeTruthy()
})

test('a survey that did not arrive is no success; its answers go in the order of choosing', async () => {
  await visit({ community: 12 })
  await press('Rate Your Community Preferences')
  // "Quick maintenance" is pressed twice and so ends unticked, which leaves two answers for the
  // request: Price, then "Safety and security".
  for (const name of ['Price', 'Quick maintenance', 'Safety and security', 'Quick maintenance'])
    await fireEvent.press(await screen.findByRole('checkbox', { name }))
  backEnd.faults.next('savesurveyanswer', { drop: true })
  await press('Done')
  await screen.findByText(/check your internet connection/)
  await press('Close')
  expect(await screen.findByRole('checkbox', { name: 'Price' })).toBeChecked()
  // The list has one entry, so the dropped request was sent once and was not repeated unasked.
  expect(backEnd.sent('savesurveyanswer')).toMatchObject([
    { id_user: '1001', id_community: '12', surveyanswer: ['6', '1'] },
  ])
})

test('the classes stay while a search is under way or has failed, which is not one that found nothing', async () => {
  await visit({ community: 12, selectedId: CommunityTab.classes })
  await screen.findByText('Sunrise yoga')
  await fireEvent.changeText(screen.getByLabelText('Search'), 'kay')
  // Waiting until the yoga class is gone lets the first search finish, so the fault prepared next
  // falls on the second one.
  await waitFor(() => expect(screen.queryByText('Sunrise yoga')).toBeNull())
  // The delay leaves a moment in which the search is still under way, and that is when the next
  // check looks.
  backEnd.faults.next('searchClass', { delay: 100, body: { status: 'fail', msg: 'Search is resting' } })
  await fireEvent.changeText(screen.getByLabelText('Search'), 'ka"yak')
  // getByText does not wait, so the earlier result must be there at once. The same check after the
  // refusal shows that failing does not clear it either.
  screen.getByText('Kayak rental')
  await screen.findByText('Search is resting')
  screen.getByText('Kayak rental')
  // The fault applied to one request. This attempt gets a real answer without matches, and now the
  // rows do go.
  await press('Try again')
  await screen.findByText('No Data')
  // The key is a JSON list inside a string, so the typed quote mark arrives escaped.
  expect(backEnd.sent('searchClass').at(-1)).toEqual({ search_key: '["ka\\"yak"]', id_community: '12' })
})

test('a filter that failed is sent again by "Done"', async () => {
  await visit({ community: 12, selectedId: CommunityTab.classes })
  backEnd.faults.next('searchClass', { drop: true })
  await press('Filter')
  for (const name of ['Kids', 'New']) await fireEvent.press(await screen.findByRole('checkbox', { name }))
  await press('Done')
  await screen.findByRole('button', { name: 'Try again' })
  // The ticks are still set, so "Done" sends the same keys as before. Unchanged keys alone would
  // start no new search; the reload in the filter does.
  await press('Filter')
  await press('Done')
  await screen.findByText('Swimming for children')
  expect(backEnd.sent('searchClass').at(-1)).toMatchObject({ search_key: '["sort_kids","sort_new"]' })
})

test('back from a class, the calendar learns whether it was booked', async () => {
  await visit({ community: 12, selectedId: CommunityTab.classes })
  await fireEvent.press(await screen.findByText('Sunrise yoga'))
  await act(() => navigationRef.goBack())
  // One request came from opening the classes and the second from returning to them.
  await waitFor(() => expect(backEnd.sent('getBookedClasses')).toHaveLength(2))
})

test('a storage filter that finds nothing still shows what was chosen', async () => {
  await visit({ community: 12, selectedId: CommunityTab.storage })
  await screen.findByText('Store A-01')
  await press('Filter')
  await fireEvent.press(await screen.findByRole('combobox', { name: 'Select Location' }))
  await fireEvent.press(await screen.findByRole('radio', { name: 'Tower A, basement 1' }))
  // Prepared after the first list has arrived, so it hits the filtered request.
  backEnd.faults.next('strbklist', { body: { status: 'fail', msg: 'No records' } })
  await press('Done')
  await screen.findByText('Sorry!! Currently No Storage Available.')
  await press('Filter')
  // The sheet is opened anew here, so the place must have been kept while it was closed.
  expect(await screen.findByText('Tower A, basement 1')).toBeTruthy()
})

test('of a long wall only the first posts are drawn, and odd ones break nothing', async () => {
  // Topics are numbers and descriptions are objects, where text is expected.
  const posts = Array.from({ length: 500 }, (_, i) => ({ id_discussion: i, topic: i, description: {} }))
  // Spreading the list into an object gives the keys "0" to "500", the first holding null, so the
  // posts arrive as an object and not as a list. The community's own record is false.
  backEnd.faults.next('getcommunityinfo', {
    body: { data: { community_info: false, discussion_posts: { ...[null, ...posts] } } },
  })
  await visit({ community: 12, selectedId: CommunityTab.wall })
  // 500 posts are sent and fewer than 30 may be drawn, which shows that the list draws them in
  // portions.
  expect((await screen.findAllByTestId('Post')).length).toBeLessThan(30)
})

test('a notification about another community changes no picture, neither on show nor in the gallery below', async () => {
  // The pictures have no ids, so their position is what tells them apart.
  const community_images = ['a.jpg', 'b.jpg'].map((image) => ({ image }))
  backEnd.faults.next('getcommunityinfo', { body: { data: { community_images } } })
  await visit({ community: 12, selectedId: CommunityTab.gallery })
  await press('Picture 1')
  await press('Page 2 of 2')
  // Opens the other community above the viewer. Waiting for its "Facilities" makes sure that it
  // has loaded before the way back begins.
  await act(() => interrupt('CommunityDetails', { community: 27 }))
  await screen.findByText('Facilities')
  await act(() => navigationRef.goBack())
  // The viewer must still have two pages. The same holds after one more step back, where the
  // gallery below opens its second picture again.
  await screen.findByRole('button', { name: 'Page 2 of 2' })
  await act(() => navigationRef.goBack())
  await press('Picture 2')
  await screen.findByRole('button', { name: 'Page 2 of 2' })
})
