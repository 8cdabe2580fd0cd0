/*
 * Shows the address from the route's parameters as a page titled Documents.
 */
import { PageScreen } from '@/shell/pages/PageScreen'
import { useParams } from '@/ui/navigation/useParams'

export default function WebViewComponent() {
  const { url } = useParams<{ url: string }>()
  return <PageScreen title="Documents" url={url} />
}
