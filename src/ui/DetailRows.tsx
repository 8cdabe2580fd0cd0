import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from './CustomText'

/** A name and what it is; a row without a value is left out. */
export type DetailRow = readonly [label: string, value: ReactNode] | false | null | undefined

interface DetailRowsProps {
  rows: readonly DetailRow[]
  /** Each value beside its name, in lines: for a few figures that belong together. */
  inLines?: boolean
}

/** A record to read: its rows come from a table. */
export const DetailRows = ({ rows, inLines }: DetailRowsProps) => (
  <View style={!inLines && styles.rows}>
    {rows.map((row, i) => {
      const [label, value] = row || []
      if (value == null || value === '') return null
      return (
        <View key={i} style={inLines ? styles.line : styles.row}>
          <CustomText look={inLines ? 'subTitle' : 'body2'} style={[styles.label, inLines && styles.left]}>
            {label}
          </CustomText>
          <View style={inLines && styles.right}>
            {typeof value === 'string' || typeof value === 'number' ? (
              <CustomText look="body" style={styles.value} selectable>
                {value}
              </CustomText>
            ) : (
              value
            )}
          </View>
        </View>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  rows: { gap: 15 },
  row: { gap: 3 },
  line: {
    flexDirection: 'row',
    gap: 16,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.borderColor,
  },
  left: { flex: 2 },
  right: { flex: 3 },
  label: { color: theme.colors.lightGray2 },
  // An Arabic name stands under its label too.
  value: { lineHeight: 20, textAlign: 'left', ...getAppFont('SemiBold') },
})
