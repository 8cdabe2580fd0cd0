/*
 * Loads the tracking of one shipment and shows it in a sheet: a card with its number, destination
 * and origin, then one card for each tracking event in the order in which the server sent them.
 * The loading state is left to the detail sheet, which gets the load itself. The shipment fields
 * and the destination helper are exported, so a change to them reaches beyond this sheet.
 */
import { StyleSheet, View } from 'react-native'
import { dateMonthYear, readDate } from '@/core/dates'
import { part, record, rows, text, type Read } from '@/core/shapes'
import { getAppFont, theme } from '@/core/theme'
import { DetailCard, DetailSheet } from '@/flows/details/DetailSheet'
import { trackMyshipmentActions } from '@/server/actions/finance'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { useLoad } from '@/ui/hooks/useLoad'

/**
 * Kept apart from the reader built on it, so that the same fields can be put into another shape.
 */
export const shipmentFields = {
  tracking_id: text,
  shipper_ref: text,
  prefer_address: text,
  prefer_city: text,
  created_on: text,
}
const Shipment = part(shipmentFields)
export type Shipment = Read<typeof Shipment>

/**
 * Empty parts are left out, so no stray comma appears. "Street 5" and "Dubai" give "Street
 * 5,Dubai"; without a city it is just "Street 5", and with neither an empty string.
 */
export const destinationOf = ({ prefer_address, prefer_city }: Shipment) =>
  [prefer_address, prefer_city].filter(Boolean).join(',')

/**
 * The key names, odd spelling included, have to match those of the reply.
 */
const Tracking = record({
  shiping_details: Shipment,
  TrackingResult: rows(record({ UpdateDescription: text, UpdateLocation: text, UpdateDateTime: text })),
})

/** Where a shipment of cheques has been so far. */
export function TrackShipping({ trackingId, onClose }: { trackingId: string; onClose: () => void }) {
  const load = useLoad(trackMyshipmentActions, { trackid: trackingId }, Tracking)
  // Undefined until the load has data. The card with the details is left out for as long as that
  // is so.
  const shipment = load.data?.shiping_details
  return (
    <DetailSheet title="Shipping Details" load={load} onClose={onClose}>
      {shipment && (
        <DetailCard
          rows={[
            ['Tracking ID:', shipment.tracking_id],
            ['Destination :', destinationOf(shipment)],
            ['Origin Address:', shipment.shipper_ref],
          ]}
        />
      )}
      {load.data?.TrackingResult.map(({ UpdateDescription, UpdateLocation, UpdateDateTime }, i) => {
        // Also decides about the time: when the day comes out empty, no time is formatted and the
        // second line stays empty too.
        const day = dateMonthYear(UpdateDateTime)
        return (
          <Card key={i} viewStyle={styles.event}>
            <View style={styles.bar} />
            <View style={styles.what}>
              <CustomText look="body" style={getAppFont('Bold')}>
                {UpdateDescription}
              </CustomText>
              <CustomText look="subTitle">{UpdateLocation}</CustomText>
            </View>
            <View style={styles.when}>
              <CustomText look="body2">{day}</CustomText>
              <CustomText look="body2">{day && readDate(UpdateDateTime).format('HH:mm')}</CustomText>
            </View>
          </Card>
        )
      })}
    </DetailSheet>
  )
}

const styles = StyleSheet.create({
  event: { flexDirection: 'row', gap: 12, padding: 14 },
  bar: { width: 4, borderRadius: 2, backgroundColor: theme.colors.secondary },
  what: { flex: 1, gap: 4 },
  when: { alignItems: 'flex-end', gap: 4 },
})
