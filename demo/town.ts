/*
 * Builds the whole state of the back end in memory: places, people, who holds what, bills,
 * requests and messages. Rows refer to each other by id, and tenures are the link from a resident
 * to units. Many dates are counted from the current day, so a bill that is overdue or a tenancy
 * that is about to end stays so whenever a town is created. Handlers change the town they are
 * given directly.
 */
import { dayFromNow, timeFromNow } from './dates.ts'
import { createPersonalDocuments } from './households.ts'
import { createAnnouncements, createDocuments, createOffers, createPosts } from './noticeboard.ts'
import { createCommunities, createPrecincts, createUnits } from './places.ts'
import { createResidents } from './residents.ts'

/** Who holds which unit. Only tenancies end. */
export interface Tenure {
  id_user: string
  id_property: string
  as: 'owner' | 'tenant'
  start: string
  /**
   * Left out for owners. The renewal check skips a tenure without it, and noting a move-out
   * overwrites it.
   */
  end?: string
}

/** A bill of a unit. Types: SC service charge, Fines late fees, anything else utilities and fees. */
export interface Bill {
  id_billing: string
  billing_number: string
  id_property: string
  inv_type: string
  due_date: string
  amount: number
  /**
   * Kept apart from the amount. A bill of type Fines can have an amount of 0 and its whole sum
   * here, as the one for unit 1222 does.
   */
  penalty: number
  paid: number
}

/** A service request or a reported issue. Status: 57 open, 60 in progress, 61 closed, 66 approved, 67 rejected. */
export interface Case {
  request_id: string
  request_number: string
  id_user: string
  id_property: string
  id_service_category: string
  service_category: string
  /**
   * Numbers, whereas trips keep the same kind of code as text.
   */
  status: 57 | 60 | 61 | 66 | 67
  /** Who else has it in their list. */
  parties?: (string | undefined)[]
  created_at: string
}

/**
 * Values are unknown, so whoever reads one must check or convert it first.
 */
export type Fields = Record<string, unknown>

/** What is kept of a request besides its case: the record itself, and what comes with it. */
export interface File {
  record: Fields
  more?: Fields
}

export interface Comment {
  first_name: string
  message: string
  attachment?: unknown
  attachment_name?: unknown
  /**
   * Lets a comment carry further fields. The type has to be unknown, since the named fields above
   * must fit it as well.
   */
  [field: string]: unknown
  created: string
  id_user_type: string
}

/** A letter or text message that the back end sent; no real one leaves the machine. */
interface Mail {
  to: string
  text: string
  link?: string
}

/**
 * The ends cover the cases of the renewal check, which looks 60 days ahead: resident 1002 has 40
 * days left and is due, 1004 has 275 and is not, and 1006 ended 5 days ago. Units 1212 and 1223
 * have an owner and a tenant at once.
 */
const createTenures = (): Tenure[] => [
  { id_user: '1001', id_property: '1213', as: 'owner', start: '2019-03-01' },
  { id_user: '1001', id_property: '1222', as: 'owner', start: '2021-09-15' },
  { id_user: '1001', id_property: '2712', as: 'owner', start: '2022-05-01' },
  { id_user: '1002', id_property: '1212', as: 'tenant', start: dayFromNow(-160), end: dayFromNow(40) },
  { id_user: '1004', id_property: '1223', as: 'tenant', start: dayFromNow(-90), end: dayFromNow(275) },
  { id_user: '1005', id_property: '1223', as: 'owner', start: '2020-06-01' },
  { id_user: '1005', id_property: '1212', as: 'owner', start: '2018-11-01' },
  { id_user: '1006', id_property: '1224', as: 'tenant', start: dayFromNow(-370), end: dayFromNow(-5) },
]

/**
 * The third column is the due day counted from now, so -12 is twelve days overdue. Ids follow the
 * position: the first row becomes 5001 and INV-240101. Putting a row in between renumbers those
 * after it.
 */
