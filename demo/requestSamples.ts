/*
 * Builds sample requests for a tenant and an owner, keyed by category id, and one more for a
 * move-out with late notice. In a sample, record holds the plain fields of the request, and more
 * holds the lists and nested objects that go with it, such as cheques or documents. Small helpers
 * make the parts that recur, and dates are counted from the present day so that the samples do not
 * age. The exported functions build their result anew on each call, apart from the constants that
 * they share.
 */
import { dayFromNow, timeFromNow } from './dates.ts'
import type { Case, File } from './town.ts'

/**
 * File is the type imported from town.ts, which hides the browser's global of the same name;
 * record and more come from it. Taking the type of status from Case means that a number which Case
 * does not allow fails the type check here. In the sample lists the category is the key, not a
 * field, and JavaScript walks such whole-number keys in ascending order, whatever their order in
 * the source.
 */
export type Sample = File & { name: string; status: Case['status'] }

/**
 * Turns titles into the flat attachment fields of a record, ready to be spread into it.
 * papers('Drawings', 'Contract') gives file_attachment 'drawings.pdf' with file_attachment_name
 * 'Drawings', then file_attachment_2 'contract.pdf' with file_attachment_2_name 'Contract'.
 * Without titles the result is an empty object.
 */
const papers = (...names: string[]) =>
  Object.fromEntries(
    names.flatMap((name, index) => {
      // The first field carries no number and the second starts at 2, so file_attachment_1 does
      // not occur. Index 0 counts as false, which picks the plain name.
      const field = index ? `file_attachment_${index + 1}` : 'file_attachment'
      // A title makes two entries, the file and its label, and flatMap puts them in the single
      // list of pairs that Object.fromEntries needs. The file name is lower case with hyphens, so
      // 'Accident report' becomes 'accident-report.pdf', while the label keeps its spelling.
      return [
        [field, `${name.toLowerCase().replaceAll(' ', '-')}.pdf`],
        [`${field}_name`, name],
      ]
    }),
  )

/**
 * Shared by cheque and by the instalments of the rent renewal, which are written out separately
 * because they carry a remark and an amount instead of a number and an id.
 */
export const bank_name = 'Sandpiper Demo Bank'
/**
 * One number fills three fields: cheque(4173, 20) has the id 4173, the cheque_number '4173' and a
 * picture path ending in 4173, and is dated 20 days ahead. Cheques in one list therefore need
 * different numbers, or their ids would clash. The postponement sample spreads this result and
 * adds new_date at 35 days, which is 15 days after the first date.
 */
const cheque = (number: number, days: number) => ({
  id: number,
  bank_name,
  cheque_number: `${number}`,
  cheque_date: dayFromNow(days),
  created_on: timeFromNow(-3, '09:15'),
  cheque_image: `/pictures/cheques/${number}`,
})

/**
 * The samples for categories 1 and 38 both hold this very object, so writing to the record of one
 * also changes the other unless it is copied first. Its date is worked out when the module loads,
 * not when tenantSamples is called.
 */
const movingIn = {
  emergency_name: 'Lucia Fernandes',
  emergency_mobile: '+971501112233',
  first_name: 'Daniel Fernandes',
  contact1: '+971529876543',
  confirm_move_in_date: timeFromNow(6, '14:30'),
}
/**
 * The pairs become document objects whose file_name comes from the type, not from the uploaded
 * name: 'ewr' is stored as 'ewr.pdf' but was called 'electricity and water.pdf'. The order counts,
 * because category 38 takes the first two entries, proof and ewr, while category 1 takes the whole
 * list. Both share the same document objects.
 */
const movingPapers = [
  ['proof', 'passport.scan.pdf'],
  ['ewr', 'electricity and water.pdf'],
  ['cr', 'cooling.pdf'],
  ['ejari', 'tenancy.pdf'],
].map(([document_type, original_file_name]) => ({
  document_type,
  original_file_name,
  file_name: `${document_type}.pdf`,
}))

