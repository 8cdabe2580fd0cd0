/*
 * Offers three dependent pickers, each filtered by the choice above it, and reports each choice to
 * the parent as a complete new `Place`. Nothing is stored here: the lists are worked out on each
 * render from `value` and the user's homes, so the parent must hand the new place back for the
 * lower pickers to follow.
 */
import { sameId } from '@/core/records'
import { requiredText } from '@/ui/forms/commonRows'
import { PickerField } from '@/ui/forms/PickerField'
import { placeOf, useHomes, type Place } from './place'

interface PlacePickersProps {
  value: Place
  /**
   * Receives the whole place, not a change to merge. A level left out has been emptied, and
   * merging would keep a unit from the former community.
   */
  onChange: (place: Place) => void
  /** Shows what is still missing. */
  touched?: boolean
  unitLabel?: string
  /**
   * Governs the mark only; a missing choice counts as invalid either way.
   */
  asterisk?: boolean
}

/** Community, precinct and unit, of the user's own. A choice empties those below it. */
export function PlacePickers({
  value,
  onChange,
  touched,
  unitLabel = 'Unit',
  asterisk = true,
}: PlacePickersProps) {
  const homes = useHomes()
  const { community, precinct, unit } = value
  const precinctsIn = (id: unknown) => homes.precincts.filter((one) => sameId(one.id_community, id))
  const precincts = precinctsIn(community?.id_community)
  // Without a precinct there is no unit to offer, even when the community is known.
  const units = homes.units.filter((one) => sameId(one.id_precinct, precinct?.id_precinct))

  // Looks up precincts by the new id, because `precincts` still belongs to the community in
  // `value`. A lone precinct is chosen at once; with two or more, `second` exists and the user has
  // to decide.
  const chooseCommunity = (id: unknown) => {
    const [first, second] = precinctsIn(id)
    onChange({
      community: homes.communities.find((one) => sameId(one.id_community, id)),
      precinct: second ? undefined : first,
    })
  }
  return (
    <>
      <PickerField
        label="Community"
        asterisk={asterisk}
        options={homes.communities.map((one) => ({ value: one.id_community, title: one.reference_number }))}
        value={community?.id_community}
        onChangeText={chooseCommunity}
        touched={touched}
        valid={Boolean(community)}
        errorText={requiredText}
      />
      <PickerField
        label="Precinct"
        asterisk={asterisk}
        options={precincts.map((one) => ({ value: one.id_precinct, title: one.precinct_name }))}
        value={precinct?.id_precinct}
        onChangeText={(id) =>
          onChange({ community, precinct: precincts.find((one) => sameId(one.id_precinct, id)) })
        }
        touched={touched}
        valid={Boolean(precinct)}
        errorText={requiredText}
      />
      <PickerField
        label={unitLabel}
        asterisk={asterisk}
        options={units.map((one) => ({ value: one.id_property, title: one.unit_name }))}
        value={unit?.id_property}
        onChangeText={(id) =>
          onChange(
            placeOf(
              homes,
              units.find((one) => sameId(one.id_property, id)),
            ),
          )
        }
        touched={touched}
        valid={Boolean(unit)}
        errorText="Please Select Unit"
      />
    </>
  )
}
