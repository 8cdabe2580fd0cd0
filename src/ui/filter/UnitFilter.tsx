/*
 * Shows a sheet in which communities and units are picked, and writes the result to the store on
 * "Apply". Each tap runs a function from `choice`, which returns a whole new selection, and `take`
 * keeps that as a draft. Until there is a draft, the sheet shows the selection from
 * `useSelection`. The lists given as `unitSelected` and `communitySelected` go past the draft and
 * are dispatched directly when they are replaced.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { sameId, type CommunityRecord, type Selection, type UnitRecord } from '@/core/records'
import { useAppDispatch, useAppState } from '@/core/store'
import { setFilterData } from '@/server/actions/unitData'
import { selectCommunity, selectUnits } from '@/server/session/choose'
import { CustomText } from '../CustomText'
import { CheckBox } from '../forms/CheckBox'
import { useSelection, type Scope } from '../hooks/useSelection'
import { Sheet } from '../sheets/Sheet'
import { Touch } from '../Touch'
import { Accordian } from './Accordian'
import { isAll, tapAll, tapCommunity, tapUnit, type ChoiceRules } from './choice'
import { tellOwnChoice } from './ownChoice'

/**
 * "none" matches no section, so the sheet opens with everything folded.
 */
export type FilterSection = 'comm' | 'unit' | 'none'

interface UnitFilterProps extends ChoiceRules, Scope {
  isVisible: boolean
  closeModal: () => void
  /** Called once the choice is in the store; the screen hides the sheet. */
  onTapApply?: () => void
  /** The section that is open when the sheet appears. */
  accordianOpen?: FilterSection
  /** "both", "community", or anything else for the units alone. */
  display_type?: 'both' | 'community' | 'unit' | false
  /**
   * Takes effect only when `display_type` is "both".
   */
  selectAllProp?: boolean
  /** Replaced by another list, the app's selection follows at once, whether the sheet shows or not. */
  unitSelected?: UnitRecord[]
  /**
   * Only the first community of a replacing list is selected.
   */
  communitySelected?: CommunityRecord[]
}

/**
 * Stands in for lists that the store does not have yet, so that the code below can filter and map
 * without checks.
 */
const nothing: Selection = { communities: [], units: [], precincts: [] }

/** Chooses the communities and units that the whole app works on. */
export function UnitFilter({
  isVisible,
  closeModal,
  onTapApply = () => undefined,
  accordianOpen = 'none',
  display_type = 'both',
  selectAllProp,
  unitSelected,
  communitySelected,
  oneCommunity,
  ...rules
}: UnitFilterProps) {
  const dispatch = useAppDispatch()
  const { masterData, filteredData } = useAppState((state) => state.sessions)
  const master = { ...nothing, ...masterData }
  const { communities, precincts, units } = useSelection({ oneCommunity })

  // A draft belongs to the selection that it began from; another selection puts an end to it.
  const [draft, setDraft] = useState<{ from: object; choice: Selection }>()
  // Compared by object identity: as soon as the store holds another `filteredData` object, the
  // draft no longer counts and "Apply" is disabled again.
  const pending = draft?.from === filteredData ? draft.choice : undefined
  const chosen = pending ?? { communities, precincts, units }
  const take = (choice: Selection) => setDraft({ from: filteredData, choice })

  const [open, setOpen] = useState<FilterSection[]>([accordianOpen])
  // Setting state while rendering makes React render again before it draws, so the sheet never
  // appears with the sections of its last showing. The comparison keeps this from looping. Hiding
  // leaves the sections alone, though `accordianOpen` may already have fallen back to "none".
  const [wasVisible, setWasVisible] = useState(isVisible)
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible)
    if (isVisible) setOpen([accordianOpen])
  }
  const section = (name: FilterSection) => ({
    open: open.includes(name),
    // Sections are independent: opening one leaves the other open.
    onAccordianToggle: () =>
      setOpen(open.includes(name) ? open.filter((one) => one !== name) : [...open, name]),
  })

  useReplacement(unitSelected, (units) => dispatch(selectUnits(units)))
  // The `!` holds because `useReplacement` does not run for an empty list.
  useReplacement(communitySelected, ([community]) => dispatch(selectCommunity(community!)))

  // The store comes first, so that listeners and the screen's callback run after the choice was
  // dispatched.
  const apply = () => {
    dispatch(setFilterData(chosen))
    tellOwnChoice(chosen)
    onTapApply()
  }

  const allWords = isAll(master, chosen) ? 'Deselect All' : 'Select All'
  const chooseAll = () => take(tapAll(master, chosen))
  // Groups keep the order of the master list, and a precinct without units gets no heading.
  const groups = master.precincts
    .map((precinct) => ({
      ...precinct,
      units: master.units.filter((unit) => sameId(unit.id_precinct, precinct.id_precinct)),
    }))
    .filter(({ units }) => units.length)

  // The touch area around "Select All" is hidden from screen readers and the keyboard, which meet
  // only the `CheckBox` inside it; both call `chooseAll`. Three communities give a list 150 high,
  // and more than five stop at 245 and scroll.
  return (
    <Sheet
      open={isVisible}
      onClose={closeModal}
      title="Filter"
      closeID="GlobalFilter- Close"
      action={{ title: 'Apply', onPress: apply, disabled: !pending, testID: 'GlobalFilter- Apply' }}
    >
      <ScrollView contentContainerStyle={styles.body}>
        {display_type === 'both' && selectAllProp && (
          <Touch onPress={chooseAll} style={styles.all} accessible={false} focusable={false} tabIndex={-1}>
            <CheckBox active={isAll(master, chosen)} onChange={chooseAll} label={allWords} />
            <CustomText look="headH6">{allWords}</CustomText>
          </Touch>
        )}
        {(display_type === 'both' || display_type === 'community') && (
          <Accordian
            {...section('comm')}
            type="community"
            many={rules.isCommunityMultiselect}
            question="Community"
            testID="GlobalFilter-Community"
            values={master.communities}
            selectedCommunity={chosen.communities}
            onTapCommunity={(community) => take(tapCommunity(master, chosen, community, rules))}
            height={master.communities.length > 5 ? 245 : master.communities.length * 50}
          />
        )}
        {display_type !== 'community' && (
          <Accordian
            {...section('unit')}
            type="unit"
            many={rules.isUnitMultiselect}
            question="Precincts & Units"
            testID="GlobalFilter- Units"
            values={groups}
            selectedUnit={chosen.units}
            onTapUnit={(unit) => take(tapUnit(master, chosen, unit, rules))}
            height={245}
          />
        )}
      </ScrollView>
    </Sheet>
  )
}

/** Runs when a list is replaced by another one with something in it, not for the one it began with. */
function useReplacement<Row>(list: Row[] | undefined, run: (list: Row[]) => void) {
  // Never set again, so it keeps the list of the first render; going back to that very list runs
  // nothing.
  const [first] = useState(list)
  // Gives the effect the latest `run` without making it a dependency. The callers pass a new
  // function on each render, which would otherwise start the effect again every time.
  const follow = useEffectEvent(run)
  // Lists are compared by identity, so callers must pass a stable array: one built anew on each
  // render would be dispatched after each render.
  useEffect(() => {
    if (list?.length && list !== first) follow(list)
  }, [list, first])
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 20, paddingBottom: 24, minHeight: 240 },
  all: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 54 },
})
