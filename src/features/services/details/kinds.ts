/*
 * Decides, by the id of its category, what is shown of a service request: the source it is loaded
 * from, the shape its answer is read with, the rows, and for some categories a list of entries or
 * an action. A cell gets the record, the shaped answer and a context with the reader's role and
 * the row's label. The sheet first takes the source from kindOf, then hands the answer to
 * detailsOf, which reads the outline, settles the category with the one in the record and adds the
 * content of that kind. A category without an entry in the table gets a plain request with only
 * its type.
 */
import { amountOf } from '@/core/amounts'
import { dateMonthYear, mmDateYear, mmDateYearWithTime, readDate } from '@/core/dates'
import { getExtension } from '@/core/files'
import { sameId } from '@/core/records'
import { asIs, mapped, maybe, pairs, part, read, record, rows, text, within } from '@/core/shapes'
import type { Id, Read } from '@/core/shapes'
import { plainLines } from '@/core/stripHtmlTags'
import { link, noPicture, paper, picture } from '@/flows/details/values'
import { kind, type Entries, type Kind } from './Kind'
import { OwnerMoveout } from './OwnerMoveout'
import { LateRentRenewal, LateNotice } from './LateRentRenewal'
import { MoveOut, MoveOutAnswer } from './MoveOut'
import { nocForSale, nocForUtilities } from './noc/kinds'
import { attached, day, formatted, money, optional, type Cell, type Row, type Rows } from './rows'
import { sources } from './sources'
import { tawtheeq } from './tawtheeq/kind'

/**
 * A row is a label with either the name of a field in the record, as here, or a function that
 * makes the value. fromService puts this row first by itself; kinds built directly with kind have
 * to list it or write their own words for the type.
 */
const type: Row = ['Request Type', 'service_category']
const community: Row = ['Community', 'community_code']
const precinct: Row = ['Precinct', 'precinct_name']
const unit: Row = ['Unit Name', 'unit_name']
/**
 * The usual rows for where a request belongs. Most kinds spread them among their own rows, and the
 * deposits pass them as they are. Inspections list the community and the precinct by themselves,
 * because they show no unit.
 */
const place = [community, precinct, unit]
/**
 * The same three labels for moves and deliveries, with the community taken from another field: a
 * record with 'Marina' in reference_number and 'M1' in community_code shows 'Marina'.
 */
const movingPlace: Row[] = [['Community', 'reference_number'], precinct, unit]
/**
 * Shows the comment as it was written, markup included, so '<b>Soon</b>' keeps its tags.
 * Categories 6 and 8 use formatted for the same field instead.
 */
const description: Row = ['Description', 'comment']

/** An owner knows who the tenant is. */
const tenant =
  (field: string): Cell =>
  (record, _, { isOwner }) =>
    !isOwner && (record[field] || '--')

/**
 * The types of papers that get a row when someone moves in, with the label of each. To show a
 * further type, it is enough to add it here.
 */
const movingPapers: Record<string, string> = {
  proof: 'ID Proof',
  ewr: 'Electric Water Receipt',
  cr: 'Cooling Receipt',
  ejari: 'Ejari Document',
}

/**
 * The list of papers sits beside the record in the answer, not within it, so it needs a shape of
 * its own. All three fields are read as text, which the cutting of the original name further down
 * relies on.
 */
const MovingPapers = within(
  'document',
  rows(record({ document_type: text, file_name: text, original_file_name: text })),
)

/**
 * Shared by the two ways of moving in, which put their own 'Request Type' row before it. The date
 * and the time of the move come from one field; a date of zeros has no readable day, so the cell
 * ends there and no time is formatted. The last item is a function instead of a pair: it gets the
 * papers and returns as many rows as there are known ones, so they come after the place.
 */
