/*
 * Asks for the answer, the settlement and the payment method in up to three radio groups. The plan
 * says which groups appear, what is marked and what is locked. Each press goes to choose along
 * with the picks from the groups above it, and the picks below are dropped, so a later choice
 * cannot outlive the one it rested on.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Heading } from '@/flows/details/DetailSheet'
import { GeneralModal } from '@/ui/dialogs/GeneralModal'
import { ErrorText } from '@/ui/forms/ErrorText'
import { RentalRadio } from '@/ui/forms/RadioRow'
import { settledBy } from './offer'
import { answers, methods } from './plan'
import type { SectionProps } from './useRenewal'

type Option = readonly [value: number, name: string]

interface RadiosProps {
  title?: string
  options: readonly Option[]
  /**
   * Left undefined, no radio is marked.
   */
  marked?: number
  onChoose: (value: number) => void
  locked?: boolean
  faint?: boolean
  fault?: string
}

/**
 * With no options the group itself is left out, but the title and the fault still show. The
 * payment method comes to this when the plan is not grouped.
 */
const Radios = ({ title, options, marked, onChoose, locked, faint, fault }: RadiosProps) => (
  <View style={{ gap: 6 }}>
    {title && <Heading>{title}</Heading>}
    {options.length > 0 && (
      <View role="radiogroup" aria-label={title ?? 'Your answer'}>
        {options.map(([value, name]) => (
          <RentalRadio
            key={value}
            name={name}

            value={value === marked}
            disabled={locked}
            opacity={faint ? 0.6 : 1}
            onPress={() => onChoose(value)}
          />
        ))}
      </View>
    )}
    {fault && <ErrorText>{fault}</ErrorText>}
  </View>
)

/**
 * These values are also matched against is_agreed_to_renew, so that a recorded reply marks the
 * right radio.
 */
const answerOptions: Option[] = [
  [answers.renew, 'I will renew'],
  [answers.otherTerms, 'I would like to renew on different terms'],
  [answers.decline, 'I will not renew'],
]
const settlementOptions: Option[] = [
  [settledBy.cheques, 'I will upload my cheques now.'],
  [settledBy.letter, 'I have an LOI (Letter of Intent).'],
]
/**
 * Both are offered only for a grouped plan, and wire transfer is dropped once loiAccepted is set.
 */
const methodOptions: Option[] = [
  [methods.cheques, 'Cheques '],
  [methods.wire, 'Wire transfer'],
]

/** The answer, how it is settled and how it is paid, as far as each is asked for. */
export function Choice({ form: { offer, plan, choose, fault } }: SectionProps) {
  // The tenant's own settlement is marked first, and the plan's choice stands in when there is
  // none.
  const { answer, settlement, choice, choiceLocked } = plan
  const [wireAlert, setWireAlert] = useState(false)
  const closeAlert = () => setWireAlert(false)
  // Once replied, the first group is locked and marks the answer in the offer, not the one held in
  // the plan. Choosing to renew starts with cheques as the settlement; another answer clears it.
  return (
    <>
      <Radios
        options={answerOptions}
        marked={plan.hasReplied ? offer.userDetails.is_agreed_to_renew : answer}
        onChoose={(chosen) =>
          choose({ answer: chosen, settlement: chosen === answers.renew ? settledBy.cheques : undefined })
        }
        locked={plan.hasReplied}
        faint={plan.isOnRecord}
        fault={fault('answer')}
      />
      {plan.asksSettlement && (
        <Radios
          title="Renewal"
          options={settlementOptions}
          marked={settlement ?? choice}
          onChoose={(chosen) => choose({ answer, settlement: chosen })}
          locked={choiceLocked}
          faint={choiceLocked}
          fault={fault('settlement')}
        />
      )}
      {plan.asksMethod && (
        <Radios
          title="Payment Method"
          options={methodOptions.filter(
            ([method]) => plan.isGrouped && !(method === methods.wire && plan.loiAccepted),
          )}
          marked={plan.method}
          onChoose={(method) => {
            // Passes answer and settlement again, because choose is given the whole set of picks
            // and not just the new one.
            choose({ answer, settlement, method })
            // Wire transfer opens the reminder, and choosing cheques sets it to false.
            setWireAlert(method === methods.wire)
          }}
          fault={fault('method')}
        />
      )}
      <GeneralModal
        isVisible={wireAlert}
        headerText="Message"
        detailText="Make sure you have added KELDRA beneficiary to your wire transfer."
        buttonText="OK"
        navigateTo={closeAlert}
        closeModal={closeAlert}
      />
    </>
  )
}
