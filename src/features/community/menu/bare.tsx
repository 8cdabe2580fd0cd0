import { View } from 'react-native'
import Funnel from 'lucide-react-native/icons/funnel'
import { theme } from '@/core/theme'
import { NoData } from '@/ui/cards/NoData'
import { useParams } from '@/ui/navigation/useParams'
import { TopBar } from '@/ui/TopBar'
import { looks } from '../looks'

// Tabs of a community's home that have a route as well. Opened alone, nobody gives them anything to show.

export const BareWall = () => (
  <View style={looks.screen}>
    <TopBar title="Community Wall" />
    <NoData message="No Community Wall" />
  </View>
)

export const BareGallery = () => <TopBar title="Gallery" />

export function ClassListPage() {
  const { title = '' } = useParams<{ title: string }>()
  return (
    <TopBar title={title}>
      <Funnel size={22} color={theme.colors.black} />
    </TopBar>
  )
}
