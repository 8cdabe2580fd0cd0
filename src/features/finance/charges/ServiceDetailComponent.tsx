/*
 * Draws one quarter's charge as a pressable card; the quarter and the press handler both come from
 * the caller, and nothing is loaded or kept here. The balance decides the look through isPaid: at
 * exactly 0 the name gets a green check, and at any other amount a bar runs across the top
 * instead. The sentence under the amount comes from describeQuarter.
 */
import { StyleSheet, View } from 'react-native'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import CircleCheck from 'lucide-react-native/icons/circle-check'
import { theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { Aed } from '../Aed'
import { looks } from '../looks'
import { describeQuarter, isPaid, type Quarter } from './quarters'

const { green, lightGray2, lightGray9, primary } = theme.colors

/** The service charge of one quarter. */
export const ServiceDetailComponent = ({ quarter, onPress }: { quarter: Quarter; onPress: () => void }) => (
  <Card onPress={onPress} viewStyle={looks.card}>
    {!isPaid(quarter) && (
      <View style={styles.track}>
        <View style={styles.run} />
      </View>
    )}
    <View style={looks.row}>
      <View style={styles.words}>
        <View style={styles.name}>
          <CustomText look="headH6" style={looks.strong}>
            {quarter.name}
          </CustomText>
          {isPaid(quarter) && <CircleCheck size={18} color={green} />}
        </View>
        <Aed amount={quarter.balance_amount} size={24} />
        <CustomText look="subTitle">{describeQuarter(quarter)}</CustomText>
      </View>
      <ChevronRight size={20} color={lightGray2} />
    </View>
  </Card>
)

/**
 * The coloured run fills a fixed 60% of the track, whatever the balance or due date. The track's
 * hidden overflow clips it to the rounded ends.
 */
const styles = StyleSheet.create({
  track: { height: 4, marginBottom: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: lightGray9 },
  run: { width: '60%', height: 4, backgroundColor: primary },
  words: { flex: 1, gap: 4 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
})
