/*
 * Draws one cheque as a card, with the caller's box first, then number, date and bank, and the
 * status at the end. It keeps no state. A new date takes the place of the cheque's own, and an
 * empty one falls back to it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { dateMonthYear } from '@/core/dates'
import { getAppFont } from '@/core/theme'
import { StatusChip } from '@/ui/cards/StatusChip'
import { TickCard } from '@/ui/cards/TickCard'
import { CustomText } from '@/ui/CustomText'
import type { Cheque } from './cheques'

interface ChequeCardProps {
  cheque: Cheque
  /**
   * Worked out by the caller; the owner's list takes it from ownerStatusOf.
   */
  status: string
  /** The day that it was postponed to. */
  newDate?: string
  /**
   * Whatever control the list needs, such as the disabled tick box of the owner's list.
   */
  box: ReactNode
  /**
   * Handed on to TickCard untouched, together with onPress.
   */
  active?: boolean
  onPress?: () => void
  /** Stands under the status. */
  children?: ReactNode
}

/** A cheque in a list. */
export const ChequeCard = ({ cheque, status, newDate, box, children, ...card }: ChequeCardProps) => (
  <TickCard {...card} testID={`Cheque ${cheque.cheque_number}`}>
    <View style={styles.row}>
      <View>{box}</View>
      <View style={styles.words}>
        <CustomText look="headH6" style={getAppFont('Bold')}>
          #{cheque.cheque_number || ' -'}
        </CustomText>
        <CustomText look="body">{dateMonthYear(newDate || cheque.cheque_date) || '--'}</CustomText>
        <CustomText look="subTitle">{cheque.bank_name}</CustomText>
      </View>
      <View style={styles.end}>
        <StatusChip status={status} />
        {children}
      </View>
    </View>
  </TickCard>
)

/**
 * The end column spreads its content, so children sit at the bottom of the card while the status
 * stays at the top.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, gap: 4 },
  end: { alignItems: 'flex-end', justifyContent: 'space-between' },
})
