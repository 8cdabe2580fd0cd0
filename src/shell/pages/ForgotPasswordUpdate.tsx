/*
 * Opens the password page from the link and follows the addresses it moves through. Arriving at
 * the sign-in page of a server or of the portal means that the new password is set, and the screen
 * then leaves by itself.
 */
import { useState } from 'react'
import { ALL_AVAILABLE_URLS_LIST } from '@/core/config'
import { settings } from '@/core/settings'
import { useAppState } from '@/core/store'
import { LoaderMask } from '@/ui/LoaderMask'
import { go } from '@/ui/navigation/go'
import { useClose } from '@/ui/navigation/useClose'
import { useParams } from '@/ui/navigation/useParams'
import { rootFor } from '../RouteSwitch'
import { PageScreen } from './PageScreen'

/** The portal sends everybody there who has chosen a new password. */
const portalSignIns = [...ALL_AVAILABLE_URLS_LIST, `${settings.portal}/`].map((server) => `${server}login`)

/** Where the link in the letter leads whoever forgot the password. */
export default function ForgotPasswordUpdate() {
  const { url } = useParams<{ url: string }>()
  const close = useClose()
  const isSignedIn = useAppState(({ user }) => rootFor(user) === 'MainTab')
  const [loading, setLoading] = useState(true)
  // Whoever is signed in returns to the screen beneath; everybody else is taken to Login.
  const leave = () => (isSignedIn ? close() : go('Login'))
  const follow = (address: string) => {
    // A blank page in between is covered by the mask until onLoad lifts it.
    if (address === 'about:blank') setLoading(true)
    if (portalSignIns.includes(address)) leave()
  }
  return (
    <PageScreen
      title="Forgot Password"
      url={url}
      onAddress={follow}
      onLoading={setLoading}
      onLoad={() => setLoading(false)}
    >
      {loading && <LoaderMask />}
    </PageScreen>
  )
}
