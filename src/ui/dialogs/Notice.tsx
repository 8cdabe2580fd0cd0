import { StyleSheet, View } from 'react-native'
import Check from 'lucide-react-native/icons/check'
import CircleAlert from 'lucide-react-native/icons/triangle-alert'
import Question from 'lucide-react-native/icons/circle-question-mark'
import Cross from 'lucide-react-native/icons/x'
import { theme } from '@/core/theme'
import { KeldButton } from '../buttons/KeldButton'
import { CustomText } from '../CustomText'
import { Touch } from '../Touch'

const icons = { info: Question, error: Cross, warning: CircleAlert, success: Check }

interface NoticeProps {
  icon?: string
  title?: string
  message?: string
  /** Buttons one beside the other; the first is the filled one. Without any there is a cross to close. */
  buttons?: readonly (readonly [title: string, onPress: () => void])[]
  onClose?: () => void
}

/** What a result looks like: its sign, its heading and its words. */
export function Notice({ icon, title, message, buttons = [], onClose }: NoticeProps) {
  const Icon = icons[icon as keyof typeof icons] ?? icons.success
  return (
    <>
      {onClose && !buttons.length && (
        <Touch onPress={onClose} accessibilityLabel="Close" hitSlop={10} style={styles.close}>
          <Cross size={20} color={theme.colors.lightGray2} />
        </Touch>
      )}
      <View style={styles.badge}>
        <Icon size={40} color={theme.colors.white} strokeWidth={2.5} />
      </View>
      {title && (
        <CustomText look="headH4" style={styles.text}>
          {title}
        </CustomText>
      )}
      {message && (
        <CustomText look="headH6" style={[styles.text, styles.message]}>
          {message}
        </CustomText>
      )}
      {buttons.length > 0 && (
        <View style={styles.buttons}>
          {buttons.map(([name, onPress], i) => (
            <KeldButton
              key={name}
              title={name}
              onPress={onPress}
              active={i === 0}
              parentStyle={[styles.button, i === 0 && styles.first]}
              parentText={i === 0 ? styles.firstText : styles.otherText}
            />
          ))}
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  close: { position: 'absolute', top: 14, right: 14 },
  badge: {
    width: 76,
    height: 76,
    marginTop: 8,
    borderRadius: 38,
    backgroundColor: theme.colors.secondary,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { textAlign: 'center' },
  message: { lineHeight: 22 },
  buttons: { flexDirection: 'row', gap: 12, alignSelf: 'stretch', marginTop: 6 },
  button: { flex: 1, borderColor: theme.colors.primary },
  first: { backgroundColor: theme.colors.primary },
  firstText: { color: theme.colors.white },
  otherText: { color: theme.colors.primary },
})
