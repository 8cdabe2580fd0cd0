/*
 * Checks, without rendering a screen, how one offer and the tenant's choices turn into a path, a
 * payment schedule, a set of faults and the body that is sent. offerWith builds an offer from
 * defaults plus the changes a row names; renewalOf adds the plan and the entries, which faultsOf
 * and bodies then take. The fixtures between the tables are spread into one another, so changing
 * one can move the expectations of several tables.
 */
import { dayjs } from '@/core/dates'
import { read } from '@/core/shapes'
import { bodies } from './bodies'
import { Charges } from './charges'
import { entriesFor, faultsOf, type Entries } from './entries'
import { Offer } from './offer'
import { planOf, type Choices } from './plan'
import { scheduleOf, shortPeriodDays } from './schedule'

/**
 * Each part is spread last over its own level of the default offer: terms over userDetails,
 * contract over propertyUsers, besides over the top.
 */
interface Changes {
  terms?: object
  contract?: object
  besides?: object
}

/**
 * The default is an unanswered renewal at a rent of 100 in two instalments. A key passed as
 * undefined still overrides its default, which is how a row takes sr_status away: null leaves the
 * renewal open, a missing status locks it. The two end dates differ, so a body that takes the
 * wrong one fails.
 */
const offerWith = ({ terms, contract, besides }: Changes) =>
  read(Offer, {
    userDetails: {
      ...{ id: 61, end_date: '2027-03-01', current_rent: '100', current_installments: '2', is_replied: '0' },
      ...{ renewal_choice: null, sr_status: null, is_cheque_uploaded: null, loi_service_req_id: null },
      ...terms,
    },
    propertyUsers: { end_date: '2027-01-31', is_grouped: 'Y', ...contract },
    notice_reasons: [{ id_notice_reason: 4, description: 'Moving' }],
    ...{ unit_address: 'A-0811', reasons: 0, nextPayment: 0, shortTermRequested: 0 },
    ...besides,
  })!

/**
 * With is_grouped null, a tenant who renews owes the cheques at once: pathOf gives 'cheques' where
 * the default offer gives 'agree'.
 */
const ungrouped = { contract: { is_grouped: null } }
const agreed = { is_replied: 1, is_agreed_to_renew: '1', renewal_choice: '1' }
/**
 * Agreed, but with no way of settling on record, so the plan still asks for one.
 */
const unsettled = { ...agreed, renewal_choice: null }
const declined = { is_replied: 1, is_agreed_to_renew: 0 }
const letter = { ...agreed, renewal_choice: '2', loi_amount: '20', loi_service_req_id: 9 }
const card = { terms: { renewal_choice: '3' } }
/**
 * A card payment on record closes the renewal only when there is a single instalment; with the
 * default two the path is still 'online'.
 */
const paidOnce = { renewal_choice: 3, req_payment_status: 'Y' }
const short = { terms: { renewal_choice: '5', is_agreed_to_renew: 2 } }
const renew = { answer: 1, settlement: 1 }
/**
 * pathOf looks at the letter first, then at the method, and only then at renewing. So byLetter
 * needs no method, and the other two never end in 'agree'.
 */
const [byCheques, byWire, byLetter] = [
  { ...renew, method: 1 },
  { ...renew, method: 2 },
  { answer: 1, settlement: 2 },
]

