/*
 * Defines the two kinds of NOC request, one for a sale and one for utilities. Both load from the
 * same source, begin with the same two rows and leave the rest to NocProgress; they differ only in
 * the rows they add.
 */
import { paper } from '@/flows/details/values'
import { nocSaleBookDetail } from '@/server/actions/noc'
import { getSerDetails } from '@/server/actions/services'
import { kind } from '../Kind'
import { optional, type Row, type Rows } from '../rows'
import type { Source } from '../sources'
import { outlineIn } from '../steps/outline'
import { NocProgress } from './NocProgress'
import { NocAnswer } from './steps'

const source: Source = {
  load:
    ({ id_service_req }) =>
    (dispatch, getState) => {
      // Nobody waits for this one or uses its result here; the sheet gets its data from the call
      // below.
      void dispatch(getSerDetails({ id_service_request: id_service_req }))
      return dispatch(nocSaleBookDetail({ id_service_req, id_user: getState().user.data.id_user }))
    },
  body: ({ request_id }) => ({ id_service_req: request_id }),
  shape: outlineIn('NOC_details'),
}

const noc = (rows: Rows<NocAnswer>) =>
  kind({
    source,
    shape: NocAnswer,
    rows: [['Unit Number', 'unit_name'], ['Owner Name', 'first_name'], ...rows],
    Action: NocProgress,
  })

const contact: Row[] = [
  ['Owner Email', 'email'],
  ['Owner Contact Number', 'phone'],
]

/**
 * The last two rows exclude each other: an approved request shows its certificate, if it has a
 * file, and any other one shows who it is pending with.
 */
export const nocForSale = noc([
  ['Owner Name (Arabic)', optional('username_arabic')],
  ...contact,
  ['Buyer Name', 'buyer_name'],
  ['Buyer Name (Arabic)', optional('buyer_name_arabic')],
  ['Buyer Email', 'buyer_email'],
  ['Buyer Contact Number', 'buyer_phone'],
  [
    'Pending with',
    ({ serv_status }, { roleDetails }) => serv_status !== 'Approved' && (roleDetails.role_name || '--'),
  ],
  [
    'NOC Certificate',
    ({ serv_status, noc_certificate: file }) =>
      serv_status === 'Approved' && file && paper(file, 'View Document'),
  ],
])

export const nocForUtilities = noc(contact)
