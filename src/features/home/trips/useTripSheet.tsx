import { useState } from 'react'
import { getTodaysDate } from '@/core/dates'
import type { UnitRecord } from '@/core/records'
import { useSelection } from '@/ui/hooks/useSelection'
import { later } from '@/ui/later'
import { LayerBoundary } from '@/ui/layers/LayerBoundary'

const HolidayModal = later(() => import('./HolidayModal'))

/** The trip sheet for the screen that holds it. It costs nothing until it is first opened, and then stays. */
export function useTripSheet() {
  const { units } = useSelection()
  const [sheet, setSheet] = useState<{ today: string; units: UnitRecord[]; isVisible: boolean }>()
  return {
    openTrips: () => setSheet({ today: getTodaysDate(), units, isVisible: true }),
    tripSheet: sheet && (
      <LayerBoundary onClose={() => setSheet(undefined)}>
        <HolidayModal {...sheet} closeModal={() => setSheet({ ...sheet, isVisible: false })} />
      </LayerBoundary>
    ),
  }
}
