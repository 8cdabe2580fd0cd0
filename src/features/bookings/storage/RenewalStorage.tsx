/*
 * Renews a storage contract for a number of months or up to a chosen day, and pays for it.
 * `RenewalStorage` loads the contract and decides whether the form may appear; `RenewalForm` turns
 * the typed period into an end date, asks for a statement of the amounts and hands the finished
 * body to the checkout. The button depends on this chain: a period gives an end, the end a
 * statement, the statement a due. A contract that could not be read anew hides the button but
 * keeps the form.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { getTodaysDate } from '@/core/dates'
import { isOwner } from '@/core/roles'
import { id, part, read, type Id } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { useHomes } from '@/flows/place/place'
import { storageRenewSubmit, storeOccupantTenancy, storeRenewDetail } from '@/server/actions/storage'
import { LinkButton } from '@/ui/buttons/LinkButton'
import { DateField } from '@/ui/forms/DateField'
import { ErrorText, underField } from '@/ui/forms/ErrorText'
import { FormFields, isComplete, type FieldTable } from '@/ui/forms/FormFields'
import { RadioGroup } from '@/ui/forms/RadioGroup'
import { useForm } from '@/ui/hooks/useForm'
import { isStale, useLoad, type Load } from '@/ui/hooks/useLoad'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { Loaded } from '@/ui/Loaded'
import { Loader } from '@/ui/Loader'
import { go } from '@/ui/navigation/go'
import { useParams } from '@/ui/navigation/useParams'
import { BookButton } from '../offer/BookButton'
import { AwaitedOffer } from '../offer/OfferFrame'
import { unitOf } from '../offer/unitField'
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
import {
  contractEnd,
  daysAfter,
  isLodger,
  Renewal,
  renewalBody,
  renewalOf,
  renewalMonths,
  shortTermDays,
  TenancyEnd,
} from './storage'
import { Offers, StorageFrame, vatNote } from './StorageFrame'
import { useStatement } from './useStatement'
import { useStorageCheckout } from './useStorageCheckout'

const Params = part({ id_community_storage: id, id_storage_booking: id, id_unit: id, id_user: id })
/**
 * The values are those of `isShort`, so the radio group can hand its choice straight to
 * `chooseTerm`.
 */
const terms = [
  { value: false, title: 'Long Term' },
  { value: true, title: 'Short Term' },
]
const longTermsOnly = 'Discounts and Promotions are not applicable for Short Term Renewal.'

/** Extends a storage contract by some months, or by a few days. */
export default function RenewalStorage() {
  const user = useAppState((state) => state.user.data)
  const {
    id_community_storage,
    id_storage_booking,
    id_unit,
    id_user = user.id_user,
  } = read(Params, useParams())
  const load = useLoad(
    storeRenewDetail,
    { id_storage_booking, id_unit, id_user, id_storage: id_community_storage },
    Renewal,
  )
  // Held above the form because the frame around it needs it too: the offers are shown for the
  // long term only.
  const [isShort, setIsShort] = useState(false)
  const renewal = load.data
  // Stands in only until there is a contract. A later reading that fails leaves `data` in place,
  // so the form stays mounted and keeps what was typed.
  if (!renewal) return <AwaitedOffer title="Storage Booking" load={load} />

  // Without a booked period there is no day to renew from, and the form gives way to the message
  // below.
  const lastDay = renewal.booked_status[0]?.check_out
  return (
    <StorageFrame
      details={renewal}
      offers={!isShort && <Offers offer={renewal.discountDetails} note={longTermsOnly} />}
    >
      {lastDay && renewal.renewal_storage === 1 ? (
        <RenewalForm {...{ load, renewal, id_community_storage, lastDay, isShort }} onTerm={setIsShort} />
      ) : (
        <ErrorText>This contract cannot be renewed at the moment.</ErrorText>
      )}
    </StorageFrame>
  )
}

interface RenewalFormProps {
  /**
   * The contract's own load, passed down so that the form can tell when it is stale and have it
   * read again.
   */
  load: Load<unknown>
  renewal: Renewal
  id_community_storage?: Id
  /** Of the contract that runs now. */
  lastDay: string
  isShort: boolean
  onTerm: (isShort: boolean) => void
}

/**
 * Both terms share one form, and `isShort` decides which period counts, which question is sent to
 * the server and which fields are shown.
 */
