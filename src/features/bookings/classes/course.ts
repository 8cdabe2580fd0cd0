/*
 * Reads a programme record into a typed `Course` and builds the request bodies for enrolling in it
 * or renting from it. Schedules hold only a weekday, so `sessionsOf` puts a date on each, and
 * `packageRows` groups those dates by package for display. `classBody` takes its start date from
 * the same function, which keeps the date sent in step with the calculation behind the rows. Pass
 * one `today` to both if they must agree across midnight.
 */
import { roundAmount } from '@/core/amounts'
import { dayjs } from '@/core/dates'
import { sameId } from '@/core/records'
import { amount, id, record, requiredId, rows, text, type Id, type Read } from '@/core/shapes'
import { validation } from '@/core/validation'
import { countOf, Pictures } from '../offer/values'

const Package = record({
  id_programs_package: requiredId,
  package_name: text,
  user_group: id,
  group_name: text,
  age_range: text,
  fees: text,
  no_of_session: text,
})
export type Package = Read<typeof Package>

const Schedule = record({
  id_program_schedule: id,
  id_package: id,
  /** The weekday, from Sunday as 0. */
  day: amount,
  start_time: text,
  end_time: text,
})
type Schedule = Read<typeof Schedule>

export const Course = record({
  id_programs: requiredId,
  program_name: text,
  venue: text,
  service_provider: text,
  pstart_date: text,
  pend_date: text,
  images: Pictures,
  descriptions: text,
  no_application: amount,
  trial: text,
  rental: text,
  fees: amount,
  url: text,
  tnc: text,
  packages: rows(Package),
  coursePackageSchedules: rows(Schedule),
  courseCommonSchedules: rows(Schedule),
})
export type Course = Read<typeof Course>

/**
 * A blank value and 'N' mean no rental; whatever else is stored, such as 'Y', counts as one.
 */
export const isRental = ({ rental }: Course) => rental !== '' && rental !== 'N'

/** A schedule on the day on which it next runs. */
export type Session = Schedule & { date: dayjs.Dayjs }

/**
 * Counts the days forward to a weekday. On a Friday (5), Monday (1) gives (1 - 5 + 7) % 7 = 3
 * days, and Friday itself gives 0, which is today. Adding 7 keeps the sum from going negative,
 * since `%` keeps the sign of its left side.
 */
const coming = (weekday: number, today: dayjs.Dayjs) => today.add((weekday - today.day() + 7) % 7, 'day')

/** Within today and the six days after it. */
export const sessionsOf = (schedules: readonly Schedule[], today = dayjs()): Session[] =>
  schedules.flatMap(({ day, ...schedule }) =>
    day !== undefined && day >= 0 && day <= 6 ? [{ ...schedule, day, date: coming(day, today) }] : [],
  )

/** Each package with its coming sessions, the next one first. */
export function packageRows({ packages, coursePackageSchedules }: Course, today = dayjs()) {
  // Sorting in place is harmless to the course because `sessionsOf` returns a new array. The
  // filter below keeps this order, so it need not sort again per package.
  const sessions = sessionsOf(coursePackageSchedules, today).sort((a, b) => a.date.diff(b.date))
  return packages.map((pack) => ({
    pack,
    sessions: sessions.filter(({ id_package }) => sameId(id_package, pack.id_programs_package)),
  }))
}

export interface Applicant {
  name: string
  age: string
  gender: string
}
export const nobody: Applicant = { name: '', age: '', gender: '' }

export const applicantRules = {
  name: { isRequired: true, minLengthLetter: 3, isName: true },
  age: { isRequired: true, onlyDigit: true, upperLimit: 100 },
  gender: { isRequired: true },
}

export const isWhole = (applicant: Applicant) =>
  (['name', 'age', 'gender'] as const).every(
    (field) => validation(applicant[field], applicantRules[field]).isValid,
  )

interface Booker {
  id_user: Id | null
  id_unit: Id
}

/**
 * Picks three keys by name, so a whole `Enrolment` can be passed without its applicants or package
 * slipping into the body.
 */
const whoBooks = ({ id_programs }: Course, { id_user, id_unit }: Booker) => ({
  id_user,
  id_programs,
  id_unit,
})

interface Enrolment extends Booker {
  applicants: readonly Applicant[]
  pack: Package
  /** One of the common schedules, where one was chosen. */
  schedule?: Schedule
  isTrial: boolean
}

export function classBody(course: Course, enrolment: Enrolment, today = dayjs()) {
  const { applicants, pack, isTrial } = enrolment
  // A chosen common schedule wins; otherwise the package's first schedule in record order is
  // taken, which need not be the soonest.
  const schedule =
    enrolment.schedule ??
    course.coursePackageSchedules.find(({ id_package }) => sameId(id_package, pack.id_programs_package))
  // Without a schedule, or with a day outside 0 to 6, the list is empty and the start falls back
  // to the coming Sunday, or today if it is Sunday.
  const start = sessionsOf(schedule ? [schedule] : [], today)[0]?.date ?? coming(0, today)
  // The three applicant arrays run in parallel: one index is one person, so they must come from
  // the same list in the same order. A trial sends a fee of 0, and an empty start time adds no key
  // at all.
  return {
    ...whoBooks(course, enrolment),
    'applicant_gender[]': applicants.map(({ gender }) => gender),
    'applicant_age[]': applicants.map(({ age }) => age),
    'applicant_name[]': applicants.map(({ name }) => name),
    date: today.format('YYYY/MM/DD'),
    trial_book: isTrial ? course.trial : 'N',
    id_package: pack.id_programs_package,
    id_schedule: schedule?.id_program_schedule ?? 0,
    class_start_date: start.format('YYYY/MM/DD'),
    package_group: pack.user_group,
    fees: isTrial ? 0 : pack.fees,
    no_of_days: pack.no_of_session || 0,
    ...(schedule?.start_time && { class_start_time: schedule.start_time }),
  }
}

/** The fee is for one piece and one week. */
export const rentalTotal = (fee: number | undefined, weeks: string, pieces: string) =>
  fee === undefined ? undefined : roundAmount(fee * countOf(weeks) * countOf(pieces))

/**
 * The rented items travel in the applicants' name field, with 0 for age and gender.
 */
export const rentalBody = (course: Course, booker: Booker, items: readonly string[], weeks: string) => ({
  ...whoBooks(course, booker),
  applicant_age: 0,
  applicant_gender: 0,
  'applicant_name[]': items,
  weeks: countOf(weeks),
})
