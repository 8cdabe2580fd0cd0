/*
 * Files a report about a common area. The place is narrowed from precinct to floor to area, each
 * choice loading the next list, or filled in at once from a scanned code. Communities with
 * categories show one category field instead of floor, area and asset. A code and its asset name
 * stay in the form as long as the place is still the scanned one; the `also` functions of the
 * fields drop them when somebody picks another.
 */
import { useState } from 'react'
import { Keyboard } from 'react-native'
import { sameId } from '@/core/records'
import { within, type Id } from '@/core/shapes'
import { playScanTone } from '@/platform/playScanTone'
import {
  getcommon_area,
  getprecinct_list,
  getsub_category,
  selectfloor_commonarea,
  selectprecinct_floor,
} from '@/server/actions/issues'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { mustGive } from '@/ui/forms/commonRows'
import { noFile } from '@/ui/forms/FormFields'
import { useForm } from '@/ui/hooks/useForm'
import { useLoad } from '@/ui/hooks/useLoad'
import { useKeptSelection } from '@/ui/hooks/useSelection'
import { loadedChoice, noChoice, optionsOf } from '../fields'
import { BarCodeModal } from './BarCodeModal'
import { commonAreaReport, hasCategories } from './IssueReport'
import { photoField, ReportSheet, type ReportProps } from './ReportSheet'
import { useAreaLookup } from './useAreaLookup'

const Categories = within('complain_category', optionsOf('id', 'name'))
const Precincts = within('precinct', optionsOf('id_precinct', 'precinct_name'))
const Floors = optionsOf('id', 'floor_name')
const Areas = optionsOf('id_common_area', 'area_name')

/** The category whose sub-categories are asked for until one is chosen. */
const firstCategory = 76

/** Reports an issue in a common area, which is chosen step by step or named by the code that hangs there. */
export function ReportAnIssueComponent(sheet: ReportProps) {
  const { community, unit } = useKeptSelection()
  const byCategory = hasCategories(community)
  const form = useForm({
    photo: noFile,
    precinct: noChoice,
    floor: noChoice,
    area: noChoice,
    category: noChoice,
    notes: {},
    asset: {},
    code: {},
  })
  const { precinct, floor, area, category, asset } = form.values

  const [isScanning, setIsScanning] = useState(false)
  // Kept after the scan, so that later choices can tell a scanned asset name from one that was
  // typed.
  const [scanned, setScanned] = useState<{ id_community?: Id; asset_name: string }>()
  const lookUp = useAreaLookup(community?.id_community)
  const scan = () => {
    Keyboard.dismiss()
    setIsScanning(true)
  }
  const takeCode = async ({ data: code }: { data: string }) => {
    // The camera closes before the lookup starts, so the form is in sight while the answer is
    // awaited.
    setIsScanning(false)
    // Without its tone a scan is as good.
    playScanTone().catch(() => undefined)
    const found = await lookUp(code)
    // The lookup has already told the user why, and the form stays as it was.
    if (!found) return
    setScanned(found)
    // A code may name no floor or area; those fields are then emptied, so nothing of an earlier
    // place is left beside the new precinct.
    form.fill({
      code,
      precinct: found.id_precinct,
      floor: found.floor_id ?? '',
      area: found.area_id ?? '',
      asset: found.asset_name,
    })
  }

  const own = community?.id_community
  // A scanned place may lie in another community, and its precinct must be found in the list. This
  // holds even after the code is dropped, as the precinct chosen next comes from that same list.
  const accessCommunity = scanned?.id_community ?? own
  const categories = useLoad(
    getcommon_area,
    own ? { accessCommunity: parseInt(String(own)) } : null,
    Categories,
  )
  useLoad(getsub_category, { id: category || firstCategory })
  const precincts = useLoad(getprecinct_list, accessCommunity ? { accessCommunity } : null, Precincts)
  // Floors wait for a precinct, and areas below wait for a floor: until then `null` is passed
  // instead of a request.
  const floors = useLoad(selectprecinct_floor, precinct ? { id_precinct: precinct } : null, Floors)
  const areas = useLoad(selectfloor_commonarea, floor ? { id_floor: floor } : null, Areas)

  /** What the scan told belongs to its own place. What somebody has typed stays. */
  const elsewhere = { code: '', ...(asset === scanned?.asset_name && { asset: '' }) }

  return (
    <>
      <ReportSheet
        {...sheet}
        heading="Issue In Common Area"
        form={form}
        fields={{
          photo: {
            ...photoField,
            buttonTitle: 'UPLOAD',
            below: <KeldButton title="SCAN QR" onPress={scan} parentStyle={{ marginBottom: 12 }} />,
          },
          precinct: {
            ...loadedChoice('Precinct', precincts, precinct),
            // Floor and area belong to the old precinct, so both go with it.
            also: () => ({ floor: '', area: '', ...elsewhere }),
          },
          floor: !byCategory && {
            ...loadedChoice('Floor', floors, floor),
            // A floor picked where the scan left none completes the scanned place, and the code
            // stays. Replacing a floor means another place.
            also: () => ({ area: '', ...(floor && elsewhere) }),
          },
          category: byCategory && loadedChoice('Category Name', categories),
          // A code may leave the area open: naming it then is no other place.
          area: !byCategory && {
            ...loadedChoice('Common Area', areas, area),
            // Picking the same area again changes nothing. After a scan that gave Gym and
            // "Treadmill 2", Pool deck empties code and asset, but a typed "Shower" stays.
            also: (chosen) => (area && !sameId(chosen, area) ? elsewhere : {}),
          },
          notes: {
            kind: 'text',
            label: 'Additional Notes (Max. 2000 Character)',
            multiline: true,
            ...mustGive,
          },
          asset: !byCategory && { kind: 'text', label: 'Asset Name' },
        }}
        report={(issue) => commonAreaReport(issue, byCategory, unit)}
      />
      {isScanning && (
        <BarCodeModal
          handleBarCodeScanned={(code) => void takeCode(code)}
          onClose={() => setIsScanning(false)}
        />
      )}
    </>
  )
}
