import { useState } from 'react'
import type { Id } from '@/core/shapes'
import { previousOutstanding } from '@/server/actions/finance'
import { useLoad } from '@/ui/hooks/useLoad'
import { useReturn } from '@/ui/hooks/useReturn'
import { newest, useAmounts, type Account } from '../useAccount'
import { billFigures, Invoices, invoicesOf, isDue, isSelected, lumpFigures, type Invoice } from './invoices'

/** A unit's open invoices, which of them are to be paid, and what that comes to. */
export function useBills({ unit, isDubai, billsBody }: Account) {
  const list = useLoad(previousOutstanding, billsBody, Invoices)
  const amounts = useAmounts(billsBody)
  const reload = () => {
    list.reload()
    amounts.reload()
  }
  useReturn(reload)

  const [ticked, setTicked] = useState<readonly Id[]>([])
  const [tickedFor, setTickedFor] = useState(unit?.id_property)
  if (tickedFor !== unit?.id_property) {
    setTickedFor(unit?.id_property)
    setTicked([])
  }

  const invoices = isDubai ? [] : invoicesOf(unit, newest(list))
  const selected = invoices.filter((invoice) => isSelected(invoice, ticked))
  const rows = amounts.rows ?? []
  const { payable, total, due } = isDubai ? lumpFigures(rows) : billFigures(invoices, selected, rows)
  const isAll = isDubai ? total > 0 : invoices.length > 0 && selected.length === invoices.length
  const loading = list.loading || amounts.loading
  return {
    invoices,
    selected,
    /** A payment names the fees of the first row alone. */
    row: rows[0],
    payable: (isDubai ? amounts : list).lost || !billsBody ? undefined : payable,
    total: amounts.rows && billsBody ? total : undefined,
    due: amounts.rows && billsBody ? due : undefined,
    isAll,
    hasDue: invoices.some(isDue),
    /** Some of them may be left out. */
    hasChoice: !invoices.every(isDue),
    loading,
    lost: !loading && (amounts.lost || (list.lost && !isDubai)),
    toggle: (invoice: Invoice) => {
      const { id_billing } = invoice
      if (isDue(invoice)) return
      setTicked((ids) =>
        ids.includes(id_billing) ? ids.filter((id) => id !== id_billing) : [...ids, id_billing],
      )
    },
    toggleAll: () => total !== 0 && setTicked(isAll ? [] : invoices.map(({ id_billing }) => id_billing)),
    /** Asks again; what is ticked stays. */
    reload,
    /** Begins anew, with what is due. */
    refresh: () => {
      setTicked([])
      reload()
    },
  }
}
