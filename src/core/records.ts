/** What the server sends, for the engines that only pass it on. A screen reads it through a shape. */
export type Value = any

/** A body that is sent. */
export type Fields = Record<string, unknown>

export interface ServerReply {
  status?: unknown
  data?: unknown
  message?: unknown
  msg?: unknown
  [field: string]: unknown
}

export interface ErrorRecord {
  status?: boolean | string
  message?: unknown
}

export interface CommunityRecord {
  id_community: string | number
  reference_number: string
  owner_type?: string
  comm_icon?: string
  [field: string]: unknown
}

export interface PrecinctRecord {
  id_precinct: string | number
  id_community: string | number
  precinct_name: string
  is_villa?: string
  [field: string]: unknown
}

export interface UnitRecord {
  id_property: string | number
  id_community: string | number
  id_precinct: string | number
  unit_name: string
  precinct_name?: string
  finance_option?: string
  manage_pm?: string
  [field: string]: unknown
}

/** Communities, precincts and units that belong together: all of a user's, or the ones chosen. */
export interface Selection {
  communities: CommunityRecord[]
  units: UnitRecord[]
  precincts: PrecinctRecord[]
}

export interface UserRecord {
  id_user: string | number | null
  email?: string | null
  first_name?: string | null
  last_name?: string | null
  phone?: string | null
  username?: string
  id_role?: string | number
  role_name?: string
  id_user_type?: string | number
  id_partners?: string | number
  loginhistory_id?: string | number
  user_icon?: string
  /** JSON text {tnc, password, do_movein}; a 0 asks the user for that step. */
  update_profile?: string
  is_otp_flag?: string | number
  otp?: unknown
  date?: unknown
  [field: string]: unknown
}

/** The server writes ids now as numbers, now as texts. */
export const sameId = (a: unknown, b: unknown) => a != null && b != null && String(a) === String(b)

/** Neither missing, null, false, 0 nor empty text; an empty list or record is present. */
export const isPresent = (value: unknown) => Boolean(value)

/** Whether two bodies hold the same, however their ids are written. Nothing is copied: a form may hold many files. */
export function isSameBody(a: unknown, b: unknown): boolean {
  if (typeof a !== 'object' || typeof b !== 'object' || !a || !b) return Object.is(a, b) || sameId(a, b)
  const [ours, theirs] = [Object.entries(a), Object.entries(b)]
  return (
    ours.length === theirs.length &&
    ours.every(([name, value], i) => name === theirs[i]![0] && isSameBody(value, theirs[i]![1]))
  )
}
