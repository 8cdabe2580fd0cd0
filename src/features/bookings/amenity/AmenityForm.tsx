/*
 * Collects a unit, a name, a head count, a day and a time slot, and hands them to the checkout. A
 * new unit or head count clears the day and the slot, and a new day clears the slot, because the
 * offered slots depend on all three. The form keeps only the slot's id; each render looks it up in
 * the latest offer, and without a match nothing is booked. A separate question about today serves
 * the weekly limit.
 */
import { useEffect } from 'react'
import { inDirhams } from '@/core/amounts'
import { CommunityTab } from '@/core/communityTabs'
import { dayjs } from '@/core/dates'
import { sameId } from '@/core/records'
import type { Id } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { useHomes } from '@/flows/place/place'
import { amenityAdd, getAmenityPrevilege } from '@/server/actions/bookings'
import { isOffline } from '@/server/request'
import { reasonOf } from '@/server/words'
import { DetailRows } from '@/ui/DetailRows'
import { showAlert } from '@/ui/dialogs/showAlert'
import { showNotice } from '@/ui/dialogs/showNotice'
import { ErrorText } from '@/ui/forms/ErrorText'
import { FormFields, isComplete, type FieldTable } from '@/ui/forms/FormFields'
import { useForm } from '@/ui/hooks/useForm'
import { useLoad } from '@/ui/hooks/useLoad'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { showFailure } from '@/ui/hooks/useSubmit'
import { TryAgain } from '@/ui/TryAgain'
import { BookButton } from '../offer/BookButton'
import { Section } from '../offer/OfferFrame'
import { unitField, unitOf, unitsIn } from '../offer/unitField'
import { useCheckout, type Till } from '../offer/useCheckout'
import { countRules } from '../offer/values'
import {
  amenityBody,
  countsByWeek,
  dayInDubai,
  lastDay,
  mostAttendees,
  priceOn,
  Privilege,
  slotTitle,
  type Amenity,
} from './amenity'
import { limitReached, useSlots } from './useSlots'

const conditions = [
  'For the safety of all residents, any person without a face mask will not be allowed to use the amenities.',
  'Community Facilities are exclusive for residents only, Guest/Non-residents are strictly prohibited.',
  '“NO SHOW" after 15 minutes of booked timeslot will be considered cancelled.',
  'Presenting the Green Pass through AlHosn App is mandatory to access the amenities.',
]
/**
 * Compared word for word with the server's reason in `tellRefusal`; any change here sends that
 * refusal down the general failure path.
 */
const sameCourt = 'Please proceed booking this slot for the current week from your last chosen Paddle court.'
const noSlot = 'Please Select Time Slot'
const fullyBooked = 'All available times have been fully booked for this date. Please check another date.'

/**
 * `tellRefusal` is left out because it has to reload the slots, which exist only inside the
 * component.
 */
const till: Omit<Till, 'tellRefusal'> = {
  send: amenityAdd,
  title: 'Amenity',
  tab: CommunityTab.amenities,
  isWrapped: true,
  conditions,
  hasChoice: true,
  booked: 'Amenity booked successfully',
  unpaid: 'Payment Failed',
}

interface AmenityFormProps {
  amenity: Amenity
  id: Id
  communityId?: Id
}

