/*
 * Answers the dashboard's routes from the town's records: request and feedback counts, the saved
 * order of the dashboard, offers, posts, documents and announcements. The order is stored on the
 * resident, while answers to announcements stay in a map that belongs to one dashboard call.
 * getPopupNotification reads what storePopupInfo wrote there, so both must build the same key of
 * user and announcement.
 */
import { dayFromNow, now } from '../dates.ts'
import { Reply, required } from '../route.ts'
import type { Call, Routes } from '../route.ts'
import { residentOf } from '../town.ts'
import type { Case, Town } from '../town.ts'

/** What the dashboard shows besides money: counts, offers, the wall, documents, announcements and giving. */
export function dashboard(town: Town): Routes {
  /** By resident and announcement: 1 "remind me later", 2 read or dismissed. */
  const answers = new Map<string, { response: string; at: string }>()

  /** How many of the resident's cases in the chosen buildings are new, in progress and closed. */
  function count(cases: Case[], { text, list }: Call) {
    // Cases carry a property and not a building, so the chosen buildings are first turned into the
    // set of their units.
    const chosen = new Set(
      town.units
        .filter((unit) => list('id_precinct_arr').includes(unit.id_precinct))
        .map((unit) => unit.id_property),
    )
    const own = cases.filter((one) => one.id_user === text('id_user') && chosen.has(one.id_property))
    // Returns a counter over the resident's filtered cases, so the filtering is done once for the
    // three totals. Several statuses are added together: number(60, 66) counts cases that have
    // either.
    return (...status: Case['status'][]) => own.filter((one) => status.includes(one.status)).length
  }

  return {
    'GET /Dashboard/dashboardorder': ({ text }) =>
      new Reply({ status: 'success', order: residentOf(town, text('id_user'))?.dashboardOrder ?? null }),
    '/Dashboard/dashboardorder': ({ text }) => {
      // Writing needs a known resident, whereas the GET route above answers with a null order when
      // there is none.
      const resident = required(residentOf(town, text('id_user')), 'Please login again')
      resident.dashboardOrder = text('order')
      return new Reply({ status: 'success', order: resident.dashboardOrder })
    },

    '/V2/Dashboard/gettotalsrvreqcount': (call) => {
      // Status 57 counts as new, 60 and 66 as in progress, 61 and 67 as closed. The feedback route
      // uses the same groups.
      const number = count(town.requests, call)
      return { total_new_srv: number(57), total_process_srv: number(60, 66), total_close_srv: number(61, 67) }
    },
    '/V2/Dashboard/gettotalfeedbackcount': (call) => {
      const number = count(town.issues, call)
      return {
        total_new_feedback: number(57),
        total_process_feedback: number(60, 66),
        total_close_feedback: number(61, 67),
      }
    },

    '/Dashboard/getcommunitylifestyle': ({ list }) =>
      town.offers.filter((one) => list('id_community_arr').includes(one.id_community)),
    '/Dashboard/getcommunitywall': ({ list }) => ({
      discussions: town.posts.filter((one) => list('community_arr').includes(one.id_community)),
    }),
    // Asked in a role it gives the community's documents, otherwise the resident's own.
    '/MyProfile/getuserdocuments': ({ body, text, list }) =>
      'id_role' in body
        ? town.documents.filter(
            (one) =>
              list('id_community').includes(one.id_community) &&
              (!text('id_category') || one.id_category === text('id_category')),
          )
        : town.personalDocuments.filter(
            (one) => one.id_user === text('id_user') && one.id_community === text('id_community'),
          ),

    'GET /myProfile/getPopupNotification': ({ text }) => {
      const all = town.announcements
        .filter((one) => one.id_community === text('id_community') && one.id_roles.includes(text('id_role')))
        .map((one) => {
          // Only the latest answer is kept for a resident and an announcement. One without an
          // answer gets null in both fields.
          const answer = answers.get(`${text('id_user')}/${one.id_announcement}`)
          return {
            ...one,
            last_clicked_date_time: answer?.at ?? null,
            clicked_response: answer?.response ?? null,
          }
        })
      // The dates are compared as text, which puts them in the right order only while they are
      // written year first.
      const recent = all.filter((one) => one.created_at > dayFromNow(-30))
      // An announcement answered with '2' leaves the first list but stays in the other two. One
      // answered with '1' stays in all three while it is recent.
      return {
        announcement: recent.filter((one) => one.clicked_response !== '2'),
        recentAnnocuments: recent,
        allAnnocuments: all,
      }
    },
    '/myProfile/storePopupInfo': ({ text }) => {
      answers.set(`${text('id_user')}/${text('id_announcement')}`, {
        response: text('clicked_response'),
        at: now(),
      })
      return {}
    },

    'GET /donations/getDonationConfig': () => new Reply({ status: 'success', is_active: 1 }),
    '/donations/captureDonation': () => new Reply({ status: 'success', redirect_to: '/pages/donation' }),
  }
}
