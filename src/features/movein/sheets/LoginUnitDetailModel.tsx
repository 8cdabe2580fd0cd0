import { read, text } from '@/core/shapes'
import { useHomes } from '@/flows/place/place'
import { UnitSearchSheet, type UnitSheetProps } from '@/flows/place/UnitSearchSheet'
import { useKeptSelection } from '@/ui/hooks/useSelection'

/** Another unit in one of the user's own communities: not one of those that the app shows now. */
export function LoginUnitDetailModel(sheet: UnitSheetProps & { pmUnits?: boolean }) {
  const communities = useHomes().communities.map(({ id_community, name, reference_number }) => ({
    value: String(id_community),
    title: read(text, name || reference_number),
  }))
  const { units } = useKeptSelection()
  return <UnitSearchSheet {...sheet} communities={communities} without={units} lenient />
}
