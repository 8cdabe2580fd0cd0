/*
 * Asks for the inbox count with the user's id and the ids of the chosen communities, and draws the
 * number in a badge. The ids come from useChosen, which the dashboard's widgets use too, so both
 * follow one selection.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { amount, part } from '@/core/shapes'
import { getAppFont, theme } from '@/core/theme'
import { inboxMessageCountAction } from '@/server/actions/profile'
import { CustomText } from '@/ui/CustomText'
import { useLoad } from '@/ui/hooks/useLoad'
import { useReturn } from '@/ui/hooks/useReturn'
import { useChosen } from '../dashboard/useWidget'

const Count = part({ getEmailCounts: part({ inbox: amount }) })

/** The messages that wait in the chosen communities. Coming back from the inbox there are fewer. */
export function InboxCount() {
  const { communities, user } = useChosen()
  const { data, reply, failed, reload } = useLoad(
    inboxMessageCountAction,
    {
      id_user: user.id_user,
      id_community_arr: communities,
    },
    Count,
  )
  useReturn(reload)

  // The spinner stands only while there is no reply. After that a failed call, a missing count and
  // an unreadable one all read 0.
  if (!reply) return <ActivityIndicator size="small" color={theme.colors.black} />
  return (
    <View style={styles.badge}>
      <CustomText style={styles.number}>{(!failed && data?.getEmailCounts.inbox) || 0}</CustomText>
    </View>
  )
}

const styles = StyleSheet.create({
  badge: {
    minWidth: 24,
    height: 24,
    paddingHorizontal: 7,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.red,
  },
  number: { fontSize: 12, color: theme.colors.white, ...getAppFont('Bold') },
})
