/*
 * Joins the routes for the end of a tenancy and handles the owner's proposals itself. Both
 * handlers for owners go through `dueFor`, which lets the office catch up and then picks the first
 * listed tenancy among the caller's units. An answered tenancy stays in the shared list until its
 * removal comes due and a later call carries it out; then the next one comes forward.
 */
import { dayFromNow } from '../dates.ts'
import { required } from '../route.ts'
import type { Call, Routes } from '../route.ts'
import { unitsOf } from '../town.ts'
import type { Fields, Town } from '../town.ts'
import { deposits } from './deposits.ts'
import { renewal } from './renewal.ts'
import { createOffice, demand } from './rentalOffice.ts'

/**
 * `terms` is spread last and can replace the defaults. The deposit is a twentieth of the rent, so
 * 120,000 gives 6,000.
 */
const dueIn = (days: number, id_property: string, rent: number, terms: Fields, besides: Fields = {}) => ({
  userDetails: {
    id: `7${id_property}`,
    id_property,
    existing_rent: rent,
    existing_installments: 4,
    current_rent: rent,
    current_installments: 4,
    is_replied: '0',
    ...terms,
  } as Fields,
  propertyUsers: { end_date: dayFromNow(days), security_deposit: rent / 20 },
  ...besides,
})

/** The tenancies of Mariam's units. She is shown one at a time, the next once the office has taken her answer. */
const createTenancies = () => [
  dueIn(110, '1213', 120_000, { remarks: '120 days renewal notification to owner.' }),
  dueIn(
    114,
    '1222',
    90_000,
    { remarks: 'The tenant stays for three months.' },
    { checkShortRen: { id: 31 } },
  ),
  dueIn(118, '2712', 210_000, {}, { tenant_reponse: { is_agreed_to_renew: '0' } }),
]

function proposals(town: Town): Routes {
  const office = createOffice()
  const tenancies = createTenancies()

  function dueFor({ text }: Call) {
    office.catchUp()
    const owned = unitsOf(town, text('id_user'))
    // Keeps the order of the list and drops tenancies of units that the caller does not own.
    const due = tenancies.flatMap((tenancy) => {
      const unit = owned.find((one) => one.id_property === tenancy.userDetails.id_property)
      return unit ? [{ tenancy, unit }] : []
    })
    return required(due[0], 'None of your tenancies is due for renewal')
  }

  return {
    '/contracts/onwerRentRenewal': (call) => {
      const { tenancy, unit } = dueFor(call)
      return { ...tenancy, userDetails: { ...tenancy.userDetails, unit_name: unit.unit_name } }
    },
    '/contracts/ownerSubmitRentRenewal': (call) => {
      const { text } = call
      const { tenancy } = dueFor(call)
      const terms = tenancy.userDetails
      // The id has to be that of the tenancy now shown, so a late answer cannot land on the next
      // one.
      demand(text('id') === terms.id && terms.is_replied === '0', 'You have answered already')
      if (text('is_agreed_to_renew') === '1') {
        // Only an agreement needs a rent and installments. For a current rent of 120,000, anything
        // from 108,000 to 126,000 passes.
        const share = Number(text('response_rent')) / Number(terms.current_rent)
        demand(share >= 0.9 && share <= 1.05, 'This rent cannot be proposed')
        demand(/^[1-6]$/.test(text('response_installments')), 'Choose 1 to 6 installments')
      }
      Object.assign(terms, {
        is_replied: '1',
        response_rent: text('response_rent'),
        response_installments: text('response_installments'),
      })
      // The position is looked up when the decision runs, since earlier removals may have shifted
      // the list.
      office.later(() => tenancies.splice(tenancies.indexOf(tenancy), 1))
      return { status: 'success', data: { record_user: terms.id } }
    },
  }
}

/** The end of a tenancy: the tenant's renewal, the owner's proposal, the deposit. */
export const rental = (town: Town): Routes => ({ ...renewal(town), ...proposals(town), ...deposits(town) })
