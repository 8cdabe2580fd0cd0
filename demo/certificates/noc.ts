/*
 * Answers the calls for two kinds of certificate request, categories '37' and '39', on top of the
 * office it is given. A request opens a dossier with a road of stops, and paying its fee moves it
 * on for the first time. Later calls find the dossier at the stop they expect, take files or a
 * fee, and move it further. Charges come from the town's bills and from the unbilled map, and a
 * payment settles one or the other.
 */
import { openCaseOf } from '../cases.ts'
import { dayFromNow } from '../dates.ts'
import { Refusal, required } from '../route.ts'
import type { Call, Routes } from '../route.ts'
import { openTransaction } from '../routes/gateway.ts'
import type { Town } from '../town.ts'
import { answer, type Entry, type Office } from './office.ts'

/**
 * Text, because it is answered as it stands. The fee calls turn it into a number, and
 * office.charge makes 157.50 of it.
 */
const utilityFee = { noc_utilities_fees: '150.00' }
const thanks = 'Thank you. We will look at your documents.'
const isWanted = ({ status }: Entry) => status === '0'

/** The certificates for a sale and for the utilities. */
export function noc(town: Town, office: Office): Routes {
  /** Who sells B-0702 also pays for the days of a period that has not been billed yet. */
  const unbilled = new Map([['1222', 412.5]])

  // Gives one or two rows. Unit 1222 without unpaid bills has just the current row of 412.50; with
  // them, the billed row stands before it. Other units get the billed row alone, even at 0.00.
  function chargesOf(id_unit: string) {
    const { bills, ...debt } = office.debtOf(id_unit)
    const period = { start_date: dayFromNow(-30), end_date: dayFromNow(0) }
    const billed = { ...debt, ...period, calculate_amount: 'N', current_year_sc: 'N' }
    const rest = unbilled.get(id_unit)?.toFixed(2)
    if (!rest) return [billed]
    const current = {
      ...billed,
      outstanding_amount: rest,
      penality_amount: '0.00',
      calculate_amount: 'Y',
      current_year_sc: 'Y',
    }
    return bills.length ? [billed, current] : [current]
  }

  // Looks at bills only, so days that are not billed yet hold nobody back. A request of the same
  // category blocks the unit, whoever made it, while its status is 57 or 60.
  function mayAsk(call: Call, category: string) {
    const { id_property } = office.tenureIn(call)
    if (openCaseOf(town, id_property, category))
      throw new Refusal('There is a request already submitted for this unit.')
    if (office.debtOf(id_property).bills.length) throw new Refusal('Please pay the outstanding charges first')
  }

  const reupload = (call: Call) => {
    const dossier = office.waitingAt(call, 'questions')
    // Must come before advance, which may add the coordinator's wish for an ADDC bill: the other
    // way round, this call would have to bring that file too.
    office.answered(call, dossier, isWanted)()
    office.advance(dossier)
    return answer(thanks)
  }

  return {
    'GET /ServiceRequest/nocDocumentFromat': () => ({
      addc_sample_doc: '/documents/sample-ADDC-bill.pdf',
      assignmentofServiceCharge: '/documents/assignment-of-service-charge.pdf',
      personal_data_dub: '/documents/personal-data-form.pdf',
      keldra_buyer_info: '/documents/buyer-information-form.pdf',
      hass_cert_filename: '/documents/Hassantuk-certificate.pdf',
      waiver_lib_form: 'waiver-of-liability.pdf',
      waiver_lib_form_noc: 'waiver-of-liability-noc.pdf',
    }),
    '/serviceRequest/nocsalefees': () => utilityFee,
    '/ServiceRequest/nocSaleUtilityFees': () => utilityFee,
    '/ServiceRequest/checkNocUtExists': ({ text }) => {
      const open = openCaseOf(town, text('id_unit'), text('service_category'))
      return open ? { id_service_req: open.request_id, status: `${open.status}` } : null
    },

    '/ServiceRequest/scCalculation': ({ text }) => {
      const { outstanding_amount, penality_amount } = office.debtOf(text('id_unit'))
      return { outstanding_amount, penality_amount }
    },
    '/ServiceRequest/nocServiceChargeDetails': (call) => ({
      sc_details: chargesOf(office.tenureIn(call).id_property),
    }),
    '/ServiceRequest/scnocpay': (call) => {
      const { id_property } = office.tenureIn(call)
      // The amount picks the row and must match as text: 412.5 does not find 412.50. If both rows
      // show the same amount, the billed one is taken.
      const row = required(
        chargesOf(id_property).find((one) => one.outstanding_amount === call.text('total_amount')),
        'This is not the amount that is due',
      )
      // Goes past office.charge, so no VAT is added to a service charge.
      const payment_trans_id = openTransaction(town, Number(row.outstanding_amount), () => {
        // The bills are looked up again at payment. With paid raised to amount plus penalty they
        // drop out of debtOf, and mayAsk no longer refuses the unit for them.
        if (row.calculate_amount === 'Y') unbilled.delete(id_property)
        else for (const bill of office.debtOf(id_property).bills) bill.paid = bill.amount + bill.penalty
      })
      return {
        status: 'success',
        msg: 'The service charge has been paid.',
        data: { billing_details: { payment_trans_id } },
      }
    },

    '/ServiceRequest/nocServiceRequest': (call) => {
      mayAsk(call, '37')
      const isTypeU = town.communities.some(
        (one) => one.id_community === call.text('id_community') && one.owner_type === 'U',
      )
      // An empty text becomes undefined, so that it counts as missing. This stands before
      // office.open, so a refusal leaves no request behind.
      const buyer = ['buyer_name', 'buyer_email', 'buyer_phone'].map((field) => [
        field,
        required(call.text(field) || undefined, 'Please tell us who the buyer is'),
      ])
      const papers = office.papersIn(call, 'issue', isTypeU ? 8 : 11)
      // The request is listed from here on, still unpaid, and blocks a second one. Its dossier is
      // at no stop until the payment calls advance.
      const dossier = office.open(
        call,
        '37',
        papers,
        ['questions', 'coordinator', 'transferred'],
        Object.fromEntries(buyer),
      )
      return office.charge(isTypeU ? 500 : 1000, thanks, () => office.advance(dossier))
    },
    '/ServiceRequest/nocUtilityServiceRequest': (call) => {
      mayAsk(call, '39')
      // A tenant's road is empty, so the payment approves the request at once.
      const road = office.tenureIn(call).as === 'owner' ? (['questions'] as const) : []
      const dossier = office.open(call, '39', office.papersIn(call, 'issue', 4), [...road])
      return office.charge(Number(utilityFee.noc_utilities_fees), thanks, () => office.advance(dossier))
    },

    '/ServiceRequest/nocDetails': ({ text }) => {
      const { request, documents, roleDetails } = office.shown(office.find(text('id_service_req')))
      return { NOC_details: request, NOC_documents: documents, roleDetails }
    },
    '/ServiceRequest/nocOwnerUpload': reupload,
    '/ServiceRequest/nocUtilityDocumentReupload': reupload,
    '/ServiceRequest/nocDocumentReuploadNocAdmin': (call) => {
      const dossier = office.waitingAt(call, 'coordinator')
      const file = office.answered(call, dossier, isWanted)
      // The files are checked by now, but the entries stay open until the fee is paid.
      return office.charge(Number(utilityFee.noc_utilities_fees), thanks, () => {
        file()
        office.advance(dossier)
      })
    },
    '/ServiceRequest/nocUtilityPayment': (call) => {
      const dossier = office.waitingAt(call, 'transfer')
      return office.charge(100, 'The utilities will be transferred.', () => office.advance(dossier))
    },
    '/ServiceRequest/nocUtilityCertificateUploadbyOwner': (call) => {
      const dossier = office.waitingAt(call, 'transferred')
      dossier.thread.push([office.filed('ADDC certificate', call.body.ut_certificate, call.text('id_user'))])
      office.advance(dossier)
      return answer(thanks)
    },
  }
}
