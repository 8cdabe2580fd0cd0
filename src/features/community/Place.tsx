import { View } from 'react-native'
import MapPin from 'lucide-react-native/icons/map-pin'
import { theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'
import { looks } from './looks'

/** Where something is or takes place, if that is known. */
export const Place = ({ name, lines = 2 }: { name: string; lines?: number }) =>
  name ? (
    <View style={looks.row}>
      <MapPin size={16} color={theme.colors.primary} />
      <CustomText look="body" numberOfLines={lines} style={looks.rest}>
        {name}
      </CustomText>
    </View>
  ) : null
