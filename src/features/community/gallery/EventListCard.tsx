import { View } from 'react-native'
import { theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { looks } from '../looks'
import { Photo } from '../Photo'
import type { EventGalleryRecord } from './albums'

/** The cover of an event's album. */
export const EventListCard = ({ values, onPress }: { values: EventGalleryRecord; onPress?: () => void }) => (
  <Card onPress={onPress}>
    <Photo address={values.attachments} style={looks.cover} />
    <View style={[looks.words, { gap: 2 }]}>
      <CustomText style={looks.title}>{values.event_name}</CustomText>
      <CustomText look="body" style={{ color: theme.colors.primary }}>
        {values.community_name}
      </CustomText>
    </View>
  </Card>
)
