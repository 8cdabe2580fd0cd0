/*
 * Shows the form in which an owner approves or rejects a tenant's request. The choice, the reason
 * and the comment live in the draft, which decisionIn narrows to approve, myself or other. That
 * outcome picks the fields on show and, through decisionStep, the papers, fee and server call of
 * the card. An owner who rejects with the reason myself while a service charge is outstanding gets
 * a pay button in place of the card.
 */
import { StyleSheet } from 'react-native'
import { sameId } from '@/core/records'
import { getAppFont } from '@/core/theme'
import { validation } from '@/core/validation'
import { FeeLine } from '@/flows/certificates/FeeLine'
import { whole } from '@/flows/certificates/fees'
import { useTemplates } from '@/flows/certificates/templates'
import { useResume } from '@/flows/details/useResume'
import { showPaymentResult } from '@/flows/payment/showPaymentResult'
import { usePayment } from '@/flows/payment/usePayment'
import { useHomes } from '@/flows/place/place'
import { generateTawtheeqWaiverlibFormApiAction } from '@/server/actions/tawtheeq'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { CustomText } from '@/ui/CustomText'
import { InputText } from '@/ui/forms/InputText'
import { PickerField } from '@/ui/forms/PickerField'
import { RadioGroup } from '@/ui/forms/RadioGroup'
import { useLoad } from '@/ui/hooks/useLoad'
import { StepCard, StepFrame, stepWords, type StepSheet } from '../steps/StepCard'
import { decisionIn, decisionStep, owesFirst } from './decision'
import type { TawtheeqContext } from './TawtheeqAnswer'

/**
 * decisionIn takes anything but 'reject' for an approval, which is why a draft without a choice
 * shows Approved.
 */
const decisions = [
  { value: 'approve', title: 'Approved' },
  { value: 'reject', title: 'Reject' },
]
/**
 * These values double as results of decisionIn, so the picker can show the decision itself as its
 * value.
 */
const reasons = [
  { value: 'myself', title: 'I will myself issue tawtheeq for my tenant' },
  { value: 'other', title: 'Other' },
]

/** The owner's answer to a tenant who wants the contract registered. */
export function TawtheeqContractOwner({ context, ...sheet }: StepSheet & { context: TawtheeqContext }) {
  const { draft, setDraft, onDone } = sheet
  const { answer, user } = context
  const { id_precinct, id_unit } = answer.tawtheeq
  const unit = useHomes().units.find(({ id_property }) => sameId(id_property, id_unit))
  const { pay } = usePayment()
  const links = useTemplates()
  // The server writes the blank waiver for a unit when it is asked to.
  useLoad(generateTawtheeqWaiverlibFormApiAction, id_unit ? { id_unit: whole(id_unit) } : null)

  const decision = decisionIn(draft)
  const comment = draft.words?.comment
  const { isValid, errorMessage } = validation(comment, { isRequired: true, minLengthLetter: 3 })
  // Merges into the words already there: changing the reason from other to myself keeps the
  // comment, which is back when the owner returns to other.
  const write = (words: Record<string, string>) => setDraft({ ...draft, words: { ...draft.words, ...words } })

  // Drawn above the card and above the pay button alike, so an owner in debt can still change the
  // decision. The comment counts as touched once it was typed in, even if emptied since: it is
  // undefined before the first change and '' after.
  const head = (isTried: boolean, submit?: () => void) => (
    <>
      <CustomText look="headH6" style={styles.question}>
        Your tenant has requested for Tawtheeq, please confirm your decision.
      </CustomText>
      <RadioGroup
        inRow
        options={decisions}
        value={draft.choice ?? 'approve'}
        onChangeText={(choice) => setDraft({ ...draft, choice })}
      />
      {decision !== 'approve' && (
        <PickerField
          label="Reason"
          numberOfLines={decision === 'myself' ? 2 : 1}
          options={reasons}
          value={decision}
          onChangeText={(reason: string) => write({ reason })}
        />
      )}
      {decision === 'other' && (
        <InputText
          label="Comments"
          value={comment ?? ''}
          onChangeText={(typed) => write({ comment: typed.trimStart() })}
          returnKeyType="send"
          onSubmitEditing={submit}
          touched={isTried || comment !== undefined}
          valid={isValid}
          errorText={errorMessage}
        />
      )}
    </>
  )

  const isInDebt = owesFirst(context)
  // It may be paid by now, whatever was said about it, and whatever else here waits for its payment.
  useResume(() => {
    if (isInDebt) onDone()
  })
  // Here id_user is filled from id_partners, whereas the bodies in decisionStep take user.id_user.
  const payDebt = async () => {
    const paymentDetails = {
      payable_amount: answer.sc_outstanding,
      id_precinct,
      id_unit_arr: [id_unit],
      id_user: user.id_partners,
    }
    // Nothing is refreshed after the result is shown; for this branch onDone is called by
    // useResume above.
    const result = await pay({ paymentDetails, unit })
    await showPaymentResult(result, stepWords)
  }

  // Must stay below the hooks, since React needs them called in the same order with and without a
  // debt.
  if (isInDebt)
    return (
      <StepFrame>
        {head(false)}
        <FeeLine>{`Service charge outstanding amount  AED ${answer.sc_outstanding}`}</FeeLine>
        <KeldButton title="Pay Now" active onPress={payDebt} parentStyle={styles.button} />
      </StepFrame>
    )
  // The step is built anew at each render, so a new choice, tick or file changes papers, fee and
  // body at once. Only the reason other is held back, until there is a comment; one made of blanks
  // is trimmed to '' and counts as none.
  return (
    <StepCard
      {...sheet}
      step={decisionStep(context, links)}
      head={head}
      isReady={decision !== 'other' || Boolean(comment)}
    />
  )
}

const styles = StyleSheet.create({
  question: { lineHeight: 22, ...getAppFont('SemiBold') },
  button: { marginTop: 8 },
})
