import { createElement, type ComponentType, type ReactNode } from 'react'
import { mapped, rows as listOf, read, within, type Shape } from '@/core/shapes'
import type { DetailRow } from '@/ui/DetailRows'
import type { DocumentFiles } from '@/ui/forms/Documents'
import type { RequestRow } from '../hub/services'
import { fillRows, type Rows } from './rows'
import type { Source } from './sources'
import { texts, type Texts } from './texts'

/** How a kind of request is shown, and what can be done about it. */
interface KindOf<Answer> {
  source: Source
  /** What rows and action read of the answer's `data`, other than the record's texts. What does not fit is a failed load. */
  shape: Shape<Answer>
  rows: Rows<NoInfer<Answer>>
  entries?: Entries
  Action?: ComponentType<ActionProps<NoInfer<Answer>>>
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

/** What the user has picked and chosen so far. It outlives a reload of the request. */
export interface Draft {
  files: DocumentFiles
  choice?: string
  isTicked?: boolean
  /** What was typed or picked from a list, by the name of its field. */
  words?: Texts
}

/** What the sheet gives to the action of any kind. */
interface SheetProps {
  request: RequestRow
  record: Texts
  draft: Draft
  setDraft: (draft: Draft) => void
  /** The user has written a comment since the request was opened. */
  hasComment: boolean
  /** Something was decided: what is shown is out of date. */
  onDone: () => void
}

export interface ActionProps<Answer = unknown> extends SheetProps {
  answer: Answer
}

/** An answer, read by its kind and ready to be drawn. */
export interface Content {
  rows: (record: Texts, isOwner: boolean) => DetailRow[]
  entries?: Entries & { list: Texts[] }
  action: (props: SheetProps) => ReactNode
}

/** A kind whose answer's type stays its own affair, so that all of them fit into one table. */
export interface Kind {
  source: Source
  contentOf: (data: unknown) => Content | undefined
}

export const kind = <Answer>({ source, shape, rows, entries, Action }: KindOf<Answer>): Kind => ({
  source,
  contentOf: (data) =>
    read(
      mapped(shape, (answer): Content => ({
        rows: (record, isOwner) => fillRows(rows, record, answer, isOwner),
        entries: entries && { ...entries, list: read(within(entries.of, listOf(texts)), data) },
        action: (props) => Action && createElement(Action, { ...props, answer }),
      })),
      data,
    ),
})
