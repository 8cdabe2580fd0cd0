/*
 * Shows a donation banner while the server says that the collection is active. The last answer is
 * kept on the phone, so the banner can stand there before the server has replied; if nothing was
 * remembered, it unfolds instead. A press sends the user and the first of the chosen communities,
 * and on success opens the link that comes back.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image } from 'expo-image'
import Animated from 'react-native-reanimated'
import { getFullUrl } from '@/core/addresses'
import { sameId } from '@/core/records'
import { id, ofReply, part, read, text } from '@/core/shapes'
import { theme } from '@/core/theme'
import { captureDonations, getDonationConfig } from '@/server/actions/home'
import { isSuccess } from '@/server/call'
import { getText, saveText } from '@/server/session/phoneStorage'
import { useLoad } from '@/ui/hooks/useLoad'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { openLink } from '@/ui/openLink'
import { Touch } from '@/ui/Touch'
import { edge } from './Section'
import { useChosen } from './useWidget'

const entry = '@donations'
const Collection = ofReply(part({ is_active: id }))

/** Until the server has answered, what it said last time holds: the page does not jump then. */
function useCollection() {
  const { data } = useLoad(getDonationConfig, undefined, Collection)
  const [wasOpen, setWasOpen] = useState(false)
  // Stays undefined while there is no data, which is not the same as false: undefined falls back
  // on the remembered state below, false hides the banner.
  const isOpen = data && sameId(data.is_active, 1)
  useEffect(() => void getText(entry).then((was) => setWasOpen(Boolean(was))), [])
  useEffect(() => {
    // Waiting is not an answer, so undefined must not replace what was remembered.
    if (isOpen !== undefined) void saveText(isOpen, entry)
  }, [isOpen])
  // isNew rests on what the phone remembered, not on the answer. With nothing remembered and
  // is_active 1, both isOpen and isNew are true and the banner unfolds.
  return { isOpen: isOpen ?? wasOpen, isNew: !wasOpen }
}

/** A banner that leads to the page where one can give, while the management collects. */
export function Donation() {
  const { isOpen, isNew } = useCollection()
  const { communities, user } = useChosen()
  const { send } = useSubmit(captureDonations, { accepts: isSuccess })
  // Comes after the hooks, which have to run on each render even while the banner is hidden.
  if (!isOpen) return null

  const give = async () => {
    const { ok, reply } = await send({ id_user: user.id_user, id_community: communities[0] })
    if (ok) await openLink(read(text, reply.redirect_to))
  }
  return (
    <Animated.View style={[styles.banner, isNew && unfolding]}>
      <Touch onPress={give} accessibilityLabel="Donate" style={StyleSheet.absoluteFill}>
        <Image
          source={require('../../../../assets/header.jpg')}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.shade} />
        <Image
          source={getFullUrl('/theme/vorn/uploads/ramadan.png', '')}
          contentFit="contain"
          transition={200}
          style={StyleSheet.absoluteFill}
        />
      </Touch>
    </Animated.View>
  )
}

/**
 * The banner's style and the last frame of unfolding share this height, so nothing jumps when the
 * animation ends.
 */
const height = 65
const styles = StyleSheet.create({
  banner: { height, marginHorizontal: edge, borderRadius: 10, overflow: 'hidden' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: theme.colors.lightShade },
})

/** What lies below makes room in good time. The margin takes back the row's gap until then. */
const unfolding = {
  animationName: { from: { height: 0, marginTop: -20 }, to: { height, marginTop: 0 } },
  animationDuration: '400ms',
  animationTimingFunction: 'ease-out',
} as const
