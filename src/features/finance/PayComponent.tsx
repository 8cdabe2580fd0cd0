/*
 * Puts a pay button that leads to the bills under a headline amount; a tenant gets the amount
 * alone.
 */
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { isTenant } from '@/core/roles'
import { useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { go } from '@/ui/navigation/go'
import { Headline } from './Headline'

/**
 * The caller's props come first, so active and both styles here win over whatever the caller
 * sends.
 */
export const PayButton = (button: ComponentProps<typeof KeldButton>) => (
  <KeldButton {...button} active parentStyle={styles.button} parentText={styles.text} />
)

interface PayComponentProps {
  /**
   * Undefined shows as a dash.
   */
  price: number | undefined
  title?: string
  /**
   * Swaps the amount for a spinner but leaves the button as it is; disabled is what stops a press.
   */
  loading?: boolean
  disabled?: boolean
}

/** An amount with the way to the bills, for those who pay bills. */
export function PayComponent({ price, title, loading, disabled }: PayComponentProps) {
  const paysBills = useAppState(({ user }) => !isTenant(user.data))
  return (
    <Headline amount={price} caption={title} loading={loading}>
      {paysBills && <PayButton title="PAY" disabled={disabled} onPress={() => go('Bills')} />}
    </Headline>
  )
}

const { primary, white } = theme.colors
const styles = StyleSheet.create({
  button: {
    minWidth: 160,
    minHeight: 44,
    marginTop: 10,
    borderRadius: 22,
    backgroundColor: primary,
    borderColor: primary,
  },
  text: { color: white },
})
