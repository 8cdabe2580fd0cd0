/*
 * Registers a visitor for a unit, with the days and hours of the stay and an ID proof where one is
 * asked for. Two side requests run next to the form: the place may start a check of whether the
 * user lives there, and the mobile number a search for an earlier visitor. Their answers reach the
 * form through effects, and the form is not ready while the first is still running. The community
 * decides how strict the dates, the proof and the notes are, so a change of place also has to
 * re-examine the last day.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getTodaysDate } from '@/core/dates'
import { sameId, type UserRecord } from '@/core/records'
import { amount, id, mapped, record, text, type Read } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { link } from '@/flows/details/values'
import { useHomes, withKnownPrecinct, type Place } from '@/flows/place/place'
import { PlacePickers } from '@/flows/place/PlacePickers'
import { RequestForm } from '@/flows/request/RequestForm'
import { myServiceRequestAction } from '@/server/actions/services'
import { direct } from '@/server/call'
import { checkOccupancyApi, getVisitorDetails } from '@/server/requests/services'
import { showAlert } from '@/ui/dialogs/showAlert'
import { mobileRow, mustGive, optionsOf } from '@/ui/forms/commonRows'
import { FieldLabel } from '@/ui/forms/FieldLabel'
import { noFile } from '@/ui/forms/FormFields'
import { isPhoneNumber } from '@/ui/forms/phoneNumber'
import { useForm, type FormValues } from '@/ui/hooks/useForm'
import { useLoad } from '@/ui/hooks/useLoad'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { Loader } from '@/ui/Loader'
import { Note } from '@/ui/Note'
import { dataUrl } from '@/ui/uploads/UploadItem'
import { aName, clock, emailKeys, isRequired, numbersOf, someWords } from './fields'

/**
 * A name made of blanks only becomes empty, and an empty value is not copied over what the user
 * has typed.
 */
const trimmed = mapped(text, (words) => words.trim())
const Visitor = record({
  id_visitors: id,
  visitor_name: trimmed,
  visitor_email: trimmed,
  file_attachment: text,
})
type Visitor = Read<typeof Visitor>

/**
 * `frequent` starts at 'Y', which the `frequency` options below show as "No".
 */
const blank = {
  place: { value: {} as Place },
  mobile: {},
  name: {},
  email: {},
  type: { value: 'Guest' },
  proof: noFile,
  firstDay: {},
  arrival: {},
  lastDay: {},
  departure: {},
  frequent: { value: 'Y' },
  notes: {},
}

/**
 * Needs a chosen unit, which the check on the `place` row asks for. A known visitor's id is added
 * only when it is a number above 0; with nobody known, the comparison with NaN fails and the key
 * is left out. A picked file is sent only if the server holds no attachment for this visitor.
 */
export const guestBody = (
  visit: FormValues<typeof blank>,
  known: Visitor | undefined,
  { id_user }: UserRecord,
) => ({
  id_user,
  ...numbersOf(visit.place.unit!),
  req_type: 'visitor_registration',
  visitors_type: visit.type,
  visitor_name: visit.name,
  visitor_mobile_no: visit.mobile,
  visitor_expected_date: visit.firstDay,
  visitor_expected_last_date: visit.lastDay,
  visitor_expected_time: visit.arrival,
  visitor_expected_checkout_time: visit.departure,
  frequent_visitor: visit.frequent,
  comment: visit.notes,
  visitor_email: visit.email,
  ...(Number(known?.id_visitors) > 0 && { id_visitor: known?.id_visitors }),
  ...(visit.proof && !known?.file_attachment && { attachment: dataUrl(visit.proof) }),
})

/** Two communities take guests for a day only, with an ID, and only from those who live there. */
const isGuarded = ({ community }: Place) => [7, 12].some((id) => sameId(id, community?.id_community))

