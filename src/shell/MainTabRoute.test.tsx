/*
 * Follows the community tab while the user's communities go from one to two and back, reading the
 * current route after each reload.
 */
import { act } from '@testing-library/react-native'
import { routeTable } from '@/core/routes'
import { store } from '@/core/store'
import { getFullUnitData } from '@/server/actions/unitData'
import { connectBackEnd, renderInApp, signInAs } from '@/testing/inApp'
import { go, navigationRef } from '@/ui/navigation/go'
import { MainTabRoute } from './MainTabRoute'
import { ScreensContext, type EveryScreen } from './screens'

const backEnd = connectBackEnd()
/**
 * The screens draw nothing, since only route names and params are compared.
 */
const blanks = Object.fromEntries(['Overview', ...routeTable.Community].map((name) => [name, () => null]))

test('the community tab follows when a second community arrives, and when it goes', async () => {
  await signInAs('Daniel')
  await renderInApp(
    <ScreensContext value={blanks as unknown as EveryScreen}>
      <MainTabRoute />
    </ScreensContext>,
  )
  // Loads the homes again from the test's back end, so a change to the town reaches the store only
  // through this.
  const reloadHomes = () => act(() => store.dispatch(getFullUnitData(store.getState().user.data)))
  const ownGrid = { name: 'CommunityDirGrid', params: { id: '12' } }
  await act(() => go('Community'))
  expect(navigationRef.getCurrentRoute()).toMatchObject(ownGrid)

  const { tenures } = backEnd.town
  // The copy differs from the user's own tenure only in its property, and that is enough to bring
  // the list of communities.
  tenures.push({ ...tenures.find(({ id_user }) => id_user === '1002')!, id_property: '2712' })
  await reloadHomes()
  expect(navigationRef.getCurrentRoute()?.name).toBe('CommunityList')

  // Takes off the tenure added above, which still lies at the end.
  tenures.pop()
  await reloadHomes()
  expect(navigationRef.getCurrentRoute()).toMatchObject(ownGrid)
})
