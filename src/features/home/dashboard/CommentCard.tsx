/*
 * Draws a card of fixed height with the picture, name, time and text of one comment. The text
 * loses its markup and is cut after five lines, and the app's icon stands in for a missing
 * picture.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Image } from 'expo-image'
import { stripHtmlTags } from '@/core/stripHtmlTags'
import { getAppFont, theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'

interface CommentCardProps {
  /** Null or "logo.png" for whoever has no picture. */
  image?: string | null
  /**
   * Shown as given, except for exactly 'Super Admin', which is replaced.
   */
  name: string
  /**
   * Drawn unchanged, so the caller has to format it.
   */
  time: string
  /** Markup of the server. */
  description?: string | null
  onPress: () => void
  /**
   * Comes after the card's own style, so a height given here wins.
   */
  viewStyle?: StyleProp<ViewStyle>
  testID?: string
}

/**
 * Of the 220, padding takes 32, the picture 50 and the gap 14. The remaining 124 hold five lines
 * of 22, which need 110; a larger line height or more lines must still fit.
 */
export const commentCardHeight = 220

/** What somebody wrote on the community's wall. */
export const CommentCard = ({
  image,
  name,
  time,
  description,
  onPress,
  viewStyle,
  testID,
}: CommentCardProps) => (
  <Card onPress={onPress} testID={testID} viewStyle={[styles.card, viewStyle]}>
    <View style={styles.head}>
      <View style={styles.frame}>
        <Image
          source={image && image !== 'logo.png' ? image : require('../../../../assets/icon.png')}
          contentFit="cover"
          transition={200}
          style={styles.picture}
        />
      </View>
      <View style={styles.who}>
        <CustomText look="headH6" numberOfLines={1} style={getAppFont('Bold')}>
          {name === 'Super Admin' ? 'Morlen Admin' : name}
        </CustomText>
        <CustomText look="body2" style={styles.time}>
          {time}
        </CustomText>
      </View>
    </View>
    <CustomText look="body" numberOfLines={5} style={styles.description}>
      {stripHtmlTags(description)}
    </CustomText>
  </Card>
)

const styles = StyleSheet.create({
  card: { height: commentCardHeight, padding: 16, gap: 14 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  frame: {
    width: 50,
    height: 50,
    borderRadius: 25,
    borderWidth: 4,
    borderColor: 'rgba(212, 190, 151, 0.35)',
    overflow: 'hidden',
  },
  picture: { flex: 1 },
  who: { flex: 1, gap: 2 },
  time: { color: theme.colors.lightGray2 },
  description: { lineHeight: 22 },
})