// The last column is whether Submit shows, which can be true without a path: with nothing chosen,
// pressing it is what brings up the missing answer. The last row is the reverse. Renewing on a
// grouped offer gives 'agree', but that does not count as chosen, so with choice 0 the button
// stays away until a method is picked. The declined rows guard the order in pathOf, where a
// refusal on record is tested before card or cheques.
test.each<[string, Changes, Choices, string | undefined, boolean]>([
  ['nothing chosen', {}, {}, undefined, true],
  ['no method yet', {}, renew, 'agree', true],
  ['cheques only', ungrouped, renew, 'cheques', true],
  ['grouping left unsaid', { contract: { is_grouped: undefined } }, renew, 'cheques', true],
  ['agreed, method to choose', { terms: agreed }, {}, undefined, true],
  ['agreed, then by wire', { terms: agreed }, { method: 2 }, 'wire', true],
  ['agreed, cheques only', { ...ungrouped, terms: agreed }, {}, 'cheques', true],
  ['agreed, settlement to choose', { ...ungrouped, terms: unsettled }, {}, undefined, true],
  [
    'so too with a letter of 0',
    { ...ungrouped, terms: { ...unsettled, loi_amount: '0.00' } },
    {},
    undefined,
    true,
  ],
  ['letter pending', { ...ungrouped, terms: { ...letter, sr_status: '57' } }, {}, undefined, false],
  ['letter reviewed', { ...ungrouped, terms: { ...letter, sr_status: '67' } }, {}, 'cheques', true],
  ['cheques are in', { terms: { ...agreed, is_cheque_uploaded: '1' } }, {}, undefined, false],
  ['a missing status locks', { terms: { sr_status: undefined } }, byCheques, undefined, false],
  ['by card', card, renew, 'online', true],
  ['declining wins over the card', card, { answer: 0 }, 'decline', true],
  ['paid by card at once', { terms: { ...paidOnce, current_installments: 1 } }, renew, undefined, false],
  ['the first of two paid by card', { terms: paidOnce }, renew, 'online', true],
  ['short period set', short, {}, 'terms', true],
  ['declining wins over it', short, { answer: 0 }, 'decline', true],
  ['declined before', { terms: declined }, {}, undefined, false],
  [
    'declined, though the card was set up',
    { terms: { ...declined, renewal_choice: 3 } },
    {},
    undefined,
    false,
  ],
  [
    'declined, though cheques were chosen',
    { ...ungrouped, terms: { ...declined, renewal_choice: 1 } },
    {},
    undefined,
    false,
  ],
  ['choice 0 waits for a method', { terms: { renewal_choice: 0 } }, renew, 'agree', false],
])('path: %s', (_, changes, choices, path, showsSubmit) =>
  expect(planOf(offerWith(changes), choices)).toMatchObject({ path, showsSubmit }),
)

// 100.5 rounds to 101, each part is 25 and the first takes 101 - 75 = 26. In the second row the
// letter's 20 leaves 80, or 16 a part, and steps of 2.4 months round to 0, 2, 5, 7 and 10 months
// after 31 January, plus one day. An unknown rent keeps its day but has no amount; an unknown
// count gives no instalments.
test.each<[object, (number | undefined)[], string[]]>([
  [{ current_rent: 100.5, current_installments: 4 }, [26, 25, 25, 25], ['02-01', '05-01', '08-01', '11-01']],
  [
    { loi_amount: '20', current_installments: 5 },
    [16, 16, 16, 16, 16],
    ['02-01', '04-01', '07-01', '09-01', '12-01'],
  ],
  [{ current_rent: null, current_installments: 1 }, [undefined], ['02-01']],
  [{ current_installments: null }, [], []],
])('schedule of %j', (terms, amounts, days) => {
  const schedule = scheduleOf(offerWith({ terms }))
  expect(schedule.map(({ amount }) => amount)).toEqual(amounts)
  expect(schedule.map(({ day }) => day)).toEqual(days.map((day) => `2027-${day}`))
})

// A contract that ends after now lets the period end from the next day on; a year later less 3
// days turns 1 March 2027 into 27 February 2028. From 29 February, dayjs lands on 28 February
// 2029, hence the 25th. In the last row the contract ended at midnight, nine hours before now, so
// today is the first day.
test.each([
  ['2027-03-01', '2027-03-02', '2028-02-27'],
  ['2028-02-29', '2028-03-01', '2029-02-25'],
  ['2027-01-10', '2027-01-10', '2028-01-07'],
])('a short period after %s ends from %s to %s', (end, minDate, maxDate) =>
  expect(shortPeriodDays(end, dayjs('2027-01-10 09:00'))).toEqual({ minDate, maxDate }),
)

