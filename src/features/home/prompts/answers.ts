/*
 * Reads the server's answers into the values that the conditions and the messages work on. Managed
 * and Rented end as maps keyed by unit id, so a unit is found with one lookup by its id as text.
 * The types are derived from the readers, so a changed shape changes its type too.
 */
import {
  amount,
  asIs,
  id,
  mapped,
  ofReply,
  pairs,
  part,
  present,
  read,
  reader,
  record,
  rows,
  text,
  within,
  type Read,
} from '@/core/shapes'

/**
 * Exactly "Y" gives true; "N" and other texts give false.
 */
const yes = mapped(text, (flag) => flag === 'Y')

/** A figure as the server wrote it, and "" for what is none. */
const figure = reader((value) => (read(amount, value) === undefined ? '' : read(text, value)))

/** What the property managers ask for, by unit. */
export const Managed = mapped(
  within('for_pm', pairs(record({ show_renewal_popup: yes, disable_moveout: yes }))),
  (units) => new Map(units),
)
export type Managed = Read<typeof Managed>

/** Whether the user rents it, by unit. */
export const Rented = mapped(within('units', pairs(within('is_tenant', yes))), (units) => new Map(units))

export const Lateness = part({ status: id, additional_days: figure, amount: figure })
export type Lateness = Read<typeof Lateness>

const Announcement = record({
  id_announcement: id,
  announcement_image: text,
  announcement_title: text,
  announcement_desc: text,
  link: text,
  announcement_link: text,
  last_clicked_date_time: text,
})
export type Announcement = Read<typeof Announcement>
export const Announcements = within('announcement', rows(Announcement))

/**
 * tenantexpiry stands for the answer as a whole and again for each unit; endingTenancies needs
 * both.
 */
export const Contracts = ofReply(
  part({
    status: asIs,
    data: part({ tenantexpiry: present }),
    unit_data: rows(record({ id_unit: id, tenantexpiry: present })),
    tenantexpirydays: amount,
  }),
)
export type Contracts = Read<typeof Contracts>
