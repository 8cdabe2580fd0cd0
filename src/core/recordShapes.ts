import * as v from 'valibot'
import type { CommunityRecord, PrecinctRecord, UnitRecord, UserRecord } from './records'
import { asIs, id, isRecord, mapped, read, requiredId, text, type Shape } from './shapes'

/**
 * The records that every screen reads are made sound once, where they enter the app. The fields named are read;
 * all others stay as they came, since they go back to the server or matter to one feature only.
 */
function sound<Whole>(entries: { [Name in keyof Whole]?: Shape }): Shape<Whole> {
  return v.pipe(
    v.custom<Record<string, unknown>>(isRecord),
    v.looseObject(entries as v.ObjectEntries),
  ) as unknown as Shape<Whole>
}

/** For a field that not every record has. */
const textIfAny = mapped(asIs, (value) => (value == null ? undefined : read(text, value)))

export const Community = sound<CommunityRecord>({
  id_community: requiredId,
  reference_number: text,
  owner_type: textIfAny,
  comm_icon: textIfAny,
})

export const Precinct = sound<PrecinctRecord>({
  id_precinct: requiredId,
  precinct_name: text,
  is_villa: textIfAny,
})

export const Unit = sound<UnitRecord>({
  id_property: requiredId,
  unit_name: text,
  precinct_name: textIfAny,
  finance_option: textIfAny,
  manage_pm: textIfAny,
})

const User = sound<UserRecord>({
  id_user: mapped(id, (id_user) => id_user ?? null),
  email: text,
  first_name: text,
  last_name: text,
  phone: text,
  username: textIfAny,
  role_name: textIfAny,
  user_icon: textIfAny,
  // The steps may come unpacked.
  update_profile: mapped(asIs, (steps) =>
    steps && typeof steps === 'object' ? JSON.stringify(steps) : read(textIfAny, steps),
  ),
})

/** What is no record is nobody: a user without an id, whose texts are empty. */
export const userOf = (value: unknown) => read(User, value) ?? read(User, {})!
