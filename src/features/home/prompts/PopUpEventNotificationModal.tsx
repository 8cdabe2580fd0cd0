/*
 * Shows one announcement with its picture, title and text, as far as it has them, and two ways to
 * answer. An answer goes through `tell`, which sends a response code to the server, and then
 * through `done`, which ends the prompt. Tapping the picture or the title follows the link instead
 * and counts as read. The system's back action counts as "Remind me later".
 */
import { ScrollView, StyleSheet } from 'react-native'
import { Image } from 'expo-image'
import { useAppDispatch, useAppState } from '@/core/store'
import { getAppFont, theme } from '@/core/theme'
import { followAnnouncement } from '@/flows/place/announcementLink'
import { storePopUpInfoAction } from '@/server/actions/community'
import { CustomText } from '@/ui/CustomText'
import { Dialog } from '@/ui/dialogs/Dialog'
import { HtmlText } from '@/ui/HtmlText'
import { useIsSettled } from '@/ui/hooks/useIsSettled'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { Layer } from '@/ui/layers/Layer'
import { Touch } from '@/ui/Touch'
import type { Announcement } from './answers'
import type { PromptProps } from './PromptProps'

/**
 * These numbers go to the server as `clicked_response`, so they cannot be renumbered here alone.
 */
const later = 1
const read = 2
/**
 * `as const` keeps each pair a tuple of its exact values, so the title and the code can be taken
 * apart with their own types when the buttons are drawn.
 */
const answers = [
  ['Remind me later', later],
  ['Dismiss', read],
] as const

/** One announcement of the community. The server learns how it was answered, and nobody waits for that. */
export default function PopUpEventNotificationModal({
  about: announcement,
  done,
}: PromptProps<Announcement>) {
  const dispatch = useAppDispatch()
  const { id_user, loginhistory_id } = useAppState(({ user }) => user.data)
  const { id_community } = useKeptSelection().ids
  // The next announcement stands where the last one did, and a dismissed one does not come back.
  const isSettled = useIsSettled()
  // Each of these may be empty. A missing picture or title is left out, and without both there is
  // no head and so nothing to tap for the link.
  const { id_announcement, announcement_image, announcement_title, announcement_desc } = announcement

  // `void` lets go of the promise: the prompt moves on at once, and the outcome of the call is not
  // looked at here.
  const tell = (clicked_response: number) =>
    void dispatch(
      storePopUpInfoAction({ id_user, id_announcement, clicked_response, login_history_id: loginhistory_id }),
    )
  // Returns a handler rather than acting, so `answer(later)` can be written in the markup and
  // sends nothing until it is pressed.
  const answer = (response: number) => () => {
    tell(response)
    done()
  }
  // The response is sent before the link is tried, so a tap counts as read even if the link is not
  // followed. In that case `done` is not called and the announcement stays open.
  const follow = () => {
    tell(read)
    if (followAnnouncement(announcement, id_community)) done()
  }

  // The dialog's own `onClose` does nothing on purpose of the flow: closing has to carry an
  // answer, which comes from the back action or a button.
  return (
    <Layer onBack={answer(later)}>
      <Dialog
        onClose={() => undefined}
        from="top"
        label={announcement_title || 'Announcement'}
        style={styles.box}
      >
        {announcement_image || announcement_title ? (
          <Touch onPress={follow} dim={0.7} accessibilityRole="link" style={styles.head}>
            {announcement_image ? (
              <Image
                source={announcement_image}
                placeholder={require('../../../../assets/placeholder-offer.jpg')}
                placeholderContentFit="cover"
                contentFit="cover"
                style={styles.picture}
              />
            ) : null}
            {announcement_title ? (
              <CustomText look="headH5" style={styles.title}>
                {announcement_title}
              </CustomText>
            ) : null}
          </Touch>
        ) : null}
        {announcement_desc ? (
          <ScrollView nestedScrollEnabled style={styles.text} contentContainerStyle={styles.textInside}>
            <HtmlText html={announcement_desc} />
          </ScrollView>
        ) : null}
        {answers.map(([title, response]) => (
          <Touch
            key={title}
            disabled={response === read && !isSettled}
            onPress={answer(response)}
            style={styles.button}
          >
            <CustomText look="headH6" style={styles.buttonText}>
              {title}
            </CustomText>
          </Touch>
        ))}
      </Dialog>
    </Layer>
  )
}

/**
 * The box has no padding or gap, so the picture reaches its edges and is clipped with it; the
 * other parts bring their own spacing. The text keeps a height of 100 and does not grow, so a long
 * description scrolls inside it and the buttons stay in place.
 */
const styles = StyleSheet.create({
  box: { width: 300, padding: 0, gap: 0, overflow: 'hidden' },
  head: { alignSelf: 'stretch' },
  picture: { height: 170 },
  title: {
    textAlign: 'center',
    paddingHorizontal: 20,
    paddingTop: 16,
    paddingBottom: 12,
    ...getAppFont('Bold'),
  },
  text: { alignSelf: 'stretch', height: 100, flexGrow: 0, marginVertical: 10 },
  textInside: { paddingHorizontal: 20 },
  button: {
    alignSelf: 'stretch',
    alignItems: 'center',
    paddingVertical: 14,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.borderColor,
  },
  buttonText: { color: theme.colors.primary, ...getAppFont('SemiBold') },
})
