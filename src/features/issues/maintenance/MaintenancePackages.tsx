/*
 * Shows the maintenance packages as pages, under a bar that can open the filter for community and
 * units. Opening the screen sends no request for them: Offers reads what the sidebar state already
 * holds, and only its retry button asks again. The outer component deals with the selection, while
 * Offers alone decides between pages, loader, retry and the message that there is nothing.
 */
import { StyleSheet, View } from 'react-native'
import { Image } from 'expo-image'
import { read } from '@/core/shapes'
import { useAppDispatch, useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { useHomes } from '@/flows/place/place'
import { packageList } from '@/server/actions/home'
import { NoData } from '@/ui/cards/NoData'
import { CustomText } from '@/ui/CustomText'
import { FilterButtons, NavFilterButton } from '@/ui/filter/NavFilterButton'
import { UnitFilter } from '@/ui/filter/UnitFilter'
import { useUnitFilter } from '@/ui/filter/useUnitFilter'
import { useSelection } from '@/ui/hooks/useSelection'
import { Loader } from '@/ui/Loader'
import { useClose } from '@/ui/navigation/useClose'
import { Pager } from '@/ui/Pager'
import { TryAgain } from '@/ui/TryAgain'
import { Packages } from './maintenance'
import { MaintenancePackagesComponent } from './MaintenancePackagesComponent'

/** The maintenance packages, side by side. */
export default function MaintenancePackages() {
  const close = useClose()
  const { openFilter, filter } = useUnitFilter()
  const { communities, units, communityTitle, unitTitle } = useSelection()
  // With a single community the buttons become false, and the right side of the bar stays empty.
  const hasSeveral = useHomes().communities.length > 1
  // A name appears only when exactly one is chosen. With none or several, as with two units, the
  // general word stands instead.
  const buttons = hasSeveral && (
    <FilterButtons
      title={communities.length === 1 ? communityTitle : 'Community'}
      unitTitle={units.length === 1 ? unitTitle : 'Units'}
      onPress={() => openFilter('none')}
    />
  )
  return (
    <View style={styles.screen}>
      <NavFilterButton onBackPress={close} filterEn={false} navRight={buttons} />
      <View style={styles.head}>
        <CustomText look="headH4" role="heading">
          Packages
        </CustomText>
        <Image source={require('../../../../assets/logo.png')} contentFit="contain" style={styles.logo} />
      </View>
      <Offers />
      <UnitFilter {...filter} />
    </View>
  )
}

/** The screen before this one has asked for them. */
function Offers() {
  const dispatch = useAppDispatch()
  const { packages, packagesLoading, packagesError } = useAppState(({ sidebar }) => sidebar)
  const offers = read(Packages, packages)
  // The order of these checks matters. Packages already held win over a running or failed request,
  // so the loader and the retry button appear only when there is nothing to show. What remains is
  // an empty list without a load or an error.
  if (offers.length)
    return (
      <Pager
        items={offers}
        page={(one) => <MaintenancePackagesComponent values={one} />}
        dotsAt={7}
        style={styles.pager}
      />
    )
  if (packagesLoading) return <Loader />
  // The result is not awaited; the component renders again when the sidebar state changes.
  if (packagesError.status) return <TryAgain onPress={() => void dispatch(packageList())} />
  return <NoData message="No Data" />
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  logo: { width: 100, height: 32 },
  pager: {
    flex: 1,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: theme.colors.secondary,
  },
})
