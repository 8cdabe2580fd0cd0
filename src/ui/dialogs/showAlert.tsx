/*
 * Opens a dialog from plain code, without a component that holds its visibility, and hands back
 * the answer. Each button closes the layer with its own text, and a press beside the box closes it
 * with `undefined`, so a caller compares the result with the text it passed in.
 */
import { StyleSheet, View } from 'react-native'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '../CustomText'
import { openLayer } from '../layers/layers'
import { Touch } from '../Touch'
import { Dialog } from './Dialog'

/**
 * Texts in `buttons` must differ, as each is both the React key and the answer. With "Cancel" and
 * "Delete", the second is highlighted and gives "Delete"; the lone default "OK" is last too, so it
 * is highlighted.
 */
interface AlertText {
  title?: string
  message?: string
  /** The answers offered, the way out first. */
  buttons?: readonly string[]
}

/** A short message or question, on every platform alike. Resolves with the button pressed, or nothing. */
export const showAlert = ({ title, message, buttons = ['OK'] }: AlertText) =>
  openLayer<string | undefined>(
    (close) => (
      <Dialog onClose={() => close(undefined)} label={title ?? message} style={styles.box}>
        {title && (
          <CustomText look="headH5" role="heading" style={styles.title}>
            {title}
          </CustomText>
        )}
        {message && (
          // Alone, it is the title.
          <CustomText look="body" role={title ? undefined : 'heading'} style={styles.message}>
            {message}
          </CustomText>
        )}
        <View style={styles.buttons}>
          {buttons.map((button, i) => (
            <Touch key={button} onPress={() => close(button)} style={styles.button}>
              <CustomText style={[styles.answer, i === buttons.length - 1 && styles.last]}>
                {button}
              </CustomText>
            </Touch>
          ))}
        </View>
      </Dialog>
    ),
    undefined,
  )

/**
 * `box` overrides only the bottom of the dialog's padding of 24, as the buttons bring their own
 * height of at least 44. `last` must follow `answer` in the style list to change its colour and
 * font.
 */
const styles = StyleSheet.create({
  box: { paddingBottom: 10 },
  title: { textAlign: 'center', ...getAppFont('SemiBold') },
  message: { textAlign: 'center', lineHeight: 20 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  button: {
    minWidth: 90,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
  },
  answer: { fontSize: 16, color: theme.colors.lightGrey7, ...getAppFont('Medium') },
  last: { color: theme.colors.primary, ...getAppFont('SemiBold') },
})
