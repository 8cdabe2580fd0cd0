/*
 * Shows the page and title given in the route params under a mask that goes at the first load and
 * does not return; without a url it draws nothing.
 */
import { useState } from 'react'
import { LoaderMask } from '@/ui/LoaderMask'
import { useParams } from '@/ui/navigation/useParams'
import { PageScreen } from './PageScreen'

/** Any page under any title. */
export default function DocWebView() {
  const { title = '', url } = useParams<{ title: string; url: string }>()
  const [loading, setLoading] = useState(true)
  return url ? (
    <PageScreen title={title} url={url} onLoad={() => setLoading(false)}>
      {loading && <LoaderMask />}
    </PageScreen>
  ) : null
}
