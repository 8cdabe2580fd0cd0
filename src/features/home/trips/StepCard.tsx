import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { dayjs } from '@/core/dates'
import { getAppFont, theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { SetricSign } from '@/ui/forms/SetricSign'
import { ButtonPair, type PairButton } from './ButtonPair'

/** One value in the band at the top of a card. */
interface Figure {
  label: string
  value: string
  below?: string
  asterisk?: boolean
}

const written = (day: string, format: string) => day && dayjs(day).format(format)

export const startFigure = (day: string, asterisk?: boolean): Figure => ({
  label: 'Start Date',
  value: written(day, 'MMM D'),
  below: written(day, 'YYYY'),
  asterisk,
})

export const endFigure = (day: string, asterisk?: boolean): Figure => ({
  label: 'End Date',
  value: written(day, 'MMM D'),
  asterisk,
})

interface StepCardProps {
  figures: readonly Figure[]
  left: PairButton
  right: PairButton
  children: ReactNode
}

/** One step of planning a trip: what is chosen so far, the means to choose, and the ways on and back. */
export const StepCard = ({ figures, left, right, children }: StepCardProps) => (
  <Card>
    <View style={styles.band}>
      {figures.map(({ label, value, below, asterisk }, i) => (
        <View key={i} style={styles.figure} accessible>
          <CustomText look="body2" style={styles.label}>
            {label}
            {asterisk && <SetricSign />}
          </CustomText>
          <CustomText look="headH4" style={styles.value}>
            {value}
          </CustomText>
          {Boolean(below) && <CustomText look="body2">{below}</CustomText>}
        </View>
      ))}
    </View>
    <View style={styles.control}>{children}</View>
    <View style={styles.foot}>
      <ButtonPair left={left} right={right} />
    </View>
  </Card>
)

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: theme.colors.backgroundColor,
  },
  figure: { flex: 1 },
  label: getAppFont('Medium'),
  // The band is as high before a choice as after it.
  value: { lineHeight: 32, minHeight: 32 },
  control: { paddingTop: 4 },
  foot: { padding: 16, paddingTop: 8 },
})
