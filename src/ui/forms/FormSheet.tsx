import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Sheet } from '../sheets/Sheet'
import { FieldScroll } from './FieldScroll'
import { FormFields, isComplete, type FieldTable, type Form } from './FormFields'

interface FormSheetProps<Values> extends Pick<
  ComponentProps<typeof Sheet>,
  'title' | 'onClose' | 'height' | 'isTall' | 'closeID'
> {
  form: Form<Values>
  fields: FieldTable<Values>
  /** The word in the header that hands the form in. */
  action: string
  actionID?: string
  /** There is nothing to hand in yet, complete or not. */
  disabled?: boolean
  /** Called with a complete form only; an incomplete one shows what it lacks. */
  onSubmit: (values: Values) => void
  /** Stays in sight while the fields scroll. */
  banner?: ReactNode
  /** Above the fields. */
  head?: ReactNode
  /** Below the fields. */
  children?: ReactNode
}

/** A table of fields in a sheet, shown for as long as it is there. A slip of the finger beside it loses nothing. */
export function FormSheet<Values>({
  form,
  fields,
  action,
  actionID,
  disabled,
  onSubmit,
  banner,
  head,
  children,
  isTall,
  ...sheet
}: FormSheetProps<Values>) {
  const isReady = isComplete(fields, form.values)
  const submit = () => (isReady ? onSubmit(form.values) : form.touchAll())
  return (
    <Sheet
      {...sheet}
      isTall={isTall}
      open
      firm
      action={{ title: action, onPress: submit, disabled, faded: disabled || !isReady, testID: actionID }}
    >
      {banner}
      <FieldScroll automaticallyAdjustKeyboardInsets={isTall} contentContainerStyle={styles.page}>
        {head}
        <FormFields form={form} fields={fields} />
        {children}
      </FieldScroll>
    </Sheet>
  )
}

const styles = StyleSheet.create({ page: { padding: 20, paddingBottom: 28 } })
