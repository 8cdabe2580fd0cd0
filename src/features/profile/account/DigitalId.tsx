/*
 * Draws an identity card: the user's picture, name, contacts and address, and a QR code of the
 * same facts. The kept selection decides the path. With a unit, the profile is loaded for it,
 * shaped by Identity and handed to Facts; without one, Facts gets the blank nobody instead. Facts
 * draws from that identity alone, so the text and the code cannot disagree.
 */
import { StyleSheet, View } from 'react-native'
import { Image } from 'expo-image'
import Mail from 'lucide-react-native/icons/mail'
import Phone from 'lucide-react-native/icons/phone'
import { useSafeAreaFrame } from 'react-native-safe-area-context'
import { useAppState } from '@/core/store'
import { getAppFont, theme } from '@/core/theme'
import { getuserProfileDetailsAction } from '@/server/actions/profile'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { CustomText } from '@/ui/CustomText'
import { Dialog } from '@/ui/dialogs/Dialog'
import { useLoad } from '@/ui/hooks/useLoad'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { Layer } from '@/ui/layers/Layer'
import { Loaded } from '@/ui/Loaded'
import { Loader } from '@/ui/Loader'
import { QrCode } from '@/ui/QrCode'
import { Avatar } from '../Avatar'
import { Identity, nobody, qrTextOf } from './identity'

/** The whole code has to be in sight, with its margin, on the smallest phone too. */
const sizes = {
  usual: { top: 44, photo: 84, code: 180 },
  short: { top: 12, photo: 56, code: 148 },
}

/** Shows the user as a resident of the unit chosen in the app, to people and to scanners. */
export function DigitalId({ photo, onClose }: { photo?: string; onClose: () => void }) {
  const { id_user, user_icon } = useAppState(({ user }) => user.data)
  const { unit } = useKeptSelection()
  // Without a unit the parameters are null, and the card below passes over the load altogether.
  // The hook is still called, because React needs the same hooks in the same order in each render.
  const load = useLoad(
    getuserProfileDetailsAction,
    unit ? { id_user, id_unit: unit.id_property } : null,
    Identity,
  )
  // A frame 640 high gets the short sizes, one of exactly 660 the usual ones. The scene behind
  // ends at top plus 0.6 of the photo: 44 + 50.4 = 94.4 usually, 12 + 33.6 = 45.6 when short. The
  // card's padding starts the avatar at the same top, so the scene reaches behind its upper part.
  const size = useSafeAreaFrame().height < 660 ? sizes.short : sizes.usual
  return (
    <Layer onBack={onClose}>
      <Dialog label="Digital ID" onClose={onClose} style={[styles.card, { paddingTop: size.top }]}>
        <Image
          source={require('../../../../assets/header.jpg')}
          style={[styles.scene, { height: size.top + size.photo * 0.6 }]}
        />
        <View style={styles.close}>
          <CloseButton onPress={onClose} color={theme.colors.white} />
        </View>
        <Avatar photo={photo ?? user_icon} size={size.photo} />
        {unit ? (
          <Loaded load={load} waiting={<Loader height={styles.waiting} />}>
            {(identity) => <Facts identity={identity} codeSize={size.code} />}
          </Loaded>
        ) : (
          <Facts identity={nobody} codeSize={size.code} />
        )}
      </Dialog>
    </Layer>
  )
}

function Facts({ identity, codeSize }: { identity: Identity; codeSize: number }) {
  // An empty contact is left out below together with its icon. "as const" keeps each pair a tuple,
  // so that taking it apart gives a component and a text, not a mixture of the two types.
  const contacts = [
    [Mail, identity.email],
    [Phone, identity.phone],
  ] as const
  // Places, unlike contacts, are drawn even when blank, so the card of nobody still has its
  // captions. The captions are also the React keys and have to differ from each other.
  const places = [
    ['Community Name:', identity.community_name],
    ['Precinct Name:', identity.precinct_name],
    ['Unit Number:', identity.unit_name],
  ]
  return (
    <>
      <View style={styles.person}>
        <CustomText look="headH4" style={styles.centred}>
          {identity.name}
        </CustomText>
        {contacts.map(([Icon, contact], i) =>
          contact ? (
            <View key={i} style={styles.contact}>
              <Icon size={15} color={theme.colors.metalicGold} />
              <CustomText look="body" style={styles.shrinking}>
                {contact}
              </CustomText>
            </View>
          ) : null,
        )}
      </View>
      <View style={styles.places}>
        {places.map(([caption, place]) => (
          <View key={caption} style={styles.place}>
            <CustomText look="subTitle">{caption}</CustomText>
            <CustomText look="body" style={styles.value}>
              {place}
            </CustomText>
          </View>
        ))}
      </View>
      <QrCode value={qrTextOf(identity)} size={codeSize} />
    </>
  )
}

/**
 * scene and close are absolute, so they take no room in the column and the gap falls between the
 * other parts. shrinking lets a long e-mail wrap beside its icon, as React Native does not shrink
 * items in a row by itself.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 20, paddingBottom: 10, gap: 10 },
  scene: { position: 'absolute', top: 0, left: 0, right: 0 },
  close: { position: 'absolute', top: 10, right: 10 },
  waiting: { minHeight: 414 },
  person: { alignItems: 'center', gap: 4 },
  centred: { textAlign: 'center' },
  contact: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
  places: {
    alignSelf: 'stretch',
    gap: 4,
    paddingVertical: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.borderColor,
  },
  place: {
    flexDirection: 'row',
    gap: 10,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: theme.colors.backgroundColor,
  },
  value: { flex: 1, textAlign: 'right', ...getAppFont('SemiBold') },
})
