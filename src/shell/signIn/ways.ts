/*
 * Holds the ways to sign in as thunks that resolve to an Ending, which tells the caller what to
 * show next. Signing in with an account, linking one and UAE PASS all finish in send, which either
 * completes the sign-in or turns the reply into a refusal. UAE PASS first goes through its page,
 * an access token and the person's details. The person kept in user.uaePassUserInfo is what ties a
 * UAE PASS attempt to a later linkAccount.
 */
import { Platform } from 'react-native'
import { logMilestone } from '@/platform/attribution'
import { hasUaePassApp } from '@/platform/hasUaePassApp'
import { randomText } from '@/platform/randomText'
import { isPresent, type Fields, type ServerReply } from '@/core/records'
import { settings } from '@/core/settings'
import { asIs, part, read, text, within } from '@/core/shapes'
import type { Thunk } from '@/core/store'
import {
  clearUaeToken,
  clearUaeUserInfo,
  uaePassAccessToken,
  uaePassUserInformation,
  userLogin,
} from '@/server/actions/signIn'
import { isOffline } from '@/server/request'
import { encrypt } from '@/server/session/scrambler'
import { noConnection } from '@/server/words'
import { trackEvent } from '@/ui/trackEvent'
import { finishSignIn } from '../session'
import { openUaePassPage } from './openUaePassPage'
import { refusalOf, type Refusal } from './refusalOf'
import { authorizeUrl } from './uaePass'

/** How an attempt to sign in has ended, and so what the user sees next. */
export type Ending = Refusal | { next: 'in' | 'closed' | 'cancelled' | 'visitor'; message?: undefined }

/** Whom UAE PASS has named. */
const Person = part({ uuid: asIs, userType: text })

/**
 * Dispatches the login request; finishSignIn runs only when it succeeded. Otherwise the refusal is
 * returned, and it is counted only if it has an event: an offline reply or the question about
 * linking has none.
 */
const send =
  (body: Fields, kind?: string, typedEmail = ''): Thunk<Promise<Ending>> =>
  async (dispatch) => {
    const { ok, reply } = await dispatch(userLogin(body, kind))
    if (ok) {
      dispatch(finishSignIn(reply, typedEmail))
      return { next: 'in' }
    }
    const refusal = refusalOf(reply)
    if (refusal.event) {
      logMilestone(settings.attribution.signInRefused)
      trackEvent(refusal.event, refusal.event, encrypt(typedEmail))
    }
    return refusal
  }

export const signInWithAccount =
  (email: string, password: string): Thunk<Promise<Ending>> =>
  (dispatch) => {
    // Whoever UAE PASS named in an earlier attempt is not the one who signs in now.
    dispatch(clearUaeUserInfo())
    // Only the request gets the trimmed address; send receives the email as it was typed.
    const body = { username: email.trim(), password: password.trim(), logic_source: Platform.OS }
    return dispatch(send(body, 'login', email))
  }

/** Signs in to an account and links it to the person whom UAE PASS has just named. */
export const linkAccount =
  (username: string, password: string): Thunk<Promise<Ending>> =>
  (dispatch, getState) => {
    // The uuid comes from the store, so a UAE PASS attempt must have put the person there before
    // this runs.
    const { uuid } = read(within('data', Person), getState().user.uaePassUserInfo)
    return dispatch(send({ username, password, uuid }, 'uaePassLinking', username))
  }

const failed = (reply: ServerReply): Ending => ({
  next: 'message',
  message: isOffline(reply) ? noConnection : 'Something went wrong',
})

export const signInWithUaePass = (): Thunk<Promise<Ending>> => async (dispatch) => {
  dispatch(clearUaeToken())
  dispatch(clearUaeUserInfo())

  // The same state goes into the address and to openUaePassPage, so that a returned code can be
  // matched to this attempt.
  const state = randomText()
  const ending = await openUaePassPage(authorizeUrl(state, await hasUaePassApp()), state)
  if (ending === 'failed') return failed({})
  // A string here is an ending without a code, and it becomes the next step as it is. Past this
  // line ending holds the code.
  if (typeof ending === 'string') return { next: ending }

  const { clientId, clientSecret, redirectUri } = settings.uaePass
  const token = await dispatch(
    uaePassAccessToken({
      grant_type: 'authorization_code',
      code: ending.code,
      redirect_uri: redirectUri,
      client_id: clientId,
      client_secret: clientSecret,
    }),
  )
  if (!token.ok) return failed(token.reply)

  const accessToken = read(text, token.reply.access_token)
  const { reply: person } = await dispatch(uaePassUserInformation(accessToken))
  const { uuid, userType } = read(Person, person)
  // This type of user ends as a visitor before any login request is sent, and both the token and
  // the person are cleared.
  if (userType === 'SOP1') {
    dispatch(clearUaeToken())
    dispatch(clearUaeUserInfo())
    return { next: 'visitor' }
  }
  // Without a uuid no login is tried. With one, the person is not cleared here, because
  // linkAccount needs the uuid if the reply leads to the question.
  return isPresent(uuid) ? dispatch(send(person)) : failed(person)
}
