import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { theme } from '@/core/theme'
import { Card } from './Card'

interface RowCardProps extends ComponentProps<typeof Card> {
  /** Stands in the arrow's place. */
  mark?: ReactNode
}

/** A card that opens something, with an arrow at its end. */
export const RowCard = ({ children, mark, viewStyle, ...card }: RowCardProps) => (
  <Card {...card} viewStyle={[styles.row, viewStyle]}>
    {children}
    {mark || <ChevronRight size={20} color={theme.colors.lightGray2} />}
  </Card>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
})
