import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { sameId } from '@/core/records'
import { names, record, requiredId, rows, text } from '@/core/shapes'
import { getMoveinCom, getMoveinPrecinct, getMoveinUnits } from '@/server/actions/moving'
import { PickerField } from '@/ui/forms/PickerField'
import { useLoad } from '@/ui/hooks/useLoad'
import { Sheet } from '@/ui/sheets/Sheet'
import { TryAgain } from '@/ui/TryAgain'

export interface UnitChoice {
  id_community: string
  id_precinct: string | number
  id_unit: string | number
  community_name: string
  unit_name: string
}

interface UnitDetailsModalProps {
  isVisible: boolean
  closeModal: () => void
  /** Told the choice by "Done"; the sheet stays until its screen hides it. */
  parentCallback: (unit: UnitChoice) => void
}

const Precincts = rows(record({ id_precinct: requiredId, precinct_name: text }))
const Units = rows(record({ id_property: requiredId, unit_name: text }))

const nothing = { community: '', precinct: '' as string | number, unit: '' as string | number }

/** Finds a unit for somebody who is not signed in: its community, its building, its number. */
export function UnitDetailsModal({ isVisible, closeModal, parentCallback }: UnitDetailsModalProps) {
  const [{ community, precinct, unit }, setChosen] = useState(nothing)
  const communities = useLoad(getMoveinCom, { id_user: 0, id_user_type: 1 }, names)
  const precincts = useLoad(getMoveinPrecinct, community ? { id_community: community } : null, Precincts)
  const units = useLoad(
    getMoveinUnits,
    precinct ? { id_precinct_arr: precinct, id_community: community } : null,
    Units,
  )
  const lost = [communities, precincts, units].find(({ failed, loading }) => failed && !loading)

  const communityNames = communities.data ?? []
  const unitRecords = units.data ?? []
  const unitRecord = unitRecords.find(({ id_property }) => sameId(id_property, unit))

  const done = () =>
    unitRecord &&
    parentCallback({
      id_community: community,
      id_precinct: precinct,
      id_unit: unit,
      community_name: communityNames.find(({ value }) => value === community)?.title ?? '',
      unit_name: unitRecord.unit_name,
    })

  return (
    <Sheet
      open={isVisible}
      onClose={closeModal}
      title="Unit Details"
      action={{ title: 'Done', onPress: done, disabled: !unitRecord }}
    >
      <ScrollView contentContainerStyle={styles.body} keyboardShouldPersistTaps="handled">
        <PickerField
          label="Community"
          asterisk
          loading={communities.loading}
          options={communityNames}
          value={community}
          onChangeText={(id) => setChosen({ ...nothing, community: id })}
        />
        <PickerField
          label="Precinct / Building"
          asterisk
          loading={precincts.loading}
          options={(precincts.data ?? []).map(({ id_precinct, precinct_name }) => ({
            value: id_precinct,
            title: precinct_name,
          }))}
          value={precinct}
          onChangeText={(id) => setChosen({ community, precinct: id, unit: '' })}
        />
        <PickerField
          label="Unit Number"
          asterisk
          loading={units.loading}
          liveSearch={unitRecords.length > 10}
          {...(!units.loading && { startText: 'Search for your Unit Number' })}
          options={unitRecords.map(({ id_property, unit_name }) => ({
            value: id_property,
            title: unit_name,
          }))}
          value={unit}
          onChangeText={(id) => setChosen({ community, precinct, unit: id })}
        />
        {lost && <TryAgain onPress={lost.reload} />}
      </ScrollView>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  body: { padding: 20, paddingBottom: 12, minHeight: 300 },
})
