import { useState } from 'react'
import { View } from 'react-native'
import { useAppState } from '@/core/store'
import { submitLateRental } from '@/server/actions/services'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { ErrorText } from '@/ui/forms/ErrorText'
import { RentalRadio } from '@/ui/forms/RadioRow'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { Heading } from './DetailSheet'
import type { ActionProps } from './Kind'

const withPenalty = 0
const answers = [
  [withPenalty, 'Approve with Penalty '],
  [2, 'Approve without Penalty '],
  [3, 'Reject  request'],
] as const

const said = 'The late move-out request has been'
const results: Record<string, string> = {
  1: `${said} Approved with Penalty`,
  4: `${said} Approved with Penalty`,
  5: `${said} Approved with Penalty`,
  2: `${said} Approved without Penalty`,
  3: `${said} Rejected`,
}

interface ChoiceProps {
  heading: string
  options: readonly (readonly [id: number, title: string])[]
  value?: number
  onChange: (id: number) => void
  isRefused: boolean
}

const Choice = ({ heading, options, value, onChange, isRefused }: ChoiceProps) => (
  <View role="radiogroup" aria-label={heading}>
    <Heading>{heading}</Heading>
    {options.map(([id, title]) => (
      <RentalRadio key={id} name={title} value={id === value} onPress={() => onChange(id)} />
    ))}
    {isRefused && value === undefined && <ErrorText>This field is required.</ErrorText>}
  </View>
)

/** The owner's answer to a tenant who gave notice too late. */
export function LateNonRenewal({ request, record, onDone }: ActionProps) {
  const { id_user } = useAppState(({ user }) => user.data)
  const decision = useSubmit(submitLateRental, {
    accepts: ({ status }) => status === 'success',
    success: ({ message }) => ({ title: 'success', message }),
  })
  const [answer, setAnswer] = useState<number>()
  const [penalty, setPenalty] = useState<number>()
  const [isRefused, setIsRefused] = useState(false)
  if (Number(record.status) > 0) return <Heading>{results[record.status] ?? ''}</Heading>

  const isPenalty = answer === withPenalty
  const submit = async () => {
    const isComplete = answer !== undefined && (!isPenalty || penalty !== undefined)
    setIsRefused(!isComplete)
    if (!isComplete) return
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
        isRefused={isRefused}
      />
      {isPenalty && (
        <Choice
          heading="Additional Options"
          options={[
            [1, `Approve with ${record.penalty_days ?? 1} days rent penalty`],
            [4, 'Approve with 1 month rent penalty'],
            [5, 'Approve with 2 months rent penalty'],
          ]}
          value={penalty}
          onChange={setPenalty}
          isRefused={isRefused}
        />
      )}
      <KeldButton title="Submit" active onPress={() => void submit()} />
    </>
  )
}
