/*
 * Keeps class and rental enrolments, favourites and surveys in memory and answers the routes that
 * read or change them. The closures inside classBookings share one array, so an enrolment added or
 * moved by one route shows at once in the others and in the rows given to the desk. Ids from a
 * call pass through classOf or enrolmentOf, whose callers use the result without a check of their
 * own. A booking with a price is handed to openTransaction as a callback, while a free one is
 * stored straight away.
 */
import dayjs from 'dayjs'
import { dayFromNow, now, timeFromNow } from '../dates.ts'
import { classes, favouriteClasses } from '../offerings.ts'
import { Refusal, Reply, required } from '../route.ts'
import type { Call } from '../route.ts'
import type { Town } from '../town.ts'
import { dayOf, nameOf, nextId, numberOf, ownUnit, remark } from './bookingRows.ts'
import type { Desk } from './bookingRows.ts'
import { openTransaction } from './gateway.ts'

/**
 * The booking date is set four days before the start, so a start of -14 gives a creation at 19:00
 * on day -18. Each call makes a fresh comments array, so remarks on one enrolment don't appear on
 * another.
 */
const enrolment = (
  id: string,
  id_programs: string,
  id_package: string,
  id_schedule: string,
  days: number,
) => ({
  id_class_req: id,
  id_programs,
  id_package,
  id_schedule,
  id_user: '1001',
  id_unit: '1213',
  start: dayFromNow(days),
  seats: 1,
  paid: 0,
  attended: 0,
  status: 'Approved',
  created_at: timeFromNow(days - 4, '19:00'),
  comments: [] as ReturnType<typeof remark>[],
})
type Enrolment = ReturnType<typeof enrolment>

/**
 * Counts days to the next such weekday, from 1 to 7 and never 0. Adding 6 keeps the left side of %
 * from going negative. On a Wednesday (3), '4' gives 7 % 7 + 1 = 1, '0' gives 3 + 1 = 4, and '3'
 * itself gives 6 + 1 = 7, a full week ahead.
 */
const nextDay = (weekday: string) => dayFromNow(((Number(weekday) - dayjs().day() + 6) % 7) + 1)

