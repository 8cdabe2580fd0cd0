/*
 * A plain page with a message and, where there is a way back, a button for it.
 */
import { StyleSheet, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import { theme } from '@/core/theme'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { NoData } from '@/ui/cards/NoData'

/** Stands where a feature is still to come. */
export function NotBuilt() {
  // This counts the parent navigators too, so the button can also show on the first screen of a
  // nested stack.
  const { canGoBack, goBack } = useNavigation()
  return (
    <View style={styles.screen}>
      <NoData message="We are still working on this page." height={240} />
      {canGoBack() && <KeldButton title="Back" onPress={goBack} />}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: theme.colors.white },
})
