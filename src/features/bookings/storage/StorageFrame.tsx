/*
 * Lays out the page of a storage unit: name, pictures and facts, then the offers, then a section
 * for the form that the caller passes in. `StorageFrame` takes offers and form as ready-made nodes
 * and so knows nothing of how a booking works. `Offers` turns an offer's terms into sentences and
 * leaves out those whose figures are missing. The offers show even where the unit is not active,
 * the form does not.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { inDirhams } from '@/core/amounts'
import { readDate } from '@/core/dates'
import { settings } from '@/core/settings'
import { getAppFont } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { Facts, OfferFrame, Section } from '../offer/OfferFrame'
import { squareFeet, type Offer, type Storage } from './storage'

/**
 * A missing flag counts as no VAT note. Labels that append the result then end in a space, which
 * `FixedText` trims.
 */
export const vatNote = ({ storage }: Storage) => (storage.is_vat_included === 'Y' ? '(Inclusive of VAT)' : '')

/** The page of a storage unit. What it holds shows only while the unit can be booked. */
export function StorageFrame({
  details,
  offers,
  children,
}: {
  details: Storage
  offers: ReactNode
  children: ReactNode
}) {
  // The fields named here are used directly; `unit` keeps the remaining ones, of which the space
  // and the active flag are read below.
  const { storage_name, rent, no_of_keys, store_type, location, min_duration, deposit, ...unit } =
    details.storage
  // An empty list of pictures is replaced by the one from the settings. A `min_duration` of 0
  // still reads "0 months", since only undefined leaves that fact blank.
  return (
    <OfferFrame
      name={storage_name}
      pictures={details.images.length ? details.images : [settings.storage.picture]}
      lines={[
        inDirhams(rent),
        no_of_keys && `No. of Keys - ${no_of_keys}`,
        store_type && `Storage Type - ${store_type}`,
      ]}
      description={location}
    >
      <Facts
        facts={[
          ['Min Duration', min_duration === undefined ? '' : `${min_duration} months`],
          ['Available Space (sq.ft.)', squareFeet(unit.store_width_hight)],
          ['Deposit', deposit && `AED ${deposit}`],
          [`Rent / yr ${vatNote(details)}`, rent ? inDirhams(rent) : 'AED --'],
        ]}
      />
      {offers}
      {unit.is_active === 'Y' && <Section title="Storage Booking">{children}</Section>}
    </OfferFrame>
  )
}

const Line = ({ children }: { children: ReactNode }) => (
  <CustomText look="body" style={styles.line}>
    {children}
  </CustomText>
)
const Bold = ({ children }: { children: ReactNode }) => (
  <CustomText style={getAppFont('Bold')}>{children}</CustomText>
)
/**
 * A date that cannot be read becomes '--', so an offer with a start but no usable end still gets
 * its sentence.
 */
const dayOf = (date: string) => (readDate(date).isValid() ? readDate(date).format('DD MMM YYYY') : '--')

/** What the unit's offer gives, and when. */
export function Offers({ offer, note }: { offer?: Offer; note?: string }) {
  if (!offer) return null
  const { percentage, no_of_days, validity_from, validity_to, min_duration } = offer
  // Days within the contract are called free, while for any other flag, or none, they are
  // described as added to its end.
  const isWithin = offer.within_contract === 'Y'
  return (
    <Section title="Offers">
      {Boolean(percentage) && (
        <Line>
          Flat <Bold>{percentage}%</Bold> discount during booking
        </Line>
      )}
      {Boolean(no_of_days) && (
        <Line>
          {isWithin ? 'Free' : 'Extra'} <Bold>{no_of_days} days</Bold>{' '}
          {isWithin ? 'within the contract duration' : 'additional to contract duration'}
        </Line>
      )}
      {Boolean(validity_from && min_duration) && (
        <Line>
          Offer available on booking from <Bold>{dayOf(validity_from)}</Bold> to{' '}
          <Bold>{dayOf(validity_to)}</Bold> with <Bold>{min_duration}</Bold> Months of minimum duration
        </Line>
      )}
      {note && <Line>{note}</Line>}
    </Section>
  )
}

const styles = StyleSheet.create({ line: { marginBottom: 6, lineHeight: 20 } })
