import { StyleSheet, View } from 'react-native'
import { useNavigationState, useRoute } from '@react-navigation/native'
import { theme } from '@/core/theme'
import { Loader } from '@/ui/Loader'
import { TopBar } from '@/ui/TopBar'

/** Stands in for a screen whose code is on its way. On a slow line nobody has to wait for it. */
export function Fetching() {
  const { key } = useRoute()
  const liesOnAnother = useNavigationState(({ type, routes }) => type === 'stack' && routes[0]?.key !== key)
  return (
    <View style={styles.screen}>
      {liesOnAnother && <TopBar title="" />}
      <Loader />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: theme.colors.white } })
