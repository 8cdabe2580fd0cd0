/*
 * Loads one class by the id in the route and lays out its page. The course decides the form: a
 * rental gets RentalForm alone, any other class gets the favourite and share buttons, the facts
 * and PackageForm. Both forms receive the user's units narrowed down to the community named in the
 * route.
 */
import { dateMmYear, dateMonthYear } from '@/core/dates'
import { id, part, read } from '@/core/shapes'
import { useHomes } from '@/flows/place/place'
import { direct } from '@/server/call'
import { classDetailsApi } from '@/server/requests/bookings'
import { useLoad } from '@/ui/hooks/useLoad'
import { useParams } from '@/ui/navigation/useParams'
import { AwaitedOffer, Facts, OfferFrame } from '../offer/OfferFrame'
import { unitsIn } from '../offer/unitField'
import { ClassActions } from './ClassActions'
import { Course, isRental } from './course'
import { PackageForm } from './PackageForm'
import { RentalForm } from './RentalForm'

const Params = part({ id, communityId: id })
const askCourse = direct(classDetailsApi)

/** A class, booked by package, or equipment, rented by the week. */
export default function ClassDetails() {
  const params = read(Params, useParams())
  const units = unitsIn(useHomes().units, params.communityId)
  const load = useLoad(askCourse, { id_programs: params.id }, Course)
  const course = load.data
  // Waiting and failing both leave the course undefined, and AwaitedOffer gets the whole load to
  // tell them apart. This return has to stay below the hooks, which must run on every render.
  if (!course) return <AwaitedOffer title="Class Booking" load={load} />

  // A date that dateMmYear can't put into words is shown as it came, and an empty one is dropped,
  // so a class with one date has no 'To'.
  const { venue, pstart_date, pend_date } = course
  return (
    <OfferFrame
      name={course.program_name}
      pictures={course.images}
      lines={[dateMonthYear(pstart_date), venue]}
      description={course.descriptions}
    >
      {isRental(course) ? (
        <RentalForm course={course} units={units} />
      ) : (
        <>
          <ClassActions course={course} />
          <Facts
            facts={[
              ['Location', venue],
              [
                'When',
                [pstart_date, pend_date]
                  .map((day) => dateMmYear(day) || day)
                  .filter(Boolean)
                  .join(' To\n'),
              ],
              ['Service Provider', course.service_provider],
              ['No of Seats', String(course.no_application ?? '')],
            ]}
          />
          <PackageForm course={course} units={units} />
        </>
      )}
    </OfferFrame>
  )
}