/** What a tenant asks for, by the id of the category. */
export const tenantSamples = (): Record<string, Sample> => ({
  6: {
    name: 'Access Card',
    status: 57,
    record: {
      sub_category: 'Parking',
      number_of_card: 2,
      card_name: 'Vehicle sticker',
      comment: '<p>Two cards, <strong>one for each car</strong>.</p>',
    },
    more: {
      requested_card: ['P-2210', 'P-2211'].map((card_number) => ({
        card_number,
        expire_date: dayFromNow(200),
      })),
    },
  },
  10: {
    name: 'Guest Registration',
    status: 60,
    record: {
      visitor_name: 'Ana Fernandes',
      visitor_mobile_no: '+351912345678',
      visitor_expected_date: dayFromNow(4),
      visitor_expected_time: '14:30:00',
      visitor_expected_last_date: dayFromNow(11),
    },
  },
  28: {
    name: 'Security Deposit Refund',
    status: 57,
    record: {},
    more: {
      sdDocuments: [
        ['Bank details', '/documents/bank-details.pdf'],
        ['Final cheque', '/pictures/cheques/4188'],
      ].map(([doc_name, document_path], id) => ({
        id,
        doc_name,
        document_path,
        created_date: dayFromNow(-15),
      })),
    },
  },
  27: {
    name: 'Rent Renewal',
    status: 60,
    record: { comment: 'Two cheques, as before' },
    more: {
      userDetails: {
        unit_rent: '84000',
        additional_days: 5,
        additional_days_fee: '1150',
        message: 'The new contract begins on the day after the old one.',
        is_additionalfee_paid: 'N',
      },
      wire_transfer: {
        renewal_choice: 1,
        is_replied: 1,
        remittance_image: 'transfer.pdf',
        remittance_image_admin: 'transfer-of-the-fee.pdf',
      },
      cheques: [4171, 4172].map((number, index) => ({
        bank_name,
        remark: `Instalment ${index + 1}`,
        cheque_date: dayFromNow(180 * index),
        cheque_amount: '42000',
        cheque_image: `/pictures/cheques/${number}`,
      })),
    },
  },
  26: {
    name: 'Inspection',
    status: 57,
    record: {
      first_name: 'Daniel',
      inspection_date: dayFromNow(2),
      inspection_time: '09:00',
      comment: 'Ring twice',
    },
  },
  25: {
    name: 'Cheque Postponement',
    status: 57,
    record: { comment: 'My salary comes on the 28th' },
    more: { postpone: [{ ...cheque(4173, 20), new_date: dayFromNow(35) }] },
  },
  24: {
    name: 'Cheque Replacement',
    status: 57,
    record: { comment: 'I have a new account' },
    more: { requested_cheque: [cheque(4174, 20), cheque(4175, 50), cheque(4176, 80)] },
  },
  33: {
    name: 'Tenancy Extension',
    status: 66,
    record: {
      domestic_start_date: dayFromNow(-160),
      domestic_end_date: dayFromNow(205),
      ...papers('Tawtheeq contract', 'Tenancy contract'),
    },
  },
  9: {
    name: 'General Request',
    status: 57,
    record: { sub_category: 'Parking', sub_category_name: 'Visitors' },
  },
  8: {
    name: 'NOC for Traffic Police',
    status: 57,
    record: {
      comment: '<p>Somebody hit the <strong>gate of the car park</strong>.</p>',
      ...papers('Licence', 'Accident report', 'Registration', 'Payment'),
    },
  },
  4: {
    name: 'NOC for Unit Alteration',
    status: 60,
    record: {
      type_of_alterations: 'Kitchen cabinets',
      alteration_name_contractor: 'Blue Door Interiors',
      alteration_contact_person: 'Hanna Lindqvist',
      alteration_contact_number: '+971502223344',
      alteration_contact_email: 'hanna.lindqvist@example.com',
      comment: 'Two days of work, no noise after five',
      ...papers('Drawings', 'Contract'),
    },
  },
  7: {
    name: 'Pet Registration',
    status: 66,
    record: {
      pet_type: 'Cat',
      pet_breed: 'Arabian Mau',
      pet_microchip_number: '784010000123456',
      pet_name: 'Saffron',
      pet_age: '3',
      pet_gender: 'Female',
      pet_colour: JSON.stringify({ colour: 'Sand', weight: '4 kg' }),
      ...papers('Vaccinations', 'Pet passport', 'Photo'),
    },
  },
  43: {
    name: 'Add Unit',
    status: 60,
    record: {
      residential_status: 'Tenant',
      name1: 'Daniel Fernandes',
      phone: '+971529876543',
      nationality: 'Indian',
    },
    more: {
      newUserDocument: ['passport.pdf', 'tenancy.pdf'].map((name) => ({
        file_name: name,
        original_file_name: name,
      })),
    },
  },
  32: {
    name: 'Delivery and Disposal',
    status: 57,
    record: {
      move_type_name: 'DELIVERY',
      first_name: 'Daniel Fernandes',
      phone: '+971529876543',
      email: 'daniel@example.com',
      DeterminationCount: 3,
      confirm_move_in_date: dayFromNow(3),
      start_time: '10:00:00',
      end_time: '12:00:00',
      name1: 'Harbour Movers',
      contact1: '+971504445566',
      comments: '<p>A sofa and two&nbsp;chairs</p>',
    },
  },
  38: {
    name: 'Move In Within Community',
    status: 57,
    record: movingIn,
    more: { document: movingPapers.slice(0, 2) },
  },
  1: { name: 'Move In', status: 66, record: movingIn, more: { document: movingPapers } },
  2: {
    name: 'Move Out',
    status: 57,
    record: {
      preferred_date: dayFromNow(12),
      preferred_time: '10:00:00',
      partial_booking: 1,
      reasons_for_leaving: 'A new job in another city',
      moving_out_to: 'Sharjah',
      additional_days: 6,
      amount: '1500.00',
      non_renewal_amount: '250.50',
      overstay_status: 66,
      is_paid: 'N',
    },
    more: {
      furnitureLift: { furniture_date: dayFromNow(12), furniture_time: '10:00:00', end_time: '12:00:00' },
      moveOutDocuments: [
        ['passport', 'Passport', 67, 'The second page is missing.'],
        ['clearance', 'Utility Clearance', 66, null],
      ].map(([document_code, document_type, status, comments]) => ({
        document_code,
        document_type,
        document_name: `/documents/${document_code}.pdf`,
        status,
        comments,
      })),
    },
  },
})

