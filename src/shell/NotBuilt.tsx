import { StyleSheet, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { CustomText } from '@/ui/CustomText'

/** Stands where a feature is still to come. */
export function NotBuilt() {
  const { canGoBack, goBack } = useNavigation()
  return (
    <View style={styles.screen}>
      <CustomText look="headH5">Coming soon</CustomText>
      <CustomText look="body">We are still working on this page.</CustomText>
      {canGoBack() && <KeldButton title="Back" onPress={goBack} />}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
})
