/*
 * Draws a card with a picture, a title on one line and up to three lines of description without
 * its markup. The address of the picture decides whether it is loaded or a bundled placeholder is
 * shown. The size is exported with the card, so a list can reserve the same room.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Image } from 'expo-image'
import { stripHtmlTags } from '@/core/stripHtmlTags'
import { getAppFont, theme } from '@/core/theme'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'

interface LifestyleCardProps {
  /**
   * Also ends the testID: "Classes" with the title "Yoga" gives "Classes-Yoga", on the card and on
   * its title alike.
   */
  title: string
  /** Its address tells whether it is a picture. */
  image?: string | null
  /** Markup of the server. */
  description?: string | null
  onPress: () => void
  /**
   * Comes after the card's own style, so it can override the width and height.
   */
  viewStyle?: StyleProp<ViewStyle>
  testID?: string
}

/**
 * The picture takes 200 of the 300, which leaves 100 for the texts and their padding.
 */
export const lifestyleCard = { width: 200, height: 300 }
/**
 * Also fills the picture's place while that is loading. The address needs jpg, jpeg or png
 * somewhere in it: "a.png?v=2" is loaded, "a.webp" gets this one.
 */
const placeholder = require('../../../../assets/placeholder-offer.jpg')

/** A class or an amenity to try. */
export const LifestyleCard = ({
  title,
  image,
  description,
  onPress,
  viewStyle,
  testID = '',
}: LifestyleCardProps) => (
  <Card onPress={onPress} testID={`${testID}-${title}`} viewStyle={[styles.card, viewStyle]}>
    <Image
      source={image && /jpg|jpeg|png/.test(image) ? image : placeholder}
      placeholder={placeholder}
      placeholderContentFit="cover"
      contentFit="cover"
      transition={200}
      style={styles.picture}
    />
    <View style={styles.text}>
      <CustomText look="headH6" numberOfLines={1} testID={`${testID}-${title}`} style={getAppFont('Bold')}>
        {title}
      </CustomText>
      <CustomText look="body2" numberOfLines={3} style={styles.description}>
        {stripHtmlTags(description)}
      </CustomText>
    </View>
  </Card>
)

const styles = StyleSheet.create({
  card: lifestyleCard,
  picture: { height: 200, borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  text: { padding: 12, gap: 4 },
  description: { lineHeight: 17, color: theme.colors.lightGrey7 },
})
