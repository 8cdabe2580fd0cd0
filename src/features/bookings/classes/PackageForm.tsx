/*
 * Takes a booking of a class from choosing a package to the checkout. The packages and the
 * course's common schedules are picked outside the form, while unit, count and applicants live in
 * it. Typing a count creates that many blank applicants, each shown as a card whose sheet fills it
 * in. A booking goes out only when the fields, each applicant and the package are settled, and a
 * trial takes the same path at a price of 0.
 */
import { useState } from 'react'
import type { UnitRecord } from '@/core/records'
import { amount, read } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { NoData } from '@/ui/cards/NoData'
import { showAlert } from '@/ui/dialogs/showAlert'
import { ErrorText } from '@/ui/forms/ErrorText'
import { FormFields, isComplete, type FieldTable } from '@/ui/forms/FormFields'
import { RadioGroup } from '@/ui/forms/RadioGroup'
import { useForm } from '@/ui/hooks/useForm'
import { BookButton } from '../offer/BookButton'
import { Section } from '../offer/OfferFrame'
import { unitField, unitOf } from '../offer/unitField'
import { useCheckout } from '../offer/useCheckout'
import { countOf, countRules, fitsIn } from '../offer/values'
import { ClassDetailsCard } from './ClassDetailsCard'
import { ClassDetailsFilter } from './ClassDetailsFilter'
import { classTill } from './classTill'
import {
  classBody,
  isWhole,
  nobody,
  packageRows,
  sessionsOf,
  type Applicant,
  type Course,
  type Package,
} from './course'
import { MonthlyPackage } from './MonthlyPackage'

/** Which package, on which schedule, and for whom. */
export function PackageForm({ course, units }: { course: Course; units: readonly UnitRecord[] }) {
  const { id_user } = useAppState(({ user }) => user.data)
  const checkOut = useCheckout(classTill)
  // Compared by identity with row.pack below, so packageRows must hand out the same package
  // objects on each render or the chosen card would lose its mark.
  const [pack, setPack] = useState<Package>()
  // An index into sessions, not an id. 0 is a valid choice, so test it against undefined and not
  // for truth.
  const [chosenSession, setChosenSession] = useState<number>()
  // The index of the applicant whose sheet is open; undefined means that no sheet is shown.
  const [edited, setEdited] = useState<number>()
  // A user with just one unit finds it already chosen.
  const form = useForm({
    unit: { value: units.length === 1 ? String(units[0]!.id_property) : '' },
    count: {},
    applicants: { value: [] as Applicant[] },
  })
  const { applicants } = form.values
  const wasPressed = form.field('applicants').touched
  // A missing number of seats and a 0 both count as one seat.
  const seats = course.no_application || 1
  const packages = packageRows(course)
  // Dates within any package are enough to keep the 'No Schedules' heading away.
  const isDated = packages.some((row) => row.sessions.length > 0)
  const sessions = sessionsOf(course.courseCommonSchedules)

  const fields: FieldTable<typeof form.values> = {
    unit: unitField('Select Unit', units),
    count: {
      kind: 'text',
      label: 'Number of Applicants',
      keyboardType: 'number-pad',
      rules: countRules,
      takes: (typed) => fitsIn(seats, typed),
      // The list is built anew from blanks on a change of the count: going from 2 to 3 applicants
      // clears the two already entered.
      also: (typed) => ({ applicants: Array.from({ length: countOf(typed) }, () => nobody) }),
    },
  }
  // Covers only the unit and the count, since applicants has no entry in the table; book checks
  // those itself.
  const isReady = isComplete(fields, form.values)

  const book = (isTrial: boolean) => {
    // Comes before the checks, so that a press that leads nowhere still marks what is missing.
    form.touchAll()
    const unit = unitOf(units, form.values.unit)
    // every is true for an empty list, so it is isReady, through the rules of the count, that has
    // to stop a booking without applicants.
    if (!isReady || !unit || !applicants.every(isWhole)) return
    if (!pack) return void showAlert({ title: 'Please select sessions details' })
    // A trial never reads the fee, so a package without a price can still be tried. Otherwise
    // undefined means an unreadable price, which differs from a fee of 0.
    const due = isTrial ? 0 : read(amount, pack.fees)
    if (due === undefined)
      return void showAlert({ title: 'This package has no price yet and cannot be booked.' })
    // Without a choice here, classBody falls back on the first schedule of the package.
    const schedule = chosenSession === undefined ? undefined : sessions[chosenSession]
    const body = classBody(course, {
      id_user,
      id_unit: unit.id_property,
      applicants,
      pack,
      schedule,
      isTrial,
    })
    void checkOut({ body, terms: course.tnc, due, unit })
  }

  return (
    <>
      {packages.map((row, i) => (
        <MonthlyPackage key={i} {...row} active={row.pack === pack} addToActive={() => setPack(row.pack)} />
      ))}
      {packages.length === 0 && <NoData message="No Packages" height={220} />}
      {wasPressed && !pack && <ErrorText>please select package</ErrorText>}
      {sessions.length > 0 && (
        <Section title="Schedules">
          <RadioGroup
            name="Schedules"
            options={sessions.map(({ date, start_time, end_time }, value) => ({
              value,
              title: `${date.format('dddd:D MMM, YYYY')}- ${start_time} to ${end_time}`,
            }))}
            value={chosenSession}
            onChangeText={(picked) => setChosenSession(picked === chosenSession ? undefined : picked)}
          />
        </Section>
      )}
      {!isDated && sessions.length === 0 && course.coursePackageSchedules.length > 0 && (
        <Section title="No Schedules" />
      )}
      <Section title="Class Booking">
        <FormFields form={form} fields={fields} />
        {applicants.map((applicant, i) => (
          <ClassDetailsCard
            key={i}
            applicant={applicant}
            index={i}
            touched={wasPressed}
            onPress={() => setEdited(i)}
          />
        ))}
        <BookButton title="Pay & BooK" isReady={isReady} onPress={() => book(false)} />
        {course.trial === 'Y' && (
          <BookButton title="Trial Book" look="outlined" isReady={isReady} onPress={() => book(true)} />
        )}
      </Section>
      {edited !== undefined && (
        <ClassDetailsFilter
          title={`Applicant Detail ${edited + 1}`}
          applicant={applicants[edited] ?? nobody}
          onClose={(entered) => {
            // Replaces just the edited place and keeps the others. The sheet may be left
            // half-filled; isWhole then holds the booking back.
            form.fill({ applicants: applicants.map((applicant, i) => (i === edited ? entered : applicant)) })
            setEdited(undefined)
          }}
        />
      )}
    </>
  )
}