/** A tenant who moves out on the day agreed, but said so too late. */
export const lateNotice = (): Sample => ({
  name: 'Move Out',
  status: 60,
  record: {
    preferred_date: dayFromNow(40),
    preferred_time: '09:00:00',
    reasons_for_leaving: 'A larger flat',
    moving_out_to: 'Heron Quay',
    amount: '0.00',
    is_paid: 'Y',
  },
  more: { nonRenewal: { is_paid: 'N', status: 4, approved_amount: '7000.00' } },
})

/**
 * Used in two ways by ownerSamples. Category 0 spreads it, so these keys become fields of that
 * record, and a field added here turns up there too. Category 55 picks the values one by one under
 * names that start with tenant_, and joins the two names into 'Jonas Weber', so a new field has to
 * be added there by hand.
 */
const tenant = {
  first_name: 'Jonas',
  last_name: 'Weber',
  email: 'jonas@example.com',
  phone: '+971507778899',
}
/** What an owner has to decide on, or asked for. */
export const ownerSamples = (): Record<string, Sample> => ({
  41: { name: 'Owner Cheques', status: 60, record: { comment: 'Please send them by courier' } },
  55: {
    name: 'Late Non-Renewal',
    status: 57,
    record: {
      contract_renewal_id: 611,
      current_rent: '96000',
      end_date: dayFromNow(20),
      tenant_name: `${tenant.first_name} ${tenant.last_name}`,
      tenant_email: tenant.email,
      tenant_phone: tenant.phone,
      penalty_days: 7,
      penalty_amount: '1841.10',
      prior_days: 20,
      status: 0,
    },
  },
  0: {
    name: 'Late Move-Out',
    status: 57,
    record: {
      ...tenant,
      additional_days: 9,
      amount: '2367.12',
      non_renewal_amount: '250.50',
      preferred_date: dayFromNow(-2),
      preferred_time: '16:00:00',
    },
  },
})
