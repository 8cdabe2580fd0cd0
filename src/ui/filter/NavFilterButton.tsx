/*
 * Draws the row at the top of a screen: a back arrow, a strip that scrolls sideways, and a fixed
 * right end. The names come from `useSelection`, so the row follows the selection without being
 * told of it. With a choice and an `openFilter` the names are buttons, and a press hands "comm" or
 * "unit" to the caller, which opens the filter itself. Otherwise the same strip shows them as
 * plain text.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { getAppFont, theme } from '@/core/theme'
import { barHeight } from '../Bar'
import { BackButton } from '../buttons/BackButton'
import { KeldButton } from '../buttons/KeldButton'
import { CustomText } from '../CustomText'
import { useSelection, type Scope } from '../hooks/useSelection'
import { sideways } from '../sideways'

/**
 * Both names are also sections of `UnitFilter`, so the `openFilter` of `useUnitFilter` can be
 * passed in directly.
 */
type Kind = 'comm' | 'unit'

const { yellow, backgroundColor, borderColor, white, black } = theme.colors
const plainLooks = {
  comm: { backgroundColor, borderColor },
  unit: { backgroundColor: yellow, borderColor: backgroundColor },
}
/**
 * The two kinds swap their fills here, so community and unit stay distinct on either ground.
 */
const invertedLooks = {
  comm: { backgroundColor: yellow, borderColor: yellow },
  unit: { backgroundColor, borderColor: yellow },
}

interface FilterButtonsProps {
  title: string
  unitTitle?: string
  onPress: (kind: Kind) => void
  primaryColor?: string
}

/** The current community and unit, each a way into the filter. */
export function FilterButtons({ title, unitTitle, onPress, primaryColor }: FilterButtonsProps) {
  // The colour works as a switch: yellow picks the inverted looks, and any other value, or none,
  // picks the plain ones.
  const looks = primaryColor === yellow ? invertedLooks : plainLooks
  const button = (kind: Kind, text: string, testID: string) => (
    <KeldButton
      title={text}
      active={kind === 'comm'}
      onPress={() => onPress(kind)}
      testID={testID}
      numberOfLines={1}
      parentStyle={[styles.button, looks[kind]]}
      parentText={styles.buttonText}
    />
  )
  // An empty or missing unit title leaves the community button alone.
  return (
    <View style={styles.buttons}>
      {button('comm', title, 'Community')}
      {unitTitle ? button('unit', unitTitle, 'Unit') : null}
    </View>
  )
}

interface NavFilterButtonProps extends Scope {
  /**
   * Needed only for the default `onBackPress`; with neither given, a press on the arrow does
   * nothing.
   */
  navigation?: { goBack(): void }
  onBackPress?: () => void
  /** Without it the names are only read. */
  openFilter?: (kind: Kind) => void
  backEn?: boolean
  /**
   * False removes the buttons and the plain names alike; `navRight` stays.
   */
  filterEn?: boolean
  /** With a single unit the row is the back arrow alone. */
  noCommunityText?: boolean
  /**
   * False hides the unit's name and keeps the community's.
   */
  unitFilter?: boolean
  /** For a dark or photographic ground. */
  inverted?: boolean
  /** Stands within a page, and is not the bar at its top. */
  inline?: boolean
  /**
   * Scrolls along with the names, unlike `children`.
   */
  navRight?: ReactNode
  /** What stays at the right end, however long the names are. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** The top row of the screens that work on the selected community and unit. */
export function NavFilterButton({
  navigation,
  onBackPress = () => navigation?.goBack(),
  openFilter,
  oneCommunity,
  backEn = true,
  filterEn = true,
  noCommunityText,
  unitFilter = true,
  inverted,
  inline,
  navRight,
  children,
  style,
  testID,
}: NavFilterButtonProps) {
  const { top } = useSafeAreaInsets()
  const { communityTitle, unitTitle, hasChoice, homeCommunity, units } = useSelection({ oneCommunity })
  const color = inverted ? white : black
  const unitText = unitFilter ? unitTitle : undefined
  // All three must hold. With no units at all, or with two, the strip is still drawn.
  const isBare = noCommunityText && !hasChoice && units.length === 1

  // The minimum height includes the padding, so the inset is added to it: with an inset of 40, the
  // content still has `barHeight` to itself. The conditions for buttons and for plain names
  // exclude each other, so the names never appear twice.
  return (
    <View style={[styles.row, !inline && { paddingTop: top, minHeight: top + barHeight }, style]}>
      {backEn && <BackButton onPress={onBackPress} color={color} style={styles.back} testID={testID} />}
      {!isBare && (
        <ScrollView {...sideways} contentContainerStyle={styles.strip}>
          {filterEn && hasChoice && openFilter && (
            <FilterButtons
              title={communityTitle}
              unitTitle={unitText}
              onPress={openFilter}
              primaryColor={inverted ? yellow : backgroundColor}
            />
          )}
          {filterEn && !(hasChoice && openFilter) && (
            <View>
              {[hasChoice ? communityTitle : homeCommunity?.reference_number, unitText].map((name, i) => (
                <CustomText key={i} numberOfLines={1} style={[styles.name, { color }]}>
                  {name}
                </CustomText>
              ))}
            </View>
          )}
          {navRight}
        </ScrollView>
      )}
      {children && <View style={styles.end}>{children}</View>}
    </View>
  )
}

/**
 * `flexGrow` lets short content fill the strip, while longer content still scrolls.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  back: { marginLeft: 12, marginRight: 4, padding: 6 },
  end: { flexDirection: 'row', alignItems: 'center', paddingRight: 8 },
  strip: { flexGrow: 1, alignItems: 'center', gap: 10, paddingRight: 8 },
  buttons: { flexDirection: 'row', gap: 8 },
  // However long the community's name is, the unit stays in sight.
  button: { maxWidth: 170, minHeight: 34, paddingVertical: 4, paddingHorizontal: 14, borderRadius: 17 },
  buttonText: { fontSize: 12, color: black, ...getAppFont('Bold') },
  name: { fontSize: 16, ...getAppFont('SemiBold') },
})
