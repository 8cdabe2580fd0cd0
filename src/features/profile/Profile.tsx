/*
 * Shows the resident's profile as a list of entries and keeps, in a single state, which sheet lies
 * over it. The page itself loads the details, members, vehicles and documents and hands them to
 * the sheets, so they outlast a sheet that closes. Sheets never open each other directly: they
 * call handlers that set the state, which takes one away and mounts the next. After a save the
 * list concerned is reloaded before the way leads back to it.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { asIs, rows } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { getAppFont, theme } from '@/core/theme'
import { MoveInDetails } from '@/flows/place/MoveInDetails'
import {
  deactivationConfirmAction,
  getmyprofileAction,
  memberList,
  userDocumentList,
  vehicleList,
} from '@/server/actions/profile'
import { LinkButton } from '@/ui/buttons/LinkButton'
import { UnitFilter } from '@/ui/filter/UnitFilter'
import { useLoad } from '@/ui/hooks/useLoad'
import { useSelection } from '@/ui/hooks/useSelection'
import { TopBar } from '@/ui/TopBar'
import { TryAgain } from '@/ui/TryAgain'
import { ChangePassword } from './account/ChangePassword'
import { DeactivationModal } from './account/DeactivationModal'
import { Details, isUaePassUser } from './account/details'
import { DigitalId } from './account/DigitalId'
import { MyDetails } from './account/MyDetails'
import { MyNotificationPreference } from './account/MyNotificationPreference'
import { ProfileHead } from './account/ProfileHead'
import { DocumentAdd } from './household/DocumentAdd'
import { MemberListUpdate } from './household/MemberListUpdate'
import { Members, type MemberRecord } from './household/members'
import { MemeberAdd } from './household/MemeberAdd'
import { MemeberList } from './household/MemeberList'
import { ProfileDocument, UserDocument } from './household/ProfileDocument'
import { ResidenceDetailsProfile } from './household/ResidenceDetailsProfile'
import { TenancyDetails } from './household/TenancyDetails'
import { VehicleAdd } from './household/VehicleAdd'
import { VehicleDetails } from './household/VehicleDetails'
import { VehicleDetailsUpdate } from './household/VehicleDetailsUpdate'
import { Vehicle } from './household/vehicles'

/**
 * Each name is also a key of the sheets built in the component, where the open one is looked up.
 */
type SheetName =
  | 'details'
  | 'preferences'
  | 'residence'
  | 'tenancy'
  | 'members'
  | 'newMember'
  | 'vehicles'
  | 'newVehicle'
  | 'documents'
  | 'newDocument'
  | 'deletion'
  | 'unitOfId'
  | 'id'
  | 'password'

/** The one sheet that shows: by its name, or by the record that it is about. */
type Open = SheetName | { member: MemberRecord } | { vehicle: Vehicle } | null

/**
 * Built once outside the component, so each render passes the same shape to useLoad.
 */
const Vehicles = rows(Vehicle)
const Documents = rows(UserDocument)

