/*
 * Checks the request bodies of the certificate forms field by field, including the order of the
 * fields. Each case fills a form with a list of papers and a few files, calls one builder and
 * compares the outcome with the expected record. The paper lists are the real ones, so reordering
 * them changes the expected numbers in `issue[...]` and `document[...]`.
 */
import { read } from '@/core/shapes'
import type { Paper } from '@/flows/certificates/papers'
import { Templates } from '@/flows/certificates/templates'
import { contractBody, saleBody, tawtheeqNocBody, utilityBody, type Filled } from './bodies'
import { salePapers, utilityPapers, villaPapers } from './nocPapers'
import { companyPapers, ownerPapers, registrationPapers, tenantPapers } from './tawtheeqPapers'

/**
 * Built from an empty answer, as the bodies need the papers' titles and places but no template
 * addresses.
 */
const links = read(Templates, {})
/**
 * Strings and numbers are mixed on purpose of the conversion: '525.75' must come out as 525, which
 * shows that amounts are cut off and not rounded to 526.
 */
const fees = {
  tawtheeq_fees: '525.75',
  tawtheeq_addc_fees: 100,
  tawtheeq_map_fees: '299',
  tawtheeq_noc_fees: 105,
}

/** A form that shows these papers and holds a PDF under each of these keys. */
const filled = (papers: Paper[], ...keys: string[]): Filled => ({
  unit: { id_property: '2712', id_precinct: '271', id_community: '27', unit_name: 'Villa 14' },
  user: { id_user: '1001', id_role: '4' },
  papers,
  files: Object.fromEntries(keys.map((key) => [key, { img: 'QQ==', typeOfImg: 'pdf' }])),
})
/**
 * A paper travels as a JSON array in a string: its title, then the content as a data URL. The type
 * is the one the body claims, so a file marked 'pdf' is still expected as 'jpg' in the sale and
 * utility cases.
 */
const pair = (title: string, type: string) => `["${title}","data:image/${type};base64,QQ=="]`
const ids = { id_user: 1001, id_community: 27, id_precinct: 271, id_unit: 2712 }
const buyer = { buyer_name: 'Layla', buyer_phone: '+971501234567', buyer_email: 'l@example.com' }
/**
 * The order matches the sale form, sale papers first and villa papers after them, because the
 * numbers depend on it.
 */
const ofVilla = [...salePapers(links, true), ...villaPapers(links)]

// In the sale case a file is held under `gasClearance` and yet no field is expected for it. In the
// two Tawtheeq cases with their own role, the sign-in has role 4 while the owner's contract must
// carry the 3 given with the form.
test.each([
  [
    'a sale: papers by position, and none that is hidden',
    saleBody(filled(ofVilla, 'hassuntuk', 'assigServiCharge', 'buyerInformation', 'gasClearance'), buyer),
    {
      id_user: 1001,
      id_precinct: 271,
      id_unit: 2712,
      id_community: 27,
      'issue[7]': pair('OA Buyer Form', 'jpg'),
      'issue[8]': pair('Assignment of Service Charge seller', 'jpg'),
      'issue[12]': pair('Hassantuk Certificate', 'jpg'),
      isApiPayment: 'Y',
      noc_clearance_charge: 1350,
      ...buyer,
      addc_chk: 0,
      is_app: 1,
    },
  ],
  [
    'utilities',
    utilityBody(filled(utilityPapers(links), 'addcClearance'), '100.50'),
    {
      id_community: 27,
      id_precinct: 271,
      id_unit: 2712,
      id_user: 1001,
      'issue[1]': pair('ADDC Clearance (or latest ADDC Bill if rented)', 'jpg'),
      isApiPayment: 'Y',
      noc_utilities_charge: 100,
      is_app: 1,
    },
  ],
  [
    'a company’s Tawtheeq NOC, under the role of the sign-in',
    tawtheeqNocBody(filled(companyPapers(links), 'waiverForm'), 1, fees),
    {
      ...ids,
      id_role: 4,
      type_owner: 1,
      addc_chk: 0,
      tawtheeq_noc_fees: 105,
      addc_fees: 100,
      'document[6]': pair('Signed Tawtheeq  NOC “Waiver of Liability Form”', 'pdf'),
    },
  ],
  [
    'a tenant’s contract, without a fee',
    contractBody(filled(tenantPapers(links), 'ownerFontSideCpy'), { of: 'tenant', id_role: '4' }, true, {}),
    { ...ids, id_role: 4, add_occupant: 1, 'document[5]': pair('Owner’s EID Front side copy', 'pdf') },
  ],
  [
    'an owner’s contract, under the role on the unit',
    contractBody(
      filled(ownerPapers(links), 'titleDeed', 'tenancyContract'),
      { of: 'owner', id_role: '3' },
      true,
      fees,
    ),
    {
      ...ids,
      id_role: 3,
      pay_by_tenant: 1,
      addc_chk: 0,
      tawtheeq_fees: 525,
      addc_fees: 100,
      'document[6]': pair('Signed Tenancy Contract', 'pdf'),
      'document[8]': pair('Title Deed', 'pdf'),
    },
  ],
  [
    'the registration of a unit',
    contractBody(
      filled(registrationPapers(links), 'pmaForm'),
      { of: 'registration', id_role: 3 },
      true,
      fees,
    ),
    {
      ...ids,
      id_role: 3,
      pay_by_tenant: 0,
      tawtheeq_reg: 1,
      tawtheeq_fees: 525,
      addc_fees: 100,
      tawtheeq_map_fees: 299,
      'document[1]': pair('PMA Form', 'pdf'),
    },
  ],
])('%s', (_, body, fields) => {
  // Comparing entries makes the order count, which `toEqual` on plain objects would ignore. A
  // stray field holding undefined would fail as well.
  expect(Object.entries(body)).toEqual(Object.entries(fields))
})
