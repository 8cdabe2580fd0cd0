import { StyleSheet, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import { theme } from '@/core/theme'
import { Bar } from '@/ui/Bar'
import { NavFilterButton } from '@/ui/filter/NavFilterButton'
import { UnitFilter } from '@/ui/filter/UnitFilter'
import { useUnitFilter } from '@/ui/filter/useUnitFilter'
import { CommunityDocuments } from '../dashboard/feeds'

/** The documents of the chosen communities on a page of their own. */
export default function DocumentView() {
  const { goBack } = useNavigation()
  const { openFilter, filter } = useUnitFilter()
  return (
    <View style={styles.screen}>
      <Bar>
        <NavFilterButton onBackPress={goBack} openFilter={openFilter} />
      </Bar>
      <CommunityDocuments />
      {/* It stays open after a choice: the documents behind it change at once. */}
      <UnitFilter {...filter} onTapApply={undefined} />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, gap: 16, backgroundColor: theme.colors.lightGray1 } })
