import { useState } from 'react'
import { StyleSheet } from 'react-native'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import type { Fields } from '@/core/records'
import { getAppFont } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import type { DetailRow } from '@/ui/DetailRows'
import { DetailCard, DetailSheet, Heading } from './DetailSheet'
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
          <Card key={i} onPress={() => setOpened(entry)} viewStyle={styles.card}>
            <CustomText look="headH6" style={styles.name}>{`${sheet.card} ${i + 1}`}</CustomText>
            <ChevronRight size={20} color="#858585" />
          </Card>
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

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  name: { flex: 1, ...getAppFont('Medium') },
})