const scan = { img: 'AA', typeOfImg: 'pdf' }
const file = 'data:image/png;base64,AA'
/**
 * Two instalments of 50, due 2027-02-01 and 2027-08-01. Each saved cheque carries the one it was
 * entered for. A rent of 120 makes them 60, and the same cheques are then reported as missing.
 */
const [first, second] = scheduleOf(offerWith({}))
const saved = { bank: '7', photo: scan, savedFor: first }
/**
 * Keyed by the instalment's index, so a row with key 0 alone is one cheque short.
 */
const cheques = { 0: saved, 1: { ...saved, bank: '8', savedFor: second } }
const pickup = { pickupDate: '2027-01-05', pickupAddress: 'Gate 2', pickupCity: '2' }
const otherTerms = { answer: 2 }

/**
 * entriesFor supplies the starting values from the offer, so a row names only what the tenant
 * enters on top of them.
 */
function renewalOf(changes: Changes, choices: Choices, entered: Partial<Entries>) {
  const offer = offerWith(changes)
  return { offer, plan: planOf(offer, choices), entries: { ...entriesFor(offer), ...entered } }
}

// The last column lists the faults in the order of their keys, since arrays are compared by
// position. The rent of 100 is the measure: 95 passes and 105.01 does not, a letter may cover 100
// but not 100.01, and a guarantee of 25, the quarter, passes while 20 fails. A refused amount
// leaves no valid term, so 'terms' is reported with it. The pickup fields count only with shipping
// on.
test.each<[Changes, Choices, Partial<Entries>, string[]]>([
  [{}, {}, {}, ['answer']],
  [{ terms: agreed }, {}, {}, ['method']],
  [{ ...ungrouped, terms: unsettled }, {}, { cheques }, ['settlement']],
  [{}, { answer: 0 }, {}, ['reason']],
  [{}, otherTerms, {}, ['terms']],
  [{}, otherTerms, { changeAmount: true, expectedAmount: '95' }, []],
  [{}, otherTerms, { changeAmount: true, expectedAmount: '105.01' }, ['expectedAmount', 'terms']],
  [
    {},
    otherTerms,
    { changeAmount: true, changeInstallment: true, expectedInstallments: '7' },
    ['expectedInstallments', 'terms'],
  ],
  [short, {}, {}, ['endDate', 'terms']],
  [{}, byCheques, { cheques: { 0: saved } }, ['cheques']],
  [{}, byCheques, { cheques }, []],
  [{ terms: { current_rent: '120' } }, byCheques, { cheques }, ['cheques']],
  [{}, byCheques, { cheques, shipping: true }, ['pickupDate', 'pickupCity']],
  [{}, byCheques, { cheques, shipping: true, ...pickup, pickupAddress: 'A' }, ['pickupAddress']],
  [{ terms: agreed }, { method: 2 }, { remittance: scan }, ['adminRemittance']],
  [{}, byLetter, { loi: scan, loiAmount: '100' }, []],
  [{}, byLetter, { loiAmount: '100.01' }, ['loi', 'loiAmount']],
  [card, {}, {}, ['guarantee']],
  [card, {}, { guarantee: { amount: 25, bank: '7', photo: scan } }, []],
  [card, {}, { guarantee: { amount: 20, bank: '7', photo: scan } }, ['guarantee']],
  [{ ...card, besides: { nextPayment: 1 } }, {}, {}, []],
])('missing, case %#', (changes, choices, entered, missing) => {
  const { offer, plan, entries } = renewalOf(changes, choices, entered)
  expect(Object.keys(faultsOf(offer, plan, entries))).toEqual(missing)
})

/**
 * The entry without a title does not become a line: the bodies below list 'Admin fee' alone.
 */
const charges = read(Charges, {
  admin: { title: 'Admin fee', amount: '500.00', tax: 25, total: 525 },
  totalAmount: 525,
  none: { title: '', amount: 0, tax: '0' },
})

