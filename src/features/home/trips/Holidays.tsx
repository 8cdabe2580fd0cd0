/*
 * Draws one `StepCard` with fixed figures around a calendar that gets neither days nor a handler,
 * so no day is marked and pressing one has no effect. What does respond is the bar at the top,
 * which goes back or opens the unit filter.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import { CustomText } from '@/ui/CustomText'
import { NavFilterButton } from '@/ui/filter/NavFilterButton'
import { UnitFilter } from '@/ui/filter/UnitFilter'
import { useUnitFilter } from '@/ui/filter/useUnitFilter'
import { CalendarHolidayComponent } from './CalendarHolidayComponent'
import { StepCard } from './StepCard'

/**
 * Passed twice to the card, which therefore keys its figures by position and not by label.
 */
const sample = { label: 'Start Date', value: 'April 12', below: '2000' }

/** A still picture of the trip calendar, which nothing opens. Trips are planned in `HolidayModal`. */
export default function Holidays() {
  const { goBack } = useNavigation()
  // The opener and the props of `UnitFilter` come from one call, so the button and the filter
  // share their state.
  const { openFilter, filter } = useUnitFilter()
  return (
    <View style={styles.screen}>
      <NavFilterButton onBackPress={goBack} openFilter={openFilter} />
      <ScrollView contentContainerStyle={styles.page}>
        <CustomText look="headH4" role="heading">
          Holiday
        </CustomText>
        <StepCard figures={[sample, sample]} left={{ title: 'Cancel' }} right={{ title: 'Next' }}>
          <CalendarHolidayComponent />
        </StepCard>
      </ScrollView>
      <UnitFilter {...filter} />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 }, page: { padding: 16, gap: 16 } })
