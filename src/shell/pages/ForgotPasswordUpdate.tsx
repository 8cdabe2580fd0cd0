import { useState } from 'react'
import { ALL_AVAILABLE_URLS_LIST } from '@/core/config'
import { LoaderMask } from '@/ui/LoaderMask'
import { go } from '@/ui/navigation/go'
import { useParams } from '@/ui/navigation/useParams'
import { PageScreen } from './PageScreen'

/** The portal sends everybody there who has chosen a new password. */
const portalSignIns = ALL_AVAILABLE_URLS_LIST.map((server) => `${server}login`)

/** Where the link in the letter leads whoever forgot the password. */
export default function ForgotPasswordUpdate() {
  const { url } = useParams<{ url: string }>()
  const [loading, setLoading] = useState(true)
  const follow = (address: string) => {
    if (address === 'about:blank') setLoading(true)
    if (portalSignIns.includes(address)) go('Login')
  }
  return (
    <PageScreen title="Forgot Password" url={url} onAddress={follow} onLoad={() => setLoading(false)}>
      {loading && <LoaderMask />}
    </PageScreen>
  )
}
