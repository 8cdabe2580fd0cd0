/*
 * Shows one trip of the list, with its status deciding what comes with it: a cancelled trip gets a
 * badge, an open one gets the two buttons, and any other status gets neither. The card keeps no
 * state and passes both presses on to its owner. Of the two dates, one that comes out empty is
 * left out together with the dash.
 */
import { StyleSheet, View } from 'react-native'
import { dateMmYear } from '@/core/dates'
import { getAppFont, theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { tripStatus, type Trip } from './answers'
import { ButtonPair } from './ButtonPair'

interface PastCardProps {
  trip: Trip
  /** Its place in the list, from 0. */
  index: number
  /** Its details are on their way. */
  isOpening: boolean
  /**
   * Starts fetching the trip's details; the button is busy while `isOpening` holds.
   */
  postpone: () => void
  /**
   * Only raises the question in the sheet. Nothing is sent until the user confirms it there.
   */
  cancel: () => void
}

/** A trip that the manager was told of. */
export function PastCard({ trip, index, isOpening, postpone, cancel }: PastCardProps) {
  // Counts from 0 while the heading counts from 1, so the buttons of "Trip 1" have ids that begin
  // with `TripPost-0`.
  const testID = `TripPost-${index}`
  return (
    <Card testID={testID} viewStyle={styles.card}>
      <View style={styles.head}>
        <CustomText look="subTitle">Upcoming Trip</CustomText>
        {trip.status === tripStatus.cancelled && (
          <CustomText look="body2" style={styles.badge}>
            Trip is cancelled
          </CustomText>
        )}
      </View>
      <CustomText look="headH5" role="heading" style={styles.name}>
        Trip {index + 1}
      </CustomText>
      <CustomText look="headH6">
        {[trip.start_date, trip.end_date].map(dateMmYear).filter(Boolean).join(' - ')}
      </CustomText>
      {trip.status === tripStatus.open && (
        <View style={styles.buttons}>
          <ButtonPair
            left={{
              title: 'Postpone',
              onPress: postpone,
              testID: `${testID}-Postpone btn`,
              busy: isOpening,
            }}
            right={{ title: 'Cancel', onPress: cancel, testID: `${testID}-Cancel btn` }}
          />
        </View>
      )}
    </Card>
  )
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  badge: {
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme.colors.red,
    color: theme.colors.red,
  },
  name: getAppFont('SemiBold'),
  buttons: { marginTop: 10 },
})
