import type { ComponentType } from 'react'
import type { Fields } from '@/core/records'
import type { DocumentFiles } from '@/ui/forms/Documents'
import type { RequestRow } from '../hub/services'
import type { Rows } from './rows'
import type { Source } from './sources'

/** How a kind of request is shown, and what can be done about it. */
export interface Kind {
  source: Source
  rows: Rows
  entries?: Entries
  Action?: ComponentType<ActionProps>
}

/** Records that belong to a request, each with rows of its own. */
export interface Entries {
  /** Their name in the answer. */
  of: string
  heading: string
  rows: Rows
  /** They open in a sheet with this title, from cards with this name and a number. Without it they lie open. */
  sheet?: { title: string; card: string }
}

/** What the user has picked and chosen so far. It outlives the way to the payment and back. */
export interface Draft {
  files: DocumentFiles
  choice?: string
}

export interface ActionProps {
  request: RequestRow
  record: Fields
  answer: Fields
  draft: Draft
  setDraft: (draft: Draft) => void
  /** The user has written a comment since the request was opened. */
  hasComment: boolean
  /** Something was decided: what is shown is out of date. */
  onDone: () => void
}
