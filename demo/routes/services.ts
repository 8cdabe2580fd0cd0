/*
 * Builds the handlers behind the residents' service requests: what can be asked for, the list and
 * details of requests, comments on them and the satisfaction survey. The handlers share the given
 * town and one set of surveyed ids, so a comment or survey sent through one route shows in the
 * answers of the others. Where a request id comes in, one common lookup resolves it first. A
 * handler then answers with plain data, with a Reply where it sets its own status and message, or
 * by throwing a Refusal.
 */
import { daysUntil, now } from '../dates.ts'
import { Refusal, Reply, required } from '../route.ts'
import type { Routes } from '../route.ts'
import type { Case, Comment, Town } from '../town.ts'
import { keepFiles } from '../uploads.ts'

const pageSize = 10

export const petsPerUnit = 2
export const tooManyPets = `Only ${petsPerUnit} pets can be registered for a unit`
/**
 * Open, in progress, closed and approved registrations count alike; a rejected one, 67, gives its
 * place back.
 */
export const petsOf = (town: Town, id_unit: string) =>
  town.requests.filter(
    (one) => one.id_service_category === '7' && one.id_property === id_unit && one.status !== 67,
  )

/** The services of the catalogue, and which roles can ask for them: 3 owners, 4 tenants. */
export const catalogue: [id: string, name: string, roles: string][] = [
  ['1', 'Move In', '34'],
  ['2', 'Move Out', '34'],
  ['6', 'Access Card', '34'],
  ['10', 'Guest Registration', '34'],
  ['32', 'Delivery and Disposal', '34'],
  ['16', 'Domestic Help Registration', '34'],
  ['7', 'Pet Registration', '34'],
  ['23', 'Email or Mobile Update', '34'],
  ['27', 'Rent Renewal', '34'],
  ['33', 'Tenancy Extension', '4'],
  ['28', 'Security Deposit Refund', '4'],
  ['38', 'Move In for Tenant', '34'],
  ['41', 'Owner Cheques', '3'],
  ['4', 'NOC for Unit Alteration', '34'],
  ['37', 'NOC for Unit Sale', '3'],
  ['39', 'NOC for Utilities', '34'],
  ['8', 'NOC for Traffic Police', '34'],
  ['40', 'Tawtheeq NOC', '34'],
  ['35', 'Tawtheeq Contract', '34'],
  ['43', 'Add Unit', '34'],
]
/**
 * Offered even when no unit is sent; the other services need an id_unit.
 */
const forNewcomers = ['43']
/** An occupant is offered what a tenant is. */
const servedAs = (role: string) => (role === '18' ? '4' : role)

/**
 * Typed as a Record over the statuses, so a status added to Case fails to compile until it has a
 * word here.
 */
export const statusWords: Record<Case['status'], string> = {
  57: 'Open',
  60: 'In Progress',
  61: 'Closed',
  66: 'Approved',
  67: 'Reject',
}

/**
 * The ids run on from 11 by position, here 11, 12 and 13, so moving a question gives it another
 * id.
 */
const questions = [
  'How satisfied are you with the time it took?',
  'How satisfied are you with the result?',
  'How helpful was our team?',
].map((survey_question, index) => ({ id_survey_question: `${11 + index}`, survey_question }))