const movingIn: Rows<Read<typeof MovingPapers>> = [
  ['Emergency Contact Name', optional('emergency_name')],
  ['Emergency Contact Mobile', optional('emergency_mobile')],
  ['Resident Name', optional('first_name')],
  ['Resident Contact Number', optional('contact1')],
  [
    'Move-in Date & Time',
    ({ confirm_move_in_date: date }) =>
      dateMonthYear(date) && `${dateMonthYear(date)} ${readDate(date).format('HH:mm:ss')}`,
  ],
  ...movingPlace,
  (papers) =>
    papers.flatMap(({ document_type, file_name, original_file_name: name }): Row[] => {
      // Undefined for a type that is not in the list above, and such a paper gets no row at all,
      // not even an empty one.
      const label = movingPapers[document_type]
      // The link is named by what stands before the first dot, so 'passport.scan.pdf' is shown as
      // 'passport', while the stored file name says what is opened. Two papers of one type give
      // two rows with the same label.
      return label ? [[label, () => paper(file_name, name.split('.')[0], 'Attachment 1')]] : []
    }),
]

/**
 * Keys of an object are texts, so a status of 57 and one of '57' find the same words. A status
 * that is not listed finds none. The words appear only when the overstay amount is above 0,
 * because their row is wrapped in late.
 */
const overstayWords: Record<string, string> = {
  57: 'Pending for owner approval',
  66: 'Overstay Approved',
  67: 'Overstay Rejected',
}

/** Only for a tenant who stays too long. */
const late =
  (cell: Cell): Cell =>
  (record, ...rest) =>
    amountOf(record.amount) > 0 && cell(record, ...rest)

/** A pet's colour and weight come as one text. */
const petLook =
  (field: 'colour' | 'weight'): Cell =>
  ({ pet_colour = '' }) => {
    // The field may hold plain text instead of JSON, or be missing and so count as an empty text.
    // Parsing fails for both, and without the catch one such pet would break all the rows of the
    // sheet.
    try {
      // With '{"colour":"Sand","weight":""}' the colour is 'Sand' and the weight, being empty,
      // '--'. A colour that is itself an object is not a text and gives '--' too.
      return read(within(field, text), JSON.parse(pet_colour)) || '--'
    } catch {
      return '--'
    }
  }

/**
 * The record has these words in capitals. A name that is not listed shows nothing, while a record
 * without any name shows '--'.
 */
const moveTypes: Record<string, string> = { DELIVERY: 'Delivery', DISPOSAL: 'Disposal' }

/**
 * The parts of a renewal's answer that lie beside its record. Each part may be missing, or be
 * false as userDetails sometimes is, and the cells can still take their fields from it without a
 * check. All fields are read as text, so a 0 from the server arrives as '0' and the cells compare
 * with '0', '1' and 'Y'. A missing number of days or a missing fee hides its row just as '0' does,
 * whereas a missing rent shows '--'.
 */
const Renewal = part({
  userDetails: part({
    unit_rent: text,
    additional_days: text,
    additional_days_fee: text,
    message: text,
    is_additionalfee_paid: text,
  }),
  wire_transfer: part({
    renewal_choice: text,
    is_replied: text,
    remittance_image: text,
    remittance_image_admin: text,
  }),
  loi: part({ renewal_choice: text, loi_image: text }),
})

/**
 * Makes the cell for a receipt of a bank transfer, either the tenant's field or the admin's. The
 * conditions are the same for both: the choice is '1', it was replied to, and the file is there.
 * With choice '1', is_replied '0' and 'transfer.pdf' the second condition fails and the row stays
 * hidden. The comparisons are strict and hold only because the shape has turned numbers into text.
 */
const receipt =
  (field: 'remittance_image' | 'remittance_image_admin'): Cell<Read<typeof Renewal>> =>
  (_, { wire_transfer: transfer }, { label }) =>
    transfer.renewal_choice === '1' &&
    transfer.is_replied === '1' &&
    transfer[field] &&
    paper(transfer[field], 'View Receipt', label)

