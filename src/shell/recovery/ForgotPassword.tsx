/*
 * Checks the form of an e-mail address, runs the captcha and asks the server for a reset link.
 * askForLink reduces the answer to an Outcome, and useSubmit judges it with the accepts rule. A
 * failed outcome leaves the user on this screen, an unknown address opens RecoveryDialog, and
 * anything else goes back and shows a message.
 */
import { useState } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import Mail from 'lucide-react-native/icons/mail'
import { logMilestone } from '@/platform/attribution'
import type { Fields } from '@/core/records'
import { settings } from '@/core/settings'
import type { Thunk } from '@/core/store'
import { forgotPasswordAction } from '@/server/actions/signIn'
import type { Outcome } from '@/server/call'
import { isFailure } from '@/server/request'
import { isRefusal } from '@/server/words'
import { TmButtonBright } from '@/ui/buttons/TmButtonBright'
import { CustomText } from '@/ui/CustomText'
import { showResult } from '@/ui/dialogs/showResult'
import { useForm } from '@/ui/hooks/useForm'
import { useSubmit } from '@/ui/hooks/useSubmit'
import { go } from '@/ui/navigation/go'
import { solveCaptcha } from '../captcha/solveCaptcha'
import { EntryField } from '../signIn/EntryField'
import { RecoveryDialog } from '../signIn/RecoveryDialog'
import { isUnknownEmail } from '../signIn/refusalOf'
import { SignInScene } from '../signIn/SignInScene'

/** An answer needs no data here: whether it says no is all that counts. */
const askForLink =
  (body: Fields): Thunk<Promise<Outcome>> =>
  async (dispatch) => {
    const { reply } = await dispatch(forgotPasswordAction(body))
    // ok reflects isFailure alone; which refusals are let through is decided by accepts below.
    return { ok: !isFailure(reply), reply }
  }

/** Sends a link to whoever forgot their password, once it is sure that they are a person. */
export default function ForgotPassword() {
  const { goBack } = useNavigation()
  const { values, valid, change } = useForm({ email: { rules: { isEmail: true } } })
  const [isUnknown, setIsUnknown] = useState(false)
  // A refusal over an unknown address is accepted on purpose: submit needs ok to be true to reach
  // the line that opens the dialog. Other refusals end at the check of ok.
  const { send } = useSubmit(askForLink, { accepts: (reply) => !isRefusal(reply) || isUnknownEmail(reply) })

  const submit = async () => {
    // Logged at each press, before the checks, so presses with a malformed address or an unsolved
    // captcha count too.
    logMilestone(settings.attribution.passwordForgotten)
    // Comes before the captcha, so a typing mistake does not cost the user a puzzle.
    if (!valid) return showResult({ icon: 'info', title: 'Error', message: 'Please enter valid email ID' })
    if (!(await solveCaptcha())) return

    const { ok, reply } = await send({ email: values.email, logic_source: Platform.OS })
    if (!ok) return
    // A status of 'success' wins even if isUnknownEmail matches the reply. The screen stays
    // beneath the dialog, with the typed address kept.
    if (reply.status !== 'success' && isUnknownEmail(reply)) return setIsUnknown(true)
    // Leaves before the message is shown, so the message does not hold up the way back. An
    // accepted status other than 'success' gets the wording that leaves open whether the address
    // is known.
    goBack()
    await showResult({
      title: 'Success',
      message:
        reply.status === 'success'
          ? 'Your request has been received. You will receive a link on your email to reset password'
          : 'If your email exists in our database you will receive an email to reset your password',
    })
  }

  // The keyboard's done key and the Submit button run the same submit, so both pass the same
  // checks. Closing the dialog just resets isUnknown, and another try can open it again.
  return (
    <SignInScene>
      <View style={styles.form}>
        <CustomText look="headH4" role="heading">
          Recover Password
        </CustomText>
        <EntryField
          icon={Mail}
          event="email"
          placeholder="Email"
          value={values.email}
          onChangeText={(email) => change({ email })}
          keyboardType="email-address"
          autoComplete="email"
          autoFocus
          returnKeyType="done"
          onSubmitEditing={submit}
        />
        <TmButtonBright
          title="Submit"
          event={{ desc: 'Forget_Password submit button Pressed' }}
          onPress={submit}
        />
        <CustomText look="subTitle" style={styles.caption}>
          New to Morlen?
        </CustomText>
        <TmButtonBright
          inverted
          title="Register"
          event={{ desc: 'Register Button Pressed' }}
          onPress={() => go('Register')}
        />
        <TmButtonBright
          inverted
          title="Back to Login"
          event={{ name: 'Login', desc: 'BacktoLogin Button Pressed' }}
          onPress={goBack}
        />
      </View>
      <RecoveryDialog isVisible={isUnknown} closeModal={() => setIsUnknown(false)} newcomer="MoveInAuth" />
    </SignInScene>
  )
}

const styles = StyleSheet.create({
  form: { gap: 14 },
  caption: { textAlign: 'center', marginTop: 6 },
})
