import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { theme } from '@/core/theme'
import { NavFilterButton } from '@/ui/filter/NavFilterButton'
import { UnitFilter, type FilterSection } from '@/ui/filter/UnitFilter'
import { CommunityDocuments } from '../dashboard/feeds'

/** The documents of the chosen communities on a page of their own. */
export default function DocumentView() {
  const { goBack } = useNavigation()
  const { top } = useSafeAreaInsets()
  const [filter, setFilter] = useState<FilterSection | null>(null)
  return (
    <View style={[styles.screen, { paddingTop: top + 12 }]}>
      <NavFilterButton onBackPress={goBack} openFilter={setFilter} />
      <CommunityDocuments />
      <UnitFilter
        isVisible={filter !== null}
        accordianOpen={filter ?? 'none'}
        closeModal={() => setFilter(null)}
      />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, gap: 16, backgroundColor: theme.colors.lightGray1 } })
