/*
 * Shows one storage unit and books it for a number of months that starts today. The route names
 * the storage, the kept selection supplies the unit it is booked for, and the form appears once
 * the details have loaded. The months entered give an end date and prompt a request for a
 * statement. The sum due from that statement and, for tenants, the end of the tenancy decide
 * whether the booking may go on. Pressing the button builds the body from form, statement and
 * details and hands it to the checkout.
 */
import { getTodaysDate } from '@/core/dates'
import type { UnitRecord } from '@/core/records'
import { isOwner, isTenant } from '@/core/roles'
import { id, part, read } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { getStorageDetails, storageBookingSubmit, storeOccupantTenancy } from '@/server/actions/storage'
import { ErrorText, underField } from '@/ui/forms/ErrorText'
import { FormFields, isComplete, type FieldTable } from '@/ui/forms/FormFields'
import { useForm } from '@/ui/hooks/useForm'
import { useLoad } from '@/ui/hooks/useLoad'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { useParams } from '@/ui/navigation/useParams'
import { BookButton } from '../offer/BookButton'
import { AwaitedOffer } from '../offer/OfferFrame'
import { unitsIn } from '../offer/unitField'
import { countOf } from '../offer/values'
import {
  Extra,
  Figure,
  FixedDay,
  FixedText,
  monthsField,
  noStatement,
  noTenancy,
  Payable,
  Pending,
  PromotionalEnd,
  purposeField,
  termsField,
} from './formParts'
import { bookingMonths, contractEnd, Storage, storageBody, TenancyEnd } from './storage'
import { Offers, StorageFrame, vatNote } from './StorageFrame'
import { useStatement } from './useStatement'
import { useStorageCheckout } from './useStorageCheckout'

const Params = part({ id_community_storage: id })

/** A storage unit, and the form that books it for some months. */
export default function StorageDetails() {
  const { id_community_storage } = read(Params, useParams())
  const { id_user } = useAppState(({ user }) => user.data)
  const { units, community } = useKeptSelection()
  // Just the first unit found for the chosen community is used. With none, `unit` is undefined and
  // the requests carry no `id_unit`.
  const [unit] = unitsIn(units, community?.id_community)
  const load = useLoad(
    getStorageDetails,
    { id_user, id_storage: id_community_storage, id_unit: unit?.id_property },
    Storage,
  )
  // `StorageForm` takes loaded details for granted, so it must be mounted only past this line.
  if (!load.data) return <AwaitedOffer title="Storage Booking" load={load} />
  return (
    <StorageFrame details={load.data} offers={<Offers offer={load.data.discountDetails} />}>
      <StorageForm details={load.data} unit={unit} />
    </StorageFrame>
  )
}

/**
 * Keeps what was entered in the form and works out dates, limits and readiness anew on each
 * render, so none of them can lag behind the input.
 */
