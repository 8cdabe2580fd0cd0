import type { ComponentType } from 'react'
import type { Fields } from '@/core/records'
import type { RequestRow } from '../hub/services'
import type { Row } from './rows'
import type { Source } from './sources'

/** How a kind of request is shown, and what can be done about it. */
export interface Kind {
  source: Source
  rows: readonly Row[]
  entries?: Entries
  Action?: ComponentType<ActionProps>
}

/** Records that belong to a request, each with rows of its own. */
export interface Entries {
  /** Their name in the answer. */
  of: string
  heading: string
  rows: readonly Row[]
  /** They open in a sheet with this title, from cards with this name and a number. Without it they lie open. */
  sheet?: { title: string; card: string }
}

export interface ActionProps {
  request: RequestRow
  record: Fields
  answer: Fields
  /** The user has written a comment since the request was opened. */
  hasComment: boolean
  /** Something was decided: what is shown is out of date. */
  onDone: () => void
}
