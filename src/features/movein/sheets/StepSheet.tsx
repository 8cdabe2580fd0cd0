import { useState, type ReactNode } from 'react'
import type { FieldTable, Form } from '@/ui/forms/FormFields'
import { FormSheet } from '@/ui/forms/FormSheet'
import { Missing, missingIn } from '../Missing'

/** A section's sheet is there as long as its wizard, so it keeps its entries while it is hidden. */
export interface Step<Payload> {
  isVisible: boolean
  closeModal: () => void
  parentCallback: (payload: Payload) => void
}

interface StepSheetProps<Values> extends Step<Values> {
  title: string
  form: Form<Values>
  fields: FieldTable<Values>
  /** What the fields without a label are called. */
  names?: { [Name in keyof Values]?: string }
  /** Questions that wait for an answer and hold nobody back. */
  open?: string[]
  action?: string
  /** Says from the start what is missing. */
  isMarked?: boolean
  head?: ReactNode
  closeID?: string
  actionID?: string
}

/** A form in a sheet that, once it was handed in too early, names at its top what it lacks. */
export function StepSheet<Values>({
  isVisible,
  closeModal,
  parentCallback,
  form,
  names,
  open = [],
  action = 'Done',
  isMarked,
  ...sheet
}: StepSheetProps<Values>) {
  const [wasRefused, setWasRefused] = useState(false)
  if (!isVisible) return null
  const touchAll = () => {
    setWasRefused(true)
    return form.touchAll()
  }
  return (
    <FormSheet
      {...sheet}
      form={{ ...form, touchAll }}
      action={action}
      onSubmit={parentCallback}
      onClose={closeModal}
      banner={
        (wasRefused || isMarked) && (
          <Missing names={[...open, ...missingIn(sheet.fields, form.values, names)]} isUrgent />
        )
      }
    />
  )
}
