import { Fragment, type ComponentProps, type ComponentType, type ReactNode } from 'react'
import type { Value } from '@/core/records'
import { validation, type Rules } from '@/core/validation'
import type { UploadItem } from '../uploads/UploadItem'
import { DateField } from './DateField'
import { FileField } from './FileField'
import { InputText } from './InputText'
import { PickerField } from './PickerField'

/** The kinds of field that a table can name. */
const inputs = { text: InputText, choice: PickerField, date: DateField, file: FileField }
type Kind = keyof typeof inputs

/** What a form tells each of its fields. */
interface Given {
  value: Value
  valid: boolean
  touched: boolean
  errorText: string
  onChangeText: (value: Value) => void
}

type Look =
  | {
      [K in Kind]: { kind: K } & Omit<ComponentProps<(typeof inputs)[K]>, keyof Given>
    }[Kind]
  /** For what only this form has: several cards, a choice of time slots. */
  | { show: (given: Given) => ReactNode }

type Field<Values> = Look & {
  rules?: Rules
  /** Takes the place of the rules' own words. */
  errorText?: string
  /** What changes along with it: choices that the new value leaves no room for. */
  also?: (value: Value) => Partial<Values>
}

/** A form's fields in the order in which they are shown. One that is `false` is neither shown nor asked for. */
export type FieldTable<Values> = { [Name in keyof Values]?: Field<Values> | false }

/** What `useForm` returns, as far as a table needs it. */
export interface Form<Values> {
  values: Values
  change(news: Partial<Values>): void
  touchAll(): boolean
  field(name: keyof Values & string): { touched: boolean }
}

/** How a form begins without a file. */
export const noFile = { value: null as UploadItem | null }

const shown = <Values,>(fields: FieldTable<Values>) =>
  Object.entries(fields).filter(([, field]) => field) as [keyof Values & string, Field<Values>][]

export const isComplete = <Values,>(fields: FieldTable<Values>, values: Values) =>
  shown(fields).every(([name, { rules }]) => validation(values[name], rules).isValid)

interface FormFieldsProps<Values> {
  form: Form<Values>
  fields: FieldTable<Values>
}

export const FormFields = <Values,>({ form, fields }: FormFieldsProps<Values>) =>
  shown(fields).map(([name, { rules, also, errorText, ...look }]) => {
    const { isValid, errorMessage } = validation(form.values[name], rules)
    const given: Given = {
      value: form.values[name],
      valid: isValid,
      touched: form.field(name).touched,
      errorText: errorText ?? errorMessage,
      onChangeText: (value) => form.change({ [name]: value, ...also?.(value) } as Partial<Values>),
    }
    if ('show' in look) return <Fragment key={name}>{look.show(given)}</Fragment>
    const { kind, ...props } = look
    const Input = inputs[kind] as ComponentType<object>
    return <Input key={name} asterisk={rules?.isRequired} {...props} {...given} />
  })
