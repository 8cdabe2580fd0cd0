import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import Funnel from 'lucide-react-native/icons/funnel'
import { theme } from '@/core/theme'
import { useAreHomesKnown } from '@/flows/place/place'
import { LightStatusBar } from '@/platform/LightStatusBar'
import { MissingHomes } from '@/shell/MissingHomes'
import type { ChoiceRules } from '@/ui/filter/choice'
import { NavFilterButton } from '@/ui/filter/NavFilterButton'
import { UnitFilter } from '@/ui/filter/UnitFilter'
import { useUnitFilter } from '@/ui/filter/useUnitFilter'
import { useIsOnTop } from '@/ui/hooks/useIsOnTop'
import { Touch } from '@/ui/Touch'
import { looks } from './looks'

/** The dark ground of every page of the tab. */
export function Backdrop({ children }: { children: ReactNode }) {
  const isOnTop = useIsOnTop()
  return (
    <View style={styles.page}>
      <Image source={require('../../../assets/header.jpg')} style={styles.picture} aria-hidden />
      {isOnTop && <LightStatusBar />}
      {children}
    </View>
  )
}

interface FinancePageProps {
  /** Begins the test ids of the bar. */
  name: string
  /** The first page of the tab has no way back. */
  isFirst?: boolean
  /** Opens the page's own filter. */
  onFilter?: () => void
  /** What may be chosen together, where that is more than one unit. */
  rules?: ChoiceRules
  onUnitsChosen?: () => void
  children: ReactNode
}

/** A page about the chosen unit, under the bar in which another is chosen. */
export function FinancePage({ name, isFirst, onFilter, rules, onUnitsChosen, children }: FinancePageProps) {
  const { goBack } = useNavigation()
  const { openFilter, filter } = useUnitFilter()
  const areHomesKnown = useAreHomesKnown()
  const apply = () => {
    filter.onTapApply()
    onUnitsChosen?.()
  }
  return (
    <Backdrop>
      <NavFilterButton
        inverted
        backEn={!isFirst}
        onBackPress={goBack}
        openFilter={openFilter}
        style={isFirst && styles.inset}
        testID={`${name}-Back btn`}
      >
        {onFilter && areHomesKnown && (
          <Touch
            onPress={onFilter}
            accessibilityLabel="Filter"
            style={styles.funnel}
            testID={`${name}-filter btn`}
          >
            <Funnel size={22} color={theme.colors.white} />
          </Touch>
        )}
      </NavFilterButton>
      {areHomesKnown ? (
        children
      ) : (
        <View style={[looks.sheet, looks.fill, styles.missing]}>
          <MissingHomes />
        </View>
      )}
      <UnitFilter {...filter} {...rules} onTapApply={apply} />
    </Backdrop>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: '#261a15' },
  picture: { position: 'absolute', top: 0, width: '100%', height: 480, opacity: 0.22 },
  missing: { marginTop: 16, paddingTop: 16 },
  inset: { paddingLeft: 20 },
  funnel: { padding: 9 },
})
