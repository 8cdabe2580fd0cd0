import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { sameId, type Fields, type UnitRecord } from '@/core/records'
import { names, record, requiredId, rows, text, type Id } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { getMoveinCom, getMoveinPrecinct, getMoveinUnits, moveInUnitsAction } from '@/server/actions/moving'
import { PickerField } from '@/ui/forms/PickerField'
import { useLoad } from '@/ui/hooks/useLoad'
import { Sheet } from '@/ui/sheets/Sheet'
import { TryAgain } from '@/ui/TryAgain'

export interface UnitChoice {
  id_community: Id
  id_precinct: Id
  id_unit: Id
  community_name: string
  unit_name: string
  /** These two are known of the user's own units only. */
  manage_pm?: string
  owner_type?: string
}

export interface UnitSheetProps {
  isVisible: boolean
  closeModal: () => void
  /** Told the choice by "Done"; the sheet stays until its screen hides it. */
  parentCallback: (unit: UnitChoice) => void
}

interface UnitSearchSheetProps extends UnitSheetProps {
  /** Offered in the place of all communities. */
  communities?: { value: string; title: string }[]
  /** What else the list of communities is asked with, and the list of units. */
  askCommunities?: Fields
  askUnits?: Fields
  /** Takes the units from the property manager's list. */
  pmUnits?: boolean
  /** Units that are not offered. */
  without?: readonly UnitRecord[]
  /** No asterisks: "Done" can always be pressed, and then says what is missing. */
  lenient?: boolean
}

const Precincts = rows(record({ id_precinct: requiredId, precinct_name: text }))
const Units = rows(record({ id_property: requiredId, unit_name: text }))

const nothing = { community: '', precinct: '' as Id, unit: '' as Id }

/** Finds any unit: its community, its building, its number. A choice empties those below it, and asks for them anew. */
export function UnitSearchSheet({
  isVisible,
  closeModal,
  parentCallback,
  communities: offered,
  askCommunities,
  askUnits,
  pmUnits,
  without = [],
  lenient,
}: UnitSearchSheetProps) {
  const user = useAppState((state) => state.user.data)
  const [{ community, precinct, unit }, setChosen] = useState(nothing)
  const [touched, setTouched] = useState(false)

  const communities = useLoad(
    getMoveinCom,
    { id_user: user.id_user ?? 0, id_user_type: user.id_user_type ?? 1, ...askCommunities },
    names,
  )
  const precincts = useLoad(getMoveinPrecinct, community ? { id_community: community } : null, Precincts)
  const units = useLoad(
    pmUnits ? getMoveinUnits : moveInUnitsAction,
    precinct ? { id_precinct_arr: precinct, id_community: community, ...askUnits } : null,
    Units,
  )
  // A refusal is how the server says that a list is empty; only that of the communities never is.
  const lost = [{ ...communities, lost: communities.failed && !offered }, precincts, units].find(
    ({ lost, loading }) => lost && !loading,
  )

  const communityNames = communities.data ?? []
  const unitRecords = (units.data ?? []).filter(
    ({ id_property }) => !without.some((held) => sameId(held.id_property, id_property)),
  )
  const unitRecord = unitRecords.find(({ id_property }) => sameId(id_property, unit))

  const done = () => {
    if (!unitRecord) return setTouched(true)
    const named = [...communityNames, ...(offered ?? [])].find(({ value }) => value === community)
    parentCallback({
      id_community: community,
      id_precinct: precinct,
      id_unit: unit,
      community_name: named?.title ?? '',
      unit_name: unitRecord.unit_name,
    })
  }

  const marks = { asterisk: !lenient, touched }
  return (
    <Sheet
      open={isVisible}
      onClose={closeModal}
      title="Unit Details"
      asterisk={Boolean(user.id_user) && !lenient}
      action={{ title: 'Done', onPress: done, disabled: !lenient && !unitRecord, faded: !unitRecord }}
    >
      <ScrollView contentContainerStyle={styles.body} keyboardShouldPersistTaps="handled">
        <PickerField
          {...marks}
          label="Community"
          loading={communities.loading}
          options={offered ?? communityNames}
          value={community}
          onChangeText={(id) => {
            setChosen({ ...nothing, community: id })
            precincts.restart()
          }}
          valid={Boolean(community)}
          errorText="Please Select Community"
        />
        <PickerField
          {...marks}
          label="Precinct / Building"
          loading={precincts.loading}
          options={(precincts.data ?? []).map(({ id_precinct, precinct_name }) => ({
            value: id_precinct,
            title: precinct_name,
          }))}
          value={precinct}
          onChangeText={(id) => {
            setChosen({ community, precinct: id, unit: '' })
            units.restart()
          }}
          valid={Boolean(precinct)}
          errorText="Please Select Precinct/Building"
        />
        <PickerField
          {...marks}
          label="Unit Number"
          loading={units.loading}
          liveSearch={unitRecords.length > 10}
          {...(unitRecords.length > 0 && { startText: 'Search for your Unit Number' })}
          options={unitRecords.map(({ id_property, unit_name }) => ({
            value: id_property,
            title: unit_name,
          }))}
          value={unit}
          onChangeText={(id) => setChosen({ community, precinct, unit: id })}
          valid={Boolean(unitRecord)}
          errorText="Please Select Unit Number"
        />
        {lost && <TryAgain onPress={lost.reload} />}
      </ScrollView>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  body: { padding: 20, paddingBottom: 12, minHeight: 300 },
})
