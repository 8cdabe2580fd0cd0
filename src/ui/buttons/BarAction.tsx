import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { LinkButton } from './LinkButton'

interface BarActionProps extends Omit<ComponentProps<typeof LinkButton>, 'style'> {
  /** It looks disabled and still takes the press: to say what is missing. */
  faded?: boolean
}

/** The word at the right end of a `TopBar` that leads on. */
export const BarAction = ({ faded, ...link }: BarActionProps) => (
  <LinkButton {...link} style={[styles.word, faded && !link.disabled && styles.faded]} />
)

const styles = StyleSheet.create({
  word: { fontSize: 16, color: theme.colors.primary, ...getAppFont('SemiBold') },
  faded: { opacity: 0.4 },
})
