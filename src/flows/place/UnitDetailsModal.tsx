import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { sameId, type UnitRecord } from '@/core/records'
import { read, text } from '@/core/shapes'
import { useAppState } from '@/core/store'
import { NoData } from '@/ui/cards/NoData'
import { RadioRow } from '@/ui/forms/RadioRow'
import { Sheet } from '@/ui/sheets/Sheet'
import { useHomes } from './place'
import { UnitSearchSheet, type UnitChoice, type UnitSheetProps } from './UnitSearchSheet'

export type { UnitChoice }

interface UnitDetailsModalProps extends UnitSheetProps {
  /** An occupant may choose among all units of a building. */
  userType?: string | true | null
  /** Leaves out those of the user's own units that cannot be moved into. */
  hideUnits?: boolean
  /** A signed-in user searches too, among the units that are not theirs yet. */
  byPassLoginUser?: boolean
  pmUnits?: boolean
  /** Whether the server shall keep Dubai's communities back; unless it is given, it is not told. */
  restrictDubai?: boolean
}

/** One of the user's own units as a choice. It goes by its building, not by its community. */
export const choiceOf = (unit: UnitRecord): UnitChoice => ({
  id_community: unit.id_community,
  id_precinct: unit.id_precinct,
  id_unit: unit.id_property,
  community_name: read(text, unit.precinct_name),
  unit_name: read(text, unit.unit_name),
})

/** Asks which unit a form is about: one of the user's own, or any that can be found. */
export function UnitDetailsModal({
  userType,
  hideUnits,
  byPassLoginUser,
  pmUnits,
  restrictDubai,
  ...sheet
}: UnitDetailsModalProps) {
  const isSignedIn = useAppState(({ user }) => Boolean(user.data.id_user))
  const { units } = useHomes()
  if (isSignedIn && !byPassLoginUser)
    return <OwnUnits {...sheet} units={units.filter((unit) => !hideUnits || !sameId(unit.cond_flag, 1))} />
  return (
    <UnitSearchSheet
      {...sheet}
      parentCallback={(unit) => sheet.parentCallback({ ...unit, manage_pm: '', owner_type: '' })}
      pmUnits={pmUnits}
      askCommunities={restrictDubai === undefined ? undefined : { restrict_dubai: Number(restrictDubai) }}
      askUnits={pmUnits ? undefined : { prop: userType === 'occupant' ? 'All' : 'OA' }}
      without={byPassLoginUser ? units : undefined}
    />
  )
}

function OwnUnits({
  isVisible,
  closeModal,
  parentCallback,
  units,
}: UnitSheetProps & { units: UnitRecord[] }) {
  const [chosen, setChosen] = useState<UnitRecord>()
  const done = () =>
    chosen &&
    parentCallback({
      ...choiceOf(chosen),
      manage_pm: read(text, chosen.manage_pm),
      owner_type: read(text, chosen.ou_city),
    })
  return (
    <Sheet
      open={isVisible}
      onClose={closeModal}
      title="Unit Details"
      asterisk
      height={300}
      action={{ title: 'Done', onPress: done, disabled: !chosen }}
    >
      <ScrollView role="radiogroup" aria-label="Unit" contentContainerStyle={styles.list}>
        {units.map((unit) => {
          const { community_name, unit_name } = choiceOf(unit)
          return (
            <RadioRow
              key={unit.id_property}
              label={`${community_name} - ${unit_name}`}
              value={sameId(unit.id_property, chosen?.id_property)}
              onPress={() => setChosen(unit)}
            />
          )
        })}
        {units.length === 0 && <NoData message="You have no unit to move into." />}
      </ScrollView>
    </Sheet>
  )
}

const styles = StyleSheet.create({ list: { padding: 20, gap: 8 } })
