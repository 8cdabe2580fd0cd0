/*
 * Draws a total with a tick box, bare or inside a card that can be pressed as a whole. Whether it
 * is ticked is the caller's to say through active; a press on the box or the card only calls
 * onPress.
 */
import { StyleSheet, View } from 'react-native'
import { TickCard } from '@/ui/cards/TickCard'
import { CustomText } from '@/ui/CustomText'
import { CheckBox } from '@/ui/forms/CheckBox'
import { Aed } from './Aed'
import { looks } from './looks'

export interface Total {
  title: string
  /** What it is called away from its card, where that differs. */
  name?: string
  /**
   * At 0 an unticked box is disabled, but a ticked one can still be unticked. An undefined cost
   * does not disable it.
   */
  cost: number | undefined
  active: boolean
  /** It cannot be ticked or unticked. */
  locked?: boolean
  color?: string
  onPress?: () => void
  /**
   * PayBillsCard takes it out, so only a bare TotalTick passes it on to its box.
   */
  testID?: string
}

export const TotalTick = ({ title, cost, active, locked, color, onPress, testID }: Total) => (
  <View style={styles.total}>
    <View style={styles.name}>
      <CheckBox
        size={22}
        label={title}
        active={active}
        disabled={cost === 0 && !active}
        locked={locked}
        onChange={() => onPress?.()}
        testID={testID}
      />
      <CustomText look="body2" style={[looks.fill, looks.strong]}>
        {title}
      </CustomText>
    </View>
    <Aed amount={cost} size={17} color={color} />
  </View>
)

/** A total that can be ticked. */
export const PayBillsCard = ({ testID: _ofStrip, ...total }: Total) => (
  <TickCard active={total.active} onPress={total.onPress} style={looks.fill}>
    <TotalTick {...total} />
  </TickCard>
)

const styles = StyleSheet.create({
  total: { flexGrow: 1, justifyContent: 'space-between', gap: 6 },
  name: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
})
