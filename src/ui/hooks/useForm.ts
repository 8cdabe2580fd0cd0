import { useState } from 'react'
import { validation, type Rules } from '@/core/validation'
import { showFirstFault } from '../forms/FieldScroll'

interface Field {
  rules?: Rules
  /** What the field starts with; a text when nothing is said. */
  value?: unknown
}
type Table = Record<string, Field>
type Kept<F extends Field> = F extends { value: infer V }
  ? V extends string
    ? string
    : V extends boolean
      ? boolean
      : V extends number
        ? number
        : V
  : string
export type FormValues<T extends Table> = { [Name in keyof T]: Kept<T[Name]> }

const map = <T extends Table, Result>(table: T, read: (name: keyof T, field: Field) => Result) =>
  Object.fromEntries(Object.entries(table).map(([name, field]) => [name, read(name, field)])) as {
    [Name in keyof T]: Result
  }

/** A text is kept without leading blanks, so three blanks are an empty field. */
const kept = (value: unknown) => (typeof value === 'string' ? value.trimStart() : value)

/**
 * The values of a form, from a table of its fields. Whether they are valid is worked out, never stored,
 * so the rules may change with what the server says.
 */
export function useForm<T extends Table>(table: T) {
  const first = map(table, (_, { value = '' }) => value) as FormValues<T>
  const [values, setValues] = useState(first)
  const [touched, setTouched] = useState<{ [Name in keyof T]?: boolean }>({})

  const results = map(table, (name, { rules }) => validation(values[name], rules))
  const valid = Object.values(results).every(({ isValid }) => isValid)

  /** Takes over values that the user did not enter: a field that was never touched still shows no fault. */
  const fill = (news: Partial<FormValues<T>>) =>
    setValues((held) => ({
      ...held,
      ...Object.fromEntries(Object.entries(news).map(([name, value]) => [name, kept(value)])),
    }))
  /** Takes new values over and shows from now on what is wrong with them. */
  const change = (news: Partial<FormValues<T>>) => {
    fill(news)
    setTouched((held) => ({ ...held, ...map(news as Table, () => true) }))
  }

  return {
    values,
    valid,
    errors: map(table, (name) => results[name].errorMessage),
    change,
    fill,
    /** Shows every message, scrolls to the first, and tells whether the form may be sent. */
    touchAll: () => {
      setTouched(map(table, () => true))
      showFirstFault()
      return valid
    },
    /** Puts one field back as it began, without a message. */
    clear: (name: keyof T) => {
      setValues((held) => ({ ...held, [name]: first[name] }))
      setTouched((held) => ({ ...held, [name]: false }))
    },
    reset: () => {
      setValues(first)
      setTouched({})
    },
    /** What the kit's inputs need to show a field. */
    field: <Name extends keyof T & string>(name: Name) => ({
      value: values[name],
      valid: results[name].isValid,
      touched: Boolean(touched[name]),
      errorText: results[name].errorMessage,
      onChangeText: (text: string) => change({ [name]: text } as Partial<FormValues<T>>),
    }),
  }
}
