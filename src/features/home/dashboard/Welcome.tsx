/*
 * Greets a user whose list of homes is empty and leads to adding a unit. The stored list decides
 * between three outcomes: another component when there is no list, nothing when it has homes, and
 * the card when it has none.
 */
import { StyleSheet } from 'react-native'
import HousePlus from 'lucide-react-native/icons/house-plus'
import { read, text } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { toUcFirst } from '@/core/texts'
import { getAppFont } from '@/core/theme'
import { MissingHomes } from '@/shell/MissingHomes'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { go } from '@/ui/navigation/go'
import { edge } from './Section'
import { Sign } from './Sign'

/** For whoever has an account and no home in it yet. */
export function Welcome() {
  // A list that is absent differs from an empty one. The absent case is handled first, because
  // reading its length would throw.
  const homes = useAppState(({ sessions }) => sessions.masterData.units)
  const name = useAppState(({ user }) => toUcFirst(read(text, user.data.first_name)))
  if (!homes) return <MissingHomes />
  if (homes.length) return null
  return (
    <Card viewStyle={styles.card}>
      <Sign of={HousePlus} />
      <CustomText look="headH5" style={getAppFont('Bold')}>
        Welcome, {name}
      </CustomText>
      <CustomText look="body" style={styles.text}>
        Add your unit, and everything about your home and community will be here for you.
      </CustomText>
      <KeldButton
        title="Add Unit"
        active
        onPress={() => go('AddUnit_MoveInUserType')}
        parentStyle={styles.button}
      />
    </Card>
  )
}

/**
 * The card centres its children; alignSelf lets the button alone take the full width.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: edge, padding: 22, gap: 10, alignItems: 'center' },
  text: { textAlign: 'center', lineHeight: 20 },
  button: { alignSelf: 'stretch', marginTop: 6, borderRadius: 24 },
})
