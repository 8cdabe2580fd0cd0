/*
 * Runs a tenant's contract renewal from the offer through the answer to the payment. Each tenancy
 * has one offer, kept in a map and changed in place, and the handlers reach it through `dealOf`,
 * which first lets due office decisions take effect. The state of the terms decides which answers
 * are still open. Answers that cost something are handed to the gateway as a callback, while the
 * others take effect at once. Charges and installments are worked out from the current terms, so
 * granted terms change what is due.
 */
import dayjs from 'dayjs'
import { openCase } from '../cases.ts'
import { bank_name } from '../requestSamples.ts'
import { Reply, required } from '../route.ts'
import type { Call, Routes } from '../route.ts'
import type { Fields, File, Tenure, Town } from '../town.ts'
import { keepFiles } from '../uploads.ts'
import { openTransaction } from './gateway.ts'
import { createOffice, demand, isFile, tenancyOf, trueToType, uploadsAt } from './rentalOffice.ts'

/**
 * Equals the admin line in `chargesOf`, 500 plus 25 tax, so the two have to change together.
 */
const adminFee = 525
const courierCharge = 35

/**
 * Keyed by the id as text, "1" to "3", so that a posted bank id can be looked up directly. An
 * unknown id finds nothing and fails the checks.
 */
const banks = Object.fromEntries(
  [bank_name, 'Lantern Savings Bank', 'Pearl Islamic Bank'].map((name, index) => [
    `${index + 1}`,
    { id: index + 1, bank_name: name },
  ]),
)

const notice_reasons = ['Leaving the country', 'Buying a home', 'The rent is too high', 'Need more room'].map(
  (description, index) => ({ id_notice_reason: `${index + 1}`, description }),
)

/**
 * Assigned over the terms to wipe an earlier answer. Rents, installments and the letter's amount
 * stay.
 */
const unanswered = {
  renewal_choice: null,
  is_replied: 0,
  is_agreed_to_renew: null,
  is_cheque_uploaded: null,
  sr_status: null,
  req_payment_status: null,
}

/** Daniel chooses between cheques and a transfer. Omar is set up to pay by card, and else has cheques only. */
function createOffer({ id_user, id_property }: Tenure) {
  // The preset choice "3" has to be spread after `unanswered`, or the null there would replace it.
  const byCard = id_user === '1004'
  return {
    terms: {
      id: `6${id_property}`,
      id_property,
      existing_rent: byCard ? 96_000 : 84_000,
      existing_installments: byCard ? 4 : 2,
      current_rent: byCard ? 98_501 : 86_000,
      current_installments: byCard ? 4 : 2,
      loi_amount: null,
      loi_service_req_id: null,
      ...unanswered,
      ...(byCard && { renewal_choice: '3' }),
    } as Fields & { id: string; existing_rent: number; current_rent: number; current_installments: number },
    is_grouped: byCard ? null : 'Y',
    said: { reasons: 0, reasons_details: '', message: '', shortTermRequested: 0 } as Fields,
  }
}
type Offer = ReturnType<typeof createOffer>

/**
 * Zero days stand for the full term and leave out the rent line. The result is an object with the
 * lines under 0, 1 and so on beside `totalAmount`, not an array. A full term costs 525 + 100 =
 * 625. For 30 days at a yearly rent of 86,000 the rent line is 7,068, which makes 7,693.
 */
function chargesOf({ terms }: Offer, days = 0) {
  const lines = [
    { title: 'Admin fee', amount: 500, tax: 25 },
    { title: 'Contract registration', amount: 100, tax: 0 },
    ...(days
      ? [{ title: `Rent for ${days} days`, amount: Math.round((terms.current_rent * days) / 365), tax: 0 }]
      : []),
  ].map((line) => ({ ...line, total: line.amount + line.tax }))
  return { ...lines, totalAmount: lines.reduce((sum, { total }) => sum + total, 0) }
}

function installmentsOf({ terms }: Offer, { end }: Tenure) {
  const count = terms.current_installments
  // An amount covered by a letter of intent comes off first; null counts as 0.
  const rent = terms.current_rent - Number(terms.loi_amount)
  const each = Math.trunc(rent / count)
  // The first installment takes the remainder, so the sum is exact: 98,501 in 4 parts gives 24,626
  // and then three times 24,625. The months are rounded, so 5 installments fall 0, 2, 5, 7 and 10
  // months after the contract's end, plus one day.
  return Array.from({ length: count }, (_, index) => ({
    amount: index ? each : rent - each * (count - 1),
    day: dayjs(end)
      .add(Math.round((index * 12) / count), 'month')
      .add(1, 'day')
      .format('YYYY-MM-DD'),
  }))
}

