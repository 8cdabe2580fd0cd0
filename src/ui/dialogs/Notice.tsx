/*
 * Lays out the sign, heading, message and answers shared by several dialogs. It has no frame and
 * no visibility of its own: the dialog around it supplies both, and the handlers passed in decide
 * what a press does. The way out is either a cross or a row of buttons, not both.
 */
import { StyleSheet, View } from 'react-native'
import Check from 'lucide-react-native/icons/check'
import Question from 'lucide-react-native/icons/circle-question-mark'
import TriangleAlert from 'lucide-react-native/icons/triangle-alert'
import X from 'lucide-react-native/icons/x'
import { theme } from '@/core/theme'
import { CloseButton } from '../buttons/CloseButton'
import { KeldButton } from '../buttons/KeldButton'
import { CustomText } from '../CustomText'

/** Anything else is a success. */
const icons: Record<string, typeof Check> = { info: Question, error: X, warning: TriangleAlert }

/**
 * The parts are independent, and one left out takes no room. The sign is the exception, as it is
 * drawn in every case.
 */
interface NoticeProps {
  icon?: string
  title?: string
  message?: string
  /** Buttons one beside the other; the first is the filled one. Without any there is a cross to close. */
  buttons?: readonly (readonly [title: string, onPress: () => void])[]
  /**
   * Used by the cross alone. With buttons present it is not called from here, so one of them, or
   * the dialog around, must offer the way out.
   */
  onClose?: () => void
}

/** What a result looks like: its sign, its heading and its words. */
export function Notice({ icon, title, message, buttons = [], onClose }: NoticeProps) {
  // The match is exact and minds the case: "error" gives the cross, while "Error" or no name at
  // all falls through to the tick.
  const Icon = icons[icon ?? ''] ?? Check
  // A fragment adds no box, so each piece is a direct child of the dialog's content and takes its
  // centring and gap from there. Button names serve as keys and must differ.
  return (
    <>
      {onClose && !buttons.length && (
        <CloseButton onPress={onClose} size={20} color={theme.colors.lightGray2} style={styles.close} />
      )}
      <View style={styles.badge}>
        <Icon size={40} color={theme.colors.white} strokeWidth={2.5} />
      </View>
      {title && (
        <CustomText look="headH4" role="heading" style={styles.text}>
          {title}
        </CustomText>
      )}
      {message && (
        // Alone, it is the title.
        <CustomText look="headH6" role={title ? undefined : 'heading'} style={[styles.text, styles.message]}>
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

/**
 * The cross is placed absolutely, so it does not push the badge down. `first` comes after `button`
 * in the style list, which lets the first button's fill win.
 */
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