/** The day of leaving, if it still goes with the day of coming. */
export const lastDayFor = (place: Place, firstDay: string, lastDay: string) =>
  (isGuarded(place) ? lastDay === firstDay : lastDay >= firstDay) ? lastDay : ''

/**
 * One entry for each full hour: index 0 gives 60 minutes and index 23 gives 1440, so the list runs
 * from one o'clock to the end of the day.
 */
const hours = optionsOf(Array.from({ length: 24 }, (_, hour) => clock((hour + 1) * 60)))
const types = optionsOf(['Guest', 'Visitor', 'Courier', 'Cabs', 'Delivery', 'Others'])
/** The server has these two the other way round. */
const frequency = [
  { title: 'Yes', value: 'N' },
  { title: 'No', value: 'Y' },
]

// What the server knows of somebody else is kept out of the store.
const findVisitor = direct(getVisitorDetails)
const checkOccupancy = direct(checkOccupancyApi)

/** Who has come with this number before. It is asked for by `lookUp`, and forgotten with the number. */
function useVisitor(mobile: string, onFound: (visitor: Visitor) => void) {
  // Holds the number that was asked for, not a yes or no. Editing one digit makes it differ from
  // `mobile`, which ends the lookup, and typing the old number again makes the two match once
  // more.
  const [asked, setAsked] = useState<string>()
  const { data, lost, reload } = useLoad(
    findVisitor,
    asked === mobile ? { requestor_num: mobile } : null,
    Visitor,
  )
  // `onFound` is a new function on every render. Wrapped like this, the effect calls the latest
  // one without depending on it; as a dependency it would run the effect on every render and
  // overwrite the user's corrections.
  const found = useEffectEvent(onFound)
  useEffect(() => {
    if (data) found(data)
  }, [data])
  // Runs when the name field gets the focus, usually just after the number was typed. A lookup
  // that failed is repeated; otherwise only a complete phone number is asked for, so half-typed
  // ones never go out.
  const lookUp = () => {
    if (lost) reload()
    else if (isPhoneNumber(mobile)) setAsked(mobile)
  }
  return { visitor: data, lookUp }
}

/** Asks whether the user lives in the unit, where that matters, and tells whether it is still asking. */
function useOccupancy(place: Place, { id_user: requestor }: UserRecord, onAbsent: () => void) {
  // In other communities, or with no unit chosen, the input is null and the place is accepted
  // without this check.
  const body =
    place.unit && isGuarded(place) ? { srv_id_unit: String(place.unit.id_property), requestor } : null
  const { data, loading } = useLoad(checkOccupancy, body, amount)
  const absent = useEffectEvent(onAbsent)
  // Only an answer of exactly 0 counts as absent. While nothing has arrived the value is
  // undefined, which must not be taken for a no.
  useEffect(() => {
    if (data === 0) absent()
  }, [data])
  return loading
}