/** Their place tells what they are, so one that is missing moves no other up. */
const NewUnitPapers = mapped(
  within('newUserDocument', pairs(record({ file_name: text, original_file_name: text }))),
  (papers) => new Map(papers),
)

/**
 * Finds a paper by its place in the list, where '0' is the proof of identity and '1' the tenancy.
 * The places are texts because the map is keyed by them. For a list of null and a lease, nothing
 * is found at '0', so 'ID Proof' shows '--' and the lease still appears under 'Tenancy'.
 */
const newUnitPaper =
  (place: string): Cell<Read<typeof NewUnitPapers>> =>
  (_, papers) =>
    paper(papers.get(place)?.file_name, papers.get(place)?.original_file_name)

/** A request whose record says it all. */
const fromService = (rows: Rows, entries?: Entries) =>
  kind({ source: sources.service, shape: asIs, rows: [type, ...rows], entries })

/** A request that has nothing of its own to show. */
const plainRequest = fromService([])

/**
 * An empty category stands for 0, the late move-out that an owner decides; a missing one becomes
 * the key 'undefined', which is not in the table, and gets the plain request. Numbers and texts
 * find the same entry, so 27 and '27' are alike. The table is defined further down, so this may be
 * called only after the module has loaded.
 */
export const kindOf = (category?: Id) => kinds[category === '' ? 0 : String(category)] ?? plainRequest

/** The message that a request was opened from may be wrong about its category, or say nothing of it. */
function kindOfRecord(category?: Id, own?: string) {
  // The kind that the request was loaded as, and so the one whose source gave the answer.
  const asked = kindOf(category)
  // A record that names no category cannot contradict the one that was asked for, so that one
  // stands.
  if (!own || sameId(own, category)) return asked
  // From here on the record names a category that differs from the one asked for.
  const found = kindOf(own)
  // The record's word is taken only when none was given before, and only if its kind loads from
  // the same source, since the answer has the form of the source that was asked. A request opened
  // without a category was loaded as a plain one: if its record says 4, it gets the rows of
  // alterations, which share that source; if it says 1, it stays plain, as moving in has another
  // source. If 4 was asked for and the record says 7, the result is plain as well, so that neither
  // kind's rows appear on a doubtful record.
  return category === undefined && found.source === asked.source ? found : plainRequest
}

/** All that is shown of a request which was asked for as one of this category. */
export const detailsOf = (category?: Id) =>
  mapped(asIs, (data) => {
    // Read with the shape of the source that was asked, whatever the record says of itself,
    // because this is what finds the record's own category.
    const outline = read(kindOf(category).source.shape, data)
    // Without an outline nothing more is read, and the sheet gets no details.
    const content = outline && kindOfRecord(category, outline.category).contentOf(data)
    // The content is spread last, so where both have a field of the same name, the kind's own one
    // is kept.
    return content && { ...outline, ...content }
  })