// The inner brackets hand each value over as one argument; a bare [] would run the test with none.
// A total that is absent, empty or not a number must not pass for a sum, as useRenewal holds back
// a renewal whose charges failed to load.
test.each([[[]], [{ 0: { title: 'Admin fee' } }], [{ totalAmount: '' }], [{ totalAmount: 'NA' }]])(
  'charges of %j are no quote',
  (data) => expect(read(Charges, data)).toBeUndefined(),
)

// Zero is a known sum, unlike the empty string above.
test('charges of 0 are a quote', () =>
  expect(read(Charges, { totalAmount: 0 })).toEqual({ lines: [], totalAmount: 0 }))

const total = { total_renewal_amount: 525 }
/**
 * Cheques and the card send these as lists; a short period sends the same lists as JSON text.
 */
const lines = {
  renewal_amount_desc: ['Admin fee'],
  renewal_amount_vlaue: ['500.00'],
  renewal_amount_tax: [25],
}
/**
 * id_property travels as id_unit, so 12 is expected under that name.
 */
const who = { unit: { id_property: 12, id_precinct: 3 }, user: { id_user: 1, id_role: 4 } }
/**
 * A key that is overridden after a spread keeps its first position. That lets the letter row set
 * renewal_choice to 2 and still match in order.
 */
const renewed = {
  ...{ id_unit: 12, id_user: 1, id_role: 4, default_unit_id: 'all', id_required_unit: 12 },
  ...{ process_type: 1, renewal_choice: 1, liocheck: 'no' },
}
/**
 * admin_bank is the bare data prefix here because no such scan was entered. The courier's fields
 * stay empty unless shipping is on, even when a pickup address has been filled in.
 */
const paper = {
  ...{ transferMode: 'cheque', cheque_image: [file, file], cheque_banks: ['7', '8'] },
  ...{ admin_bank: 'data:image/png;base64,', adminFee: 0, aramex: 0 },
  ...{ shipment_date: '', prefered_address: '', pickup_address: '', prefered_city: '' },
}
const online = {
  id_unit: 12,
  id_precinct: 3,
  id_user: 1,
  renewal_choice: 3,
  process_type: 1,
  loi_service_req_id: null,
}
/**
 * This date is the one in userDetails, 1 March; declining sends the contract's own, 31 January.
 */
const asked = {
  id_unit: 12,
  id_precinct: 3,
  contract_expiry_date: '2027-03-01',
  contract_renewal_id: 61,
  id_user: 1,
  is_agreed_to_renew: 2,
}
/**
 * The entered 2027-03-05 is written out in words for this field.
 */
const shortTerm = {
  process_type: 2,
  'rejection_reason[short_terms]': 'I would like to renew for a short period of time',
  'value[short_terms]': '5 March, 2027',
}

// Showing the charges is not sending them. No row chooses a method, so sendsCharges is false and
// the body has no totals, even where the table is shown. adminFee is 0 for cheques chosen on this
// visit or after a short period, and 1 in the other rows.
test.each<[string, Changes, Choices, number, boolean]>([
  ['chosen on this visit', { terms: unsettled }, { settlement: 1 }, 0, true],
  ['chosen before', { terms: agreed }, {}, 1, true],
  ['beside an approved letter', { terms: { ...letter, sr_status: '66' } }, {}, 1, true],
  ['after a short period', { terms: agreed, besides: { shortTermRequested: 1 } }, {}, 0, false],
  ['with the charges paid', { terms: agreed, besides: { nextPayment: 1 } }, {}, 1, false],
])('fee and charges of cheques only, %s', (_, changes, choices, adminFee, showsCharges) => {
  // The spread is shallow, so a row that named a contract of its own would lose the null
  // is_grouped and with it the path 'cheques'.
  const renewal = renewalOf({ ...ungrouped, ...changes }, choices, { cheques })
  expect(renewal.plan).toMatchObject({ path: 'cheques', showsCharges })
  expect(bodies.cheques({ ...renewal, ...who, charges })).toEqual({ ...renewed, ...paper, adminFee })
})

