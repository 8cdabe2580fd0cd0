/*
 * Shows the answers to a late notice, with a second choice of penalties while the first stands at
 * a penalty. Submit checks that what is needed was picked, sends it in one call and reports back
 * through `onDone` once the server accepts. When the record already has a status above zero, one
 * sentence with the result replaces the form.
 */
import { useState } from 'react'
import { useAppState } from '@/core/store'
import { submitLateRental } from '@/server/actions/services'
import { isSuccess } from '@/server/call'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { Choice } from './Choice'
import { Heading } from '@/flows/details/DetailSheet'
import type { ActionProps } from './Kind'

/**
 * Zero is a real answer, so the checks below compare with `undefined`; a test for truthiness would
 * take it for nothing chosen.
 */
const withPenalty = 0
const answers = [
  { id: withPenalty, title: 'Approve with Penalty ' },
  { id: 2, title: 'Approve without Penalty ' },
  { id: 3, title: 'Reject  request' },
]

const required = 'This field is required.'

const said = 'The late move-out request has been'
/**
 * Looked up by the record's status. 1, 4 and 5 are also the ids of the three penalties, so they
 * share one sentence.
 */
const results: Record<string, string> = {
  1: `${said} Approved with Penalty`,
  4: `${said} Approved with Penalty`,
  5: `${said} Approved with Penalty`,
  2: `${said} Approved without Penalty`,
  3: `${said} Rejected`,
}

/** The owner's answer to a tenant who gave notice too late. */
export function LateNonRenewal({ request, record, onDone }: ActionProps) {
  const { id_user } = useAppState(({ user }) => user.data)
  const decision = useSubmit(submitLateRental, {
    accepts: isSuccess,
    success: ({ message }) => ({ title: 'success', message }),
  })
  const [answer, setAnswer] = useState<number>()
  const [penalty, setPenalty] = useState<number>()
  const [isRefused, setIsRefused] = useState(false)
  // Stands after the hooks, whose number must not change between renders. A missing status becomes
  // NaN, which is not above zero, so the form is shown.
  if (Number(record.status) > 0) return <Heading>{results[record.status] ?? ''}</Heading>

  const isPenalty = answer === withPenalty
  const submit = async () => {
    const isComplete = answer !== undefined && (!isPenalty || penalty !== undefined)
    setIsRefused(!isComplete)
    if (!isComplete) return
    // A month's penalty goes out as status 0 with status_option 4. "Without penalty" goes out as
    // status 2 and no option, even if a penalty was picked before, because spreading `false` adds
    // nothing.
    const { ok } = await decision.send({
      id_contract_renewals: record.contract_renewal_id,
      id: request.id,
      status: answer,
      ...(isPenalty && { status_option: penalty }),
      id_user,
    })
    if (ok) onDone()
  }
  return (
    <>
      <Choice
        heading="Late move-out request"
        options={answers}
        value={answer}
        onChange={setAnswer}
        error={isRefused && answer === undefined && required}
      />
      {isPenalty && (
        <Choice
          heading="Additional Options"
          options={[
            { id: 1, title: `Approve with ${record.penalty_days ?? 1} days rent penalty` },
            { id: 4, title: 'Approve with 1 month rent penalty' },
            { id: 5, title: 'Approve with 2 months rent penalty' },
          ]}
          value={penalty}
          onChange={setPenalty}
          error={isRefused && penalty === undefined && required}
        />
      )}
      <KeldButton title="Submit" active onPress={submit} />
    </>
  )
}
