/*
 * Counts the people of a household and the vehicles with their plates, in two sheets built on
 * StepSheet. The people are four plain counters, whose values are handed over as they are. The
 * vehicles are a list of plates whose length is the count, so the caller gets the list alone.
 */
import { requiredText } from '@/ui/forms/commonRows'
import { InputText } from '@/ui/forms/InputText'
import { Numaric } from '@/ui/forms/Numaric'
import { useForm } from '@/ui/hooks/useForm'
import type { People } from '../draft'
import { StepSheet, type Step } from './StepSheet'

const nobody = { value: 0 }

export function NumberOfPeople(step: Step<People>) {
  const form = useForm({ adult: nobody, children: nobody, senior: nobody, determination: nobody })
  // Looks at all the counters together: adult 0 and senior 2 gives false, so the adult row below
  // reports no fault.
  const isEmpty = Object.values(form.values).every((count) => count === 0)
  return (
    <StepSheet
      {...step}
      title="Number of People"
      closeID="NOP-Close"
      actionID="NOP-Done btn"
      form={form}
      fields={{
        // A household of senior citizens need not count anybody here.
        adult: {
          kind: 'counter',
          label: 'Adults',
          asterisk: true,
          check: () => isEmpty && requiredText,
          testID: 'Adults',
        },
        children: { kind: 'counter', label: 'Children', testID: 'NOP-Children' },
        senior: { kind: 'counter', label: 'Senior Citizens', testID: 'NOP- Senior Citizens' },
        determination: {
          kind: 'counter',
          label: 'People of Determination',
          testID: 'NOP-People of Determination',
        },
      }}
    />
  )
}

const mostVehicles = 5

/**
 * parentCallback is taken out of step because the form's values are an object with plates in it,
 * while the caller expects the bare list.
 */
export function NumberOfVehicles({ parentCallback, ...step }: Step<string[]>) {
  const form = useForm({ plates: { value: [] as string[] } })
  // One text for each vehicle, empty until it is typed. Adding puts '' at the end, cut off at
  // mostVehicles, and removing drops the last plate with its text, so the index stays a fit key
  // for the inputs.
  const { plates } = form.values
  // A plate that was only just added is no fault yet.
  const setPlates = (next: string[]) => form.fill({ plates: next })
  return (
    <StepSheet
      {...step}
      parentCallback={() => parentCallback(plates)}
      title="Number of Vehicles"
      closeID="NOV-close"
      actionID="NOV-Done btn"
      form={form}
      names={{ plates: 'Plate No' }}
      fields={{
        plates: {
          // With no vehicles the list is empty and passes; ['A1', ''] fails until the second plate
          // is typed.
          check: () => plates.includes('') && requiredText,
          show: ({ touched }) => (
            <>
              <Numaric
                people="Number of Vehicles"
                number={plates.length}
                max={mostVehicles}
                onIncrement={() => setPlates([...plates, ''].slice(0, mostVehicles))}
                onDecrement={() => setPlates(plates.slice(0, -1))}
                testID="NOV-Number of Vehicles"
              />
              {plates.map((plate, i) => (
                <InputText
                  key={i}
                  label={`Vehicle ${i + 1} Plate No `}
                  asterisk
                  value={plate}
                  onChangeText={(typed) => setPlates(plates.map((old, at) => (at === i ? typed : old)))}
                  valid={plate !== ''}
                  touched={touched}
                  errorText={requiredText}
                  returnKeyType="next"
                  testID={`NOV-Vehicle ${i + 1} Plate No`}
                />
              ))}
            </>
          ),
        },
      }}
    />
  )
}
