import { now } from './dates.ts'
import type { Case, File, Town } from './town.ts'

type NewCase = Pick<Case, 'id_user' | 'id_property' | 'id_service_category' | 'service_category'> &
  Partial<Pick<Case, 'status' | 'created_at'>>

/**
 * Files a request, or an issue: from now on it stands in its list, and its details answer with the file's
 * `record`, and with `more` beside it. The file may be changed later.
 */
export function openCase(town: Town, one: NewCase, file: File = { record: {} }, list = town.requests) {
  const request_id = `${Math.max(...list.map((other) => Number(other.request_id))) + 1}`
  const opened: Case = {
    request_id,
    request_number: `SR-${request_id}`,
    status: 57,
    created_at: now(),
    ...one,
  }
  list.push(opened)
  town.files.set(request_id, file)
  return opened
}

export const isOpen = ({ status }: Case) => status === 57 || status === 60

/** The request of this kind that is still being worked on for a unit. */
export const openCaseOf = (town: Town, id_property: string, category: string) =>
  town.requests.find(
    (one) => one.id_service_category === category && one.id_property === id_property && isOpen(one),
  )
