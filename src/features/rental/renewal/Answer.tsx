/*
 * Lays out a tenant's answer to a renewal offer: summary, choices, the section for the chosen
 * path, the submit button and the guarantee form. useRenewal supplies one form that these parts
 * share, so what is entered in one is seen by the others. The plan inside that form decides which
 * section, button and message appear.
 */
import { useState, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import type { UnitRecord } from '@/core/records'
import { Heading } from '@/flows/details/DetailSheet'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { CustomText } from '@/ui/CustomText'
import { PickerField } from '@/ui/forms/PickerField'
import { isStale, type Load } from '@/ui/hooks/useLoad'
import { Note } from '@/ui/Note'
import { BankForm } from './BankForm'
import { Cheques } from './Cheques'
import { Choice } from './Choice'
import { DifferentTerms } from './DifferentTerms'
import type { Offer } from './offer'
import { Online } from './Online'
import { answers, type Path } from './plan'
import { LetterOfIntent, WireTransfer } from './scans'
import { Summary } from './Summary'
import { useRenewal, type SectionProps } from './useRenewal'

const NonRenewal = ({ form }: SectionProps) => (
  <View style={styles.section}>
    <Heading>Reason for Non Renewal</Heading>
    <PickerField label="Non-Renewal reasons" options={form.offer.notice_reasons} {...form.field('reason')} />
  </View>
)

/**
 * "online" has no entry because Online also needs onGuarantee, which SectionProps does not carry;
 * it is rendered separately below.
 */
const sections: Partial<Record<Path, ComponentType<SectionProps>>> = {
  cheques: Cheques,
  wire: WireTransfer,
  letter: LetterOfIntent,
  terms: DifferentTerms,
  decline: NonRenewal,
}

interface AnswerProps {
  offer: Offer
  unit: UnitRecord
  /** Brings the offer. Until it has done so anew, that may turn out to be answered. */
  load: Load<Offer>
}

/** The offer, the tenant's choices, and what the path chosen asks for. */
export function Answer({ offer, unit, load }: AnswerProps) {
  const form = useRenewal(offer, unit, load.reload)
  // Kept here because Online opens the form and BankForm closes it.
  const [isGuaranteeOpen, setIsGuaranteeOpen] = useState(false)
  const { plan } = form
  const Section = plan.path && sections[plan.path]
  // Waiting disables the button, while an unsound form merely fades it, so that press still
  // reaches form.submit.
  const isWaiting = isStale(load) || form.charges.loading
  // The message is held back when a short period is set and reasons is exactly 0; an absent
  // reasons does not hold it back.
  const showsMessage = plan.showReplyMessage && !(plan.shortPeriodSet && offer.reasons === 0)
  return (
    <>
      <CustomText look="title" style={styles.lead}>
        The rent has been changed for renewal. Please find below new annual rent
      </CustomText>
      <Summary offer={offer} asksAgain={plan.answer === answers.otherTerms} />
      <Choice form={form} />
      {Section && <Section form={form} />}
      {plan.path === 'online' && <Online form={form} onGuarantee={() => setIsGuaranteeOpen(true)} />}
      {plan.showsSubmit && (
        <KeldButton
          title="Submit"
          active
          disabled={isWaiting}
          faded={isWaiting || !form.isSound}
          onPress={form.submit}
        />
      )}
      {showsMessage && offer.message ? <Note framed>{offer.message}</Note> : null}
      <BankForm
        offer={offer}
        open={isGuaranteeOpen}
        accepted={form.values.guarantee}
        onChange={(guarantee) => form.change({ guarantee })}
        onClose={() => setIsGuaranteeOpen(false)}
      />
    </>
  )
}

const styles = StyleSheet.create({ lead: { lineHeight: 22 }, section: { gap: 8 } })
