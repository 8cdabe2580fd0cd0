import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Image } from 'expo-image'
import { getFullUrl } from '@/core/addresses'
import { sameId } from '@/core/records'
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

/** Until the server has answered, what it said last time holds: the page does not jump then. */
function useIsCollecting() {
  const { reply } = useLoad(() => getDonationConfig(), {})
  const [wasCollecting, setWasCollecting] = useState(false)
  const isCollecting = reply && sameId(reply.is_active, 1)
  useEffect(() => void getText(entry).then(setWasCollecting), [])
  useEffect(() => {
    if (isCollecting !== undefined) void saveText(isCollecting, entry)
  }, [isCollecting])
  return isCollecting ?? wasCollecting
}

/** A banner that leads to the page where one can give, while the management collects. */
export function Donation() {
  const isCollecting = useIsCollecting()
  const { communities, user } = useChosen()
  const { send } = useSubmit(captureDonations, { accepts: isSuccess })
  if (!isCollecting) return null

  const give = async () => {
    const { ok, reply } = await send({ id_user: user.id_user, id_community: communities[0] })
    if (ok && isSuccess(reply)) await openLink(reply.redirect_to)
  }
  return (
    <Touch onPress={give} accessibilityLabel="Donate" style={styles.banner}>
      <Image
        source={require('../../../../assets/header.jpg')}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <Image
        source={getFullUrl('/theme/vorn/uploads/ramadan.png', '')}
        contentFit="contain"
        transition={200}
        style={StyleSheet.absoluteFill}
      />
    </Touch>
  )
}

const styles = StyleSheet.create({
  banner: { height: 65, marginHorizontal: edge, borderRadius: 10, overflow: 'hidden' },
})
