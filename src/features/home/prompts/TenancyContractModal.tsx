/*
 * Takes a tenant with an ending contract through up to three cards in one dialog, with `step`
 * choosing the card. The days left decide the first one: either the renewal, or the question
 * whether the tenant still lives there. Yes leads on to the renewal and No to the move-out form,
 * whose Back returns to the question. Renewing chooses the unit, ends the prompt and opens the
 * contract screen.
 */
import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppDispatch } from '@/core/store'
import { getAppFont, theme } from '@/core/theme'
import { selectUnits } from '@/server/session/choose'
import { LinkButton } from '@/ui/buttons/LinkButton'
import { CustomText } from '@/ui/CustomText'
import { Dialog } from '@/ui/dialogs/Dialog'
import { DialogButton } from '@/ui/dialogs/DialogButton'
import { Layer } from '@/ui/layers/Layer'
import { go } from '@/ui/navigation/go'
import type { EndingTenancy } from './conditions'
import { MoveOutDetailModal } from './MoveOutDetailModal'
import type { PromptProps } from './PromptProps'

type Step = 'residence' | 'renewal' | 'move out'

/** Only so long after its end may a renewal still be put off. */
const graceDays = 30

/** Leads a tenant whose contract runs out to a new one, or out of the home. */
export default function TenancyContractModal({ about: { unit, days }, done }: PromptProps<EndingTenancy>) {
  const dispatch = useAppDispatch()
  // 12 or 0 days left start with the renewal; -5 or an unknown number start with the question.
  // This is the initial state only, so a later change of `days` does not move the tenant to
  // another card.
  const [step, setStep] = useState<Step>(days !== undefined && days >= 0 ? 'renewal' : 'residence')

  const renew = () => {
    // The request form is about the unit that is chosen.
    dispatch(selectUnits([unit]))
    // The prompt ends before the navigation, so that it is not left lying over the request form.
    done()
    go('TenancyContract')
  }
  // All three elements are created on each render, but only the chosen one is mounted. The
  // move-out form therefore starts when its step is reached and loses its entries on Back. Renew
  // Later is offered up to the last day of grace: at -30 it is there, at -31 it is not, and with
  // unknown days it is.
  const cards: Record<Step, ReactNode> = {
    residence: (
      <>
        <CustomText look="headH6">Are you still residing?</CustomText>
        <View style={styles.answers}>
          <DialogButton title="Yes" active onPress={() => setStep('renewal')} parentStyle={styles.answer} />
          <DialogButton title="No" onPress={() => setStep('move out')} parentStyle={styles.answer} />
        </View>
      </>
    ),
    renewal: (
      <>
        <CustomText look="headH6" style={styles.text}>
          Please complete the renewal contract request.
        </CustomText>
        <DialogButton title="Renew Now" active onPress={renew} />
        {(days === undefined || days >= -graceDays) && (
          <LinkButton onPress={done} style={styles.later}>
            Renew Later
          </LinkButton>
        )}
      </>
    ),
    'move out': <MoveOutDetailModal unit={unit} goBack={() => setStep('residence')} done={done} />,
  }
  const title = step === 'move out' ? 'Move Out Details' : 'Tenancy Renewal Process'
  // The back action ends the prompt from any card; it does not lead to the card before.
  return (
    <Layer onBack={done}>
      <Dialog onClose={() => undefined} label={title}>
        <CustomText look="headH5" role="heading" style={getAppFont('Bold')}>
          {title}
        </CustomText>
        <CustomText look="body" style={styles.unit}>
          {unit.unit_name}
        </CustomText>
        {cards[step]}
      </Dialog>
    </Layer>
  )
}

/**
 * The negative margin draws the unit's name closer to the title above it.
 */
const styles = StyleSheet.create({
  unit: { marginTop: -10, color: theme.colors.lightGray2 },
  text: { textAlign: 'center', lineHeight: 22 },
  answers: { flexDirection: 'row', gap: 12, alignSelf: 'stretch' },
  answer: { flex: 1 },
  later: { color: theme.colors.primary, ...getAppFont('SemiBold') },
})