/** Announces a visitor at the gate. */
export default function GuestRegistration() {
  const user = useAppState((state) => state.user.data)
  const homes = useHomes()
  const { units } = useKeptSelection()
  const form = useForm(blank)
  const { place, mobile, name, email, firstDay, lastDay, notes } = form.values
  const guarded = isGuarded(place)
  // In this community a visitor without an e-mail address has to be explained in the notes;
  // entering an address lifts that demand.
  const needsNotes = sameId(place.community?.id_community, 34) && !email
  // Today stands in until a first day is chosen. In a guarded community this is also the latest
  // last day, which leaves a single day to pick.
  const earliestEnd = firstDay || getTodaysDate()

  // Copies only what the server really has, so a visitor stored without an e-mail address leaves
  // the typed one alone.
  const { visitor, lookUp } = useVisitor(mobile, ({ visitor_name, visitor_email }) =>
    form.change({
      ...(visitor_name && { name: visitor_name }),
      ...(visitor_email && { email: visitor_email }),
    }),
  )
  // Drops the unit but keeps the rest of the place, so the user only has to pick another unit.
  // Until then the `place` check refuses to send.
  const isChecking = useOccupancy(place, user, () => {
    form.fill({ place: { ...place, unit: undefined } })
    void showAlert({
      message:
        "Hi there!, It looks like you're not residing in this unit. Please select the unit you currently reside in to continue.",
    })
  })

  const choose = (picked: Place) => {
    // The comparison below is by identity: getting `picked` itself back means nothing was filled
    // in, and the e-mail stays. A fresh copy with equal contents would clear it.
    const next = withKnownPrecinct(picked, place, homes, units)
    form.fill({
      place: next,
      lastDay: lastDayFor(next, firstDay, lastDay),
      ...(next !== picked && { email: '' }),
    })
  }

  return (
    <RequestForm
      title=" Guest Registration"
      head={
        <Note bold>
          Note: In case of Registered Visitor, Input the Mobile number, the visitor details will be auto
          populated
        </Note>
      }
      form={form}
      fields={{
        place: {
          check: ({ unit }) => !unit && 'Please Select Unit',
          show: ({ touched }) => (
            <PlacePickers value={place} onChange={choose} touched={touched} unitLabel="Unit Number" />
          ),
        },
        mobile: {
          ...mobileRow('Visitor Mobile Number'),
          // Clears name and e-mail only where they still equal what the lookup supplied. If the
          // user corrected the name but not the address, a new number wipes the address and keeps
          // the name.
          also: () => ({
            ...(name === visitor?.visitor_name && { name: '' }),
            ...(email === visitor?.visitor_email && { email: '' }),
          }),
        },
        name: { kind: 'text', label: 'Visitor Name', rules: aName, onFocus: lookUp },
        email: { kind: 'text', label: 'Visitor Email', ...emailKeys, rules: email ? { isEmail: true } : {} },
        type: { kind: 'choice', label: 'Visitor Type', options: types },
        proof: visitor?.file_attachment
          ? {
              // An attachment already on the server takes the place of the upload, so this row has
              // no rules and the demand for a file falls away even in a guarded community.
              show: () => (
                <View style={styles.proof}>
                  <FieldLabel asterisk={guarded}>Visitor ID Proof</FieldLabel>
                  {link(visitor.file_attachment, 'View attachment')}
                </View>
              ),
            }
          : {
              kind: 'file',
              label: 'Visitor ID Proof',
              buttonTitle: 'UPLOAD FILE',
              rules: guarded ? isRequired : {},
            },
        firstDay: {
          kind: 'date',
          label: 'Check In Date',
          ...mustGive,
          minDate: getTodaysDate(),
          // If the first day moves from the 10th to the 14th, a last day on the 12th is emptied.
          // One on the 16th stays, except in a guarded community, where only the 14th itself
          // would.
          also: (day) => ({ lastDay: lastDayFor(place, day, lastDay) }),
        },
        arrival: { kind: 'choice', label: 'Check In Time', options: hours, ...mustGive },
        lastDay: {
          kind: 'date',
          label: 'Check Out Date',
          ...mustGive,
          minDate: earliestEnd,
          maxDate: guarded ? earliestEnd : undefined,
        },
        departure: { kind: 'choice', label: 'Check Out Time', options: hours, ...mustGive },
        frequent: { kind: 'radio', label: 'Frequent Visitor', inRow: true, options: frequency },
        notes: {
          kind: 'text',
          label: 'Additional Notes',
          asterisk: false,
          rules: notes || needsNotes ? someWords : {},
        },
      }}
      isReady={!isChecking}
      sendsFrom="notes"
      send={myServiceRequestAction}
      body={(visit) => guestBody(visit, visitor, user)}
      accepted=""
    >
      {isChecking && <Loader height={66} />}
    </RequestForm>
  )
}

const styles = StyleSheet.create({
  proof: { gap: 8, marginTop: 8, marginBottom: 20, alignItems: 'flex-start' },
})