/** By the id of the category. */
const kinds: { [category: string]: Kind } = {
  // Moving in, from outside and within the community
  1: kind({
    source: sources.moveIn,
    shape: MovingPapers,
    rows: [['Request Type', () => 'Move in'], ...movingIn],
  }),
  38: kind({
    source: sources.moveWithin,
    shape: MovingPapers,
    rows: [['Request Type', () => 'Move-in Within Community'], ...movingIn],
  }),

  // Moving out
  2: kind({
    source: sources.service,
    shape: MoveOutAnswer,
    rows: [
      type,
      ['Preferred Date', day('preferred_date')],
      ['Preferred Time', 'preferred_time'],
      ['Allowed Partial Booking', ({ partial_booking }) => sameId(partial_booking, 1) && 'YES'],
      ['Reasons For leave', ({ reasons_for_leaving: reasons }) => reasons !== '' && (reasons || '--')],
      ['Moving Out To', optional('moving_out_to')],
      ...place,
      ['Furniture Booking Date', (_, { furnitureLift }) => dateMonthYear(furnitureLift.furniture_date)],
      ['Furniture Move-out Time', (_, { furnitureLift }) => furnitureLift.furniture_time],
      ['Furniture End Date', (_, { furnitureLift }) => furnitureLift.end_time],
      ['Overstay', late(({ additional_days: days }) => days && `${days} Days`)],
      ['Overstay Amount(AED)', late(({ amount }) => money(amount))],
      [
        'Non Renewal Penality',
        late(({ non_renewal_amount: amount }) => amountOf(amount) !== 0 && money(amount)),
      ],
      ['Status', late(({ overstay_status = '' }) => overstayWords[overstay_status])],
      [
        'Payment Status',
        late(
          ({ overstay_status, is_paid }) =>
            sameId(overstay_status, 66) && (is_paid === 'Y' ? 'Paid' : 'Not paid'),
        ),
      ],
    ],
    Action: MoveOut,
  }),

  // Alterations of a unit
  4: fromService([
    ['Type Of Alteration', 'type_of_alterations'],
    ['Name of Contractor', 'alteration_name_contractor'],
    ['Contact Person', 'alteration_contact_person'],
    ['Contact Number', 'alteration_contact_number'],
    ['Email Address', 'alteration_contact_email'],
    ['Consultant Name', optional('alteration_consultant')],
    description,
    ['Attachment 1', attached('file_attachment')],
    ['Attachment 2', attached('file_attachment_2')],
    ...place,
  ]),

  // Access cards
  6: fromService(
    [
      ...place,
      ['Category', 'sub_category'],
      ['No. of Requested Cards', 'number_of_card'],
      ['Requested Card Type', 'card_name'],
      ['Description', formatted('comment')],
    ],
    {
      of: 'requested_card',
      heading: 'Vehicle Sticker',
      rows: [
        ['Card Number', 'card_number'],
        ['Expire Date', 'expire_date'],
      ],
    },
  ),

  // Pets
  7: fromService([
    ['Pet Type', 'pet_type'],
    ['Breed', 'pet_breed'],
    ['Microchip Number', 'pet_microchip_number'],
    ['Pet Name', 'pet_name'],
    ['Pet Age', 'pet_age'],
    ['Pet Gender', 'pet_gender'],
    ['Pet Colour', petLook('colour')],
    ['Pet Weight', petLook('weight')],
    ['Pet Photo', attached('file_attachment_3', 'View Image')],
    ['Medical Records', attached('file_attachment', 'View Image')],
    ['Pet ID', attached('file_attachment_2', 'View Image')],
    ...place,
  ]),

  // Damage that the traffic police recorded
  8: fromService([
    ['Description', formatted('comment')],
    ['Driving License', attached('file_attachment')],
    ['Local Authority/ Representative Accident Report', attached('file_attachment_2')],
    ['Vehicle Registration Copy', attached('file_attachment_3')],
    ['Proof of Payment', attached('file_attachment_4')],
    ...place,
  ]),

  9: fromService([['Category', 'sub_category'], ['Sub Category', 'sub_category_name'], ...place]),

  // Guests
  10: fromService([
    ['Visitor Name', 'visitor_name'],
    [
      'Visitor Expected Check In Date',
      (visit) => mmDateYearWithTime(visit.visitor_expected_date, visit.visitor_expected_time) || '--',
    ],
    [
      'Visitor Expected Check Out Date and Time',
      (visit) =>
        mmDateYearWithTime(visit.visitor_expected_last_date, visit.visitor_expected_checkout_time) || '--',
    ],
    ['Visitor Mobile No', 'visitor_mobile_no'],
    ['Visitor Email', optional('visitor_email')],
    ['Visitor ID Proof', ({ attachment }) => attachment && paper(attachment, 'View attachment')],
    ['Additional Notes', optional('comment')],
    ...place,
  ]),

  // Domestic help
  16: fromService([
    ['Name of Domestic Helper', optional('domestic_name')],
    ['Contact Number', optional('domestic_mobile')],
    ['Start Date', day('domestic_start_date')],
    ['Last Date', day('domestic_end_date')],
  ]),

  // Deliveries and disposals
  32: kind({
    source: sources.moveIn,
    shape: asIs,
    rows: [
      ...movingPlace,
      ['Type of request', ({ move_type_name: name }) => (name ? moveTypes[name] : '--')],
      ['Tenant Name', tenant('first_name')],
      ['Tenant Mobile No', tenant('phone')],
      ['Tenant Email Id', tenant('email')],
      ['Number of Items', 'DeterminationCount'],
      ['Delivery/Disposal Date', day('confirm_move_in_date')],
      [
        'Time Slot for Lift Booking',
        ({ start_time, end_time, lift_time }) =>
          start_time ? `${start_time} - ${end_time || '00:00:00'}` : lift_time,
      ],
      ['Company or Person Name', 'name1'],
      ['Contact Person Number', 'contact1'],
      ['Items Description', ({ comments }) => plainLines(comments ?? '') || '--'],
    ],
  }),

  // Tenancy extensions
  33: fromService([
    ...place,
    ['Applied Start Date', day('domestic_start_date', '--')],
    ['Applied End Date', day('domestic_end_date', '--')],
    ['Attachment 1', attached('file_attachment')],
    [
      'Attachment 2',
      (record, ...rest) => record.file_attachment_2 && attached('file_attachment_2')(record, ...rest),
    ],
  ]),

  // Inspections
  26: fromService([
    community,
    precinct,
    ['Tenant Name', tenant('first_name')],
    [
      'Inspection Date & Time',
      ({ inspection_date, inspection_time }) =>
        `${dateMonthYear(inspection_date) || '--'} ${inspection_time ?? ''}`,
    ],
    description,
  ]),

  // Cheques: an owner's, replaced ones and postponed ones
  41: fromService([...place, description]),
  24: fromService([...place, description], {
    of: 'requested_cheque',
    heading: 'Replacement Request Cheques',
    sheet: { title: 'Replacement  Request Cheques', card: 'Replacement Request Cheques' },
    rows: [
      ['Bank', optional('bank_name')],
      ['Cheque Number', 'cheque_number'],
      ['Cheque Date', day('cheque_date')],
      ['Requested Date', day('created_on')],
      ['Cheque Image', ({ cheque_image }) => cheque_image && picture(cheque_image)],
    ],
  }),
  25: fromService([...place, description], {
    of: 'postpone',
    heading: 'Postpone Request Cheques',
    sheet: { title: 'Postpone Request Cheques', card: 'Postpone Request Cheques' },
    rows: [
      ['Bank', optional('bank_name')],
      ['Cheque Number', optional('cheque_number')],
      ['Previous Date', day('cheque_date')],
      ['New Date', day('new_date')],
      ['Requested Date', day('created_on')],
    ],
  }),

  // Rent renewals
  27: kind({
    source: sources.service,
    shape: Renewal,
    rows: [
      type,
      ...place,
      description,
      [
        'Unit Rent',
        (_, { userDetails: { unit_rent: rent } }) => (rent && rent !== '0' ? `${rent} AED` : '--'),
      ],
      ['Additional Days', (_, { userDetails: { additional_days: days } }) => amountOf(days) !== 0 && days],
      [
        'Additional Days Charge',
        (_, { userDetails: { additional_days_fee: fee } }) => amountOf(fee) !== 0 && `${fee} AED`,
      ],
      ['Message', (_, { userDetails }) => userDetails.message],
      ['Wire Transfer Receipt', receipt('remittance_image')],
      ['Admin Wire Transfer Receipt', receipt('remittance_image_admin')],
      [
        'LOI Scan Copy',
        (_, { loi }, { label }) =>
          sameId(loi.renewal_choice, 2) && loi.loi_image && paper(loi.loi_image, 'View LOI', label),
      ],
      ({ userDetails }) =>
        userDetails.is_additionalfee_paid === 'Y'
          ? [['Receipt', () => 'Paid Online']]
          : [['Message', () => 'To pay additional day(s) rent amount, contact to PM admin']],
    ],
    entries: {
      of: 'cheques',
      heading: 'Upload Cheque Details',
      sheet: { title: 'Cheque Details', card: 'Cheque Details' },
      rows: [
        ['Bank', optional('bank_name')],
        ['Remarks', optional('remark')],
        ['Cheque Date', optional('cheque_date')],
        ['Amount', ({ cheque_amount }) => money(cheque_amount)],
        ['Image', ({ remark, cheque_image }) => remark && picture(cheque_image || noPicture)],
      ],
    },
  }),

  // Security deposits to be refunded
  28: fromService(place, {
    of: 'sdDocuments',
    heading: 'SD Refund Documents',
    sheet: { title: 'SD Refund Document', card: 'SD Refund Document' },
    rows: [
      ['Document', optional('doc_name')],
      ['Requested Date', day('created_date')],
      [
        'Image/Pdf',
        ({ document_path: path }) => path && (getExtension(path) ? link(path, 'Open File') : picture(path)),
      ],
    ],
  }),

  // A further unit for the resident
  43: kind({
    source: sources.newUnit,
    shape: NewUnitPapers,
    rows: [
      ['Community', optional('community_code')],
      ['Precinct', optional('precinct_name')],
      ['Unit Name', optional('unit_name')],
      ['Resident Type', optional('residential_status')],
      ['Resident Name', optional('name1')],
      ['Resident Contact Number', optional('phone')],
      ['Resident Nationality', optional('nationality')],
      ['ID Proof', newUnitPaper('0')],
      ['Tenancy', newUnitPaper('1')],
    ],
  }),

  // Certificates
  35: tawtheeq,
  37: nocForSale,
  39: nocForUtilities,
  40: tawtheeq,

  // What an owner decides: a tenant who moves out late, and one who gave notice late
  0: kind({
    source: sources.lateMoveOut,
    shape: within('details', part({ non_renewal_amount: maybe(text) })),
    rows: [
      ['Request Type', () => 'Late Move-Out Request'],
      ['Community', 'community_name'],
      precinct,
      [
        'Tenant Name',
        ({ first_name, last_name }) => (first_name ? `${first_name} ${last_name ?? ''}` : '--'),
      ],
      ['Tenant Email', 'email'],
      ['Tenant Phone', 'phone'],
      ['Overstay Days', 'additional_days'],
      ['Overstay Amount', 'amount'],
      [
        'Non Renewal Penality',
        (_, { non_renewal_amount: amount }) => Number(amount) !== 0 && (amount ?? '--'),
      ],
      [
        'Move-out Date and Time',
        ({ preferred_date, preferred_time }) =>
          `${mmDateYear(preferred_date) || '--'} ${preferred_time || '--'}`,
      ],
    ],
    Action: OwnerMoveout,
  }),
  55: kind({
    source: sources.lateNonRenewal,
    shape: LateNotice,
    rows: [
      ['Unit Number', optional('unit_name')],
      ['Existing Rent Amount (AED)', (_, { current_rent }) => money(current_rent)],
      ['Rental Expiry', day('end_date')],
      ['Requested On', day('created_on')],
      ['Tenant Name', optional('tenant_name')],
      ['Tenant Email', optional('tenant_email')],
      ['Tenant Contact Number', optional('tenant_phone')],
      ['Penalty Days', optional('penalty_days')],
      ['Penalty Amount(AED)', optional('penalty_amount')],
      [
        'Note',
        (_, { prior_days }) =>
          `Your tenant confirmed his non-renewal intention ${prior_days || '--'} Days prior the expiry. The non-renewal notice should be 60 days prior the expiry`,
      ],
    ],
    Action: LateRentRenewal,
  }),
}