/** The resident's own page. Every entry opens a sheet, which exists only while it shows and so begins afresh. */
export default function Profile() {
  const { id_user } = useAppState(({ user }) => user.data)
  // Whoever signed in through UAE Pass gets no link for changing a password.
  const hasPassword = useAppState(({ user }) => !isUaePassUser(user.uaePassUserInfo))
  const { ids, hasChoice } = useSelection()
  // For a member or vehicle the record itself is kept, not its id, so a reload of the list does
  // not change what an open form was given.
  const [open, setOpen] = useState<Open>(null)

  // The argument is undefined because the call needs none; null would mean that nothing is asked.
  const deletionOffer = useLoad(deactivationConfirmAction, undefined, asIs)
  const details = useLoad(getmyprofileAction, { id_user }, Details)
  const members = useLoad(memberList, { id_user }, Members)
  const vehicles = useLoad(vehicleList, { id_user }, Vehicles)
  // Documents are asked for by community as well, while members and vehicles go by the user alone.
  const documents = useLoad(userDocumentList, { id_user, id_community: ids.id_community }, Documents)

  // Returns a handler and changes nothing by itself, so to('id') can be passed directly as onPress
  // or onClose.
  const to = (next: Open) => () => setOpen(next)
  const close = to(null)
  /** A form leads back to where it came from, which is loaded anew once something was saved. */
  const backTo = (list: Open, { reload }: { reload: () => void }) => ({
    onClose: to(list),
    // For the details the list is null, so saving them leads back to the bare page, whose head
    // shows the same reloaded data.
    onSaved: () => {
      reload()
      setOpen(list)
    },
  })

  // An entry with false is not drawn. Deletion appears only once the server has answered exactly
  // 'true', so it stays hidden while that loads or when it fails. With a choice of units the
  // Digital ID first opens the unit filter, and both closing and applying that lead on to the ID.
  const entries: [title: string, sheet: SheetName | false][] = [
    ['My Details', 'details'],
    ['Update Notification Preference', 'preferences'],
    ['Residence Details', 'residence'],
    ['My Documents', 'documents'],
    ['Delete My Account', deletionOffer.data === 'true' && 'deletion'],
    ['Digital ID', hasChoice ? 'unitOfId' : 'id'],
  ]
  // Undefined until the details have come. A sheet opened before that takes the user as no
  // occupant and the ID gets no photo; both follow once the data is there.
  const user = details.data?.user

  // These are only elements, made anew on each render; a component among them runs only when
  // sheetOf returns it. Keeping them in one object lets a name be looked up without a chain of
  // conditions.
  const sheets = {
    details: <MyDetails load={details} {...backTo(null, details)} />,
    preferences: <MyNotificationPreference onClose={close} />,
    residence: (
      <ResidenceDetailsProfile
        isOccupant={user?.is_occupant.toUpperCase() === 'Y'}
        onOpen={setOpen}
        onClose={close}
      />
    ),
    tenancy: <TenancyDetails details={details.data} onClose={to('residence')} />,
    members: (
      <MemeberList
        load={members}
        onAdd={to('newMember')}
        onOpen={(member) => setOpen({ member })}
        onClose={to('residence')}
      />
    ),
    newMember: <MemeberAdd {...backTo('members', members)} />,
    vehicles: (
      <VehicleDetails
        load={vehicles}
        onAdd={to('newVehicle')}
        onOpen={(vehicle) => setOpen({ vehicle })}
        onClose={to('residence')}
      />
    ),
    newVehicle: <VehicleAdd {...backTo('vehicles', vehicles)} />,
    documents: <ProfileDocument load={documents} onAdd={to('newDocument')} onClose={close} />,
    newDocument: <DocumentAdd {...backTo('documents', documents)} />,
    deletion: <DeactivationModal onClose={close} />,
    unitOfId: (
      <UnitFilter
        isVisible
        accordianOpen="unit"
        display_type="unit"
        closeModal={to('id')}
        onTapApply={to('id')}
      />
    ),
    id: <DigitalId photo={user?.user_icon} onClose={close} />,
    password: <ChangePassword onClose={close} />,
  }
  // A text is a name in the table; otherwise the key tells the kind of record. The last return
  // takes whatever is left as a vehicle, so a further kind of record needs its own branch before
  // it.
  const sheetOf = (shown: NonNullable<Open>) => {
    if (typeof shown === 'string') return sheets[shown]
    if ('member' in shown) return <MemberListUpdate {...shown} {...backTo('members', members)} />
    return <VehicleDetailsUpdate {...shown} {...backTo('vehicles', vehicles)} />
  }

  // The offer to try again is hidden while a new load runs, so it disappears once pressed and
  // returns only if that fails too. The open sheet comes after the scrolling part and outside it,
  // so it does not scroll with the page.
  return (
    <View style={styles.screen}>
      <TopBar title="My Profile" />
      <ScrollView contentContainerStyle={styles.page}>
        <ProfileHead load={details} />
        {details.failed && !details.loading && <TryAgain onPress={details.reload} />}
        {entries.map(
          ([title, sheet]) =>
            sheet && (
              <MoveInDetails key={title} info={title} styleColor={theme.colors.black} onPress={to(sheet)} />
            ),
        )}
        {hasPassword && (
          <LinkButton
            onPress={to('password')}
            event={{ name: 'Change Password', desc: 'Change Password button Pressed' }}
            style={styles.link}
          >
            Change Password
          </LinkButton>
        )}
      </ScrollView>
      {open && sheetOf(open)}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.backgroundColor },
  page: { gap: 12, paddingHorizontal: 16, paddingVertical: 24 },
  link: {
    padding: 10,
    fontSize: 16,
    textAlign: 'center',
    color: theme.colors.primary,
    ...getAppFont('SemiBold'),
  },
})