/** A tenant's renewal, from the offer to the last cheque. */
export function renewal(town: Town): Routes {
  const office = createOffice()
  // The key is the tenure object itself, so an offer is found again only through that same object.
  const offers = new Map<Tenure, Offer>()

  // An empty unit becomes undefined, and `tenancyOf` then takes the user's first tenancy.
  function dealOf({ text }: Call, id_unit = text('id_unit') || undefined) {
    // Has to run before the terms are read, or the handler would judge them without the decisions
    // that have come due.
    office.catchUp()
    const tenure = tenancyOf(town, text('id_user'), id_unit)
    const offer = offers.get(tenure) ?? createOffer(tenure)
    offers.set(tenure, offer)
    const { id_user, id_property } = tenure
    // The rent is read when the case is opened, so a rent granted before that is the one on
    // record.
    const file = (more: File['more'], comment: string) =>
      openCase(
        town,
        { id_user, id_property, id_service_category: '27', service_category: 'Rent Renewal' },
        {
          record: { comment },
          more: { userDetails: { unit_rent: offer.terms.current_rent, is_additionalfee_paid: 'Y' }, ...more },
        },
      )
    return { tenure, offer, terms: offer.terms, said: offer.said, file }
  }
  type Deal = ReturnType<typeof dealOf>

  /** An answer that costs something counts once it is paid. */
  function charged({ text }: Call, due: number, take: () => void, besides = 0) {
    // The posted total is compared with `due` alone. What comes in `besides`, a first installment
    // or the courier, is added only to the sum that is billed.
    demand(Number(text('total_renewal_amount')) === due, 'The charges have changed. Please try again.')
    const isRent = text('renewal_choice') === '3'
    return { payment_trans_id: openTransaction(town, due + besides, take, { isRent }) }
  }

  function decline({ text, list }: Call, { terms, said }: Deal) {
    demand(
      notice_reasons.some((one) => one.id_notice_reason === text('id_notice_reason')),
      'Please choose a reason',
    )
    // Later arguments win, so the wipe has to come before the new values. In `is_agreed_to_renew`,
    // 0 is a refusal, 1 an agreement and 2 a wish for other terms.
    Object.assign(terms, unanswered, { is_replied: 1, is_agreed_to_renew: 0 })
    Object.assign(said, {
      reasons: 1,
      reasons_details: { rejection_reason: list('rejection_reason')[0], value: null },
      message: 'We have noted that you will not renew. Please apply for your move-out in good time.',
    })
    return { status: 'success', msg: 'We have noted that you will not renew.', data: [] }
  }

  /** The office grants what is asked, except a rent below the present one: to that it offers a short period. */
  function askForTerms(call: Call, { tenure, offer, terms, said, file }: Deal) {
    const { text } = call
    // The first field filled in, in this order, supplies the reason and value that are shown back.
    const asked = ['price', 'installments', 'short_terms'].filter((name) => text(`value[${name}]`))
    const [price, count] = [Number(text('value[price]')), Number(text('value[installments]'))]
    const lastDay = text('value[short_terms]')
    demand(asked.length, 'Please say which terms you would like')
    // Checked only when installments were asked for, because an empty field reads as 0.
    demand(
      !asked.includes('installments') || [1, 2, 3, 4, 5, 6].includes(count),
      'Choose 1 to 6 installments',
    )

    // Runs at once, or after payment when there is a charge, so everything that marks the offer as
    // answered belongs in here. The office's waiting time starts here too.
    const take = () => {
      const rejection_reason = text(`rejection_reason[${asked[0]}]`)
      const request = file({}, rejection_reason)
      Object.assign(terms, unanswered, { is_replied: 1, is_agreed_to_renew: 2 })
      Object.assign(said, {
        reasons: asked.length,
        reasons_details: { rejection_reason, value: text(`value[${asked[0]}]`) },
        message: 'We are looking at the terms that you asked for.',
        ...(lastDay && { shortTermRequested: 1 }),
      })
      office.later(() => {
        // An empty price reads as 0 and is not too low. With a present rent of 84,000, a wish for
        // 80,000 sets the request to 67, while 85,000 sets it to 66 and becomes the new rent.
        const isTooLow = price > 0 && price < terms.existing_rent
        request.status = isTooLow ? 67 : 66
        // A short period ends here with `is_agreed_to_renew` still 2, so neither another answer
        // nor a payment for a full term is accepted afterwards.
        if (lastDay) return void (said.message = `Your contract now runs until ${lastDay}.`)
        said.reasons = 0
        // Choice "5" lets the tenant answer once more in `saveRejectReasons`, although
        // `is_replied` stays 1.
        if (isTooLow) return void (terms.renewal_choice = '5')
        const [rent, installments] = [price || terms.current_rent, count || terms.current_installments]
        // Wiping the answer opens the offer again under the new terms. What was not asked for
        // keeps its current value.
        Object.assign(terms, unanswered, { current_rent: rent, current_installments: installments })
        Object.assign(terms, { response_rent: rent, response_installments: installments })
        terms.remarks = 'The owner agrees to your terms.'
      })
    }
    const answer = { status: 'success', msg: 'Your request has been sent to the owner.' }
    // The charge is worked out anew from the days past the contract's end, so the posted total has
    // to match the quote of `renewShortTimePeriod` for the same day.
    if (lastDay && text('total_renewal_amount')) {
      const days = dayjs(lastDay).diff(tenure.end, 'day')
      return { ...answer, data: charged(call, chargesOf(offer, days).totalAmount, take) }
    }
    take()
    return { ...answer, data: [] }
  }

  const agreed = { is_replied: 1, is_agreed_to_renew: 1 }
  // `is_cheque_uploaded` bars a second payment in `saveUserCheques` and switches `nextPayment` on
  // for the page.
  const finish = ({ terms, said }: Deal, renewal_choice: string) => {
    Object.assign(terms, agreed, { renewal_choice, is_cheque_uploaded: 1, sr_status: '57' })
    said.message = 'Thank you for renewing. We are drawing up your new contract.'
  }
  // Corrects the type of a PDF that was posted as a PNG before it is kept, and returns the name
  // from which its address is built.
  const keep = ({ terms }: Deal, name: string, file: string) =>
    keepFiles(town, terms.id, { [name]: trueToType(file) })[name] as string

  function payByCard(call: Call, deal: Deal) {
    const { text } = call
    const { terms, offer, tenure } = deal
    // The "3" is preset by `createOffer`. Declining, asking for other terms or plain agreement
    // overwrites it, and the card is then refused.
    demand(terms.renewal_choice === '3', 'This contract cannot be paid by card')
    demand(
      terms.current_installments === 1 ||
        (isFile(text('admin_cheque_online')) && banks[text('admin_bank_online')]),
      'Please add the guarantee cheque',
    )
    const take = () => {
      finish(deal, '3')
      terms.req_payment_status = 'Y'
      deal.file({}, 'Paid by card')
    }
    // The first installment is billed now with the charges. For 98,501 in 4 parts without a
    // courier that is 625 + 24,626 = 25,251, though the posted total is checked against 625.
    const first = installmentsOf(offer, tenure)[0]?.amount ?? 0
    const courier = Number(text('aramex_online')) * courierCharge
    return charged(call, chargesOf(offer).totalAmount, take, first + courier)
  }

  function takeLetter({ text, origin }: Call, deal: Deal) {
    const { terms, said } = deal
    const amount = Number(text('loi_amount'))
    demand(isFile(text('loi_image')), 'Please upload the letter of intent')
    demand(amount > 0 && amount <= terms.current_rent, 'The amount of the letter is not valid')
    const name = keep(deal, 'letter', text('loi_image'))
    const request = deal.file({ loi: { renewal_choice: 2, loi_image: name } }, 'Letter of intent')
    // Status "57" keeps `saveUserCheques` shut until the office turns it into "66". Cheques then
    // cover the rest: a letter of 26,000 on a rent of 86,000 leaves 60,000, or two cheques of
    // 30,000.
    Object.assign(terms, agreed, { renewal_choice: '2', sr_status: '57', loi_amount: amount })
    Object.assign(terms, { loi_image: uploadsAt(origin) + name, loi_service_req_id: request.request_id })
    said.message = 'We have your letter of intent. Once it is approved, please give cheques for the rest.'
    office.later(() => {
      request.status = 66
      terms.sr_status = '66'
    })
    return { update_LOI_status: true }
  }

  function takeTransfer({ text }: Call, deal: Deal) {
    const [rent, fee] = [text('wire_remittance'), text('wire_remittance_admin')]
    // Checked before anything is kept or marked, so a refusal leaves the offer as it was.
    demand(isFile(rent) && isFile(fee), 'Please upload both remittances')
    const remittances = {
      remittance_image: keep(deal, 'rent', rent),
      remittance_image_admin: keep(deal, 'fee', fee),
    }
    finish(deal, '1')
    deal.file(
      { wire_transfer: { renewal_choice: 1, is_replied: 1, ...remittances } },
      'Paid by wire transfer',
    )
    return { status: true }
  }

  function takeCheques(call: Call, deal: Deal) {
    const { text, list, origin } = call
    // Worked out once and used again in `take`, so the cheques on record match the installments
    // checked here.
    const due = installmentsOf(deal.offer, deal.tenure)
    const [photos, drawnOn] = [list('cheque_image'), list('cheque_banks')]
    const isFetched = text('aramex') === '1'
    // Photos and banks belong to the installments by position. Surplus ones are ignored.
    demand(
      due.every((_, index) => isFile(photos[index]) && banks[drawnOn[index] ?? '']),
      'Please add a cheque for every installment',
    )
    demand(
      !isFetched || ['shipment_date', 'pickup_address', 'prefered_city'].every(text),
      'Please say when and where the courier is to come',
    )
    const take = () => {
      const cheques = due.map(({ amount, day }, index) => ({
        bank_name: banks[drawnOn[index] ?? '']?.bank_name,
        remark: `Installment ${index + 1}`,
        cheque_date: day,
        cheque_amount: amount,
        cheque_image: uploadsAt(origin) + keep(deal, `cheque-${index + 1}`, photos[index] ?? ''),
      }))
      finish(deal, '1')
      deal.file({ cheques }, isFetched ? `Cheques, fetched on ${text('shipment_date')}` : 'Paid by cheques')
    }
    // With a posted total, the cheques are kept only once the charges are paid. The courier raises
    // the bill from 625 to 660.
    if (text('total_renewal_amount'))
      return charged(call, chargesOf(deal.offer).totalAmount, take, isFetched ? courierCharge : 0)
    take()
    return { status: true }
  }

  return {
    '/contracts/rentRenewal': (call) => {
      const { tenure, offer, terms, said } = dealOf(call)
      const unit = town.units.find((one) => one.id_property === tenure.id_property)
      return {
        userDetails: { ...terms, end_date: tenure.end },
        propertyUsers: { end_date: tenure.end, is_grouped: offer.is_grouped, security_deposit: '4200.00' },
        fee: { value: `${adminFee}.00` },
        banks,
        account: {
          bank_id: 1,
          micr: 'AE07 0331 2345 6789 0123 456',
          account_number: '1234567890123456',
          account_holder: 'Keldra Property Management',
        },
        aramex_charge: courierCharge,
        unit_address: `${unit?.unit_name}, ${unit?.precinct_name}, Lumira Crescent`,
        notice_reasons,
        payment_online: terms.renewal_choice === '3' ? 'Y' : 'N',
        nextPayment: terms.is_cheque_uploaded ? 1 : 0,
        ...said,
      }
    },
    '/contracts/renewShortTimePeriod': (call) => {
      const { offer, tenure } = dealOf(call)
      const lastDay = call.text('selected_date')
      // "fullTerm" is not a date and has to be caught before the days are counted.
      if (lastDay === 'fullTerm') return chargesOf(offer)
      const days = dayjs(lastDay).diff(tenure.end, 'day')
      demand(days > 0, 'Please choose a day after the end of your contract')
      return chargesOf(offer, days)
    },
    '/contracts/saveRejectReasons': (call) => {
      const deal = dealOf(call)
      demand(call.text('contract_renewal_id') === deal.terms.id, 'This renewal does not exist')
      // "5" marks a price that was too low, the one case in which a second answer is allowed.
      demand(!deal.terms.is_replied || deal.terms.renewal_choice === '5', 'You have answered already')
      return (call.text('process_type') === '0' ? decline : askForTerms)(call, deal)
    },
    '/contracts/saveUserCheques': (call) => {
      const { text } = call
      const deal = dealOf(call)
      const { is_cheque_uploaded, is_agreed_to_renew, sr_status } = deal.terms
      // Shut after a payment, while a letter waits at "57", and after a refusal or a wish for
      // other terms. A null agreement counts as 1, so a tenant can pay without agreeing first.
      demand(
        !is_cheque_uploaded && sr_status !== '57' && (is_agreed_to_renew ?? 1) === 1,
        'You have answered already',
      )
      const agree = () => {
        // Leaves `is_cheque_uploaded` empty, so the payment can follow in a second call.
        Object.assign(deal.terms, agreed, { renewal_choice: '1' })
        return { status: true }
      }
      // The key joins the choice and the transfer mode: "1" with "cheque" gives "1cheque", and "1"
      // alone only records the agreement.
      const ways: Record<string, (call: Call, deal: Deal) => unknown> = {
        3: payByCard,
        2: takeLetter,
        '1cheque': takeCheques,
        '1wire': takeTransfer,
        1: agree,
      }
      const way = required(ways[text('renewal_choice') + text('transferMode')], 'Please choose how you pay')
      return new Reply({ status: 'success', data: way(call, deal) })
    },
    '/generalMethods/getFuturePayments': (call) => {
      const { offer, tenure, terms } = dealOf(call, call.text('id_property'))
      // Only a renewal paid by card has installments to come. The first was paid with the charges,
      // hence the slice and the count from 2.
      const later = terms.req_payment_status === 'Y' ? installmentsOf(offer, tenure).slice(1) : []
      return {
        payments: later.map(({ amount, day }, index) => ({
          payment_date: day,
          payable_amount: amount,
          comments: `Installment ${index + 2}, from your card`,
        })),
      }
    },
  }
}
