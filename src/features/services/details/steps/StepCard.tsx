/*
 * Shows one step of a request and sees it through: checks what is filled in, sends the call, takes
 * the payment where one follows and has the sheet load again. The step says what is needed and
 * what to send, the draft says what is there so far, and `useRequest` runs the call and the card.
 * `submit` joins them, called by the button or by the head, and asks the step for its body only
 * when nothing is missing. Success empties the draft; a failure leaves it for the next try.
 */
import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppState } from '@/core/store'
import { getAppFont, theme } from '@/core/theme'
import { asksForPayment, byStatus, transactionIn } from '@/flows/certificates/answers'
import { FeeLine } from '@/flows/certificates/FeeLine'
import type { Paper } from '@/flows/certificates/papers'
import { Question, uaePass, type Answer } from '@/flows/certificates/Question'
import { useRequest } from '@/flows/request/useRequest'
import { isGranted } from '@/server/words'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { CustomText } from '@/ui/CustomText'
import { Documents, hasDocuments } from '@/ui/forms/Documents'
import { ErrorText } from '@/ui/forms/ErrorText'
import { showFirstFault } from '@/ui/forms/FieldScroll'
import { InputText } from '@/ui/forms/InputText'
import { TickField } from '@/ui/forms/TickField'
import { subjectOf } from '../../hub/services'
import type { ActionProps } from '../Kind'
import type { Step } from './Step'

export const stepWords = { success: 'Request completed successfully!', failure: 'Request failed!!' }

/** What every step is given by the sheet around it. */
export interface StepSheet extends Pick<ActionProps, 'request' | 'draft' | 'setDraft' | 'onDone'> {
  /** How the fee arrives. */
  fees: { loading: boolean; reload: () => void }
}

interface StepCardProps extends StepSheet {
  step: Step
  /** Stands above the papers, is told whether a try has failed, and may make the next. */
  head?: (isTried: boolean, submit: () => void) => ReactNode
  /** False while the head lacks something. */
  isReady?: boolean
}

/** The frame around what there is to do. */
export const StepFrame = ({ children }: { children: ReactNode }) => (
  <View role="form" aria-label="Next step" style={styles.frame}>
    {children}
  </View>
)

/** Takes a step: its files, its call, its payment. What is filled in lies in the draft, which outlives a failed reload. */
export function StepCard({
  step,
  fees,
  head,
  isReady = true,
  request,
  draft,
  setDraft,
  onDone,
}: StepCardProps) {
  const id_user = useAppState(({ user }) => user.data.id_user)
  const [isTried, setIsTried] = useState(false)
  // Nothing here sets this back to 'asking', so the question is put once in the life of the card.
  // A 'no' disables the button and shows what is missing.
  const [pass, setPass] = useState<Answer | 'asking'>('asking')

  const { papers = [], papersBelow = [], commentFault, fee } = step
  const { files, words = {} } = draft
  const faultOf = ({ key }: Paper) => commentFault?.(words[key] ?? '')
  // An eager step with no files and no words has 0 keys and shows no faults; the first file or
  // comment makes it 1, and whatever else is missing is marked.
  const touched = isTried || (step.isEager && Object.keys({ ...files, ...words }).length > 0)
  const lacksPass = step.needsUaePass && pass === 'no'

  // With `always`, an answer has to ask for a payment to count as accepted. With `if asked`, a
  // granted answer without a transaction is simply done.
  const take = useRequest({
    send: byStatus(step.send),
    subject: subjectOf(request),
    onResume: onDone,
    isAnswer: true,
    accepts: step.pays === 'always' ? asksForPayment : isGranted,
    refused: step.refused ?? { message: stepWords.failure },
    payment: (_, reply) => {
      // A step without `pays` ignores a transaction in its answer, so the card can't open for it.
      const transaction_id = step.pays && transactionIn(reply)
      const title = step.paymentTitle ?? 'ServiceRequest'
      return transaction_id ? { title, paymentBookings: { id_user, transaction_id } } : undefined
    },
    paymentFailed: stepWords.failure,
    accepted: (_, reply) => step.done?.(reply) ?? { message: stepWords.success },
    // The draft belongs to the sheet and would outlive this step, so it is emptied before the
    // reload: files, words, tick and choice. A failure with `reloadsAfterFailure` calls the
    // sheet's `onDone` directly and keeps the draft.
    onDone: () => {
      setIsTried(false)
      setDraft({ files: {} })
      onDone()
    },
    onFailed: step.reloadsAfterFailure ? onDone : undefined,
  })
  const isComplete = isReady && hasDocuments([...papers, ...papersBelow], files) && !papers.some(faultOf)
  // A fee without a line disables the button, whereas no fee at all doesn't. Missing papers only
  // fade it: it must still take a tap, since that tap is what marks the faults.
  const isHeldBack = lacksPass || (fee && !fee.line)
  const submit = () => {
    setIsTried(true)
    // `body` may rely on each file being there, as `oneFile` does with `files[field]!`, so it must
    // not be called before this check.
    if (isComplete) void take(step.body())
    else showFirstFault()
  }

  // Each paper gets a `Documents` of its own so that its comment can stand right below it. File
  // and comment share the paper's key, such as '0/12', and each change spreads the draft to keep
  // the rest.
  const ask = (paper: Paper) => (
    <View key={paper.key}>
      <Documents
        rows={[paper]}
        value={files}
        onChange={(files) => setDraft({ ...draft, files })}
        touched={touched}
      />
      {commentFault && (
        <InputText
          label="Comments"
          asterisk
          value={words[paper.key] ?? ''}
          onChangeText={(comment) => setDraft({ ...draft, words: { ...words, [paper.key]: comment } })}
          touched={touched}
          valid={!faultOf(paper)}
          errorText={faultOf(paper)}
        />
      )}
    </View>
  )
  return (
    <StepFrame>
      {step.needsUaePass && pass === 'asking' && <Question onAnswer={setPass}>{uaePass.question}</Question>}
      {head?.(isTried, submit)}
      {step.heading && (
        <CustomText look="headH6" style={getAppFont('SemiBold')}>
          {step.heading}
        </CustomText>
      )}
      {papers.map(ask)}
      {step.tick && (
        <TickField
          label={step.tick}
          value={draft.isTicked}
          onChangeText={(isTicked) => setDraft({ ...draft, isTicked })}
        />
      )}
      {papersBelow.map(ask)}
      {fee && <FeeLine load={fees}>{fee.line}</FeeLine>}
      {lacksPass && <ErrorText>{uaePass.missing}</ErrorText>}
      <KeldButton
        title={step.button ?? 'Submit'}
        active
        disabled={isHeldBack}
        faded={isHeldBack || !isComplete}
        onPress={submit}
        parentStyle={styles.button}
      />
    </StepFrame>
  )
}

const styles = StyleSheet.create({
  frame: { padding: 16, borderWidth: 1, borderRadius: 20, borderColor: theme.colors.yellow },
  button: { marginTop: 8 },
})
