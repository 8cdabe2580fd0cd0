import { useState } from 'react'
import type { Fields } from '@/core/records'
import type { DetailRow } from '@/ui/DetailRows'
import { DetailButton, DetailCard, DetailSheet, Heading } from '@/flows/details/DetailSheet'
import type { Entries } from './Kind'

interface EntryListProps extends Pick<Entries, 'heading' | 'sheet'> {
  entries: Fields[]
  rowsOf: (entry: Fields) => DetailRow[]
}

/** The cheques, papers or cards that belong to a request: laid open, or each in a sheet of its own. */
export function EntryList({ heading, sheet, entries, rowsOf }: EntryListProps) {
  const [opened, setOpened] = useState<Fields>()
  return (
    <>
      <Heading>{heading}</Heading>
      {entries.map((entry, i) =>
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
