/*
 * Asks for a new password twice and sends it once both entries agree. `useForm` checks each field
 * on its own, `submit` compares the two, and `useSubmit` makes the call with the titles for
 * success and failure. The dialog closes after an accepted answer or through "Update Later"; its
 * visibility belongs to the parent.
 */
import { useRef, useState, type ComponentProps, type ComponentRef } from 'react'
import { View, type TextInput } from 'react-native'
import { useAppState } from '@/core/store'
import { passwordUpdateAction } from '@/server/actions/signIn'
import { isSuccess } from '@/server/call'
import { PasswordField } from '@/shell/signIn/PasswordField'
import { LinkButton } from '@/ui/buttons/LinkButton'
import { CustomText } from '@/ui/CustomText'
import { DialogButton } from '@/ui/dialogs/DialogButton'
import { DialogLayer } from '@/ui/dialogs/DialogLayer'
import { ErrorText } from '@/ui/forms/ErrorText'
import { useForm } from '@/ui/hooks/useForm'
import { useSubmit } from '@/ui/hooks/useSubmit'

interface UpdatePasswordModalProps {
  isVisible: boolean
  closeModal: () => void
}

/**
 * Shared by both fields. It says nothing about their being equal, so Submit can be enabled while
 * they differ.
 */
const password = { rules: { isRequired: true, minLengthLetter: 3 } }

/** Asks for a new password, now or later. */
export function UpdatePasswordModal({ isVisible, closeModal }: UpdatePasswordModalProps) {
  const { id_user } = useAppState(({ user }) => user.data)
  const { values, valid, field } = useForm({ new_password: password, confirm_password: password })
  /** The values that differed; the next change makes others of them. */
  const [refused, setRefused] = useState<object>()
  // Lets the keyboard's submit key in the first field move on to the second.
  const confirmation = useRef<ComponentRef<typeof TextInput>>(null)
  const { send } = useSubmit(passwordUpdateAction, {
    accepts: isSuccess,
    success: () => ({ title: 'Password Updated Successfully' }),
    failure: { title: 'Password not updated' },
  })

  const submit = async () => {
    // Entries that differ are not sent. The `values` object itself is kept and later compared by
    // identity: after 'abcd' and 'abce' the error shows until a field changes, with nothing to
    // reset. This relies on `useForm` handing out a new object on a change and the same one
    // otherwise.
    if (values.new_password !== values.confirm_password) return setRefused(values)
    const { ok } = await send({
      id_user,
      password: values.new_password,
      confirm_password: values.confirm_password,
    })
    // After a failure the dialog stays open, so the user can try again.
    if (ok) closeModal()
  }
  return (
    <DialogLayer isVisible={isVisible} closeModal={closeModal} label="Update Password">
      <CustomText look="headH5" role="heading">
        Update Password
      </CustomText>
      <CustomText look="body">Make your profile secure by updating password.</CustomText>
      <Entry
        {...field('new_password')}
        placeholder="New Password"
        onSubmitEditing={() => confirmation.current?.focus()}
      />
      <Entry {...field('confirm_password')} ref={confirmation} placeholder="Confirm Password" />
      {refused === values && <ErrorText>Password did not match</ErrorText>}
      <DialogButton title="Submit" active disabled={!valid} onPress={submit} />
      <LinkButton onPress={closeModal}>Update Later</LinkButton>
    </DialogLayer>
  )
}

/**
 * What `field` supplies beyond the props of the input itself. `Entry` takes these three out, so
 * they are not passed on to `PasswordField`.
 */
type EntryProps = ComponentProps<typeof PasswordField> & {
  valid: boolean
  touched: boolean
  errorText: string
}

/**
 * The error waits until the field was touched, so an untouched form shows none. The remaining
 * props, the `ref` of the second field among them, are spread last and so can override the two
 * presets.
 */
const Entry = ({ valid, touched, errorText, ...input }: EntryProps) => (
  <View style={{ alignSelf: 'stretch', gap: 4 }}>
    <PasswordField autoComplete="new-password" submitBehavior="submit" {...input} />
    {touched && !valid && <ErrorText>{errorText}</ErrorText>}
  </View>
)
