import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from './CustomText'

/** A name and what it is; a row without a value is left out. */
export type DetailRow = readonly [label: string, value: ReactNode] | false | null | undefined

/** A record to read: its rows come from a table. */
export const DetailRows = ({ rows }: { rows: readonly DetailRow[] }) => (
  <View>
    {rows.map(
      (row) =>
        row &&
        row[1] != null &&
        row[1] !== '' && (
          <View key={row[0]} style={styles.row}>
            <CustomText look="subTitle" style={styles.label}>
              {row[0]}
            </CustomText>
            {typeof row[1] === 'string' || typeof row[1] === 'number' ? (
              <CustomText look="body" style={[styles.value, getAppFont('Medium')]} selectable>
                {row[1]}
              </CustomText>
            ) : (
              <View style={styles.value}>{row[1]}</View>
            )}
          </View>
        ),
    )}
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 16,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.borderColor,
  },
  label: { flex: 2 },
  value: { flex: 3 },
})
