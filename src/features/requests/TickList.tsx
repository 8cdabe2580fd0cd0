import { StyleSheet, View } from 'react-native'
import type { Id } from '@/core/shapes'
import { CustomText } from '@/ui/CustomText'
import { ErrorText } from '@/ui/forms/ErrorText'
import { FieldLabel } from '@/ui/forms/FieldLabel'
import type { Given } from '@/ui/forms/FormFields'
import { TickField } from '@/ui/forms/TickField'

export interface Tickable {
  id: Id
  title: string
  /** Stands under the row, in red. */
  warning?: string
}

/** How a form begins without a tick. */
export const noTicks = { value: [] as Id[] }

/** The options that are ticked, in the order of ticking. A tick whose option is gone counts for nothing. */
export const ticked = <Option extends Tickable>(options: readonly Option[], ids: readonly Id[]) =>
  ids.flatMap((id) => options.find((option) => option.id === id) ?? [])

interface TickListProps extends Partial<Given<Id[]>> {
  label?: string
  asterisk?: boolean
  options: readonly Tickable[]
  /** No further tick is taken once there are so many. */
  most?: number
}

/** Several answers out of a few. */
export function TickList({
  label,
  asterisk,
  options,
  most = Infinity,
  value = [],
  onChangeText,
  valid = true,
  touched,
  errorText,
}: TickListProps) {
  const toggle = (id: Id) => {
    if (value.includes(id)) onChangeText?.(value.filter((other) => other !== id))
    else if (value.length < most) onChangeText?.([...value, id])
  }
  return (
    <View role="group" aria-label={label} style={styles.list}>
      {label && <FieldLabel asterisk={asterisk}>{label}</FieldLabel>}
      {options.map(({ id, title, warning }) => (
        <View key={id}>
          <TickField
            label={title}
            words={<CustomText look="headH6">{title}</CustomText>}
            value={value.includes(id)}
            onChangeText={() => toggle(id)}
            style={styles.tick}
          />
          {warning ? (
            <ErrorText isWarning style={styles.warning}>
              {warning}
            </ErrorText>
          ) : null}
        </View>
      ))}
      {touched && !valid && <ErrorText>{errorText}</ErrorText>}
    </View>
  )
}

const styles = StyleSheet.create({
  list: { gap: 4, marginTop: 8, marginBottom: 12 },
  tick: { marginBottom: 8 },
  warning: { marginLeft: 36, marginTop: -4, marginBottom: 4 },
})
