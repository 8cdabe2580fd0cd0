/*
 * Draws a heading and one item per entry: open cards, or, when `sheet` is given, numbered buttons
 * that open a single shared sheet. Both ways take their rows from the same helper, so an entry
 * reads alike in either.
 */
import { useState } from 'react'
import { DetailButton, DetailCard, DetailSheet, Heading } from '@/flows/details/DetailSheet'
import type { Entries } from './Kind'
import { fillRows } from './rows'
import type { Texts } from './texts'

interface EntryListProps extends Entries {
  list: Texts[]
  isOwner: boolean
}

/** The cheques, papers or cards that belong to a request: laid open, or each in a sheet of its own. */
export function EntryList({ heading, sheet, rows, list, isOwner }: EntryListProps) {
  // Holds the entry itself, not its index.
  const [opened, setOpened] = useState<Texts>()
  if (!list.length) return null

  // Entries have no answer of their own, hence the `undefined` in its place.
  const rowsOf = (entry: Texts) => fillRows(rows, entry, undefined, isOwner)
  return (
    <>
      <Heading>{heading}</Heading>
      {list.map((entry, i) =>
        sheet ? (
          <DetailButton key={i} title={`${sheet.card} ${i + 1}`} onPress={() => setOpened(entry)} />
        ) : (
          <DetailCard key={i} rows={rowsOf(entry)} />
        ),
      )}
      {sheet && opened && (
        <DetailSheet title={sheet.title} onClose={() => setOpened(undefined)} firm>
          <DetailCard rows={rowsOf(opened)} />
        </DetailSheet>
      )}
    </>
  )
}
