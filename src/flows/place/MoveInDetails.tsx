import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { RowCard } from '@/ui/cards/RowCard'
import { CustomText } from '@/ui/CustomText'
import { FaultMark } from '@/ui/forms/FieldScroll'
import { SetricSign } from '@/ui/forms/SetricSign'
import { eventCategories, trackEvent } from '@/ui/trackEvent'

interface MoveInDetailsProps {
  /** What the section asks for, or what it holds. */
  info: string
  styleColor?: string
  asterisk?: boolean
  /** Under the main text. */
  Title?: string
  /** In green, beside the title. */
  PrimaryContact?: string
  /** Above the main text. */
  moveinTitle?: string
  /** A name and a value at the very top. */
  inspectionTitle?: string
  inspection?: string
  body?: ReactNode
  inValid?: boolean
  onPress?: () => void
  testID?: string
}

const Small = ({ children, color = theme.colors.lightGray2 }: { children?: string; color?: string }) =>
  children ? (
    <CustomText look="body2" style={{ color, ...getAppFont('Medium') }}>
      {children}
    </CustomText>
  ) : null

/** The card that stands for one section of a long form, or one entry of a menu, and opens it. */
export function MoveInDetails({
  info,
  styleColor,
  asterisk,
  Title,
  PrimaryContact,
  moveinTitle,
  inspectionTitle,
  inspection,
  body,
  inValid,
  onPress,
  testID,
}: MoveInDetailsProps) {
  const color = styleColor || theme.colors.lightGray2
  const press = () => {
    trackEvent(eventCategories.buttonPress, Title || info, Title || info)
    onPress?.()
  }
  return (
    <RowCard onPress={press} testID={testID} viewStyle={[styles.card, inValid && styles.wrong]}>
      <View style={styles.words}>
        <Small>{inspectionTitle}</Small>
        {inspection ? (
          <CustomText look="headH6" style={{ color }}>
            {inspection}
          </CustomText>
        ) : null}
        <Small>{moveinTitle}</Small>
        <CustomText look="headH6" style={{ color }}>
          {info}
          {asterisk && <SetricSign />}
        </CustomText>
        {body}
        {Title || PrimaryContact ? (
          <View style={styles.titles}>
            <Small>{Title}</Small>
            <Small color="#24A750">{PrimaryContact}</Small>
          </View>
        ) : null}
      </View>
      {inValid && <FaultMark />}
    </RowCard>
  )
}

const styles = StyleSheet.create({
  card: {
    minHeight: 56,
    padding: 15,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  wrong: { borderColor: theme.colors.red },
  words: { flex: 1, gap: 4 },
  titles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
})