// In 'another rent' an end date is entered but changeTime is off, so neither the date nor any
// charges travel, and the price of 100 is the starting value taken from the rent. A short period
// that the tenant asks for carries the charges; one that was already set does not, and sends 2 in
// place of the text 'null'.
test.each<[string, Changes, Choices, Partial<Entries>, object]>([
  [
    'declining',
    {},
    { answer: 0 },
    { reason: '4' },
    {
      process_type: 0,
      contract_expiry_date: '2027-01-31',
      contract_renewal_id: 61,
      id_notice_reason: '4',
      id_user: 1,
      'rejection_reason[0]': 'Moving',
    },
  ],
  [
    'another rent',
    {},
    otherTerms,
    { changeAmount: true, endDate: '2027-03-05' },
    {
      process_type: 2,
      'rejection_reason[price]': 'I am expecting a change in the rental amount',
      'value[price]': '100',
      ...asked,
      renewal_choice: 'null',
    },
  ],
  [
    'a short period',
    {},
    otherTerms,
    { changeTime: true, endDate: '2027-03-05' },
    {
      ...shortTerm,
      ...asked,
      renewal_choice: 'null',
      ...total,
      renewal_amount_desc: '["Admin fee"]',
      renewal_amount_vlaue: '["500.00"]',
      renewal_amount_tax: '[25]',
    },
  ],
  [
    'one that the office set',
    short,
    {},
    { endDate: '2027-03-05' },
    { ...shortTerm, ...asked, renewal_choice: 2 },
  ],
  ['agreeing alone', {}, renew, { cheques }, renewed],
  [
    'cheques with a courier',
    {},
    byCheques,
    { cheques, shipping: true, ...pickup },
    {
      ...renewed,
      ...total,
      ...lines,
      ...paper,
      aramex: 1,
      shipment_date: '2027-01-05',
      prefered_address: 1,
      pickup_address: 'Gate 2',
      prefered_city: '2',
    },
  ],
  [
    'cheques only, the courier called off',
    ungrouped,
    renew,
    { cheques, ...pickup },
    { ...renewed, ...paper },
  ],
  [
    'cheques after agreeing',
    { terms: agreed },
    { method: 1 },
    { cheques },
    { ...renewed, ...paper, adminFee: 1 },
  ],
  [
    'a transfer',
    {},
    byWire,
    { cheques, remittance: scan, adminRemittance: scan },
    { ...renewed, transferMode: 'wire', wire_remittance: file, wire_remittance_admin: file },
  ],
  [
    'a letter',
    {},
    byLetter,
    { loi: scan, loiAmount: '20' },
    { ...renewed, renewal_choice: 2, liocheck: 'yes', loi_image: file, loi_amount: '20' },
  ],
  [
    'the card, guaranteed',
    card,
    {},
    { guarantee: { bank: '7', photo: scan, pickup } },
    {
      ...online,
      prefered_address: 'Gate 2',
      prefered_city: '2',
      adminFee: 1,
      admin_bank_online: '7',
      admin_cheque_online: file,
      aramex_online: 1,
      ...total,
      ...lines,
    },
  ],
  [
    'the card, at once',
    { terms: { ...card.terms, current_installments: 1 } },
    {},
    {},
    { ...online, ...total, adminFee: 1, ...lines },
  ],
  ['the card, charges paid', { ...card, besides: { nextPayment: 1 } }, {}, {}, online],
])('body: %s', (_, changes, choices, entered, body) => {
  const renewal = renewalOf(changes, choices, entered)
  // The path picks the body, so a row whose plan has no path fails here, before anything is
  // compared.
  const sent = bodies[renewal.plan.path!]({ ...renewal, ...who, charges })
  // Comparing entries makes the order of the keys count and catches a key that holds undefined,
  // which toEqual on the objects themselves would pass over.
  expect(Object.entries(sent)).toEqual(Object.entries(body))
})