/** Classes and rented equipment. A paid enrolment stands once it is paid. */
export function classBookings(town: Town): Desk {
  const all: Enrolment[] = [
    { ...enrolment('8201', '501', '5011', '50101', -90), paid: 300, attended: 8, status: 'Closed' },
    { ...enrolment('8202', '501', '5011', '50101', -14), paid: 300, attended: 2 },
    { ...enrolment('8203', '502', '5021', '50201', 2), paid: 420 },
  ]
  const favourites = favouriteClasses(town)
  // Holds the last survey sent for an enrolment, by id_class_req.
  const surveys = new Map<string, unknown>()

  const classOf = (id: string) =>
    required(
      classes.find((one) => one.id_programs === id),
      'This class does not exist',
    )
  const enrolmentOf = (id: string) =>
    required(
      all.find((one) => one.id_class_req === id),
      'This booking does not exist',
    )
  // Can be undefined, and each caller deals with that: book and getQrCode refuse, while
  // coursedetails falls back to 'Rental' and the fees of the class itself.
  const packageOf = ({ id_programs, id_package }: Pick<Enrolment, 'id_programs' | 'id_package'>) =>
    classOf(id_programs).packages.find((one) => one.id_programs_package === id_package)
  // A schedule whose id_package is '0' belongs to every package of the class, so it is offered
  // beside those of the booked package.
  const schedulesOf = (one: Enrolment) =>
    classOf(one.id_programs).schedules.filter(
      ({ id_package }) => id_package === one.id_package || id_package === '0',
    )
  // The key is user, slash, class. The class list in communityOfferings.ts builds the same key to
  // mark favourites, so both must change together.
  const favourite = ({ text }: Call) => `${text('id_user')}/${text('id_program')}`

  function book({ text, list }: Call) {
    const { id_programs, id_community, ...course } = classOf(text('id_programs'))
    const [id_user, id_package, seats] = [
      text('id_user'),
      text('id_package'),
      list('applicant_name[]').length,
    ]
    const unit = ownUnit(town, id_user, text('id_unit'), id_community)
    // Checked before the fee and the transaction, so a booking with no applicants or too many
    // leaves nothing behind. It answers with a 'fail' reply instead of throwing.
    if (seats < 1 || seats > Number(course.no_application))
      return { status: 'fail', msg: `One booking holds 1 to ${course.no_application}` }
    // A trial needs both the caller's wish and a class that offers one.
    const isTrial = text('trial_book') === 'Y' && course.trial === 'Y'
    const isRental = course.rental === 'Y'
    // A rental priced at 50 for 3 weeks and 2 seats comes to 300. A class takes the fees of its
    // package, which has to exist even for a trial, because the fee is worked out before the trial
    // sets it to 0.
    const fee = isRental
      ? Number(course.fees) * Number(text('weeks')) * seats
      : Number(required(packageOf({ id_programs, id_package }), 'Please choose a package').fees)
    const paid = isTrial ? 0 : fee
    const start = isRental ? dayFromNow(0) : dayOf(text('class_start_date'))

    // The id is picked when this runs, not when the booking is asked for, so it takes account of
    // enrolments stored in between. The 0 days are only a filler: start and created_at are
    // overwritten by the second spread, which must stay last.
    const keep = () =>
      void all.push({
        ...enrolment(
          nextId(all.map((one) => one.id_class_req)),
          id_programs,
          id_package,
          text('id_schedule'),
          0,
        ),
        ...{ id_user, id_unit: unit.id_property, start, seats, paid, created_at: now() },
      })
    // With nothing to pay, keep runs now and its void result leaves payment_trans_id undefined.
    const payment_trans_id = paid ? openTransaction(town, paid, keep) : keep()
    return { status: 'success', msg: `${course.program_name} is booked for you.`, data: { payment_trans_id } }
  }

  return {
    rows: () =>
      all.map((one) => ({
        request_id: one.id_class_req,
        id_user: one.id_user,
        id_unit: one.id_unit,
        id_service_category: '21',
        service_category: 'Class Booking',
        assets_name: classOf(one.id_programs).program_name,
        serv_status: one.status,
        check_in: one.start,
        created_at: one.created_at,
      })),
    routes: {
      'GET /clbk/classdetails': ({ text, origin }) => {
        const { schedules, url, ...course } = classOf(text('id_programs'))
        return {
          ...course,
          url: origin + url,
          coursePackageSchedules: schedules.filter((one) => one.id_package !== '0'),
          courseCommonSchedules: schedules.filter((one) => one.id_package === '0'),
        }
      },
      '/clbk/bkclass': book,
      '/clbk/getClassFavorite': (call) => (favourites.has(favourite(call)) ? { status: '1' } : null),
      '/clbk/addClassFavorite': (call) => {
        // '1' adds and any other status removes. Repeating either is harmless, and the message is
        // read from the set afterwards.
        favourites[call.text('status') === '1' ? 'add' : 'delete'](favourite(call))
        const msg = favourites.has(favourite(call))
          ? 'Added to your favourites'
          : 'Removed from your favourites'
        return { status: 'success', msg }
      },
      '/clbk/getBookedClasses': ({ text }) =>
        all
          .filter((one) => one.id_user === text('id_user') && one.id_unit === text('id_unit'))
          .map(({ id_programs, start }) => ({ id_programs, start_date: start })),

      '/ServiceRequest/coursedetails': ({ text }) => {
        const one = enrolmentOf(text('id_class_req'))
        const { program_image, program_name, rental, venue, descriptions, tnc, fees } = classOf(
          one.id_programs,
        )
        // Stays undefined when the stored id_schedule is not among the schedules for the package,
        // and the two times below are then undefined too.
        const schedule = schedulesOf(one).find(
          ({ id_program_schedule }) => id_program_schedule === one.id_schedule,
        )
        return {
          ...{ program_image, program_name, rental, venue, descriptions, tnc },
          id_class_req: one.id_class_req,
          id_user: one.id_user,
          service_req_num: numberOf(one.id_class_req),
          id_service_category: '21',
          program_status: one.status,
          pstart_date: one.start,
          cstart_time: schedule?.start_time,
          cend_time: schedule?.end_time,
          package_name: packageOf(one)?.package_name ?? 'Rental',
          pay_able_amount: one.paid.toFixed(2),
          no_application: one.seats,
          cfees: packageOf(one)?.fees ?? fees,
          user_name: nameOf(town, one.id_user),
        }
      },
      '/ServiceRequest/getcoursecomments': ({ text }) => enrolmentOf(text('id_class_req')).comments,
      '/ServiceRequest/addcoursecomment': ({ text }) => {
        enrolmentOf(text('id_class_req')).comments.push(remark(town, text('id_user'), text('comments')))
        return {}
      },
      'GET /clbk/getQrCode': ({ text }) => {
        // In this call id_programs carries the id of an enrolment, not of a class.
        const one = enrolmentOf(text('id_programs'))
        const length = Number(required(packageOf(one), 'Rentals have no code').no_of_session)
        const sessions = Array.from({ length }, () => ({ qr_code: '/pictures/visitor-code.svg' }))
        // Spreading the array into an object turns its indexes into keys: 8 sessions give '0' to
        // '7', next to attendSession.
        return { qrDetails: { ...sessions, attendSession: one.attended } }
      },

      'GET /clbk/rescheduleDetails': ({ text }) => {
        const one = enrolmentOf(text('id_enroll'))
        const schedules = schedulesOf(one)
        if (one.attended || !schedules.length)
          return new Reply({
            status: 0,
            message: one.attended
              ? 'A class that has begun cannot be moved.'
              : 'There is no other time for this booking.',
          })
        // Maps each weekday to its next date. Two schedules on the same day share one entry.
        const current_week_days = Object.fromEntries(schedules.map(({ day }) => [day, nextDay(day)]))
        return new Reply({ status: 1, data: { schedules, current_week_days } })
      },
      '/clbk/rescheduleClass': ({ text }) => {
        const one = enrolmentOf(text('id_enroll'))
        // Only a schedule that fits the booked package is accepted, or one common to all packages.
        if (!schedulesOf(one).some(({ id_program_schedule }) => id_program_schedule === text('id_schedule')))
          throw new Refusal('The class has no such schedule')
        Object.assign(one, { id_schedule: text('id_schedule'), start: dayOf(text('class_start_date')) })
        return new Reply({ status: 'success', msg: 'Your class has been moved.' })
      },

      '/clbk/submitSurvey': ({ text, body }) => {
        // Looking up the enrolment first refuses an unknown id. A second survey replaces the
        // first.
        surveys.set(enrolmentOf(text('id_service_request')).id_class_req, body)
        return {}
      },
      'GET /clbk/showUserSurvey': ({ text }) =>
        required(surveys.get(text('id_service_request')), 'No feedback yet'),
    },
  }
}
