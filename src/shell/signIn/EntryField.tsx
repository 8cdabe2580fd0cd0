/*
 * Draws a text input in a box whose border and icon follow the focus, and reports each focus under
 * the given event name. Focus is the only state it keeps; the text belongs to the caller and
 * passes through with the other input props.
 */
import { useState, type ComponentRef, type ComponentType, type ReactNode, type Ref } from 'react'
import { Platform, StyleSheet, TextInput, View, type TextInputProps } from 'react-native'
import type { LucideProps } from 'lucide-react-native'
import { theme } from '@/core/theme'
import { textLook } from '@/ui/CustomText'
import { eventCategories, textInputField, trackEvent } from '@/ui/trackEvent'

/**
 * Takes whatever TextInput takes, but the field's own onFocus, onBlur and style come after the
 * spread and replace those of a caller. The accessibility label and the settings for capitals and
 * correction come before it, so these can be overridden.
 */
interface EntryFieldProps extends TextInputProps {
  ref?: Ref<ComponentRef<typeof TextInput>>
  icon: ComponentType<LucideProps>
  /** What the reports call the field. */
  event: string
  /** What stands at the right end. */
  children?: ReactNode
}

/** A field of the sign-in screen: a box with its sign. */
export function EntryField({ icon: Icon, event, children, ...input }: EntryFieldProps) {
  const [hasFocus, setHasFocus] = useState(false)
  // Only an explicit false locks the field; without the prop it can be edited.
  const locked = input.editable === false
  // A field that is locked while it has the focus loses the highlight at once, without waiting for
  // a blur.
  const focused = hasFocus && !locked
  return (
    <View style={[styles.box, focused && styles.focused, locked && styles.locked]}>
      <Icon size={20} color={focused ? theme.colors.primary : theme.colors.lightGray2} />
      <TextInput
        accessibilityLabel={input.placeholder}
        placeholderTextColor={theme.colors.lightGray2}
        autoCapitalize="none"
        autoCorrect={false}
        {...input}
        onFocus={() => {
          setHasFocus(true)
          trackEvent(eventCategories.textInputFocus, event, textInputField.d)
        }}
        onBlur={() => setHasFocus(false)}
        style={[textLook('headH6', locked ? theme.colors.lightGray2 : undefined), styles.input]}
      />
      {children}
    </View>
  )
}

/**
 * The box lists its styles as box, focused, locked, and later ones win: focus changes just the
 * border, a lock just the background.
 */
const styles = StyleSheet.create({
  box: {
    height: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: theme.colors.borderColor,
    backgroundColor: theme.colors.white,
  },
  focused: { borderColor: theme.colors.primary },
  locked: { backgroundColor: theme.colors.lightGray1 },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    // The box shows the focus.
    ...(Platform.OS === 'web' && { outlineStyle: 'solid', outlineWidth: 0 }),
  },
})
