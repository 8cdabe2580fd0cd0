/*
 * Looks up residents by email, id or linked identity and changes their records in place, so a new
 * password or device token holds from the next call on. Three ways of signing in end in the same
 * function, which shapes the resident for the app and numbers the login. Messages are not sent
 * from here but pushed onto town.mail. A forgotten password takes three calls in order: one issues
 * a token and mails its link, the link shows a form, and posting that form sets the password and
 * uses up the token.
 */
import { randomUUID } from 'node:crypto'
import { Refusal, Reply, required } from '../route.ts'
import type { Routes } from '../route.ts'
import type { Resident } from '../residents.ts'
import { residentOf } from '../town.ts'
import type { Town } from '../town.ts'
import { page } from '../page.ts'

const sameText = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase()

/** Signing in, out and back in: own accounts, linked national identities, one-time and forgotten passwords. */
export function signIn(town: Town): Routes {
  // One counter for the residents of this town: the first successful login gets 88001. Refused
  // attempts do not reach it.
  let logins = 88_000
  // Maps a token to the Resident object itself, not to a copy, so a reset changes the same record
  // that the login compares with.
  const resetting = new Map<string, Resident>()

  const byEmail = (email: string) => town.residents.find((one) => sameText(one.email, email))
  const known = (id: string) => required(residentOf(town, id), 'Please login again')

  function open(resident: Resident) {
    const { password, todo, uuid, dashboardOrder, deviceToken, otp, ...shown } = resident
    if (otp) sendCode(resident)
    logins += 1
    return {
      ...shown,
      username: resident.email,
      id_user_type: '1',
      loginhistory_id: logins,
      update_profile: JSON.stringify(todo),
      ...(otp ? { is_otp_flag: '1', otp } : { is_otp_flag: '0' }),
    }
  }

  // The phone number stands as the recipient, in the same list that holds the emails.
  function sendCode({ phone, otp }: Resident) {
    town.mail.push({ to: phone, text: `${otp} is your one-time password for the Morlen app.` })
  }

  // Shared by the plain login and the linking of an identity. An unknown address is refused with
  // email 'N' as data, a wrong password without data.
  function withPassword(email: string, password: string) {
    const resident = byEmail(email)
    if (!resident)
      throw new Refusal('Please enter the registered email address and try again', { email: 'N' })
    if (resident.password !== password) throw new Refusal('Invalid Username or Password')
    return resident
  }

  function setPassword(resident: Resident, password: string) {
    if (password.length < 3) throw new Refusal('Please enter at least 3 letters')
    resident.password = password
    resident.todo.password = 1
    return {}
  }

  return {
    '/Login/checklogin': ({ text }) => open(withPassword(text('username'), text('password'))),
    '/Login/uaePassUUID': ({ text }) => {
      // Residents without a linked identity are skipped first, so they cannot match whatever uuid
      // is sent.
      const resident = town.residents.find((one) => one.uuid && one.uuid === text('uuid'))
      if (!resident) throw new Refusal('No account is linked to this identity', 0)
      return open(resident)
    },
    '/Login/uaePasslogin': ({ text }) => {
      const resident = withPassword(text('username'), text('password'))
      // Runs after the password has been accepted. A missing uuid is refused before the
      // assignment, which keeps an earlier link intact; afterwards uaePassUUID finds the resident
      // by it.
      resident.uuid = required(text('uuid') || undefined, 'The identity is missing')
      return open(resident)
    },
    // The dashboard asks whether the stored sign-in still stands.
    '/Login/loginsetforuser': ({ text }) => ({ id_user: known(text('id_user')).id_user }),
    '/Login/logout': ({ text }) => {
      // Uses residentOf directly rather than known, so signing out with an unknown id still
      // succeeds.
      const resident = residentOf(town, text('id_user'))
      if (resident) resident.deviceToken = undefined
      return {}
    },
    '/mobilenotification/updatedevicetoken': ({ text }) => {
      known(text('id_user')).deviceToken = text('device_token')
      return {}
    },
    '/login/generateOtp': ({ text }) => {
      const resident = known(text('id_user'))
      // Counts up from the last code: without one it becomes 100001, then 100002. The code stays
      // on the record, so later sign-ins ask for it too.
      resident.otp = String(Number(resident.otp ?? 100_000) + 1)
      sendCode(resident)
      return resident.otp
    },

    '/Login/savetnc': ({ text }) => {
      known(text('id_user')).todo.tnc = 1
      return {}
    },
    '/login/saveconsent': ({ text }) => ({ id_user: known(text('id_user')).id_user }),
    '/Login/updatepassword': ({ text }) => {
      if (text('password') !== text('confirm_password')) throw new Refusal('Password did not match')
      return setPassword(known(text('id_user')), text('password'))
    },
    '/Login/changepassword': ({ text }) => {
      // The old password must be right and the new one different before setPassword checks the
      // length.
      const resident = known(text('id_user'))
      if (resident.password !== text('oldpassword')) throw new Refusal('Old password is incorrect', {})
      if (resident.password === text('password')) throw new Refusal('Old and new password cannot be same', {})
      const data = setPassword(resident, text('password'))
      return new Reply({ status: 'success', message: 'Password updated successfully!', data })
    },

    '/Login/forgotpassword': ({ text, origin }) => {
      const resident = byEmail(text('email'))
      if (!resident)
        throw new Refusal('Please enter the registered email address and try again', { email: 'N' })
      const token = randomUUID()
      resetting.set(token, resident)
      town.mail.push({
        to: resident.email,
        text: 'Here you can choose a new password.',
        link: `${origin}/resetPassword/${token}`,
      })
      return { email: 'Y' }
    },
    'GET resetPassword/:token': ({ params }) =>
      resetting.has(params.token ?? '')
        ? page('Choose a new password')`<form method="post">
            <input name="password" type="password" placeholder="New password" minlength="3" required autofocus>
            <button>Save</button>
          </form>`
        : page('This link is no longer valid')`<p>Please ask for a new one in the app.</p>`,
    'POST resetPassword/:token': ({ params, text, origin }) => {
      const token = params.token ?? ''
      // The password is set before the token is deleted, so after one that is too short the link
      // still works for another try.
      setPassword(required(resetting.get(token), 'This link is no longer valid'), text('password'))
      resetting.delete(token)
      // Status 303 makes the browser follow with a GET, which lands on the login page below
      // instead of posting the form again.
      return Response.redirect(`${origin}/login`, 303)
    },
    'GET login': () => page('Your password is saved')`<p>You can sign in to the app now.</p>`,

    '/GeneralMethods/checkuserloginemailid': ({ text }) => ({
      status: byEmail(text('email')) ? 'fail' : 'success',
    }),
    '/Login/saveEmailRecovery': ({ text }) => {
      // The new address must not belong to a resident yet, the reverse of the check for a
      // forgotten password.
      if (byEmail(text('email'))) throw new Refusal('This email is associated with another account.')
      for (const field of [
        'id_unit',
        'user_type',
        'name',
        'email',
        'contact',
        'file_attachment',
        'file_attachment_2',
      ])
        if (!text(field)) throw new Refusal('Please fill in every field and upload both documents')
      // The request lives on as this message alone. Its number comes from the unit, so unit 12
      // gets ER-12 each time.
      town.mail.push({
        to: 'management@example.com',
        text: `${text('name')}, ${text('user_type')} of unit ${text('id_unit')}, asks for the new address ${text('email')} (${text('file_attachment_name')}, ${text('file_attachment_2_name')}).`,
      })
      return { request_number: `ER-${text('id_unit')}` }
    },
  }
}
