/*
 * Offers the owner's answers to a late notice and, for a penalty, a second group that names its
 * size. The contract's id and the days of penalty come from the answer read with `LateNotice`,
 * while the record only tells whether a decision exists. A complete answer is sent in one call,
 * and `onDone` follows when it is granted. A status above zero replaces the form with its result.
 */
import { useState } from 'react'
import { amount, asIs, part, text, within, type Read } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { Heading } from '@/flows/details/DetailSheet'
import { submitLateRental } from '@/server/actions/services'
import { isGranted, wordsOf } from '@/server/words'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { requiredText } from '@/ui/forms/commonRows'
import { RadioGroup } from '@/ui/forms/RadioGroup'
import { useSubmit } from '@/ui/hooks/useSubmit'
import type { ActionProps } from './Kind'

/**
 * Describes the part of the answer under `contracts`, and also gives the component its type, so a
 * field added here becomes available as `notice`. `penalty_days` is text: an empty one is shown as
 * 1 day, since the label falls back with `||`.
 */
export const LateNotice = within(
  'contracts',
  part({ contract_renewal_id: asIs, current_rent: amount, prior_days: text, penalty_days: text }),
)

/**
 * Must be compared, not tested for truth: as zero it would otherwise pass for no answer.
 */
const withPenalty = 0
const answers = [
  { value: withPenalty, title: 'Approve with Penalty ' },
  { value: 2, title: 'Approve without Penalty ' },
  { value: 3, title: 'Reject  request' },
]

const said = 'The late move-out request has been'
const results: Record<string, string> = {
  1: `${said} Approved with Penalty`,
  4: `${said} Approved with Penalty`,
  5: `${said} Approved with Penalty`,
  2: `${said} Approved without Penalty`,
  3: `${said} Rejected`,
}

/** The owner's answer to a tenant who gave notice too late. */
export function LateRentRenewal({
  request,
  record,
  answer: notice,
  onDone,
}: ActionProps<Read<typeof LateNotice>>) {
  const { id_user } = useAppState(({ user }) => user.data)
  const decision = useSubmit(submitLateRental, {
    accepts: isGranted,
    success: (reply) => ({ title: 'success', message: wordsOf(reply) }),
  })
  const [answer, setAnswer] = useState<number>()
  const [penalty, setPenalty] = useState<number>()
  // Set by a Submit that lacks something. Both groups use it as `touched`, so they stay without
  // errors until then.
  const [isRefused, setIsRefused] = useState(false)
  // Returning any earlier would skip hooks on some renders, which React forbids. An absent status
  // counts as undecided.
  if (Number(record.status) > 0) return <Heading>{results[record.status ?? ''] ?? ''}</Heading>

  const isPenalty = answer === withPenalty
  const submit = async () => {
    // A penalty without a size is incomplete: 0 alone is refused, 0 with 5 passes, and 2 passes by
    // itself.
    const isComplete = answer !== undefined && (!isPenalty || penalty !== undefined)
    setIsRefused(!isComplete)
    if (!isComplete) return
    const { ok } = await decision.send({
      id_contract_renewals: notice.contract_renewal_id,
      id: request.id,
      status: answer,
      ...(isPenalty && { status_option: penalty }),
      id_user,
    })
    // After a refusal the form stays as it was, ready for another try.
    if (ok) onDone()
  }
  return (
    <>
      <RadioGroup
        silent
        label="Late move-out request"
        options={answers}
        value={answer}
        onChangeText={setAnswer}
        touched={isRefused}
        valid={answer !== undefined}
        errorText={requiredText}
      />
      {isPenalty && (
        <RadioGroup
          silent
          label="Additional Options"
          options={[
            { value: 1, title: `Approve with ${notice.penalty_days || 1} days rent penalty` },
            { value: 4, title: 'Approve with 1 month rent penalty' },
            { value: 5, title: 'Approve with 2 months rent penalty' },
          ]}
          value={penalty}
          onChangeText={setPenalty}
          touched={isRefused}
          valid={penalty !== undefined}
          errorText={requiredText}
        />
      )}
      <KeldButton title="Submit" active onPress={submit} />
    </>
  )
}
