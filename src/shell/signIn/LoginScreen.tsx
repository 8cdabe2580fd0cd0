/*
 * Lets a person sign in with e-mail and password or through UAE PASS, and turns the same form into
 * a linking form when UAE PASS knows somebody whom the app does not. Both the form and the UAE
 * PASS button run a thunk through `attempt`, whose ending picks an error dialog, a banner or one
 * of the dialogs below the scene. `isLinking` decides which thunk `submit` sends and which texts
 * and buttons are drawn. It turns true on a yes to the linking question and false again only when
 * the notice that follows a no is dismissed.
 */
import { useRef, useState, type ComponentRef } from 'react'
import { Keyboard, Platform, StyleSheet, View, type TextInput } from 'react-native'
import Mail from 'lucide-react-native/icons/mail'
import { useBackKey } from '@/platform/useBackKey'
import { PRD_BASE_URL } from '@/core/config'
import { settings } from '@/core/settings'
import { useAppDispatch, type Thunk } from '@/core/store'
import { getAppFont, theme } from '@/core/theme'
import { validation } from '@/core/validation'
import { getAllComunityHandbook } from '@/server/actions/units'
import { BackButton } from '@/ui/buttons/BackButton'
import { LinkButton } from '@/ui/buttons/LinkButton'
import { TmButtonBright } from '@/ui/buttons/TmButtonBright'
import { CustomText } from '@/ui/CustomText'
import { showAlert } from '@/ui/dialogs/showAlert'
import { showResult } from '@/ui/dialogs/showResult'
import { useIsOnTop } from '@/ui/hooks/useIsOnTop'
import { useLoad } from '@/ui/hooks/useLoad'
import { getLayers } from '@/ui/layers/layers'
import { go } from '@/ui/navigation/go'
import { trackEvent } from '@/ui/trackEvent'
import { EntryField } from './EntryField'
import { EnvChangeModal } from './EnvChangeModal'
import { OtherWays } from './OtherWays'
import { PasswordField } from './PasswordField'
import { RecoveryDialog } from './RecoveryDialog'
import { SignInScene } from './SignInScene'
import { UaePassError } from './UaePassError'
import { linkingNote, linkingTitle, UaepasspopUp } from './UaepasspopUp'
import { linkAccount, signInWithAccount, signInWithUaePass, type Ending } from './ways'

/**
 * The keys are also endings of a sign-in: `attempt` stores the ending itself, and the text is
 * looked up when drawn.
 */
const banners = {
  visitor:
    'You are not eligible to access this service. Your account is either not upgraded or you have a visitor account.Please contact Morlen to access the services.',
  cancelled: 'User cancelled the login',
}

/**
 * Maps each answer of the recovery dialog to the event to track. Null means that nothing is
 * tracked for it.
 */
const recoveryEvents = {
  retype: null,
  recover: 'click_email_recovery',
  register: 'click_email_recovery_register',
}

/**
 * Reached only after `submit` has refused the input, so a filled password points to the address as
 * the culprit. With an address and no password it asks for the password alone, even if the address
 * is malformed too; that comes up on the next try. With both empty it asks for both.
 */
const complaintOf = (email: string, password: string) => {
  if (password) return 'Please enter valid email ID and try again'
  return email ? 'Please enter password' : 'Please enter vaild email and password'
}

const { closedServer } = settings
/**
 * While the app points at the closed server, a single address per platform gets through, and the
 * comparison is exact, capitals included. With any other base URL nobody is shut out.
 */
const isShutOut = (email: string) =>
  PRD_BASE_URL === closedServer.address &&
  email !== Platform.select({ android: closedServer.android, ios: closedServer.ios })

