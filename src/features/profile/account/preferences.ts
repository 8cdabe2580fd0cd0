import { sameId } from '@/core/records'
import { asIs, record, requiredId, text, type Read } from '@/core/shapes'

/** One kind of notification, and by which ways it comes. It goes back to the server as it came. */
export const Preference = record({
  id: requiredId,
  status_sms: asIs,
  status_mail: asIs,
  status_app: asIs,
  name: text,
  code: asIs,
})
export type Preference = Read<typeof Preference>

export const channels = [
  ['status_sms', 'SMS'],
  ['status_mail', 'EMAIL'],
  ['status_app', 'APP'],
] as const
export type Channel = (typeof channels)[number][0]

/** The server notes what is muted: "N" is on. */
export const isOn = (preference: Preference, channel: Channel) => preference[channel] === 'N'

/** A kind as the user has set it by now. */
export const current = (changes: readonly Preference[], preference: Preference) =>
  changes.find(({ id }) => sameId(id, preference.id)) ?? preference

/** One change for each kind, with all its channels, the latest last. */
export const flipped = (
  changes: readonly Preference[],
  preference: Preference,
  channel: Channel,
  on: boolean,
) => [
  ...changes.filter(({ id }) => !sameId(id, preference.id)),
  { ...current(changes, preference), [channel]: on ? 'N' : 'Y' },
]
