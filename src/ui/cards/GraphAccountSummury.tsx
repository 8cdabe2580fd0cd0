/*
 * Draws a ring with a percentage in its centre and, below it, a name and an amount in AED. The arc
 * and the printed number come from separate props and nothing here checks that they agree.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { Ring } from './Ring'

interface GraphAccountSummuryProps {
  /**
   * A fraction from 0 to 1, handed to `Ring`, while `total` is printed as it is: a quarter is 0.25
   * here and 25 there.
   */
  progressGraphData: number
  /** The percentage in the middle. */
  total: number
  Breakdown: string
  Cost: string
  /**
   * Without it there is no ring, the inner border is transparent and the disc is black, with
   * `backgroundStyle` ignored.
   */
  color?: string
  backgroundStyle?: StyleProp<ViewStyle>
  testID?: string
}

/** A share of the whole: its ring, its name and its amount. */
export const GraphAccountSummury = ({
  progressGraphData,
  total,
  Breakdown,
  Cost,
  color,
  backgroundStyle,
  testID,
}: GraphAccountSummuryProps) => (
  <View testID={testID} style={styles.box}>
    <View style={styles.ring}>
      {color && <Ring part={progressGraphData} size={140} width={15} color={color} />}
      <View style={[styles.middle, { borderColor: color ?? 'transparent' }]}>
        <View style={[styles.disc, color ? backgroundStyle : styles.plain]}>
          <CustomText style={styles.total}>{total}%</CustomText>
        </View>
      </View>
    </View>
    <CustomText look="headH6" style={styles.words}>
      {Breakdown}
    </CustomText>
    <CustomText look="headH6" style={[styles.words, getAppFont('Bold')]}>
      AED {Cost}
    </CustomText>
  </View>
)

const centered = { alignItems: 'center', justifyContent: 'center' } as const
/**
 * The circles nest: the ring leaves a hole of 140 - 2 × 15 = 110, the middle takes 60 of it, and
 * inside its 2-wide border the disc of 50 leaves a gap of 3 all round.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 6 },
  words: { textAlign: 'center' },
  ring: { ...centered, width: 140, height: 140 },
  middle: {
    ...centered,
    position: 'absolute',
    width: 60,
    height: 60,
    borderRadius: 30,
    borderWidth: 2,
  },
  disc: { ...centered, width: 50, height: 50, borderRadius: 25 },
  plain: { backgroundColor: 'black' },
  total: { fontSize: 16, color: theme.colors.white, ...getAppFont('SemiBold') },
})
