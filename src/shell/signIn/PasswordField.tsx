/*
 * Wraps `EntryField` as a password entry with an eye that shows or hides the text. The caller
 * keeps the text, and only its visibility is state here.
 */
import { useState, type ComponentProps } from 'react'
import Eye from 'lucide-react-native/icons/eye'
import EyeOff from 'lucide-react-native/icons/eye-off'
import Lock from 'lucide-react-native/icons/lock-keyhole'
import { theme } from '@/core/theme'
import { Touch } from '@/ui/Touch'
import { EntryField } from './EntryField'

/** Its eye is open while the password can be read. */
export function PasswordField(input: Omit<ComponentProps<typeof EntryField>, 'icon' | 'event' | 'children'>) {
  // Starts hidden, and is hidden again whenever the field is mounted anew, as after the login
  // form's spinner. The caller's props are spread after the defaults, so they win over them.
  const [isShown, setIsShown] = useState(false)
  const Sign = isShown ? Eye : EyeOff
  return (
    <EntryField
      icon={Lock}
      event="password"
      placeholder="Password"
      autoComplete="current-password"
      secureTextEntry={!isShown}
      {...input}
    >
      <Touch
        onPress={() => setIsShown(!isShown)}
        accessibilityLabel={isShown ? 'Hide password' : 'Show password'}
        hitSlop={14}
      >
        <Sign size={20} color={theme.colors.lightGray2} />
      </Touch>
    </EntryField>
  )
}
