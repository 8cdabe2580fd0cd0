import { routeTable } from '@/core/routes'
import { later } from '@/ui/later'
import type { FeatureScreens } from './routes'

/** A screen for every name, which looks itself up in a table that is fetched when the first of them is shown. */
export function laterScreens(loadTable: () => Promise<FeatureScreens>) {
  const names = Object.values(routeTable).flat() as (keyof FeatureScreens)[]
  const screenOf = (name: keyof FeatureScreens) => later(async () => ({ default: (await loadTable())[name] }))
  return Object.fromEntries(names.map((name) => [name, screenOf(name)])) as unknown as FeatureScreens
}
