/*
 * Shows one inbox message in a sheet: logo, sender and date on top, the body below, and the
 * attachment last if there is one. The body passes through withoutEmptyLines before HtmlText draws
 * it. A link in the body is handed up through onLink, whereas the attachment is opened right here
 * with openLink. Nothing is kept in state, and the sheet is always given as open, so closing it is
 * up to the owner who answers onClose.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import FileText from 'lucide-react-native/icons/file-text'
import { formatBytes } from '@/core/amounts'
import { dateMonthYear } from '@/core/dates'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { HtmlText } from '@/ui/HtmlText'
import { openLink } from '@/ui/openLink'
import { Sheet } from '@/ui/sheets/Sheet'
import { Touch } from '@/ui/Touch'
import { useSheetHeight } from '../useSheetHeight'
import { attachmentAddress, attachmentLabel, withoutEmptyLines, type InboxEmail } from './emails'
import { SenderLogo } from './SenderLogo'

interface InboxDetailProps {
  email: InboxEmail
  onLink: (address: string) => void
  onClose: () => void
}

/** One message, to read. Its markup becomes the app's own texts, so nothing in it can run. */
export function InboxDetailComponent({ email, onLink, onClose }: InboxDetailProps) {
  const { from, created_on, message, attachment, size } = email
  return (
    <Sheet open firm onClose={onClose} height={useSheetHeight()}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.row}>
          <SenderLogo />
          <Lines first={from} second={dateMonthYear(created_on)} />
        </View>
        <HtmlText html={withoutEmptyLines(message)} onLink={onLink} />
        {attachment ? (
          <Touch
            onPress={() => void openLink(attachmentAddress(attachment))}
            style={[styles.row, styles.file]}
          >
            <FileText size={28} strokeWidth={1.5} color={theme.colors.metalicGold} />
            <Lines first={attachmentLabel(attachment)} second={formatBytes(size)} />
          </Touch>
        ) : null}
      </ScrollView>
    </Sheet>
  )
}

/**
 * Two stacked texts that take the width left beside a logo or an icon. The header and the
 * attachment share it, so a change here shows in both. For a file the first text is the label, a
 * name cut to 20 characters plus '.pdf'.
 */
const Lines = ({ first, second }: { first: string; second: string }) => (
  <View style={styles.lines}>
    <CustomText look="body" style={getAppFont('SemiBold')}>
      {first}
    </CustomText>
    <CustomText look="body2" style={styles.second}>
      {second}
    </CustomText>
  </View>
)

const styles = StyleSheet.create({
  page: { gap: 16, padding: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lines: { flex: 1, gap: 2 },
  second: { color: theme.colors.lightGray2 },
  file: { padding: 14, borderRadius: 14, backgroundColor: theme.colors.backgroundColor },
})
