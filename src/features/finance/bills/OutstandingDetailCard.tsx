/*
 * Draws one invoice as a card that can be ticked and opened, and reports presses on the card and
 * its arrow as events. The card holds no state: the caller says whether it is active and changes
 * that in answer to addToActive. Leaving callbacks out makes it a card to read, as the presses are
 * then tracked and do nothing more.
 */
import { StyleSheet, View } from 'react-native'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { theme } from '@/core/theme'
import { TickCard } from '@/ui/cards/TickCard'
import { CustomText } from '@/ui/CustomText'
import { CheckBox } from '@/ui/forms/CheckBox'
import { Touch } from '@/ui/Touch'
import { eventCategories, trackEvent } from '@/ui/trackEvent'
import { Aed } from '../Aed'
import { looks } from '../looks'
import { dueText, isDue, type Invoice } from './invoices'

interface OutstandingDetailCardProps {
  data: Invoice
  /** Names the card in its events. */
  label: string
  /**
   * Ticks the card and its box, and turns the date red. The date's colour follows this flag alone,
   * not the due date.
   */
  active?: boolean
  showCheckbox?: boolean
  /**
   * Without it the box is locked. The box is also locked for an invoice that is due, since that
   * one has to be paid.
   */
  addToActive?: (invoice: Invoice) => void
  /** The arrow. */
  onPress?: (invoice: Invoice) => void
}

/** An open invoice. */
export function OutstandingDetailCard({
  data,
  label,
  active,
  showCheckbox = true,
  addToActive,
  onPress,
}: OutstandingDetailCardProps) {
  const title = `Invoice ${data.billing_number}`
  // Called while rendering, it only builds the press handler. The event goes out when the handler
  // runs, before the action and even when there is none.
  const tracked = (event: string, action?: (invoice: Invoice) => void) => () => {
    trackEvent(event, label, label)
    action?.(data)
  }
  // A press anywhere on the card asks for the same change as the box. The lock on the box does not
  // cover this path, so the caller's addToActive must itself ignore an invoice that is due, as
  // toggle in useBills does.
  return (
    <TickCard active={active} onPress={tracked(eventCategories.checkBoxPress, addToActive)} testID={title}>
      <View style={[looks.row, styles.head]}>
        {showCheckbox && (
          <CheckBox
            size={22}
            label="invoice"
            name={title}
            active={active}
            locked={!addToActive || isDue(data)}
            onChange={() => addToActive?.(data)}
          />
        )}
        <CustomText look="body" style={[styles.title, looks.strong]}>
          {title}
        </CustomText>
        <CustomText look="body2" style={active && styles.late}>
          {dueText(data.due_date, (length) => `${length} left`)}
        </CustomText>
      </View>
      <View style={looks.row}>
        <View style={looks.fill}>
          <Aed amount={data.balance_amount} />
          <CustomText look="subTitle" numberOfLines={1}>
            {data.unit_key}
          </CustomText>
        </View>
        <Touch
          onPress={tracked(eventCategories.buttonPress, onPress)}
          accessibilityLabel={`View ${title}`}
          style={styles.arrow}
        >
          <ChevronRight size={20} color={theme.colors.lightGray2} />
        </Touch>
      </View>
    </TickCard>
  )
}

const styles = StyleSheet.create({
  // In large type the date goes below: the number is what tells one invoice from another.
  head: { flexWrap: 'wrap', rowGap: 4 },
  title: { flexGrow: 1, flexShrink: 1 },
  late: { color: theme.colors.red },
  arrow: { width: 56, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
})
