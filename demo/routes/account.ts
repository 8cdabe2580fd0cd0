/*
 * Answers the calls about a resident's profile, unread messages, tutorial videos and feedback. The
 * handlers read the shared `town` afresh on each call, so changes made there by other routes show
 * up at once. Feedback is the one call here that writes to it, by adding a mail.
 */
import { relations } from '../households.ts'
import { required } from '../route.ts'
import type { Routes } from '../route.ts'
import { residentOf, tenuresOf, unitsOf } from '../town.ts'
import type { Town } from '../town.ts'

/**
 * The position in this list is the id that residents store, counted from 1. Add new entries at the
 * end: one put in the middle would shift the ids after it and change the nationality of existing
 * accounts.
 */
const countries = [
  'Emirati',
  'Bahraini',
  'British',
  'Egyptian',
  'Filipino',
  'French',
  'German',
  'Indian',
  'Jordanian',
  'Kuwaiti',
  'Lebanese',
  'Omani',
  'Pakistani',
  'Qatari',
  'Saudi',
]

/** Omar rents from the owner directly, so nobody keeps his telephone number for him. */
const letPrivately = '1223'

/** The More menu: who is signed in, what waits in the inbox, help and feedback. */
export function account(town: Town): Routes {
  return {
    '/MyProfile/getmyprofiledetails': ({ text }) => {
      // An unknown id becomes a refusal with this message instead of an error further down.
      const user = required(residentOf(town, text('id_user')), 'Please login again')
      // Fields are picked by name so that the password, the one-time password and the open tasks
      // stay out of the reply.
      const { first_name, last_name, email, phone, nationality, occupation, id_role, user_icon } = user
      // Only a tenancy counts here; somebody who merely owns units gets 'N' and null dates.
      const tenancy = tenuresOf(town, user.id_user).find((one) => one.as === 'tenant')
      return {
        user: {
          ...{ first_name, last_name, email, phone, nationality, occupation, id_role, user_icon },
          is_occupant: tenancy ? 'Y' : 'N',
          tenancy_start_date: tenancy?.start ?? null,
          tenancy_end_date: tenancy?.end ?? null,
          confirm_move_in_date: tenancy?.start ?? null,
        },
        property: unitsOf(town, user.id_user).map((unit) =>
          unit.id_property === letPrivately ? { ...unit, manage_pm: 'N' } : unit,
        ),
      }
    },
    'GET /movein/nationality': () =>
      countries.map((country, index) => ({ id_nationality: `${index + 1}`, country, status: 'ACTIVE' })),
    'GET /MyProfile/relations': () => ({ relations }),
    '/MyProfile/storePopupDetails': () => ({}),

    '/Inbox/getemailcounts': ({ text, list }) => ({
      getEmailCounts: {
        inbox: town.messages.filter(
          (message) =>
            message.id_user === text('id_user') &&
            message.read_status === 'FALSE' &&
            list('id_community_arr').includes(message.id_community),
        ).length,
      },
    }),

    'GET /Dashboard/getTutorialVideo': () =>
      [
        { title: 'Paying your bills', name: 'pay' },
        { title: 'Requesting a service', name: 'services' },
      ].map(({ title, name }) => ({
        title,
        thumbnail: `/pictures/tutorial-${name}.jpg`,
        video: `/pictures/tutorial-${name}.mp4`,
      })),
    '/V2/AppFeedback/addAppFeedback': ({ text }) => {
      // `required` refuses undefined only, so an empty text has to be turned into undefined first.
      // The first missing field ends the call before any mail is added.
      for (const field of ['category', 'title', 'description'])
        required(text(field) || undefined, `The ${field} is missing`)
      // Without an attachment this is the empty text, so nothing is appended to the mail.
      const picture = text('attachment') && ' (with a picture)'
      town.mail.push({
        to: 'app-team@example.com',
        text: `${text('title')} (${text('category')}): ${text('description')}${picture}`,
      })
      return {}
    },
  }
}
