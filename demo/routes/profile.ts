/*
 * Serves a resident's profile, notification preferences and request to delete the account, and
 * merges in the household and inbox routes. Profile changes are written straight to the user in
 * the town, while preferences and deletion requests sit in a map and a set made anew by each call
 * of `profile`. Handlers that concern a user first look that user up and refuse with a login
 * message when there is none.
 */
import { Refusal, required } from '../route.ts'
import type { Call, Routes } from '../route.ts'
import { residentOf, unitsOf } from '../town.ts'
import type { Town } from '../town.ts'
import { demand, household, keepPhoto, saved } from './household.ts'
import { inbox } from './inbox.ts'

/** A "Y" mutes a channel. */
const usualPreferences = [
  ['Service Requests', 'SRV', 'N'],
  ['Bills and Payments', 'FIN', 'N'],
  ['Community News', 'WALL', 'Y'],
  ['Bookings', 'BKG', 'Y'],
].map(([name, code, status_sms], index) => ({
  ...{ id: `${index + 1}`, name, code },
  ...{ status_sms, status_mail: 'N', status_app: 'N' },
}))

type Preference = (typeof usualPreferences)[number]

/** The resident's own page, and the inbox. */
export function profile(town: Town): Routes {
  // Holds only residents who have saved a change. The others read the shared defaults, so nothing
  // may write into those rows.
  const preferences = new Map<string, Preference[]>()
  const preferencesOf = (id_user: string) => preferences.get(id_user) ?? usualPreferences
  const leaving = new Set<string>()
  const known = ({ text }: Call) => required(residentOf(town, text('id_user')), 'Please login again')

  return {
    ...household(town),
    ...inbox(town),

    '/MyProfile/updateuserprofile': (call) => {
      const { text } = call
      const user = known(call)
      demand(call, 'first_name')
      for (const field of ['first_name', 'last_name', 'occupation', 'phone'] as const)
        user[field] = text(field)
      // An empty nationality or photo keeps the old value, whereas the loop above stores whatever
      // the call holds.
      user.nationality = text('nationality') || user.nationality
      user.user_icon = keepPhoto(town, text('member_img')) || user.user_icon
      return saved('Profile updated successfully')
    },
    '/MyProfile/getuserProfileDetails': (call) => {
      const { id_user, first_name, email, phone } = known(call)
      const { unit_name, precinct_name, id_community } = required(
        unitsOf(town, id_user).find((unit) => unit.id_property === call.text('id_unit')),
        'This unit is not yours',
      )
      // The field `community_name` carries the reference number of the community.
      const community_name = town.communities.find(
        (one) => one.id_community === id_community,
      )?.reference_number
      return { user: { first_name, email, phone, community_name, precinct_name, unit_name } }
    },

    '/MyProfile/getmasterPreference': (call) => preferencesOf(known(call).id_user),
    '/MyProfile/updateUserPreference': ({ body, text }) => {
      // This call names the user in `user_id`, so `known` does not fit.
      const { id_user } = required(residentOf(town, text('user_id')), 'Please login again')
      const changes = body.data as Preference[]
      // Order and number of the rows stay as they are. A change replaces the whole row with the
      // same id, and one with an unknown id is dropped.
      preferences.set(
        id_user,
        preferencesOf(id_user).map((kind) => changes.find(({ id }) => id === kind.id) ?? kind),
      )
      return saved('Preference updated')
    },

    'GET /MyProfile/getUserDeactivateConfirmation': () => 'true',
    '/MyProfile/updateUserDeactivationDetails': (call) => {
      const { id_user, email } = known(call)
      demand(call, 'remarks', 'reason')
      // Stops a repeated request before a second mail is written.
      if (leaving.has(id_user)) throw new Refusal('Your request is being verified already', {})
      leaving.add(id_user)
      town.mail.push({
        to: 'management@example.com',
        text: `${email} asks to delete the account. ${call.text('remarks')}: ${call.text('reason')}`,
      })
      return {}
    },
  }
}