function StorageForm({ details, unit }: { details: Storage; unit?: UnitRecord }) {
  const { storage, discountDetails: offer } = details
  const user = useAppState((state) => state.user.data)
  const checkOut = useStorageCheckout({
    send: storageBookingSubmit,
    subject: `storage ${storage.id_community_storage}`,
    hasChoice: true,
    booked: 'Storage added successfully',
    unpaid: 'Please try again later',
  })
  const form = useForm({
    months: {},
    isAsked: { value: false },
    moveIn: {},
    purpose: {},
    agreed: { value: false },
  })
  const { months, isAsked, moveIn, purpose } = form.values
  const [id_unit, id_community] = [unit?.id_property, unit?.id_community]

  const tenancy = useLoad(
    storeOccupantTenancy,
    isOwner(user) || isTenant(user) ? { requestor: user.id_user, id_unit } : null,
    TenancyEnd,
  )
  const tenancyEnd = tenancy.data ?? ''
  // Holds while the tenancy is still loading too, so a tenant cannot book before its end is known.
  // `Pending` then tells waiting, failure and a missing date apart.
  const lacksTenancy = isTenant(user) && !tenancyEnd

  const start = getTodaysDate()
  const checkoutDate = contractEnd(start, months)
  // Days are year-first strings, so `<` orders them by time. Six months from 2026-12-20 end on
  // 2027-06-19: a tenancy until 2027-06-18 is a day short, one until 2027-06-19 is enough.
  const outlastsTenancy = isTenant(user) && tenancyEnd !== '' && tenancyEnd < checkoutDate
  // Empty for no months as well as for too many. Given no months, `contractEnd` returns the day
  // before the start, which must be neither shown nor booked.
  const end = countOf(months) && !outlastsTenancy ? checkoutDate : ''
  // Nothing is asked while `isAsked` is false, as it is at first. `due` stays undefined without a
  // statement or after a refusal, which is not the same as a sum of 0.
  const { check, statement, due } = useStatement(
    isAsked
      ? {
          id_community_storage: storage.id_community_storage,
          id_community,
          selectedMonths: months,
          renewal_booked_id: 0,
          requestor: user.id_user,
          checkoutDate,
        }
      : null,
  )
  // Kept apart from `fields` because the months are also judged alone below: a missing sum is
  // explained only once the months themselves are valid.
  const period = monthsField(bookingMonths(user, storage.min_duration, tenancyEnd, start))

  const fields: FieldTable<typeof form.values> = {
    months: {
      ...period,
      // Sets the flag together with the months, which releases the request for a statement.
      also: () => ({ isAsked: true }),
      below: (
        <>
          {lacksTenancy && <Pending load={tenancy} otherwise={noTenancy} />}
          <Figure label={`Amount ${vatNote(details)}`} value={statement?.rent_amount} />
          <Figure label="Deposit" value={storage.deposit} />
          <Extra label={`Discount Amount ${vatNote(details)}`} value={statement?.discounted_amt} />
          <Payable
            value={due}
            suffix={offer ? '(Incl. of discount & offers)' : '(Inclusive of VAT)'}
            note={offer && end ? statement?.discount_msg : ''}
          />
          {due === undefined && isComplete({ months: period }, { months }) && (
            <Pending load={check} otherwise={noStatement} />
          )}
          <FixedDay label="Contract Start Date" day={start} />
          <FixedDay label="Contract End Date" day={end} />
          {outlastsTenancy && (
            <ErrorText style={underField}>
              Tenacy has been expired Please enter month less than {months}
            </ErrorText>
          )}
        </>
      ),
    },
    moveIn: {
      kind: 'date',
      label: 'Expected Move In To Storage',
      rules: { isRequired: true },
      errorText: 'Please Select Expected Move In Dates ',
      // The first and last day of the contract both count as inside it. Fewer months entered later
      // can leave a chosen day beyond the new end, so it is compared here again. Without an end
      // there is no message, and `isReady` holds the booking back.
      check: (day) => end !== '' && (day < start || day > end) && 'This day lies outside the contract',
      minDate: start,
      maxDate: end,
    },
    purpose: {
      ...purposeField('Purpose of use'),
      below: <PromotionalEnd offer={offer} statement={statement} />,
    },
    agreed: termsField,
  }
  // Comparing `due` with undefined lets a sum of 0 through, which a plain truth test would block.
  const isReady = isComplete(fields, form.values) && end !== '' && !lacksTenancy && due !== undefined

  const book = () => {
    form.touchAll()
    if (!isReady || !statement) return
    const wish = { user, id_community, id_unit, statement, start, end, months, moveIn, purpose }
    void checkOut(storageBody(details, wish), due, unit)
  }
  return (
    <>
      <FixedText label="Applicant Name" value={user.first_name} />
      <FormFields form={form} fields={fields} />
      <BookButton title="Pay & Book" isReady={isReady} onPress={book} />
    </>
  )
}
