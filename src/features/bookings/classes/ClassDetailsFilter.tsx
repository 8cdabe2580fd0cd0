/*
 * Edits one applicant in a sheet with its own form, seeded from the applicant passed in. The
 * caller's applicant stays unchanged until onClose hands over the entered values. Submitting and
 * closing both end there, so half-filled details survive and the caller must check them for
 * completeness.
 */
import { requiredText } from '@/ui/forms/commonRows'
import { FormSheet } from '@/ui/forms/FormSheet'
import { useForm } from '@/ui/hooks/useForm'
import { applicantRules, type Applicant } from './course'

/**
 * The title doubles as the value, so the word picked here is the one the applicant's card shows.
 */
const genders = ['Male', 'Female'].map((title) => ({ title, value: title }))

interface ClassDetailsFilterProps {
  title: string
  applicant: Applicant
  /** Told what was entered, however the sheet is left. */
  onClose: (applicant: Applicant) => void
}

/** Asks for an applicant's name, age and gender. */
export function ClassDetailsFilter({
  title,
  applicant: { name, age, gender },
  onClose,
}: ClassDetailsFilterProps) {
  const form = useForm({ name: { value: name }, age: { value: age }, gender: { value: gender } })
  return (
    <FormSheet
      title={title}
      form={form}
      fields={{
        name: { kind: 'text', label: 'Applicant Name', rules: applicantRules.name },
        age: { kind: 'text', label: 'Applicant Age', keyboardType: 'number-pad', rules: applicantRules.age },
        gender: {
          kind: 'choice',
          label: 'Gender',
          options: genders,
          rules: applicantRules.gender,
          errorText: requiredText,
        },
      }}
      action="Submit"
      onSubmit={onClose}
      onClose={() => onClose(form.values)}
    />
  )
}
