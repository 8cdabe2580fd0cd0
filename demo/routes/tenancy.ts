import { daysUntil } from '../dates.ts'
import { Reply, required } from '../route.ts'
import type { Routes } from '../route.ts'
import { tenuresOf } from '../town.ts'
import type { Tenure, Town } from '../town.ts'

/** From this many days before its end a tenancy can be renewed. */
const renewalDays = 60

/** Checks on the resident's contracts that the dashboard makes when it opens. */
export function tenancy(town: Town): Routes {
  /** Tenures of residents who have told when they move out: they need no renewal. */
  const leaving = new Set<Tenure>()

  const tenancies = (id_user: string) =>
    tenuresOf(town, id_user).flatMap((tenure) => {
      if (!tenure.end) return []
      const days = daysUntil(tenure.end)
      return [
        { id_unit: tenure.id_property, days, tenantexpiry: days <= renewalDays && !leaving.has(tenure) },
      ]
    })

  return {
    '/ServiceRequest/checkTenancyContractExpiry': ({ text }) => {
      const contracts = tenancies(text('id_user'))
      return new Reply({
        status: 'success',
        data: { tenantexpiry: contracts.some((one) => one.tenantexpiry) },
        unit_data: contracts,
        tenantexpirydays: contracts.length ? Math.min(...contracts.map((one) => one.days)) : undefined,
      })
    },
    '/ServiceRequest/moveOutDetails': ({ text }) => {
      const held = tenuresOf(town, text('id_user')).find((one) => one.id_property === text('id_unit'))
      const tenure = required(held, 'You do not rent this unit')
      tenure.end = required(text('move_out_date') || undefined, 'Please choose the day on which you move out')
      leaving.add(tenure)
      return new Reply({ status: 'success', message: 'Thank you. We have noted your move-out.', data: {} })
    },
    '/contracts/forPMunitCheck': ({ text, list }) => {
      // Before its end the resident is reminded by the question above.
      const ended = new Set(
        tenancies(text('id_user')).flatMap((one) => (one.tenantexpiry && one.days < 0 ? [one.id_unit] : [])),
      )
      const managed = town.units.filter(
        (unit) => unit.manage_pm === 'Y' && list('id_unit').includes(unit.id_property),
      )
      return {
        for_pm: Object.fromEntries(
          managed.map(({ id_property }) => [
            id_property,
            { show_renewal_popup: ended.has(id_property) ? 'Y' : 'N', disable_moveout: 'N' },
          ]),
        ),
      }
    },
    '/contracts/unitOccupancyCheck': ({ text, list }) => {
      const rented = new Set(tenancies(text('id_user')).map((one) => one.id_unit))
      return {
        units: Object.fromEntries(
          list('id_unit').map((id) => [id, { is_tenant: rented.has(id) ? 'Y' : 'N' }]),
        ),
      }
    },
    // 57 would be an open late move-out. Nobody in town is late.
    '/ServiceRequest/lateMoveOutDetails': () => ({ status: '61', additional_days: 0, amount: 0 }),
  }
}
