import { useAppState } from '@/core/store'
import { FinanceRows } from '@/flows/payment/bills'
import { placeOf, useHomes } from '@/flows/place/place'
import { useOneUnit } from '@/flows/place/useOneUnit'
import { totalPay } from '@/server/actions/finance'
import { useLoad, type Load } from '@/ui/hooks/useLoad'

/** Whose money a screen is about: the user, and the one unit that the app's selection is narrowed to. */
export function useAccount(options?: Parameters<typeof useOneUnit>[0]) {
  const user = useAppState((state) => state.user.data)
  const unit = useOneUnit(options)
  const { community } = placeOf(useHomes(), unit)
  return {
    user,
    unit,
    /** Such a community has its amounts in fields of their own, and lists no invoices. */
    isDubai: community?.owner_type === 'U',
    /** What the calls about the unit's bills are asked with. */
    billsBody: unit
      ? { id_user: user.id_partners, unit_arr: [unit.id_property], loggedin_user: user.id_user }
      : null,
  }
}
export type Account = ReturnType<typeof useAccount>

/** What the newest answer said. The server refuses where there is nothing, so an older answer no longer counts. */
export const newest = <Data>({ data, failed }: Load<Data>) => (failed ? undefined : data)

/** What is owed, by type of bill. The rows are unknown until the server has answered. */
export function useAmounts(body: Account['billsBody']) {
  const load = useLoad(totalPay, body, FinanceRows)
  const isUnknown = load.lost || (load.loading && !load.reply)
  return { ...load, rows: isUnknown ? undefined : (newest(load) ?? []) }
}
