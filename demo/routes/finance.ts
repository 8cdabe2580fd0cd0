import { dayFromNow } from '../dates.ts'
import { required } from '../route.ts'
import type { Routes } from '../route.ts'
import { residentOf, unitsOf } from '../town.ts'
import type { Bill, Town } from '../town.ts'

const open = (bill: Bill) => bill.amount + bill.penalty - bill.paid

const sum = (bills: Bill[], part: (bill: Bill) => number) =>
  bills.reduce((total, bill) => total + part(bill), 0).toFixed(2)

/** What the resident owes and how it can be paid. */
export function finance(town: Town): Routes {
  const ownerTypes = new Map(town.communities.map((one) => [one.id_community, one.owner_type]))

  /** One row for each type of bill. Communities of owner type U have their amounts in fields of their own. */
  function overview(id_user: string, chosen: string[]) {
    const bills = unitsOf(town, id_user)
      .filter((unit) => !chosen.length || chosen.includes(unit.id_property))
      .flatMap(({ id_property, id_community }) =>
        town.bills
          .filter((bill) => bill.id_property === id_property)
          .map((bill) => ({ ...bill, post_type: ownerTypes.get(id_community) })),
      )
    return [...Map.groupBy(bills, (bill) => `${bill.post_type} ${bill.inv_type}`).values()].map((same) => {
      const suffix = same[0]?.post_type === 'U' ? '_dub' : ''
      const due = same.filter((bill) => bill.due_date <= dayFromNow(0))
      return {
        inv_type: same[0]?.inv_type,
        post_type: same[0]?.post_type,
        [`total_outstanding_amt${suffix}`]: sum(same, open),
        [`pending_outstanding${suffix}`]: sum(due, open),
        total_penalty_amount: sum(same, (bill) => bill.penalty),
        paid_amount: sum(same, (bill) => bill.paid),
      }
    })
  }

  return {
    '/V2/Finance/getallunitinvoicesamount': ({ text, list }) =>
      overview(required(residentOf(town, text('id_user')), 'Please login again').id_user, list('unit_arr')),
    '/MyProfile/getPaymentMid': ({ text }) => {
      required(
        town.precincts.find((one) => one.id_precinct === text('id_precinct')),
        'Online payment is not available',
      )
      return {
        payment_geteway_type: 'ADCB',
        api_key: 'demo',
        api_public_key: 'demo',
        public_key: 'demo',
        api_secret_key: 'demo',
        account_mid: 'demo',
        apple_pay: 'Y',
        bank_account_name: 'Morlen Owners Association',
        bank_name: 'First Gulf Demo Bank',
        bank_account_number: '0123456789012',
        bank_branch_name: 'Al Maryah Island',
        bank_iban: 'AE070331234567890123456',
        bank_swfit_code: 'DEMOAEAA',
      }
    },
    '/ServiceCharge/scPaymentTransferCategory': () => [
      { id_service: '53', service_name: 'Bank Transfer' },
      { id_service: '54', service_name: 'Cheque' },
      { id_service: '55', service_name: 'Cash Deposit' },
    ],
    '/ServiceRequest/nocPMChargeDetails': ({ text }) => ({
      pm_charges: {
        balance_amount:
          town.units.find((unit) => unit.id_property === text('id_unit'))?.manage_pm === 'Y'
            ? '262.50'
            : '0.00',
      },
    }),
  }
}