/** Who comes, on which day and at what time. */
export function AmenityForm({ amenity, id, communityId }: AmenityFormProps) {
  const { id_user, first_name } = useAppState(({ user }) => user.data)
  const chosen = unitsIn(useKeptSelection().units, communityId)
  const own = unitsIn(useHomes().units, communityId)
  // The kept selection goes first; the user's own homes are used only where it yields no unit for
  // this community.
  const units = chosen.length ? chosen : own
  const form = useForm({
    unit: { value: String(units[0]?.id_property ?? '') },
    name: { value: first_name ?? '' },
    attendees: {},
    day: {},
    slot: {},
  })
  const { name, attendees, day } = form.values
  const unit = unitOf(units, form.values.unit)
  const id_community = communityId ?? unit?.id_community

  const today = dayInDubai()
  // Null without a unit, as its id is part of the question. `slots` passes null as well while no
  // day is picked.
  const asking = (is_paid: string, date: string, people: string | number) =>
    unit
      ? { id_unit: unit.id_property, id_user, id_asset: id, is_paid, date, attendees: people, id_community }
      : null
  // Today's answer tells of the weekly limit before anything is typed.
  const ofToday = useSlots(asking('Y', today, 1))
  const slots = useSlots(day ? asking(amenity.is_paid || 'N', day, attendees) : null)
  const privilege = useLoad(getAmenityPrevilege, { id_community, id_community_asset: id }, Privilege)
  const checkOut = useCheckout({
    ...till,
    subject: `amenity ${id} ${day} ${form.values.slot} for ${form.values.unit}`,
    // The same-court reason is shown as a warning, any other as a failure. The slots are reloaded
    // only after the message has been shown.
    tellRefusal: async (reply) => {
      if (reasonOf(reply) === sameCourt) await showNotice('warning', sameCourt)
      else await showFailure(reply, { message: 'Something went wrong.' })
      // Somebody else may have been quicker.
      if (!isOffline(reply)) slots.reload()
    },
  })

  // Undefined while loading or after a failure, even if older data is still held. An empty list is
  // truthy and stays, which lets the slot field say that the day is fully booked.
  const offered = (!slots.loading && !slots.failed && slots.data?.event_slots) || undefined
  const slot = offered?.find(({ id_asset_time_slot }) => sameId(id_asset_time_slot, form.values.slot))
  const price = priceOn(amenity, day)
  // With weekly counting, the answer for the picked day decides, or today's while none is picked:
  // "Y" today and "N" for a day next week lifts the limit once that day is picked. Otherwise the
  // amenity's own flag decides. An answer still on its way counts as no limit, but then there is
  // no slot to book either.
  const isOverLimit =
    (countsByWeek(amenity) ? (day ? slots : ofToday).data?.checkdate : amenity.check_booked) === 'Y'

  // Only a notice, since under weekly counting this flag does not block the booking. The effect
  // hangs on the boolean, so further renders do not repeat it.
  const isWarned = countsByWeek(amenity) && amenity.check_booked === 'Y'
  useEffect(() => {
    if (isWarned) void showNotice('warning', limitReached)
  }, [isWarned])

  // Returned by the `also` of both the unit and the head count, so no day or slot outlives the
  // question it was picked for.
  const noDay = () => ({ day: '', slot: '' })
  // The day and the slot are false, not fields, while the head count is empty.
  const fields: FieldTable<typeof form.values> = {
    unit: { ...unitField('Unit', units), also: noDay, testID: 'AmenityDetail-Unit' },
    name: {
      kind: 'text',
      label: 'Applicant Name',
      // The name on the account is good as it is.
      rules: { isRequired: true, ...(name !== first_name && { minLengthLetter: 3, isName: true }) },
      testID: 'AmenityDetail-Applicant Name',
    },
    attendees: {
      kind: 'text',
      label: 'Number of Attendees',
      keyboardType: 'number-pad',
      rules: { ...countRules, upperLimit: mostAttendees(amenity) },
      also: noDay,
      testID: 'AmenityDetail-Number of Attendees',
    },
    day: attendees !== '' && {
      kind: 'date',
      label: 'Check In Date',
      rules: { isRequired: true },
      errorText: 'Please Select Check In Date',
      minDate: today,
      maxDate: lastDay(today, privilege.data),
      // Picking the same day again leaves the question to `useSlots` unchanged, so the reload has
      // to be asked for; another day changes the question by itself. The slot is cleared in both
      // cases.
      also: (picked) => {
        if (picked === day) slots.reload()
        return { slot: '' }
      },
      testID: 'AmenityDetail-Check In Date',
    },
    slot: attendees !== '' && {
      kind: 'choice',
      label: 'Time Slot',
      rules: { isRequired: true },
      errorText: noSlot,
      // Catches an id that the form still holds but the latest offer lacks. It stays quiet during
      // loading, when no slot can be found yet.
      check: () => !slot && !slots.loading && noSlot,
      options: offered?.map((one) => ({ value: String(one.id_asset_time_slot), title: slotTitle(one) })),
      loading: slots.loading,
      ...(!day && { startText: 'Please Select Check In Date' }),
      ...(offered?.length === 0 && { startText: fullyBooked }),
      below: slots.failed && !slots.loading && <TryAgain onPress={slots.reload} />,
      testID: 'AmenityDetail-Time Slot',
    },
  }
  // `slot` is tested on its own, because the form's values can be complete while the chosen slot
  // has left the offer.
  const isReady = isComplete(fields, form.values) && slot !== undefined && !isOverLimit

  const book = () => {
    // Comes before the fields are touched, so a user over the limit gets this alert however much
    // is filled in.
    if (isOverLimit) return void showAlert({ title: limitReached })
    form.touchAll()
    if (!isReady || !unit) return
    // `slot` is the whole record from the offer here, not the id that the form keeps.
    const wish = { id_user, id_asset: id, id_unit: unit.id_property, name, attendees, day, slot }
    void checkOut({
      body: amenityBody(amenity, wish),
      terms: amenity.terms_and_conditions,
      due: price,
      unit,
    })
  }
  // Only a price of exactly 0 gives "Book Now". The title is also part of the button's `testID`,
  // so that changes with the price.
  const title = price === 0 ? 'Book Now' : 'Pay & Book'

  return (
    <Section title="Amenity Booking">
      <FormFields form={form} fields={fields} />
      <DetailRows
        rows={[
          Boolean(day && price) && ['Amount Payable', `${dayjs(day).format('dddd')} - ${inDirhams(price)}`],
        ]}
      />
      {isOverLimit && <ErrorText>{limitReached}</ErrorText>}
      <BookButton title={title} isReady={isReady} onPress={book} testID={`AmenityDetail-${title} btn`} />
    </Section>
  )
}
