/*
 * Draws one storage unit as a card: picture with name and rent on top, then the details, the
 * promotion and at the foot a button. It decides nothing about booking itself; the caller hands in
 * the button's label and what a press does. Fields that the server left out drop their line
 * instead of showing a blank one.
 */
import { StyleSheet, View } from 'react-native'
import { numberFormat } from '@/core/amounts'
import { dayjs, yearDayMonth } from '@/core/dates'
import { getResizedImage } from '@/core/getResizedImage'
import { getAppFont, theme } from '@/core/theme'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { OpaqueGradImageMask } from '@/ui/motion/OpaqueGradImageMask'
import { looks } from '../looks'
import { Photo } from '../Photo'
import { Place } from '../Place'
import { freeDaysOf, type StorageButton, type StorageItem } from './storageList'

interface StorageBookingProps {
  values: StorageItem
  community?: string
  /**
   * Without a label the whole foot of the card is left out, so onPress can't be reached.
   */
  button?: StorageButton
  onPress: () => void
}

/**
 * With a rent of 1200 and a dis_rent of 1000, the 1200 is struck through without "/ Year" and the
 * 1000 follows in the larger red style with it. Without a dis_rent, or with 0, the rent stands
 * alone and carries "/ Year" itself. A rent of 0 is still shown, since only undefined hides it.
 */
export function StorageBooking({ values, community, button, onPress }: StorageBookingProps) {
  const { rent, disc_amt, is_vat_included, features, min_duration, store_type } = values
  // Built once and placed in both price lines, so the old and the reduced rent carry the same
  // note.
  const vat = is_vat_included && <CustomText style={styles.vat}> (Inclusive of VAT)</CustomText>
  // Strings and numbers are tested with a ternary that ends in null, because React Native refuses
  // a bare '' or 0 outside a text element, which && would let through.
  return (
    <Card testID="Storage">
      <Photo address={getResizedImage(values.image_name, { width: 350 })} style={looks.cover}>
        <OpaqueGradImageMask start={0.1} />
        <View style={looks.overCover}>
          <CustomText numberOfLines={2} style={looks.coverTitle}>
            {values.storage_name}
          </CustomText>
          {rent !== undefined && (
            <CustomText style={[looks.coverText, disc_amt.dis_rent ? styles.struck : null]}>
              AED {numberFormat(rent)}
              {!disc_amt.dis_rent && '/ Year'}
              {vat}
            </CustomText>
          )}
          {disc_amt.dis_rent ? (
            <CustomText style={[looks.coverText, styles.reduced]}>
              AED {numberFormat(disc_amt.dis_rent)}/ Year{vat}
            </CustomText>
          ) : null}
        </View>
      </Photo>
      <View style={looks.words}>
        <CustomText look="body2" style={getAppFont('SemiBold')}>
          {community}
        </CustomText>
        <Place name={values.location} />
        {features ? (
          <CustomText numberOfLines={2} style={looks.text}>
            {features}
          </CustomText>
        ) : null}
        {min_duration !== undefined && (
          <CustomText style={looks.quiet}>Min Duration: {min_duration} months</CustomText>
        )}
        {store_type ? <CustomText style={looks.quiet}>{`store type:  ${store_type}`}</CustomText> : null}
        <Promotion offer={values.disc_set} />
      </View>
      {button && (
        <View style={looks.foot}>
          <KeldButton active title={button} onPress={onPress} />
        </View>
      )}
    </Card>
  )
}

/**
 * Shows up to two badges side by side and the last day of the offer below them. The outer test
 * keeps an empty row, and the gap it would leave, off the card when there is neither a discount
 * nor free days. The end date doesn't depend on the badges and can appear alone.
 */
function Promotion({ offer }: { offer: StorageItem['disc_set'] }) {
  const freeDays = freeDaysOf(offer)
  // The server's date has to go through yearDayMonth before dayjs reads it; an empty result drops
  // the line.
  const until = yearDayMonth(offer.validity_to)
  return (
    <>
      {offer.percentage || freeDays ? (
        <View style={looks.row}>
          {offer.percentage ? (
            <CustomText look="body" style={[styles.badge, styles.discount]}>
              {offer.percentage}% Discount
            </CustomText>
          ) : null}
          {freeDays ? (
            <CustomText look="body" style={styles.badge}>
              {freeDays}
            </CustomText>
          ) : null}
        </View>
      ) : null}
      {until ? (
        <CustomText look="body" style={styles.until}>
          Promotion valid until {dayjs(until).format('DD MMM')}
        </CustomText>
      ) : null}
    </>
  )
}

const { white, lightGreen, yellow, primary } = theme.colors
/**
 * The discount style comes after badge in the list, so its green replaces the yellow.
 */
const styles = StyleSheet.create({
  vat: { fontSize: 11, color: white, ...getAppFont('Regular') },
  struck: { fontSize: 14, textDecorationLine: 'line-through' },
  reduced: { fontSize: 18, color: '#e74a3b', ...getAppFont('ExtraBold') },
  badge: {
    flexGrow: 1,
    flexShrink: 1,
    padding: 8,
    borderRadius: 8,
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: yellow,
    ...getAppFont('Bold'),
  },
  discount: { color: white, backgroundColor: lightGreen },
  until: { color: primary, textAlign: 'center', ...getAppFont('Bold') },
})
