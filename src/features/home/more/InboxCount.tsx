import { useEffect, useEffectEvent } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import { useAppState } from '@/core/store'
import { getAppFont, theme } from '@/core/theme'
import { inboxMessageCountAction } from '@/server/actions/profile'
import { CustomText } from '@/ui/CustomText'
import { useLoad } from '@/ui/hooks/useLoad'
import { useSelection } from '@/ui/hooks/useSelection'

/** The messages that wait in the chosen communities. Coming back from the inbox there are fewer. */
export function InboxCount() {
  const { communities } = useSelection()
  const { id_user } = useAppState(({ user }) => user.data)
  const { data, reply, failed, loading, reload } = useLoad(inboxMessageCountAction, {
    id_user,
    id_community_arr: communities.map(({ id_community }) => id_community),
  })
  const { addListener } = useNavigation()
  const comeBack = useEffectEvent(() => !loading && reload())
  useEffect(() => addListener('focus', () => comeBack()), [addListener])

  if (!reply) return <ActivityIndicator size="small" color={theme.colors.black} />
  return (
    <View style={styles.badge}>
      <CustomText style={styles.number}>{(!failed && data?.getEmailCounts?.inbox) || 0}</CustomText>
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
