/*
 * Shows the services offered for the selected units as tiles under a picture, and opens a form for
 * the one that is pressed. The selection becomes a list of property ids, `useLoad` asks for the
 * services with it, and `Loaded` hands the answer to the tiles. A press stores the service in
 * `asked`, which mounts `MaintenanceRequestModal`. Closing changes just `isVisible`, so the modal
 * stays mounted and its entries last as long as this screen does.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Image } from 'expo-image'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { getResizedImage } from '@/core/getResizedImage'
import { settings } from '@/core/settings'
import { getAppFont, theme } from '@/core/theme'
import { maintenanceList, packageList } from '@/server/actions/home'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { NavFilterButton } from '@/ui/filter/NavFilterButton'
import { UnitFilter } from '@/ui/filter/UnitFilter'
import { useUnitFilter } from '@/ui/filter/useUnitFilter'
import { useLoad } from '@/ui/hooks/useLoad'
import { useSelection } from '@/ui/hooks/useSelection'
import { Loaded } from '@/ui/Loaded'
import { OpaqueGradImageMask } from '@/ui/motion/OpaqueGradImageMask'
import { go } from '@/ui/navigation/go'
import { useClose } from '@/ui/navigation/useClose'
import { Services, type Service } from './maintenance'
import { MaintenanceRequestModal } from './MaintenanceRequestModal'

/** The maintenance services that can be asked for in the chosen units. */
export default function MaintenanceRequest() {
  const close = useClose()
  const { openFilter, filter } = useUnitFilter()
  const { units } = useSelection()
  const services = useLoad(
    maintenanceList,
    { id_units: units.map(({ id_property }) => id_property) },
    Services,
  )
  // The screen of the packages finds them in the store.
  useLoad(packageList)
  // Undefined until the first press, so no modal exists before that. Later presses swap `service`
  // inside the same mounted modal, which itself has to drop what belonged to the previous service.
  const [asked, setAsked] = useState<{ service: Service; isVisible: boolean }>()

  return (
    <View style={styles.screen}>
      <NavFilterButton onBackPress={close} openFilter={openFilter} />
      <ScrollView bounces={false}>
        <View style={styles.header}>
          <Image
            source={getResizedImage(settings.pictures.maintenance, { width: 1500 })}
            style={StyleSheet.absoluteFill}
          />
          <OpaqueGradImageMask />
          <KeldButton
            title="VIEW PACKAGES"
            active
            showBorder
            parentStyle={styles.packages}
            onPress={() => go('MaintenancePackages')}
          />
        </View>
        <View style={styles.sheet}>
          <CustomText look="headH4" role="heading">
            Maintenance Request
          </CustomText>
          <Loaded load={services}>
            {(all) => (
              <View style={styles.tiles}>
                {all.map((service, i) => (
                  <MaintenanceRequestComponent
                    key={i}
                    service={service}
                    onPress={() => setAsked({ service, isVisible: true })}
                  />
                ))}
              </View>
            )}
          </Loaded>
        </View>
      </ScrollView>
      <UnitFilter {...filter} isCommunityMultiselect isUnitMultiselect />
      {asked && (
        <MaintenanceRequestModal {...asked} closeModal={() => setAsked({ ...asked, isVisible: false })} />
      )}
    </View>
  )
}

/**
 * The whole card takes the press; the REQUEST line is a label without a handler of its own. An
 * empty `image` becomes `undefined`, and the background colour then fills the picture's place.
 */
const MaintenanceRequestComponent = ({ service, onPress }: { service: Service; onPress: () => void }) => (
  <Card onPress={onPress} viewStyle={styles.tile}>
    <Image source={service.image || undefined} style={styles.picture} />
    <CustomText look="body" style={styles.name}>
      {service.service_name}
    </CustomText>
    <View style={styles.request}>
      <CustomText look="body2" style={styles.requestText}>
        REQUEST
      </CustomText>
      <ChevronRight size={16} color={primary} />
    </View>
  </Card>
)

/**
 * Must stand before `styles`, which reads these colours as soon as the module loads. The
 * components above can use `primary` because they read it when they render, which is later.
 */
const { white, primary, backgroundColor } = theme.colors
/**
 * `sheet` is pulled 24 up over the 260 high header so that its round corners lie on the picture.
 * The button's bottom margin of 44 allows for that: 44 - 24 leaves 20 in sight below it. Two tiles
 * take 95% of a row and `space-between` puts the other 5% between them.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: white },
  header: { height: 260, alignItems: 'flex-start', justifyContent: 'flex-end', overflow: 'hidden' },
  sheet: {
    gap: 16,
    padding: 16,
    paddingTop: 20,
    marginTop: -24,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: white,
  },
  packages: { margin: 16, marginBottom: 44 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 16 },
  tile: { width: '47.5%', gap: 10, paddingBottom: 12 },
  picture: { height: 100, borderTopLeftRadius: 15, borderTopRightRadius: 15, backgroundColor },
  name: { flexGrow: 1, paddingHorizontal: 8, textAlign: 'center', ...getAppFont('SemiBold') },
  request: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2 },
  requestText: { color: primary, ...getAppFont('Bold') },
})
