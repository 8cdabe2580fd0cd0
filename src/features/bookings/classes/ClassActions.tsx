/*
 * Shows the favourite mark of a class and, where the class has a link, a share button. The mark is
 * read from the server, and a press sends the opposite status and then asks again. The heart
 * therefore follows the server's answer and not the press itself.
 */
import { StyleSheet, View } from 'react-native'
import Heart from 'lucide-react-native/icons/heart'
import Share2 from 'lucide-react-native/icons/share-2'
import { present } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { shareLink } from '@/platform/shareLink'
import { aClassFavorite, gClassFavorite } from '@/server/actions/bookings'
import { isRefusal } from '@/server/words'
import { showAlert } from '@/ui/dialogs/showAlert'
import { useLoad } from '@/ui/hooks/useLoad'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { Touch } from '@/ui/Touch'
import type { Course } from './course'

const { primary, black, borderColor } = theme.colors

/** Keeps a class among the favourites, and passes its link on. */
export function ClassActions({ course: { id_programs, url } }: { course: Course }) {
  const { id_user } = useAppState(({ user }) => user.data)
  // The same pair asks for the mark and sets it, so both calls speak of the same class and user.
  const whose = { id_program: id_programs, id_user }
  const { data, reply, reload } = useLoad(gClassFavorite, whose, present)
  // A refusal counts as not being a favourite, as does an answer that hasn't come yet.
  const isFavourite = Boolean(data && reply && !isRefusal(reply))
  const mark = useSubmit(aClassFavorite)

  const toggle = async () => {
    // Reloads only after a successful send; after a failed one the heart stays as it was.
    if ((await mark.send({ ...whose, status: isFavourite ? 0 : 1 })).ok) reload()
  }
  const share = () => shareLink(url).catch(({ message }: Error) => showAlert({ title: message }))

  return (
    <View style={styles.row}>
      <Touch
        onPress={() => void toggle()}
        accessibilityRole="checkbox"
        accessibilityLabel="Favourite"
        aria-checked={isFavourite}
        style={styles.button}
      >
        <Heart size={20} color={isFavourite ? primary : black} fill={isFavourite ? primary : 'none'} />
      </Touch>
      {url ? (
        <Touch onPress={() => void share()} accessibilityLabel="Share" style={styles.button}>
          <Share2 size={20} color={black} />
        </Touch>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  button: { padding: 11, borderWidth: 1, borderRadius: 22, borderColor },
})
