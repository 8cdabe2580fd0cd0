/*
 * Ties together how a tawtheeq request is loaded, read, outlined in rows and acted on.
 */
import { whole } from '@/flows/certificates/fees'
import { bookedTawtqDetails } from '@/server/actions/tawtheeq'
import { kind } from '../Kind'
import { outlineIn } from '../steps/outline'
import { TawtheeqAnswer } from './TawtheeqAnswer'
import { TawtheeqProgress } from './TawtheeqProgress'

/**
 * For these two statuses the last row yields false in place of a role name. A status that is
 * undefined becomes '' and so still counts as pending.
 */
const ended = ['61', '66']

/** Of a contract and of a NOC alike. */
export const tawtheeq = kind({
  source: {
    // The user's id is read from the store at the moment of loading and added to the body built
    // below.
    load: (body) => (dispatch, getState) =>
      dispatch(bookedTawtqDetails({ ...body, id_user: whole(getState().user.data.id_user) })),
    body: ({ request_id }) => ({ id_service_req: whole(request_id) }),
    shape: outlineIn('tawtheeq'),
  },
  shape: TawtheeqAnswer,
  rows: [
    ['Community', 'community_code'],
    ['Precinct', 'precinct_name'],
    ['Unit', 'unit_name'],
    ['Requested by', 'first_name'],
    ['Email', 'email'],
    ['Phone', 'phone'],
    [
      'Pending with',
      ({ status = '' }, { roleDetails }) => !ended.includes(status) && (roleDetails.role_name || '--'),
    ],
  ],
  Action: TawtheeqProgress,
})