function RenewalForm({ load, renewal, id_community_storage, lastDay, isShort, onTerm }: RenewalFormProps) {
  const user = useAppState((state) => state.user.data)
  const unit = unitOf(useHomes().units, renewal.id_unit)
  const { ids } = useKeptSelection()
  // A unit that is not among the resident's homes gives no community, so the one of the kept
  // selection is used.
  const id_community = unit?.id_community ?? ids.id_community
  const checkOut = useStorageCheckout({
    send: storageRenewSubmit,
    subject: renewalOf(renewal.renewal_booked_id),
    onResume: load.reload,
    booked: 'Storage Renewed  successfully',
    unpaid: 'Failed !',
  })
  // `isAsked` and `isTried` are not fields: the first tells that months were entered, the second
  // that the button was pressed.
  const form = useForm({
    months: {},
    isAsked: { value: false },
    isTried: { value: false },
    shortEnd: {},
    purpose: {},
    agreed: { value: false },
  })
  const { months, isAsked, isTried, shortEnd, purpose } = form.values

  const tenancy = useLoad(
    storeOccupantTenancy,
    isOwner(user) || isLodger(user) ? { requestor: user.id_user } : null,
    TenancyEnd,
  )
  // An end that is not known is '', which keeps `isReady` false: nothing can be sent before the
  // tenancy has been read.
  const tenancyEnd = tenancy.data ?? ''

  const today = getTodaysDate()
  // The renewal follows without a gap: a contract that ends on 2031-01-31 is renewed from 1
  // February.
  const start = daysAfter(lastDay, 1)
  const shortDays = shortTermDays(lastDay, today)
  const checkoutDate = contractEnd(start, months)
  // Dates are compared as text, which is right only while both are written with the year first.
  // The rule holds for lodgers alone.
  const outlastsTenancy =
    countOf(months) > 0 && isLodger(user) && tenancyEnd !== '' && tenancyEnd < checkoutDate
  // Months that outlast the tenancy give '' just as missing ones do, which makes `hasPeriod` false
  // and so blocks the booking.
  const end = isShort ? shortEnd : countOf(months) && !outlastsTenancy ? checkoutDate : ''

  const where = { id_community_storage, id_community }
  const whose = { renewal_booked_id: renewal.renewal_booked_id, requestor: user.id_user }
  const byDay = { ...where, startDate: start, selectedDate: shortEnd, ...whose }
  // With null there is no question to ask, so the long term requests no statement until months are
  // entered.
  const byMonths = isAsked ? { ...where, selectedMonths: months, ...whose, checkoutDate } : null
  const { check, statement, due } = useStatement(isShort ? byDay : byMonths, isShort)

  // In the short term the months are no field at all, so `isComplete` does not wait for them and
  // the period rests on `end`.
  const period: FieldTable<typeof form.values> = {
    months: !isShort && {
      ...monthsField(renewalMonths(user, renewal.storage.min_duration, tenancyEnd, today)),
      also: () => ({ isAsked: true }),
    },
  }
  // Kept apart from the period because the amounts are shown between the two, and because
  // `hasPeriod` must not depend on the purpose or the terms.
  const rest: FieldTable<typeof form.values> = {
    purpose: {
      ...purposeField('Purpose Of Use'),
      below: !isShort && <PromotionalEnd offer={renewal.discountDetails} statement={statement} />,
    },
    agreed: termsField,
  }
  const hasPeriod = isComplete(period, form.values) && end !== ''
  const isReady = hasPeriod && isComplete(rest, form.values) && tenancyEnd !== '' && due !== undefined

  const chooseEnd = (day: string) => {
    form.fill({ shortEnd: day })
    // The same day once more is asked about once more.
    check.reload()
  }
  // Empties the months, so that no long term statement outlives the switch, and starts the short
  // term on its first possible day. Choosing the same term again passes through here too and asks
  // anew.
  const chooseTerm = (short: boolean) => {
    onTerm(short)
    form.fill({ months: '', isAsked: false })
    chooseEnd(shortDays.minDate)
  }
  // The fields are touched and the try is noted before the check, so a press that comes too early
  // still brings out the messages.
  const renew = () => {
    form.touchAll()
    form.fill({ isTried: true })
    if (!isReady || !statement) return
    const wish = { user, ...where, statement, start, end, months, purpose, isShort }
    // The result is not needed: a settled order leaves this screen by itself, and any other leaves
    // the form as it was.
    void checkOut(renewalBody(renewal, wish), due, unit)
  }

  return (
    <>
      <FixedText label="Applicant Name" value={user.first_name} />
      {renewal.short_term_applied !== 1 && (
        <RadioGroup
          label="Renewal Term"
          asterisk
          inRow
          options={terms}
          value={isShort}
          onChangeText={chooseTerm}
        />
      )}
      <FormFields form={form} fields={period} />
      {countOf(months) > 12 && (
        <LinkButton onPress={() => go('ServiceRequest')} style={styles.link}>
          Please Click Here to Request Tenancy Contract Extend
        </LinkButton>
      )}
      <Figure label={`Amount ${vatNote(renewal)}`} value={statement?.rent_amount} />
      <FixedDay label="Current Contract End Date" day={lastDay} />
      <DateField
        label="Renewal Contract End Date"
        value={end || start}
        disabled={!isShort}
        {...shortDays}
        onChangeText={chooseEnd}
      />
      {outlastsTenancy && (
        <ErrorText style={underField}>
          {isTried && !isShort
            ? `Tenancy has been expired Please enter month less than ${months}`
            : `Tenancy end date ${tenancyEnd} is expiring before selected month`}
        </ErrorText>
      )}
      <Figure label="Deposit ( Paid )" value={renewal.storage.deposit} />
      {!isShort && <Extra label={`Discount Amount ${vatNote(renewal)}`} value={statement?.discounted_amt} />}
      <Extra label="Renewal Fees" value={renewal.renewal_fee} />
      <Extra label="Late Fee Amount" value={renewal.late_penalty_fee} />
      <Payable
        value={due}
        suffix={isShort ? '(Inclusive of VAT)' : '(Incl. of discount & offers)'}
        note={countOf(months) ? statement?.discount_msg : ''}
      />
      {hasPeriod && due === undefined && <Pending load={check} otherwise={noStatement} />}
      <FormFields form={form} fields={rest} />
      {!tenancyEnd && <Pending load={tenancy} otherwise={noTenancy} />}
      {isStale(load) ? (
        <Loaded load={load}>{() => load.loading && <Loader height={48} />}</Loaded>
      ) : (
        <BookButton title="Pay & Book" isReady={isReady} onPress={renew} />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  link: { marginBottom: 12, color: theme.colors.linkColor, textDecorationLine: 'underline' },
})