/** The catalogue, the residents' requests, and what is said about them. */
export function services(town: Town): Routes {
  const { comments } = town
  /** Whoever had a request closed long ago is not asked about it any more. */
  const surveyed = new Set(
    town.requests.filter((one) => daysUntil(one.created_at) < -30).map((one) => one.request_id),
  )

  // Searches requests before issues, so details, comments and surveys work for both kinds, and a
  // request wins should an id occur in both.
  const found = (id: string) =>
    required(
      [...town.requests, ...town.issues].find((one) => one.request_id === id),
      'This request does not exist',
    )
  // Undefined for a unit the town does not list, hence the optional chaining where the result is
  // used.
  const unitOf = ({ id_property }: Case) => town.units.find((unit) => unit.id_property === id_property)
  /** No filter of the app offers a unit that is not the resident's yet. */
  const isAboutNewHome = ({ id_user, id_property, id_service_category }: Case) =>
    ['38', '43'].includes(id_service_category) &&
    !town.tenures.some((one) => one.id_user === id_user && one.id_property === id_property)
  /** The newest day first, and within a day the highest number. */
  const rank = ({ created_at, request_id }: Case) => created_at.slice(0, 10) + request_id

  // One row of the list. community_name carries the community's reference_number, and is undefined
  // if the unit or its community is not found.
  const shown = (one: Case) => ({
    request_id: one.request_id,
    request_number: one.request_number,
    id_service_category: one.id_service_category,
    service_category: one.service_category,
    community_name: town.communities.find((place) => place.id_community === unitOf(one)?.id_community)
      ?.reference_number,
    created_at: one.created_at,
    serv_status: statusWords[one.status],
    checkSurveyed: surveyed.has(one.request_id),
  })

  return {
    '/V2/ServiceRequest/getallservicecategory': ({ text }) =>
      catalogue
        .filter(
          ([id, , roles]) =>
            roles.includes(servedAs(text('id_role'))) && (text('id_unit') || forNewcomers.includes(id)),
        )
        .map(([id_service, service_name]) => ({ id_service, service_name })),

    '/V2/ServiceRequest/myservicereqlist': ({ text, list }) => {
      // Pages count from 1: page 1 starts at 0, page 2 at 10. A page past the end gives an empty
      // list.
      const first = (Number(text('page')) - 1) * pageSize
      // The resident must be the request's user or one of its parties. Beyond that it must concern
      // a new home, or be of category 43 with no precincts sent, or lie in a chosen precinct and,
      // if units were chosen too, in one of those. Without precincts the last ground cannot hold.
      // Since filter makes a new array, sort leaves the order of town.requests alone.
      return town.requests
        .filter(
          (one) =>
            [one.id_user, ...(one.parties ?? [])].includes(text('id_user')) &&
            (isAboutNewHome(one) ||
              (one.id_service_category === '43' && !list('precinct_ids_arr').length) ||
              (list('precinct_ids_arr').includes(unitOf(one)?.id_precinct ?? '') &&
                (!list('id_property').length || list('id_property').includes(one.id_property)))),
        )
        .sort((a, b) => rank(b).localeCompare(rank(a)))
        .slice(first, first + pageSize)
        .map(shown)
    },

    '/serviceRequest/PetcountforUnitcheck': ({ text }) => {
      const pets = petsOf(town, text('id_unit'))
      // Reaching the limit already means full: one pet passes with count 1, two fail with count 2.
      const isFull = pets.length >= petsPerUnit
      return new Reply({
        status: isFull ? 'fail' : 'success',
        message: isFull ? tooManyPets : 'Success',
        data: { count: pets.length },
      })
    },

    '/ServiceRequest/srvdetails': ({ text }) => {
      const one = found(text('id_service_request'))
      return {
        servicesDetails: {
          id_service_req: one.request_id,
          service_req_num: one.request_number,
          id_service_category: one.id_service_category,
          service_category: one.service_category,
          serv_status: statusWords[one.status],
          status: `${one.status}`,
          created_at: one.created_at,
          id_user: one.id_user,
          id_unit: one.id_property,
          assigned_to: '9001',
        },
        servicesResponse: comments.get(one.request_id) ?? [],
      }
    },
    '/ServiceRequest/updatesrvdetails': ({ text }) => {
      const one = found(text('id_service_request'))
      // Closed is the one status that ends the conversation; a rejected request, 67, still takes
      // comments.
      if (one.status === 61) throw new Refusal('This request is closed')
      const earlier = comments.get(one.request_id) ?? []
      // The key numbers the comment within its request: with two earlier comments on request 500
      // it is 500-3.
      const { attachment, attachment_name } = keepFiles(town, `${one.request_id}-${earlier.length + 1}`, {
        attachment: text('file_attachment'),
      })
      // The name is looked up from the request's id_user. An empty message is turned into
      // undefined so that required treats it as missing.
      const comment: Comment = {
        first_name: town.residents.find((each) => each.id_user === one.id_user)?.first_name ?? '',
        message: required(text('comment') || undefined, 'Please write a comment'),
        attachment,
        attachment_name,
        created: now(),
        id_user_type: '1',
      }
      // Stores a new array, which also creates the entry for a first comment. srvdetails reads the
      // same map.
      comments.set(one.request_id, [...earlier, comment])
      return comment
    },

    '/GeneralMethods/getfeedbackquestion': ({ text }) => {
      // Called for its check alone: an unknown id stops here, before the questions go out.
      found(text('id_service_request'))
      return { SurveyQuestion: questions }
    },
    '/GeneralMethods/serviceRequestsurvey': ({ text, body }) => {
      const one = found(text('id_service_request'))
      // A missing question object counts as no answers. The number of keys decides: two are
      // refused, three pass.
      const answers = Object.keys((body.question as object | undefined) ?? {})
      if (answers.length < questions.length) throw new Refusal('Please answer every question')
      // Held in memory while these routes live; the list reports checkSurveyed as true from now
      // on.
      surveyed.add(one.request_id)
      return {}
    },
  }
}
