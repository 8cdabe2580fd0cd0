/*
 * Draws a bar that holds a row with a back button and filter, followed by the screen's title as a
 * heading. The row's handlers and children are passed through from the caller.
 */
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import { getAppFont } from '@/core/theme'
import { Bar } from '@/ui/Bar'
import { CustomText } from '@/ui/CustomText'
import { NavFilterButton } from '@/ui/filter/NavFilterButton'

type Row = Pick<ComponentProps<typeof NavFilterButton>, 'onBackPress' | 'openFilter' | 'children'>

/** The head of a screen about what was booked: in which community and unit, and its title. */
export function BookingBar({ title, ...row }: Row & { title: string }) {
  const { goBack } = useNavigation()
  // `row` is spread after `goBack`, so a caller's `onBackPress` wins. Leave that key out to keep
  // the default: an explicit undefined would replace it.
  return (
    <Bar>
      <NavFilterButton oneCommunity onBackPress={goBack} {...row} />
      <CustomText look="headH5" role="heading" style={styles.heading}>
        {title}
      </CustomText>
    </Bar>
  )
}

const styles = StyleSheet.create({
  heading: { marginTop: 4, marginBottom: 12, marginHorizontal: 16, ...getAppFont('Bold') },
})
