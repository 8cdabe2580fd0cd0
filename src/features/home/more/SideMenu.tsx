/*
 * Draws the menu page: the user's picture and name on top, then one card for each group of entries
 * in `menu`, then the app's version. Opening it also starts three loads whose return values are
 * not used here; Profile watches the store instead and changes when the profile details there do.
 * Each Row leaves the press to its entry.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Image } from 'expo-image'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Configurations } from '@/core/config'
import { read, text, within } from '@/core/shapes'
import { useAppDispatch, useAppState } from '@/core/store'
import { toUcFirst } from '@/core/texts'
import { getAppFont, theme } from '@/core/theme'
import { getmyprofileAction, getRelations, nationalityAction } from '@/server/actions/profile'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { useLoad } from '@/ui/hooks/useLoad'
import { go } from '@/ui/navigation/go'
import { Touch } from '@/ui/Touch'
import { menu, type MenuEntry } from './menu'

/** Everything about the resident that has no tab of its own. */
export default function SideMenu() {
  const { id_user } = useAppState(({ user }) => user.data)
  // Profile takes the picture from `profile.profiledetails` in the store, not from what this call
  // returns.
  useLoad(getmyprofileAction, { id_user })
  // The forms of the profile and of other features have these at hand when they open.
  useLoad(nationalityAction)
  useLoad(getRelations)

  // The background fills the screen up to its upper edge, so only the scrolled content is moved
  // down: an inset of 47 gives a padding of 71.
  const { top } = useSafeAreaInsets()
  return (
    <View style={styles.screen}>
      <Image
        source={require('../../../../assets/splash-scene.jpg')}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingTop: top + 24 }]}
      >
        <Profile />
        {menu.map((entries, i) => (
          <Card key={i} viewStyle={styles.group}>
            {entries.map((entry, j) => (
              <Row key={entry.name} {...entry} isFirst={j === 0} />
            ))}
          </Card>
        ))}
        <CustomText look="body2" style={styles.version}>
          v {Configurations.appStoreCurrentVersion}
        </CustomText>
      </ScrollView>
    </View>
  )
}

/**
 * Reads user.user_icon and expects text there. The answer may hold a number, an object or a list
 * in these places, and the page still has to show the name.
 */
const Picture = within('user', within('user_icon', text))

function Profile() {
  // The name comes from the sign-in record, so it does not wait for the profile to load.
  const name = useAppState(({ user }) => toUcFirst(read(text, user.data.first_name)))
  // A missing or empty text and 'logo.png' all count as no picture: the source becomes null and
  // the placeholder shows.
  const icon = useAppState(({ profile }) => read(Picture, profile.profiledetails))
  return (
    <Touch onPress={() => go('MyProfile')} testID="More-Update Profile" style={styles.profile}>
      <Image
        source={icon && icon !== 'logo.png' ? icon : null}
        placeholder={require('../../../../assets/default-user.png')}
        placeholderContentFit="cover"
        transition={200}
        style={styles.picture}
      />
      <CustomText look="headH4" numberOfLines={1}>
        {name}
      </CustomText>
      <CustomText look="body" style={styles.update}>
        Update profile
      </CustomText>
    </Touch>
  )
}

/**
 * An entry's `onPress` runs outside rendering, where hooks cannot be called, so Row gets the
 * dispatch and passes it on. The first row of a card has no rule above it. The rule belongs to
 * `line` and not to the whole row, so it starts beside the icon.
 */
function Row({ name, Icon, onPress, Extra, isFirst }: MenuEntry & { isFirst: boolean }) {
  const dispatch = useAppDispatch()
  return (
    <Touch onPress={() => onPress(dispatch)} testID={`More-${name}`} style={styles.row}>
      <Icon size={22} color={theme.colors.primary} />
      <View style={[styles.line, !isFirst && styles.ruled]}>
        <CustomText look="headH6" numberOfLines={1} style={styles.name}>
          {name}
        </CustomText>
        {Extra && <Extra />}
        <ChevronRight size={20} color={theme.colors.lightGray2} />
      </View>
    </Touch>
  )
}

const { white, primary, secondary, borderColor } = theme.colors
const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { gap: 14, paddingHorizontal: 16, paddingBottom: 24 },
  profile: { maxWidth: '100%', alignSelf: 'center', alignItems: 'center', gap: 2, marginBottom: 6 },
  picture: {
    width: 100,
    height: 100,
    marginBottom: 8,
    borderWidth: 3,
    borderColor: white,
    borderRadius: 50,
    backgroundColor: white,
  },
  update: { color: primary, ...getAppFont('SemiBold') },
  group: { paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  line: { flex: 1, height: 54, flexDirection: 'row', alignItems: 'center', gap: 10 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderColor },
  name: { flex: 1, ...getAppFont('Medium') },
  version: { alignSelf: 'flex-end', color: secondary },
})
