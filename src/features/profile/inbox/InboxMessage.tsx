/*
 * Draws an inbox entry as a pressable row: logo, sender and subject, then age and a paperclip for
 * an attachment. A press hands the whole email to onOpen, and the row itself marks nothing as
 * read.
 */
import { StyleSheet, View } from 'react-native'
import Paperclip from 'lucide-react-native/icons/paperclip'
import { simpleDateDifference } from '@/core/dates'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { Touch } from '@/ui/Touch'
import type { InboxEmail } from './emails'
import { SenderLogo } from './SenderLogo'

interface InboxMessageProps {
  email: InboxEmail
  /**
   * The email carries an isUnread too, but the row goes by this one alone, so the list can show a
   * message as read before the email itself says so.
   */
  isUnread: boolean
  onOpen: (email: InboxEmail) => void
}

/** One row of the inbox. */
export function InboxMessage({ email, isUnread, onOpen }: InboxMessageProps) {
  const { from, subject, attachment } = email
  const age = simpleDateDifference(email.created_on)
  // The row is spoken as one label. Parts that are false or empty drop out before the joining, so
  // no stray commas are read: a read message 'Rent' from 'Office' without a file gives 'Rent,
  // Office' and then its age.
  const said = [isUnread && 'Unread', subject, from, age, attachment && 'with attachment']
  return (
    <Touch
      onPress={() => onOpen(email)}
      accessibilityLabel={said.filter(Boolean).join(', ')}
      style={styles.row}
    >
      <SenderLogo />
      <View style={styles.words}>
        {from ? (
          <CustomText look="body2" numberOfLines={1} style={styles.grey}>
            {from}
          </CustomText>
        ) : null}
        <CustomText look="headH6" numberOfLines={2} style={isUnread ? styles.unread : styles.grey}>
          {subject}
        </CustomText>
      </View>
      <View style={styles.end}>
        <CustomText look="body2" style={isUnread ? styles.fresh : styles.grey}>
          {age}
        </CustomText>
        {attachment ? <Paperclip size={16} color={theme.colors.lightGray2} /> : null}
      </View>
    </Touch>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.borderColor,
  },
  words: { flex: 1, justifyContent: 'center', gap: 3 },
  end: { alignItems: 'flex-end', gap: 6 },
  grey: { color: theme.colors.lightGray2 },
  unread: getAppFont('Bold'),
  fresh: { color: theme.colors.primary, ...getAppFont('SemiBold') },
})
