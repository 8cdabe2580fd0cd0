/*
 * Shows a full-screen notice whose only way on is to dismiss it. Going back on the layer and
 * pressing OK call the same `onNoPress`, so the login screen can reset its linking state in one
 * place.
 */
import { StyleSheet } from 'react-native'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { CustomText } from '@/ui/CustomText'
import { Layer } from '@/ui/layers/Layer'
import { Logo } from './Logo'
import { SceneCard } from './SceneCard'

/** Fills the screen for somebody who has no account yet: UAE PASS alone opens none. */
export const UaePassError = ({ onNoPress }: { onNoPress: () => void }) => (
  <Layer onBack={onNoPress}>
    <SceneCard header={<Logo width={200} />}>
      <CustomText look="headH6" style={styles.message}>
        &quot;This service is only for registered users, please contact Morlen in order to access the
        services&quot;
      </CustomText>
      <KeldButton title="OK" active onPress={onNoPress} />
    </SceneCard>
  </Layer>
)

const styles = StyleSheet.create({
  message: { textAlign: 'center', lineHeight: 24 },
})
