/*
 * Shows the user's picture, name and e-mail, and saves a new picture as soon as one is picked.
 * Name and e-mail come from the stored sign-in record, so they do not wait for the profile to
 * load.
 */
import { StyleSheet, View } from 'react-native'
import { useAppState } from '@/core/store'
import { toUcFirst } from '@/core/texts'
import { updateprofilePicAction } from '@/server/actions/profile'
import { CustomText } from '@/ui/CustomText'
import type { Load } from '@/ui/hooks/useLoad'
import { Loader } from '@/ui/Loader'
import { Uploads } from '@/ui/uploads/Uploads'
import { Avatar } from '../Avatar'
import { useSave } from '../useSave'
import { currentOf, photoBody, type Details } from './details'

/**
 * The frame has the avatar's size, so putting the loader in its place does not move the name
 * below.
 */
const photoSize = 100

/** The photo, which can be changed once the details are there, with the name and the address under it. */
export function ProfileHead({ load }: { load: Load<Details> }) {
  // A stale load makes details undefined, which takes the upload button away, while load.data can
  // still show the old picture.
  const details = currentOf(load)
  const { id_user, first_name, last_name, email } = useAppState(({ user }) => user.data)
  const isSaving = useAppState(({ profile }) => profile.loadingUpdate)
  // Reloading brings the new picture and makes the details current again. No choice is kept: items
  // stays empty, the first photo goes straight to save, and an empty choice does nothing.
  const save = useSave(updateprofilePicAction, {
    saved: 'Profile updated successfully',
    onSaved: load.reload,
  })
  return (
    <View style={styles.head}>
      <View style={styles.photo}>
        {isSaving ? <Loader /> : <Avatar photo={load.data?.user.user_icon} size={photoSize} />}
        {details && (
          <Uploads
            iconButton
            buttonTitle="Change photo"
            fileManager={false}
            multiple={false}
            items={[]}
            onChange={([photo]) => photo && save(photoBody(id_user, details, photo))}
          />
        )}
      </View>
      <CustomText look="headH4" numberOfLines={2} style={styles.centred}>
        {`${toUcFirst(first_name)} ${toUcFirst(last_name)}`.trim()}
      </CustomText>
      <CustomText look="subTitle" style={styles.centred}>
        {email}
      </CustomText>
    </View>
  )
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 2, marginBottom: 10 },
  photo: { width: photoSize, height: photoSize, marginBottom: 10 },
  centred: { textAlign: 'center' },
})