const createBills = (): Bill[] =>
  (
    [
      ['1213', 'SC', -12, 4862.5, 243.15],
      ['1213', 'Chilled water', -4, 318.4, 0],
      ['1222', 'SC', 12, 3975, 0],
      ['1222', 'Fines', -8, 0, 120],
      ['2712', 'SC', 5, 2640.75, 0],
      ['1212', 'Chilled water', 6, 287.9, 0],
      ['1223', 'Chilled water', 8, 342.25, 0],
    ] as const
  ).map(([id_property, inv_type, due, amount, penalty], index) => ({
    id_billing: `${5001 + index}`,
    billing_number: `INV-${240101 + index}`,
    id_property,
    inv_type,
    due_date: dayFromNow(due),
    amount,
    penalty,
    paid: 0,
  }))

/**
 * The last column is the age in days. Ids count up from the given start, so the second row after
 * 30417 is 30418 with the number SR-30418. Requests and issues start far apart because files and
 * comments are looked up by this id for both.
 */
const createCases = (
  first: number,
  rows: readonly (readonly [string, string, string, string, Case['status'], number])[],
) =>
  rows.map(([id_user, id_property, id_service_category, service_category, status, days], index): Case => ({
    request_id: `${first + index}`,
    request_number: `SR-${first + index}`,
    id_user,
    id_property,
    id_service_category,
    service_category,
    status,
    created_at: timeFromNow(-days, '10:20'),
  }))

/**
 * Each call makes new lists and maps, so a change to the tenures or mail of one town does not show
 * in another.
 */
export const createTown = () => ({
  communities: createCommunities(),
  precincts: createPrecincts(),
  units: createUnits(),
  residents: createResidents(),
  tenures: createTenures(),
  bills: createBills(),
  requests: createCases(30_417, [
    ['1001', '1213', '6', 'Access Card', 57, 1],
    ['1001', '1222', '10', 'Guest Registration', 60, 4],
    ['1001', '1213', '32', 'Delivery and Disposal', 61, 26],
    ['1001', '2712', '6', 'Access Card', 61, 48],
    ['1002', '1212', '10', 'Guest Registration', 57, 0],
    ['1002', '1212', '6', 'Access Card', 61, 150],
  ]),
  issues: createCases(41_208, [
    ['1001', '1213', '', 'Air conditioning', 60, 2],
    ['1001', '2712', '', 'Garden lights', 57, 1],
    ['1002', '1212', '', 'Water pressure', 57, 0],
  ]),
  posts: createPosts(),
  offers: createOffers(),
  documents: createDocuments(),
  personalDocuments: createPersonalDocuments(),
  announcements: createAnnouncements(),
  messages: [
    {
      id: '2001',
      id_user: '1001',
      id_community: '12',
      subject: 'Your service charge is ready',
      message: '<p>Dear Mariam, the service charge for this quarter can now be paid in the app.</p>',
      created_on: timeFromNow(-1, '08:30'),
      read_status: 'FALSE',
    },
    {
      id: '2002',
      id_user: '1001',
      id_community: '27',
      subject: 'Welcome to Tarfa Grove',
      message: '<p>Here is everything about parking, waste and deliveries.</p>',
      created_on: timeFromNow(-40, '12:00'),
      read_status: 'TRUE',
    },
    {
      id: '2003',
      id_user: '1002',
      id_community: '12',
      subject: 'Lift maintenance on Tuesday',
      message: '<p>Lift 2 of Tower A rests from 10:00 to 14:00.</p>',
      created_on: timeFromNow(-3, '11:45'),
      read_status: 'FALSE',
    },
  ],
  /** What is known of each request and issue beyond its row, and what was said about it, by its id. */
  files: new Map<string, File>(),
  comments: new Map<string, Comment[]>(),
  mail: [] as Mail[],
})

/**
 * Derived from the function, so a list added there is part of the type at once.
 */
export type Town = ReturnType<typeof createTown>

/**
 * Tenures that have ended are included; the renewal check needs them to find a tenancy that ran
 * out.
 */
export const tenuresOf = (town: Town, id_user: string) =>
  town.tenures.filter((one) => one.id_user === id_user)

/** The resident with this user id or finance account. */
export const residentOf = (town: Town, id: string) =>
  town.residents.find((one) => one.id_user === id || one.id_partners === id)

export const unitsOf = (town: Town, id_user: string) => {
  // A set, so a unit held through two tenures is still listed once. The result follows the order
  // of the town's units and not that of the tenures.
  const held = new Set(tenuresOf(town, id_user).map((one) => one.id_property))
  return town.units.filter((unit) => held.has(unit.id_property))
}