/** Where everybody comes in: with an account of their own, or with UAE PASS. */
export default function LoginScreen() {
  const dispatch = useAppDispatch()
  // The texts live here and not in the fields, because `SignInScene` takes its children down while
  // busy. They are still there when the form comes back after a failed attempt.
  const [email, setEmail] = useState('')
  const [password, setPassword] = useState('')
  const [busy, setBusy] = useState(false)
  const [banner, setBanner] = useState<keyof typeof banners>()
  // One value for four dialogs, so no two of them can be open at once, and moving from the
  // question to the notice is a single change of state.
  const [open, setOpen] = useState<'question' | 'notice' | 'recovery' | 'servers'>()
  /** UAE PASS knows the person: the account that they sign in to is linked to them. */
  const [isLinking, setIsLinking] = useState(false)
  const passwordField = useRef<ComponentRef<typeof TextInput>>(null)

  useLoad(getAllComunityHandbook)
  const close = () => setOpen(undefined)
  const askAgain = () => setOpen('question')
  const isOnTop = useIsOnTop()
  // While linking, the back key leads to the question again, as the back button on the form does.
  // The handler is given only when this screen is on top and idle, and it does nothing while a
  // layer lies over the screen.
  useBackKey(isLinking && isOnTop && !busy ? () => getLayers().length === 0 && askAgain() : undefined)

  // Runs one way of signing in and shows how it ended. An ending other than those handled here
  // changes nothing on this screen.
  const attempt = async (way: Thunk<Promise<Ending>>) => {
    setBusy(true)
    const { next, message } = await dispatch(way)
    // The spinner goes before the ending is shown, so the form is already back behind an error
    // dialog, which is awaited until it is done.
    setBusy(false)
    if (next === 'message') await showResult({ icon: 'error', title: 'Error', message })
    else if (next === 'question' || next === 'recovery') setOpen(next)
    else if (next === 'cancelled' || next === 'visitor') setBanner(next)
  }

  const submit = async () => {
    Keyboard.dismiss()
    const [username, secret] = isLinking ? [email, password] : [email.trim(), password.trim()]
    // The closed server is looked at before the input is validated, so a shut-out address gets
    // this alert whether or not it is well formed. Linking skips the check.
    if (!isLinking && isShutOut(username)) await showAlert({ title: 'Please Restart the App' })
    else if (validation(username, { isEmail: true }).isValid && secret)
      await attempt(isLinking ? linkAccount(email, password) : signInWithAccount(email, password))
    else await showResult({ icon: 'info', title: 'Error', message: complaintOf(email, password) })
  }

  const enterWithUaePass = () => {
    // A banner from an earlier attempt would otherwise still stand above the form when this
    // attempt ends in some other way.
    setBanner(undefined)
    void attempt(signInWithUaePass())
  }

  const leaveFor = (route: 'ForgotPassword' | 'Register', event: string) => {
    go(route)
    trackEvent(event, event)
  }
  // Runs after the dialog has closed itself and, for the two answers that lead elsewhere, after it
  // has navigated.
  const leaveRecovery = (answer: keyof typeof recoveryEvents) => {
    const event = recoveryEvents[answer]
    if (event) trackEvent(event, event)
    // Recovering keeps what was typed. Retyping and registering both go on to empty the two
    // fields.
    if (answer === 'recover') return
    setEmail('')
    setPassword('')
  }

  return (
    <>
      <SignInScene busy={busy}>
        {isLinking && <BackButton onPress={askAgain} style={styles.back} />}
        <View style={styles.title}>
          <CustomText look="headH4" role="heading">
            {isLinking ? linkingTitle : 'Login'}
          </CustomText>
          {isLinking && <CustomText look="body">(Login with your Morlen credentials)</CustomText>}
        </View>
        {banner && (
          <CustomText look="body" role="alert" style={styles.banner}>
            {banners[banner]}
          </CustomText>
        )}

        <EntryField
          icon={Mail}
          event="email"
          placeholder="Email"
          value={email}
          onChangeText={setEmail}
          keyboardType="email-address"
          autoComplete="email"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => passwordField.current?.focus()}
        />
        <PasswordField
          ref={passwordField}
          value={password}
          onChangeText={setPassword}
          returnKeyType="go"
          onSubmitEditing={submit}
        />

        {!isLinking && (
          <TmButtonBright title="Login" event={{ desc: 'Login Button Pressed' }} onPress={submit} />
        )}
        <LinkButton
          event={{ name: 'ForgetPassword', desc: 'ForgetPassword button pressed' }}
          onPress={() => leaveFor('ForgotPassword', 'click_forgot_password')}
          style={styles.forgotten}
        >
          Forgot your password?
        </LinkButton>

        {isLinking ? (
          <>
            <TmButtonBright
              title="Link above acount with UAE PASS"
              event={{ name: 'LoginWithUAEPASS', desc: 'Login with UAE PASS Button Pressed' }}
              onPress={submit}
            />
            <CustomText look="body2" style={styles.note}>
              <CustomText style={getAppFont('Bold')}>Note:</CustomText>
              {linkingNote}
            </CustomText>
          </>
        ) : (
          <OtherWays
            onUaePass={enterWithUaePass}
            onRegister={() => leaveFor('Register', 'click_register')}
            onChangeServer={() => setOpen('servers')}
          />
        )}
      </SignInScene>

      <RecoveryDialog
        isVisible={open === 'recovery'}
        closeModal={close}
        newcomer="Register"
        onAnswer={leaveRecovery}
      />
      <EnvChangeModal isVisible={open === 'servers'} closeModal={close} />
      <UaepasspopUp
        isVisible={open === 'question'}
        closeModal={close}
        onYesPress={() => {
          // Only the form changes here. Nothing is linked until the person submits it with their
          // own credentials.
          setIsLinking(true)
          close()
        }}
        onNoPress={() => setOpen('notice')}
      />
      {open === 'notice' && (
        <UaePassError
          onNoPress={() => {
            // Somebody may come to the notice from the linking form, by going back to the question
            // and answering no. This returns them to the ordinary login.
            setIsLinking(false)
            close()
          }}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  title: { gap: 4 },
  back: { alignSelf: 'flex-start', marginLeft: -6, marginTop: -8 },
  banner: {
    padding: 14,
    borderRadius: 12,
    overflow: 'hidden',
    lineHeight: 20,
    color: theme.colors.white,
    backgroundColor: theme.colors.red,
  },
  forgotten: { textAlign: 'center', color: theme.colors.primary, ...getAppFont('Medium') },
  note: { lineHeight: 18 },
})
