/*
 * Renders the side menu with odd answers for the inbox count and the profile, and checks that the
 * badge and the name still appear.
 */
import { screen } from '@testing-library/react-native'
import { endpoints } from '@/core/endpoints'
import { store } from '@/core/store'
import { closeSession } from '@/shell/session'
import { connectBackEnd, renderScreens, signInAs } from '@/testing/inApp'
import SideMenu from './SideMenu'

const backEnd = connectBackEnd()

afterEach(() => store.dispatch(closeSession()))

// The string '7' counts as 7, while an object, false or a list in place of the count gives 0. The
// name comes from the signed-in user, so a broken profile leaves it standing.
test.each([
  ['7', { getEmailCounts: { inbox: '7' } }, { user: { user_icon: 5, phone: 501234567 } }],
  ['0', { getEmailCounts: { inbox: { unread: 7 } } }, { user: { user_icon: { url: [] } } }],
  ['0', { getEmailCounts: false }, { user: [] }],
  ['0', [null], [null]],
])('the badge reads %s for %j, beside the profile %j', async (count, counts, profile) => {
  await signInAs('Mariam')
  backEnd.faults.next(endpoints.inboxMessageCount, { body: { status: 'success', data: counts } })
  backEnd.faults.next(endpoints.getmyprofiledetails, { body: { status: 'success', data: profile } })
  await renderScreens({ SideMenu })
  expect(await screen.findByText(count)).toBeTruthy()
  expect(screen.getByText('Mariam')).toBeTruthy()
})
