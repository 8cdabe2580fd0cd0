import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import { getAppFont, theme } from '@/core/theme'
import { MoveInComponent } from '@/flows/place/MoveInComponent'
import type { UnitChoice } from '@/flows/place/UnitDetailsModal'
import { LinkButton } from '@/ui/buttons/LinkButton'
import { CustomText } from '@/ui/CustomText'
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
        <LinkButton
          onPress={onSubmit}
          disabled={strict && !isReady}
          event={{ name: 'Submit', desc: 'Register Submit Button Pressed' }}
          style={[actionStyle, !isReady && !strict && styles.faded]}
        >
          {action}
        </LinkButton>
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
        <CustomText look="headH6" role="heading" style={styles.heading}>
          Please add your details
        </CustomText>
        {children}
      </FormScroll>
    </View>
  )
}

const actionStyle = { fontSize: 16, color: theme.colors.primary, ...getAppFont('SemiBold') }

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  faded: { opacity: 0.4 },
  page: { gap: 14 },
  heading: { marginTop: 8, ...getAppFont('SemiBold') },
})
