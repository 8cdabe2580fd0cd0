/*
 * Collects the details of an emergency contact and of a representative, each in a form of its own.
 * The rows are put together from shared ones, with a label, a testID or key handling laid over
 * them. StepSheet passes the finished values to the caller's parentCallback, and nothing is kept
 * outside the two forms.
 */
import { useRef } from 'react'
import { CustomText } from '@/ui/CustomText'
import { emailRow, emirates, mustGive } from '@/ui/forms/commonRows'
import { useForm } from '@/ui/hooks/useForm'
import type { Draft } from '../draft'
import { nameRules, phoneRow, plainNameRules, threeLetters } from '../fields'
import { StepSheet, type Step } from './StepSheet'

export function EmergencyContact(step: Step<NonNullable<Draft['emergency']>>) {
  const form = useForm({ name: {}, email: {}, phone: {}, residence: {} })
  const emirateList = useRef<{ focus(): void }>(null)
  return (
    <StepSheet
      {...step}
      title="Emergency Contact"
      closeID="Emergency-Close"
      actionID="Emergency-Done Btn"
      head={
        <CustomText look="subTitle" style={{ marginBottom: 12 }}>
          Should not be a resident of the same unit
        </CustomText>
      }
      form={form}
      fields={{
        name: { kind: 'text', label: 'Name', rules: plainNameRules, testID: 'Emergency-Name' },
        email: { ...emailRow, testID: 'Emergency-Email' },
        phone: {
          ...phoneRow,
          // Comes after the spread of phoneRow so that it wins over a handler set there. It leads
          // on to the list of emirates, and does nothing while that list is not mounted.
          onSubmitEditing: () => emirateList.current?.focus(),
          testID: 'Emergency-Contact Number',
        },
        residence: {
          kind: 'choice',
          label: 'Emirate of Residence',
          ...mustGive,
          options: emirates,
          ref: emirateList,
          testID: 'Emergency-Emirate of Residence',
        },
      }}
    />
  )
}

/**
 * Spread last into each row, so this label replaces one that emailRow or phoneRow may bring.
 * 'Company Name' gives the label "Representative Company Name" and the testID
 * "Representative-Company Name".
 */
const ofRepresentative = (name: string) => ({
  label: `Representative ${name}`,
  testID: `Representative-${name}`,
})

export function MoveInRepresentativeDetails(step: Step<NonNullable<Draft['representative']>>) {
  const form = useForm({ name: {}, company: {}, email: {}, phone: {} })
  return (
    <StepSheet
      {...step}
      title="Representative Details"
      closeID="Representative-Close"
      actionID="Representative-Done btn"
      form={form}
      fields={{
        name: { kind: 'text', rules: nameRules, ...ofRepresentative('Name') },
        company: { kind: 'text', rules: threeLetters, ...ofRepresentative('Company Name') },
        email: { ...emailRow, ...ofRepresentative('Email Address') },
        phone: { ...phoneRow, ...ofRepresentative('Contact Number') },
      }}
    />
  )
}
