import type { ComponentProps } from 'react'
import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { FieldScroll } from './FieldScroll'

/** The page of a form: the field in use stays above the keyboard, and the last button above the phone's own bar. */
export function FormScroll({ contentContainerStyle, ...page }: ComponentProps<typeof FieldScroll>) {
  const { bottom } = useSafeAreaInsets()
  return (
    // An iPhone moves the page itself.
    <KeyboardAvoidingView behavior="padding" enabled={Platform.OS === 'android'} style={styles.room}>
      <FieldScroll
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={[styles.page, { paddingBottom: bottom + 40 }, contentContainerStyle]}
        {...page}
      />
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({ room: { flex: 1 }, page: { padding: 20 } })
