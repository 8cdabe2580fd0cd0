import { dayFromNow } from './dates.ts'
import type { Bill, Town } from './town.ts'

/** Money that came in for a unit. One of type PSC has no paper. */
export interface Receipt {
  id: string
  id_property: string
  day: string
  amount: number
  trtype: 'SC' | 'PSC'
}

/** The accounts beyond the town's open bills: those of the past, and all payments. */
interface Ledger {
  settled: Bill[]
  receipts: Receipt[]
}

const ledgers = new WeakMap<Town, Ledger>()

const book = ({ receipts }: Ledger, receipt: Omit<Receipt, 'id'>) =>
  receipts.push({ id: `${880_001 + receipts.length}`, ...receipt })

function createLedger(): Ledger {
  const ledger: Ledger = { settled: [], receipts: [] }
  const settle = (id_property: string, inv_type: string, daysAgo: number, amount: number) => {
    const number = ledger.settled.length
    ledger.settled.push({
      id_billing: `${90_001 + number}`,
      billing_number: `INV-${230_001 + number}`,
      id_property,
      inv_type,
      due_date: dayFromNow(-daysAgo),
      amount,
      penalty: 0,
      paid: amount,
    })
    const trtype = inv_type === 'PSC' ? 'PSC' : 'SC'
    book(ledger, { id_property, day: dayFromNow(2 - daysAgo), amount, trtype })
  }
  for (const quarter of [3, 2, 1]) {
    settle('1213', 'SC', 12 + 91 * quarter, 4862.5)
    settle('1222', 'SC', 91 * quarter - 12, 3975)
    settle('2712', 'SC', 91 * quarter - 5, 2640.75)
    settle('1212', 'Chilled water', 30 * quarter - 6, 260 + 11.3 * quarter)
  }
  settle('1213', 'PSC', 60, 150)
  // An account that is really long: B-0702 pays for every time that its car is charged.
  for (let turn = 999; turn >= 0; turn--)
    settle('1222', 'Car charging', 3 + Math.floor(turn / 3), 12 + (turn % 9) * 2.5)
  return ledger
}

export function ledgerOf(town: Town) {
  const ledger = ledgers.get(town) ?? createLedger()
  ledgers.set(town, ledger)
  return ledger
}

export const bookPayment = (town: Town, id_property: string, amount: number) =>
  book(ledgerOf(town), { id_property, day: dayFromNow(0), amount, trtype: 'SC' })
