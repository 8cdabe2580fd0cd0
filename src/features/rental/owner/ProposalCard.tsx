/*
 * Lets an owner propose a rent and a number of instalments, or decline, and sends the answer. The
 * contract's figures fill both fields at first; the band from proposalBand serves as the rule for
 * a typed rent and as the test for the warning. Submitting stops at a warning; otherwise it builds
 * the body, sends it and has the parent read the tenancy anew.
 */
import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { ServerReply } from '@/core/records'
import { asIs, part, readAnswer, within } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { validation, type Rules } from '@/core/validation'
import { Heading } from '@/flows/details/DetailSheet'
import { ownerRentalSubmit } from '@/server/actions/rental'
import { isRefusal } from '@/server/words'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { Card } from '@/ui/cards/Card'
import { showResult } from '@/ui/dialogs/showResult'
import { InputText } from '@/ui/forms/InputText'
import { RadioGroup } from '@/ui/forms/RadioGroup'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { refusalOf } from '../answers'
import { installmentRules, outsideOf } from '../band'
import { proposalBand, proposalBody, type Tenancy } from './proposal'

/**
 * OwnerRental shows the same words as a note once the stage is "submitted".
 */
export const submitted = 'You have successfully submitted the rent renewal request.'

const options = [
  { value: true, title: 'Renew ' },
  { value: false, title: 'I will not renew' },
]

const Saved = part({ status: asIs, data: within('record_user', asIs) })

/**
 * A status of "success" is not enough: the reply must also carry the saved record, or it is
 * handled as a failure.
 */
function accepts(reply: ServerReply) {
  const { status, data: saved } = readAnswer(Saved, reply)
  return !isRefusal(reply) && status === 'success' && saved !== undefined
}

/** A field that holds the contract's figure until the owner types another. Only what is typed is judged. */
function useFigure(loaded: string, rules: Rules) {
  // Undefined means untouched. An emptied field holds '' instead, which ?? lets through, so the
  // contract's figure does not spring back while the owner is deleting.
  const [typed, setTyped] = useState<string>()
  const { isValid, errorMessage } = validation(typed ?? loaded, typed === undefined ? {} : rules)
  return {
    restore: () => setTyped(undefined),
    field: {
      value: typed ?? loaded,
      valid: isValid,
      touched: typed !== undefined,
      errorText: errorMessage,
      onChangeText: (text: string) => setTyped(text.trimStart()),
    },
  }
}

interface ProposalCardProps {
  tenancy: Tenancy
  /** The tenancy has yet to be read anew, and may turn out to be answered. */
  isStale: boolean
  onSent: () => void
}

/** The owner names the new rent and its instalments, or declines. */
export function ProposalCard({ tenancy, isStale, onSent }: ProposalCardProps) {
  const user = useAppState((state) => state.user.data)
  const { current_rent, current_installments } = tenancy.userDetails
  const band = proposalBand(tenancy)
  const [renews, setRenews] = useState(true)
  // A tenancy without a current rent starts with an empty field, which keeps Submit disabled until
  // a rent is typed or the owner declines.
  const rent = useFigure(`${current_rent ?? ''}`, { isRequired: true, ...band })
  const installments = useFigure(current_installments, installmentRules)
  const { send } = useSubmit(ownerRentalSubmit, { accepts, failure: refusalOf })

  // Declining skips this test, so a rent outside the band cannot hold up a refusal. With a band of
  // 90 to 105, a rent of 110 is outside.
  const warning = renews && outsideOf(band, Number(rent.field.value))
  // The warning takes the cursor out of the field, which would call for it once more.
  const isWarning = useRef(false)
  // The guard is a ref because its new value is seen at once, before any render. The typed rent is
  // dropped after showResult resolves, and the field returns to the contract's figure.
  const warn = async () => {
    if (!warning || isWarning.current) return
    isWarning.current = true
    await showResult({ icon: 'error', ...warning })
    isWarning.current = false
    rent.restore()
  }
  const submit = async () => {
    if (warning) return warn()
    // Undefined terms make proposalBody send is_agreed_to_renew as 0 with an empty rent and
    // instalments.
    const terms = renews ? { rent: rent.field.value, installments: installments.field.value } : undefined
    const { ok } = await send(proposalBody(user, tenancy, terms))
    // Called whether or not the send succeeded, and before the success dialog, so the record is
    // read again after a failure too.
    onSent()
    if (ok) await showResult({ title: 'Success', message: submitted })
  }
  const isFilled = [rent, installments].every(({ field }) => field.valid && field.value)

  return (
    <Card viewStyle={styles.card}>
      <Heading>New Annual Rent Proposal</Heading>
      <RadioGroup options={options} value={renews} onChangeText={setRenews} silent />
      <InputText
        {...rent.field}
        label="New Annual Rent Amount"
        inputMode="decimal"
        editable={renews}
        onBlur={warn}
      />
      <InputText
        {...installments.field}
        label="No. of Installments"
        inputMode="numeric"
        editable={renews && !tenancy.checkShortRen.id}
      />
      <KeldButton title="Submit" active disabled={isStale || (renews && !isFilled)} onPress={submit} />
    </Card>
  )
}

const styles = StyleSheet.create({ card: { padding: 18, paddingTop: 10 } })
