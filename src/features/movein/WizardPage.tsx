import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import { theme } from '@/core/theme'
import { Heading } from '@/flows/details/DetailSheet'
import { MoveInComponent } from '@/flows/place/MoveInComponent'
import type { UnitChoice } from '@/flows/place/UnitDetailsModal'
import { BarAction } from '@/ui/buttons/BarAction'
import { FormScroll } from '@/ui/forms/FormScroll'
import { TopBar } from '@/ui/TopBar'
import { eventCategories, trackEvent } from '@/ui/trackEvent'
import { Missing } from './Missing'

interface WizardPageProps {
  title: string
  action?: string
  onSubmit: () => void
  /** The names of what holds the form back. */
  missing: string[]
  /** Set once sending was tried in vain. */
  isMarked: boolean
  /** The form cannot even be tried while something is missing. */
  strict?: boolean
  /** The card at the top; left out while no unit is asked for. */
  unit?: { choice: UnitChoice | null; open: () => void }
  children: ReactNode
}

/** What all ways in look like: the bar with its one action, what is still missing, the unit, and the rest. */
export function WizardPage({
  title,
  action = 'Submit',
  onSubmit,
  missing,
  isMarked,
  strict,
  unit,
  children,
}: WizardPageProps) {
  const { goBack } = useNavigation()
  const isReady = missing.length === 0
  const back = () => {
    trackEvent(eventCategories.buttonPress, 'Back', 'Back to login')
    goBack()
  }
  return (
    <View style={styles.screen}>
      <TopBar title={title} onBack={back}>
        <BarAction
          onPress={onSubmit}
          disabled={strict && !isReady}
          event={{ name: 'Submit', desc: 'Register Submit Button Pressed' }}
          faded={!isReady}
        >
          {action}
        </BarAction>
      </TopBar>
      {unit && <Missing names={missing} isUrgent={isMarked} />}
      <FormScroll contentContainerStyle={styles.page}>
        {unit && (
          <MoveInComponent
            community_name={unit.choice?.community_name ?? 'Select Community'}
            community_id={unit.choice?.unit_name ?? 'Unit Number'}
            onTapMoveInComponent={unit.open}
            inValid={isMarked && !unit.choice}
          />
        )}
        <Heading>Please add your details</Heading>
        {children}
      </FormScroll>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  page: { gap: 14 },
})
