/*
 * Reads raw server replies through Refund and checks the request body that claimBody builds from
 * them. The bodies are compared as lists of entries, so the order of the keys counts as well as
 * their values: ids, papers, the submit flag, then bank fields.
 */
import { read } from '@/core/shapes'
import { claimBody, Refund } from './refund'

const scan = { img: 'AA', typeOfImg: 'pdf' }
const file = 'data:image/png;base64,AA'
const account = { iban_number: 'AE1', account_number: '2', account_holder_name: 'D', swift_code: 'S' }
/**
 * Each slot has a scan, so an empty or absent document in a body comes from the rules for what is
 * offered.
 */
const claim = { electricity: scan, cooling: scan, gas: scan, ibanForm: scan, ...account, nationality_id: '9' }
const ids = { id_user: 1, id_unit: 12 }

// In the second case the numeric 67 does not count as rejected, since each_status is compared with
// the string '67'.
test.each([
  [
    'a first claim names the gas clearance that is not asked for',
    { is_requested: { count: '0' } },
    {
      'doc_name[0]': 'Electricity & Water Clearance',
      'refund_document[0]': file,
      'doc_name[1]': 'District Cooling Clearance',
      'refund_document[1]': file,
      'doc_name[2]': 'Gas Clearance',
      'refund_document[2]': '',
      'doc_name[3]': 'IBAN Details',
      'refund_document[3]': file,
      submit: 'submit',
      ...account,
      nationality_id: '9',
    },
  ],
  [
    'a later one sends what was rejected, in its place, and what is not on file',
    {
      is_requested: { count: 1 },
      g_clearance: '1',
      iban_details: { ...account, swift_code: '', country: 'India' },
      sdDocuments: [
        { id: 5, doc_name: 'IBAN Details', each_status: '66' },
        { id: 6, doc_name: 'Gas Clearance', each_status: '67' },
        { id: 7, doc_name: 'District Cooling Clearance', each_status: 67 },
      ],
    },
    { 'doc_name[2]': 'Gas Clearance', 'refund_document[2]': file, 'doc_id[2]': 6, swift_code: 'S' },
  ],
])('%s', (_, details, body) =>
  expect(Object.entries(claimBody(read(Refund, details)!, claim, ids))).toEqual(
    Object.entries({ ...ids, ...body }),
  ),
)
