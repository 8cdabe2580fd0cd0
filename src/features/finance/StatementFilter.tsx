import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getTodaysDate } from '@/core/dates'
import { StatementStartDateFilter, StatementToDateFilter } from '@/ui/calendar/DateSheet'
import { FilterWrapper } from '@/ui/filter/FilterWrapper'
import { Sheet } from '@/ui/sheets/Sheet'
import { sides, type Side } from './statement/statement'
import { TypeFilter } from './TypeFilter'

/** The days that the user has chosen. */
export interface Period {
  startDate?: string
  endDate?: string
}

interface StatementFilterProps {
  /** What the list shows now. Other days count once they are applied. */
  period: Period
  /** The last day for as long as none is chosen. */
  until: string
  onApply: (period: Period) => void
  type?: Side
  /** With it there is a row for the type, which counts at once. */
  onSelectType?: (type: Side) => void
  onClose: () => void
}

/** The days that a list covers. It is shown for as long as it is there. */
export function StatementFilter({
  period,
  until,
  onApply,
  type,
  onSelectType,
  onClose,
}: StatementFilterProps) {
  const [{ startDate, endDate }, setDraft] = useState(period)
  const [open, setOpen] = useState<'from' | 'to' | 'type' | null>(null)
  const back = () => setOpen(null)
  const take = (days: Partial<Period>) => {
    setDraft({ startDate, endDate, ...days })
    back()
  }
  const apply = () => {
    onClose()
    onApply({ startDate, endDate })
  }
  const calendar = { maxDate: getTodaysDate(), backToMainModal: back }
  return (
    <>
      <Sheet
        open={!open}
        firm
        title="Filter"
        onClose={onClose}
        closeID="PaymentFilter-Close btn"
        action={{ title: 'Apply', onPress: apply, disabled: !startDate, testID: 'PaymentFilter-Apply btn' }}
      >
        <View style={styles.rows}>
          <FilterWrapper
            title="From Date"
            isDate
            isSelected={startDate}
            onPress={() => setOpen('from')}
            testID="PaymentFilterr-From Date"
          />
          <FilterWrapper
            title="To Date"
            isDate
            isSelected={endDate ?? until}
            onPress={() => setOpen('to')}
            testID="PaymentFilter-To Date"
          />
          {onSelectType && (
            <FilterWrapper
              title="Type"
              isSelected={type}
              onPress={() => setOpen('type')}
              testID="PaymentFilter-Type"
            />
          )}
        </View>
      </Sheet>
      <StatementStartDateFilter
        {...calendar}
        isVisible={open === 'from'}
        saveStartDate={(day) => take({ startDate: day })}
      />
      <StatementToDateFilter
        {...calendar}
        isVisible={open === 'to'}
        minDate={startDate}
        saveEndDate={(day) => take({ endDate: day })}
      />
      {open === 'type' && onSelectType && (
        <TypeFilter types={sides} value={type} onSelectType={onSelectType} onClose={back} />
      )}
    </>
  )
}

const styles = StyleSheet.create({ rows: { minHeight: 260, padding: 20, paddingTop: 12, gap: 8 } })
