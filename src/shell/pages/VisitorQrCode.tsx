import { useParams } from '@/ui/navigation/useParams'
import { PageScreen } from './PageScreen'

/** The code that lets a visitor in, as the link that the resident was sent shows it. */
export default function VisitorQrCode() {
  const { url } = useParams<{ url: string }>()
  return <PageScreen title="Visitor QR Code" url={url} />
}
