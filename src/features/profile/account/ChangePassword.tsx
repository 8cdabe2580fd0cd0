/*
 * Lets a signed-in user replace the password by entering the old one and the new one twice. The
 * two new entries are compared here first; only when they match does a request go out, and the
 * wording of the reply decides between a fault at a field, a general failure and success. A fault
 * is stored together with the form values that caused it and shows only as long as those are the
 * current ones.
 */
import { useRef, useState, type ComponentProps, type ComponentRef } from 'react'
import { StyleSheet, View, type TextInput } from 'react-native'
import Eye from 'lucide-react-native/icons/eye'
import EyeOff from 'lucide-react-native/icons/eye-off'
import { read, text } from '@/core/shapes'
import { useAppDispatch, useAppState } from '@/core/store'
import { theme } from '@/core/theme'
import { passwordChangeAction } from '@/server/actions/signIn'
import { showResult } from '@/ui/dialogs/showResult'
import { ErrorText, underField } from '@/ui/forms/ErrorText'
import { FormSheet } from '@/ui/forms/FormSheet'
import { InputText } from '@/ui/forms/InputText'
import { useForm } from '@/ui/hooks/useForm'
import { covered, showFailure } from '@/ui/hooks/useSubmit'
import { Touch } from '@/ui/Touch'
import { eventCategories, trackEvent } from '@/ui/trackEvent'

const rules = { isRequired: true, minLengthLetter: 3 }

// The server tells how it went by its words alone.
const changed = 'Password updated successfully!'
/**
 * From the server's words to those shown. The lookup needs the exact text, so a refusal worded
 * differently ends in the general failure message.
 */
const refusals = new Map([
  ['Old password is incorrect', 'Old password is incorrect'],
  ['Old and new password cannot be same', 'Your new password cannot be same as your current password'],
])

export function ChangePassword({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch()
  const { id_user } = useAppState(({ user }) => user.data)
  const form = useForm({ old: {}, password: {}, confirmation: {} })
  const { values } = form
  /** What was wrong with these values; the next change makes others of them. */
  const [fault, setFault] = useState<{ of: object; refusal?: string; mismatch?: boolean }>()
  // Compared by identity, so a fault needs no clearing: after "secret" and "Secret" the mismatch
  // shows until an edit replaces the values object.
  const { refusal, mismatch } = fault?.of === values ? fault : { refusal: undefined, mismatch: false }
  const second = useRef<ComponentRef<typeof TextInput>>(null)
  const third = useRef<ComponentRef<typeof TextInput>>(null)

  const submit = async () => {
    trackEvent(eventCategories.buttonPress, 'Submit', 'Changepassword Submit Button Pressed')
    // The server gets the new password only once, so a mistyped confirmation can be noticed only
    // here.
    if (values.password !== values.confirmation) return setFault({ of: values, mismatch: true })
    const body = { id_user, oldpassword: values.old, password: values.password }
    const { ok, reply } = await covered(dispatch(passwordChangeAction(body)))
    const message = read(text, reply.message)
    // Looked up before ok is considered, so a known refusal reaches its field either way. The
    // values are those of the moment of submitting; if they have changed since, the fault no
    // longer matches and stays hidden.
    if (refusals.has(message)) return setFault({ of: values, refusal: refusals.get(message) })
    // A good status alone is not enough: any message other than the expected one is treated as a
    // failure.
    if (!ok || message !== changed) return showFailure(reply)
    // The sheet is closed first, so the message does not wait behind or on top of a finished form.
    onClose()
    await showResult({ title: 'Success', message })
  }

  return (
    <FormSheet
      title="Change Password"
      action="Submit"
      onSubmit={() => void submit()}
      {...{ form, onClose }}
      fields={{
        old: {
          rules,
          // Spread after the field, so the refusal overrides a field that passed its own rules;
          // without one nothing is spread. Both refusals show here, even the one about the new
          // password.
          show: (field) => (
            <Password
              {...field}
              {...(refusal && { valid: false, errorText: refusal })}
              label="Old Password"
              autoComplete="current-password"
              onSubmitEditing={() => second.current?.focus()}
            />
          ),
        },
        password: {
          rules,
          show: (field) => (
            <Password
              {...field}
              ref={second}
              label="New Password"
              onSubmitEditing={() => third.current?.focus()}
            />
          ),
        },
        confirmation: {
          rules,
          show: (field) => <Password {...field} ref={third} label="Confirm Password" />,
          below: mismatch && <ErrorText style={underField}>Password did not match</ErrorText>,
        },
      }}
    />
  )
}

/** Its eye is open while the password can be read. */
function Password(input: ComponentProps<typeof InputText>) {
  // Held by each field for itself, so showing one password leaves the other two hidden.
  const [isShown, setIsShown] = useState(false)
  const Sign = isShown ? Eye : EyeOff
  // The order of the props matters: those given by the caller come after the defaults, which lets
  // the old password replace "new-password" with "current-password", but before inputStyle, which
  // keeps the room for the eye. With submitBehavior "submit" the field does not blur by itself
  // before the focus moves on.
  return (
    <View>
      <InputText
        asterisk
        secureTextEntry={!isShown}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="new-password"
        {...(input.onSubmitEditing && { returnKeyType: 'next', submitBehavior: 'submit' })}
        {...input}
        inputStyle={styles.input}
      />
      <Touch
        onPress={() => setIsShown(!isShown)}
        accessibilityLabel={`${isShown ? 'Hide' : 'Show'} ${input.label}`}
        hitSlop={14}
        style={styles.eye}
      >
        <Sign size={20} color={theme.colors.lightGray2} />
      </Touch>
    </View>
  )
}

/**
 * The eye lies over the field at its right edge; 32 of margin leave 12 between the text and the
 * icon of 20.
 */
const styles = StyleSheet.create({
  input: { marginRight: 32 },
  eye: { position: 'absolute', top: 21, right: 0 },
})
