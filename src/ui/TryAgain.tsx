import { StyleSheet, View } from 'react-native'
import { KeldButton } from './buttons/KeldButton'
import { CustomText } from './CustomText'

/** Says that something did not arrive, and asks for it once more. */
export const TryAgain = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.box} accessibilityLiveRegion="polite">
    <CustomText look="subTitle">This could not be loaded.</CustomText>
    <KeldButton title="Try again" onPress={onPress} />
  </View>
)

const styles = StyleSheet.create({ box: { alignItems: 'center', gap: 12, padding: 24 } })
