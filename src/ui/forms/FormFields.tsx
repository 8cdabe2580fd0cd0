import { Fragment, useState, type ComponentProps, type ComponentType, type ReactNode } from 'react'
import { validation, type Rules } from '@/core/validation'
import type { UploadItem } from '../uploads/UploadItem'
import { hasDocuments, type DocumentFiles } from './Documents'
import { inputs } from './inputs'
import { isPhoneNumber } from './phoneNumber'

type Kind = keyof typeof inputs

/** What a form tells each of its fields. */
export interface Given<Value> {
  value: Value
  valid: boolean
  touched: boolean
  errorText: string
  onChangeText: (value: Value) => void
}

type Look<Value> =
  | { [K in Kind]: { kind: K } & Omit<ComponentProps<(typeof inputs)[K]>, keyof Given<Value>> }[Kind]
  /** For what only this form has: several cards, a choice of time slots. */
  | { kind?: undefined; show: (given: Given<Value>) => ReactNode }

export type Field<Values, Value> = Look<Value> & {
  /** `isRequired` asks of a tick that it is set, of a counter that it is above 0. */
  rules?: Rules
  /** Takes the place of the rules' own words. */
  errorText?: string
  /** What the rules cannot know: says what is wrong with a value that keeps them. */
  check?: (value: Value) => string | false | undefined
  /** The value is the one that the server holds: as long as it stays so, no rule judges it. */
  isTrusted?: boolean
  /** A value that it does not take leaves the form as it was. */
  takes?: (value: Value) => boolean
  /** What changes along with it: choices that the new value leaves no room for. */
  also?: (value: Value) => Partial<Values>
  /** Runs with every choice, also of the value that it holds: what the server said of that may be out of date. */
  onChoice?: () => void
  /** Once it is chosen, typing goes on in the next field. */
  movesOn?: boolean
  /** A heading or a note that belongs to the field. */
  above?: ReactNode
  below?: ReactNode
}

/** A form's fields in the order in which they are shown. One that is `false` is neither shown nor asked for. */
export type FieldTable<Values> = { [Name in keyof Values]?: Field<Values, Values[Name]> | false }

/** What `useForm` returns, as far as a table needs it. */
export interface Form<Values> {
  values: Values
  change(news: Partial<Values>): void
  fill(news: Partial<Values>): void
  touchAll(): boolean
  field(name: keyof Values & string): { touched: boolean }
}

/** How a form begins without a file, and without any of its documents. */
export const noFile = { value: null as UploadItem | null }
export const noDocuments = { value: {} as DocumentFiles }

const shown = <Values,>(fields: FieldTable<Values>) =>
  Object.entries(fields).filter(([, field]) => field) as [keyof Values & string, Field<Values, unknown>][]

/** What is wrong with a value; "" when nothing is. */
function faultOf<Values>(field: Field<Values, unknown>, value: unknown) {
  if (field.isTrusted) return ''
  const isNothing = value === false || (field.kind === 'counter' && value === 0)
  const broken =
    validation(isNothing && field.kind !== 'radio' ? '' : value, field.rules).errorMessage ||
    (field.kind === 'phone' &&
      Boolean(value) &&
      !isPhoneNumber(String(value)) &&
      'Please enter valid phone number') ||
    (field.kind === 'documents' && !hasDocuments(field.rows, value as DocumentFiles) && 'A file is missing')
  return (broken ? (field.errorText ?? broken) : field.check?.(value)) || ''
}

export const isComplete = <Values,>(fields: FieldTable<Values>, values: Values) =>
  shown(fields).every(([name, field]) => !faultOf(field, values[name]))

const isTyped = (look?: Look<unknown>) =>
  (look?.kind === 'text' && look.editable !== false) || (look?.kind === 'phone' && !look.disabled)

/** The fields that are typed into, so that the return key can lead from one to the next. */
function createCursor() {
  const fields = new Map<string, { focus(): void } | null>()
  return {
    keep: (name: string) => (field: { focus(): void } | null) => void fields.set(name, field),
    moveTo: (name: string) => fields.get(name)?.focus(),
  }
}

interface FormFieldsProps<Values> {
  form: Form<Values>
  fields: FieldTable<Values>
}

export function FormFields<Values>({ form, fields }: FormFieldsProps<Values>) {
  const [cursor] = useState(createCursor)
  return shown(fields).map(([name, field], i, all) => {
    const {
      rules,
      takes,
      also,
      onChoice,
      movesOn,
      errorText: _words,
      check: _check,
      isTrusted: _trusted,
      above,
      below,
      ...look
    } = field
    const [nextName = '', next] = all[i + 1] ?? []
    const errorText = faultOf(field, form.values[name])
    const given: Given<unknown> = {
      value: form.values[name],
      valid: !errorText,
      touched: form.field(name).touched,
      errorText,
      onChangeText: (value) => {
        if (takes && !takes(value)) return
        const news = { [name]: value } as Partial<Values>
        // The first of many files is no reason to find fault with the rest.
        if (field.kind === 'documents') form.fill(news)
        else form.change(news)
        if (also) form.fill(also(value))
        onChoice?.()
        // The sheet that was chosen from gives the cursor back first.
        if (movesOn) setTimeout(() => cursor.moveTo(nextName))
      },
    }
    const leadsOn = isTyped(next) && !('multiline' in look && look.multiline)
    const typing = isTyped(field) && {
      ref: cursor.keep(name),
      ...(leadsOn && {
        returnKeyType: 'next',
        submitBehavior: 'submit',
        onSubmitEditing: () => cursor.moveTo(nextName),
      }),
    }
    const { kind, ...props } = look
    const Input = kind && (inputs[kind] as ComponentType<object>)
    return (
      <Fragment key={name}>
        {above}
        {Input && <Input {...{ asterisk: rules?.isRequired, ...typing, ...props, ...given }} />}
        {'show' in look && look.show(given)}
        {below}
      </Fragment>
    )
  })
}
