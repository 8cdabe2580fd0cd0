import { mapped, part, record, text, type Read } from '@/core/shapes'
import { toUcFirst } from '@/core/texts'

/** The resident of one unit, as the card shows them. */
export const Identity = mapped(
  record({
    user: part({
      first_name: text,
      email: text,
      phone: text,
      community_name: text,
      precinct_name: text,
      unit_name: text,
    }),
  }),
  ({ user: { first_name, phone, ...rest } }) => ({
    ...rest,
    name: toUcFirst(first_name),
    phone: !phone || phone.startsWith('+') ? phone : `+${phone}`,
  }),
)
export type Identity = Read<typeof Identity>

/** The card of somebody without a unit. */
export const nobody: Identity = {
  name: '',
  phone: '',
  email: '',
  community_name: '',
  precinct_name: '',
  unit_name: '',
}

/** What a scanner at the gate reads, blank for blank. */
export const qrTextOf = ({ name, phone, email, community_name, precinct_name, unit_name }: Identity) =>
  `\n Name: ${name} \n Phone: ${phone} \n Email: ${email} \n Community: ${community_name} \n Precinct: ${precinct_name} \n Units: ${unit_name}`
