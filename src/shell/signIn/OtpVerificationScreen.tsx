/*
 * Asks for the one-time code, compares it on the phone and, if it matches in time, marks the user
 * as verified in the store. Typed codes and codes read from a text message take the same path
 * through `change` to `verify`. `expiry` rules the screen: until then the code can be entered,
 * afterwards only a resend is possible, and a successful resend sets a new expiry and a new code.
 * Leaving closes the session.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import ShieldCheck from 'lucide-react-native/icons/shield-check'
import { useBackKey } from '@/platform/useBackKey'
import { endpoints } from '@/core/endpoints'
import type { ServerReply } from '@/core/records'
import { id, readAnswer, type Id } from '@/core/shapes'
import { useAppDispatch, useAppState } from '@/core/store'
import { getAppFont, theme } from '@/core/theme'
import { showOtpScreenAction, userOtpVerifiedAction } from '@/server/actions/signIn'
import { postApiCall } from '@/server/requests/generic'
import { BackButton } from '@/ui/buttons/BackButton'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { CustomText } from '@/ui/CustomText'
import { ErrorText } from '@/ui/forms/ErrorText'
import { isRefusal, reasonOf } from '@/server/words'
import { LoaderMask } from '@/ui/LoaderMask'
import { closeSession } from '../session'
import { EntryField } from './EntryField'
import { clock, isSameCode, maskEmail, maskPhone } from './oneTimeCode'
import { SceneCard } from './SceneCard'
import { useSecondsLeft } from './useSecondsLeft'
import { useSmsCode } from './useSmsCode'

const lifetime = 120_000
const codeLength = 6

/** The second step of a sign-in that the server guards with a code. The phone itself compares the code. */
export default function OtpVerificationScreen() {
  const dispatch = useAppDispatch()
  const user = useAppState((state) => state.user.data)
  const [typed, setTyped] = useState('')
  // Once set, it takes the place of the code that came with the sign-in, so the earlier one no
  // longer matches.
  const [resent, setResent] = useState<Id>()
  // A moment on the clock and not a count of ticks, so time during which the timers stood still
  // counts as well. The two minutes start when this screen first renders.
  const [expiry, setExpiry] = useState(() => Date.now() + lifetime)
  const secondsLeft = useSecondsLeft(expiry)
  const expired = secondsLeft === 0
  /** A complaint about a code is of no more interest once the code has expired. */
  const [complaint, setComplaint] = useState({ text: '', expired: false })
  const [isResending, setIsResending] = useState(false)
  /** Of text messages with a code. */
  const [turn, setTurn] = useState(1)

  // Notes on which side of the expiry the complaint arose. It is drawn only while `expired` still
  // has that value: "Please provide valid OTP" from the last seconds vanishes at zero, while a
  // failed resend stays readable.
  const complain = (text: string) => setComplaint({ text, expired: Date.now() >= expiry })

  const verify = (code: string) => {
    // Reads the clock itself, because `secondsLeft` is only as fresh as the last render and a text
    // message can still bring a code after the field is locked.
    if (Date.now() < expiry && isSameCode(code, resent ?? user.otp)) {
      dispatch(showOtpScreenAction(false))
      dispatch(userOtpVerifiedAction(true))
      return
    }
    complain(code ? 'Please provide valid OTP' : 'Please enter the OTP')
    // `turn` moves on after each refused code and each successful resend, and `useSmsCode` is
    // given the new value.
    setTurn(turn + 1)
  }
  // Old complaints go first, so that one made by `verify` in the same call is the one that stays.
  const change = (code: string) => {
    setTyped(code)
    complain('')
    // The sixth digit submits without a press of the button. The code is handed over directly
    // because `typed` still holds the previous text until the next render.
    if (code.length === codeLength) verify(code)
  }
  const hash = useSmsCode(change, turn)

  const resend = async () => {
    setIsResending(true)
    complain('')
    const { id_user, first_name, last_name, email, phone } = user
    const answer = await postApiCall(endpoints.generateOtp, { id_user, first_name, last_name, email, phone })
    // An answer without data, as after a lost connection, is itself read as the reply, so its
    // reason can be shown.
    const reply = (answer.data ?? answer) as ServerReply
    const code = readAnswer(id, reply)
    setIsResending(false)
    // A reply without a usable code counts as a failure too. Code and expiry then stay as they
    // were, which leaves the resend button enabled for another try.
    if (isRefusal(reply) || !code) {
      complain(reasonOf(reply) ?? 'Something went wrong')
      return
    }
    setResent(code)
    setTyped('')
    // Counted from the arrival of the reply, so a slow request does not eat into the two minutes.
    setExpiry(Date.now() + lifetime)
    setTurn(turn + 1)
  }

  // The back button and the back key both end the session, as nobody may go on without the code.
  const leave = () => void dispatch(closeSession())
  useBackKey(leave)

  // Masked, so "0501234567" reads "05******67". Without a phone number this part is left out.
  const toPhone = user.phone ? ` Phone Number ${maskPhone(user.phone)} &` : ''
  const toEmail = user.email ? ` Email ID ${maskEmail(user.email)}` : ''
  return (
    <SceneCard
      footer={
        <CustomText selectable style={styles.hash}>
          {hash}
        </CustomText>
      }
    >
      <View style={styles.head}>
        <BackButton onPress={leave} style={styles.back} />
        <CustomText look="headH4" role="heading">
          Verify OTP
        </CustomText>
      </View>
      <CustomText look="headH6" style={styles.middle}>
        OTP will expire in <CustomText style={styles.time}>{clock(secondsLeft)}</CustomText>
      </CustomText>
      <CustomText look="body" style={[styles.middle, expired && styles.red]}>
        {expired
          ? 'OTP has expired. Please click on Resend OTP'
          : `OTP has been sent to the registered${toPhone}${toEmail}`}
      </CustomText>
      <EntryField
        icon={ShieldCheck}
        event="otp"
        placeholder="Enter OTP"
        value={typed}
        onChangeText={change}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        maxLength={codeLength}
        editable={!expired}
        autoFocus
      />
      {complaint.text !== '' && complaint.expired === expired && <ErrorText>{complaint.text}</ErrorText>}
      <KeldButton title="Verify and Login" active disabled={expired} onPress={() => verify(typed)} />
      <KeldButton title="Resend OTP" disabled={!expired} onPress={resend} />
      {isResending && <LoaderMask backgroundColor="rgba(255, 255, 255, 0.85)" color={theme.colors.primary} />}
    </SceneCard>
  )
}

/**
 * Digits of equal width keep the countdown from shifting sideways as it runs.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center' },
  back: { position: 'absolute', left: -6 },
  middle: { textAlign: 'center', lineHeight: 21 },
  time: { ...getAppFont('Bold'), fontVariant: ['tabular-nums'] },
  red: { color: theme.colors.red },
  hash: { position: 'absolute', left: 12, bottom: 8, fontSize: 8, color: theme.colors.lightGray4 },
})
