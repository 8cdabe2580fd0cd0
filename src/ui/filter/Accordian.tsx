/*
 * Draws a header that folds and unfolds a scrolling list of selectable rows. The parent owns both
 * the open state and the selection: a press on the header or on a row only calls back, and the new
 * props then change what is drawn. Communities and units go through the same `row` helper, so both
 * get the same role, checked state and test ID. The one thing kept here is the animated height of
 * the body.
 */
import type { ReactNode } from 'react'
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import ChevronUp from 'lucide-react-native/icons/chevron-up'
import { sameId, type CommunityRecord, type PrecinctRecord, type UnitRecord } from '@/core/records'
import type { Id } from '@/core/shapes'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { CommunityWrapper, RadioWrapper } from '../forms/RadioRow'
import { Touch } from '../Touch'

/**
 * A precinct with its own units already sorted into it; the caller does the grouping.
 */
type PrecinctGroup = PrecinctRecord & { units: UnitRecord[] }

/**
 * `type` decides what `values` holds, so checking `list.type` is enough for TypeScript to know the
 * rows.
 */
type Listed =
  | { type: 'community'; values: readonly CommunityRecord[] }
  | { type: 'unit'; values: readonly PrecinctGroup[] }

type AccordianProps = Listed & {
  question: string
  open: boolean
  onAccordianToggle: () => void
  /**
   * The height of the unfolded body in layout units; longer content scrolls inside it.
   */
  height: number
  selectedCommunity?: readonly CommunityRecord[]
  selectedUnit?: readonly UnitRecord[]
  onTapCommunity?: (community: CommunityRecord) => void
  onTapUnit?: (unit: UnitRecord) => void
  /** Several rows may be chosen together. */
  many?: boolean
  /**
   * The header carries it as it stands; rows add " Tap" to it.
   */
  testID?: string
  style?: StyleProp<ViewStyle>
}

export const ToggleDropdown = ({ open }: { open: boolean }) => {
  const Arrow = open ? ChevronUp : ChevronDown
  return <Arrow size={20} color={theme.colors.black} />
}

/** A section that unfolds into its communities, or into precincts with their units. */
export function Accordian({
  question,
  open,
  onAccordianToggle,
  height,
  selectedCommunity = [],
  selectedUnit = [],
  onTapCommunity,
  onTapUnit,
  many,
  testID = '',
  style,
  ...list
}: AccordianProps) {
  const { height: screen } = useWindowDimensions()
  // Only a height beyond the window is cut. In a window 800 high, 900 becomes 700, while 245 stays
  // 245.
  const full = height > screen ? screen - 100 : height
  // Runs again when `open` or the window's size changes, and moves to the new height within 200
  // ms.
  const shown = useDerivedValue(() => withTiming(open ? full : 0, { duration: 200 }), [open, full])
  const unfolding = useAnimatedStyle(() => ({ height: shown.get() }))

  const row = (id: Id, isSelected: boolean, onPress: () => void, words: ReactNode) => (
    <Touch
      key={id}
      onPress={onPress}
      testID={`${testID} Tap`}
      accessibilityRole={many ? 'checkbox' : 'radio'}
      aria-checked={isSelected}
      style={styles.row}
    >
      {words}
    </Touch>
  )
  const communityRow = (community: CommunityRecord) => {
    const { id_community } = community
    // Compared by ID and not by object, so a record from another copy of the list still counts as
    // selected.
    const isSelected = selectedCommunity.some((one) => sameId(one.id_community, id_community))
    const words = <CommunityWrapper data={community} isSelected={isSelected} testID={testID} />
    return row(id_community, isSelected, () => onTapCommunity?.(community), words)
  }
  const unitRow = (unit: UnitRecord) => {
    const { id_property } = unit
    const isSelected = selectedUnit.some((one) => sameId(one.id_property, id_property))
    const words = <RadioWrapper data={unit} isSelected={isSelected} testID={testID} />
    return row(id_property, isSelected, () => onTapUnit?.(unit), words)
  }

  // Rows exist only while the section is open, so on closing they go at once while the empty body
  // still shrinks. `nestedScrollEnabled` lets the list scroll on Android inside a page that
  // scrolls too.
  return (
    <View style={[styles.section, style]}>
      <Touch onPress={onAccordianToggle} testID={testID} aria-expanded={open} style={styles.header}>
        <CustomText look="headH6" style={getAppFont('Bold')}>
          {question}
        </CustomText>
        <ToggleDropdown open={open} />
      </Touch>
      <Animated.View style={[styles.body, unfolding]} aria-hidden={!open}>
        <ScrollView showsVerticalScrollIndicator={false} nestedScrollEnabled>
          {open && list.type === 'community' && list.values.map(communityRow)}
          {open &&
            list.type === 'unit' &&
            list.values.map((precinct) => (
              <View key={precinct.id_precinct}>
                <CustomText look="subTitle" style={styles.precinct}>
                  {precinct.precinct_name}
                </CustomText>
                {precinct.units.map(unitRow)}
              </View>
            ))}
        </ScrollView>
      </Animated.View>
    </View>
  )
}

/**
 * `overflow: 'hidden'` on the body clips the rows while its height is below theirs. `UnitFilter`
 * counts 50 for each community row, so a change to the row's `minHeight` has to be made there too.
 */
const styles = StyleSheet.create({
  section: { borderBottomWidth: 1, borderColor: theme.colors.borderColor },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 54 },
  body: { overflow: 'hidden' },
  row: { minHeight: 50, justifyContent: 'center' },
  precinct: { paddingTop: 6 },
})
