import { View } from 'react-native'
import { theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { openFiles } from '@/ui/openLink'
import { EntryCard } from '../EntryCard'
import { sideOf, type Line } from './statement'

export const sideColors = { Debit: theme.colors.green, Credit: theme.colors.red }

interface ViewStatementCardProps {
  line: Line
  /** Such a community knows a line by its receipt, and names no day. */
  isDubai?: boolean
  /** The address of the whole statement, once it is known. */
  document: string | undefined
  hasDownload?: boolean
}

/** A line of the statement of account. */
export const ViewStatementCard = ({
  line,
  isDubai,
  document,
  hasDownload = true,
}: ViewStatementCardProps) => (
  <EntryCard
    title={isDubai ? `Reference No. ${line.receipt_no || 0}` : `Transaction No. ${line.billing_number || 0}`}
    date={isDubai ? undefined : line.invoice_date}
    amount={line.amount && Math.abs(line.amount)}
    color={sideColors[sideOf(line)]}
    foot={sideOf(line)}
    download={hasDownload ? { disabled: !document, onPress: () => openFiles(document) } : undefined}
    testID="ViewStatement-Card"
  >
    <View>
      <CustomText look="subTitle" style={{ fontSize: 12 }}>
        Description
      </CustomText>
      <CustomText look="body">{line.descriptions || `Portal Online-${line.receipt_no}`}</CustomText>
    </View>
  </EntryCard>
)
