/*
 * Lays out one card from top to bottom: title and day, amount, whatever the caller adds, then a
 * foot with an optional download button. It holds no state; the handler and the disabled flag in
 * download go straight to the button.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { dateMonthYear } from '@/core/dates'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { Aed } from './Aed'
import { looks } from './looks'

interface EntryCardProps {
  title: string
  /**
   * Left out or empty, its line is not drawn at all.
   */
  date?: string
  amount: number | undefined
  /**
   * Undefined falls through to the default of Aed, which is black.
   */
  color?: string
  /** Stands beside the button. */
  foot: string
  /** Without it there is nothing to download. */
  download?: { onPress: () => void; disabled?: boolean }
  /**
   * The button's id is built from it: a card P1 has a button P1-Download btn.
   */
  testID: string
  children?: ReactNode
}

/** One movement of money: a line of the statement, or a payment. */
export const EntryCard = ({
  title,
  date,
  amount,
  color,
  foot,
  download,
  testID,
  children,
}: EntryCardProps) => (
  <Card viewStyle={looks.card} testID={testID}>
    <View>
      <CustomText look="body" style={looks.strong}>
        {title}
      </CustomText>
      {date ? (
        <CustomText look="subTitle" style={styles.date}>
          {dateMonthYear(date)}
        </CustomText>
      ) : null}
    </View>
    <Aed amount={amount} color={color} />
    {children}
    <View style={[looks.row, styles.foot]}>
      <CustomText look="body" style={[looks.fill, looks.strong]}>
        {foot}
      </CustomText>
      {download && (
        <KeldButton
          {...download}
          title="Download"
          parentStyle={styles.button}
          parentText={styles.buttonText}
          testID={`${testID}-Download btn`}
        />
      )}
    </View>
  </Card>
)

const styles = StyleSheet.create({
  date: { fontSize: 12, marginTop: 2 },
  foot: { minHeight: 36 },
  button: { minHeight: 36, paddingVertical: 4, borderRadius: 18 },
  buttonText: { fontSize: 13 },
})
