import { routeTable } from '@/core/routes'
import { later } from '@/ui/later'
import { NotBuilt } from './NotBuilt'
import type { Screens } from './screens'

/** A screen for every name, which looks itself up in a table that is fetched when the first of them is shown. */
export const laterScreens = (loadTable: () => Promise<Screens>): Screens =>
  Object.fromEntries(
    Object.values(routeTable)
      .flat()
      .map((name) => [name, later(async () => ({ default: (await loadTable())[name] ?? NotBuilt }))]),
  )
