/*
 * Collects the data of one account's charges page and returns each load under its own key, so a
 * part of the page can wait or fail without the others. Shapes such as AdminFee and Lines cut an
 * answer down to the piece that is wanted.
 */
import { dayjs, getStartYearDate } from '@/core/dates'
import { amount, asIs, mapped, read, text, within } from '@/core/shapes'
import {
  downloadStatement,
  previousOutstanding,
  serviceChargesBreakdown,
  servicesCharges,
  viewStatement,
} from '@/server/actions/finance'
import { nocPMChrgeDetail } from '@/server/actions/noc'
import { reloadAll, useLoad } from '@/ui/hooks/useLoad'
import { useReturn } from '@/ui/hooks/useReturn'
import { Invoices } from '../bills/invoices'
import { documentBody, Statement } from '../statement/statement'
import { useAmounts, type Account } from '../useAccount'
import { Shares } from './Breakdown'
import { Quarters } from './quarters'

/** A unit without such charges has null there. Only an answer that says nothing of them leaves the fee unknown. */
const AdminFee = mapped(within('pm_charges', asIs), (charges) =>
  charges === undefined ? undefined : (read(within('balance_amount', amount), charges) ?? 0),
)
const Lines = mapped(Statement, ({ invoices }) => invoices)

/** All that the page shows, asked for side by side. */
export function useCharges({ user, unit, billsBody }: Account) {
  const { id_user } = user
  // Without a unit, null takes the place of a request body and the hook still runs, which keeps
  // the hook order the same on each render. The breakdown asks for the previous calendar year:
  // during 2025 it sends 2024.
  const loads = {
    quarters: useLoad(servicesCharges, billsBody, Quarters),
    amounts: useAmounts(billsBody),
    shares: useLoad(
      serviceChargesBreakdown,
      unit ? { year: dayjs().year() - 1, id_precinct: [unit.id_precinct] } : null,
      Shares,
    ),
    lines: useLoad(viewStatement, unit ? { id_user, id_unit: unit.id_property } : null, Lines),
    document: useLoad(downloadStatement, unit ? documentBody(user, unit, getStartYearDate()) : null, text),
    adminFee: useLoad(
      nocPMChrgeDetail,
      unit ? { id_community: unit.id_community, id_unit: unit.id_property, id_user } : null,
      AdminFee,
    ),
    invoices: useLoad(previousOutstanding, billsBody, Invoices),
  }
  // Goes over the whole object, so a load added above is reloaded too.
  const reload = () => reloadAll(Object.values(loads))
  useReturn(reload)
  return { ...loads, reload }
}
