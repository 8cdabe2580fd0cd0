/*
 * Draws one class or rental as a card: a pager of pictures with a heart over it, then the words
 * and a booking button. The price and the period come ready as text from classData, and an empty
 * one leaves its line out. The card keeps no state of its own; presses go to the two handlers of
 * its owner, and the heart follows the values handed in.
 */
import { StyleSheet, View } from 'react-native'
import { LinearGradient } from 'expo-linear-gradient'
import Heart from 'lucide-react-native/icons/heart'
import { stripHtmlTags } from '@/core/stripHtmlTags'
import { getAppFont, theme } from '@/core/theme'
import { KeldButton } from '@/ui/buttons/KeldButton'
import { Card } from '@/ui/cards/Card'
import { CustomText } from '@/ui/CustomText'
import { useIsOnTop } from '@/ui/hooks/useIsOnTop'
import { Pager } from '@/ui/Pager'
import { Touch } from '@/ui/Touch'
import { IconButton } from '../IconButton'
import { looks } from '../looks'
import { Photo } from '../Photo'
import { Place } from '../Place'
import { periodOf, priceOf, type ClassData } from './classData'

interface ClassesProps {
  values: ClassData
  onPress: () => void
  onFavPress: () => void
}

export function Classes({ values, onPress, onFavPress }: ClassesProps) {
  // is_favorite is shown as it arrives, so the heart turns when the owner passes new values and
  // not at the press itself.
  const { program_name, images, descriptions, venue, rental, is_favorite } = values
  const [price, period] = [priceOf(values), periodOf(values)]
  // Pages turn by themselves every 5000 milliseconds while this screen is on top. Once another
  // covers it, the pager gets no interval.
  const isOnTop = useIsOnTop()
  // A class without pictures still hands the pager one entry, so the cover keeps its place. The
  // pictures are left out of the accessibility tree and the tab order, because the words and the
  // button below lead to the same place. The heart lies outside the pager and therefore stays put
  // while pages turn. The shade under the dots is needed from two pictures on.
  return (
    <Card testID="Class">
      <Pager
        items={images.length ? images : ['']}
        page={(address) => (
          <Touch
            onPress={onPress}
            dim={1}
            accessible={false}
            accessibilityRole="none"
            tabIndex={-1}
            style={looks.rest}
          >
            <Photo address={address} style={looks.rest}>
              {images.length > 1 && <LinearGradient colors={shade} style={styles.underDots} />}
            </Photo>
          </Touch>
        )}
        turnsAfter={isOnTop ? 5000 : undefined}
        dotsAt={4}
        style={looks.cover}
      />
      <IconButton
        Icon={Heart}
        name={`Favourite: ${program_name}`}
        on={is_favorite}
        onPress={onFavPress}
        style={styles.heart}
      />
      <Touch onPress={onPress} dim={0.85} style={looks.words}>
        <CustomText style={looks.title}>{program_name}</CustomText>
        {price ? (
          <CustomText look="headH6" style={styles.price}>
            {price}
          </CustomText>
        ) : null}
        {period ? <CustomText style={looks.quiet}>{period}</CustomText> : null}
        {descriptions ? (
          <CustomText numberOfLines={4} style={looks.text}>
            {stripHtmlTags(descriptions)}
          </CustomText>
        ) : null}
        <Place name={venue} lines={1} />
      </Touch>
      <View style={looks.foot}>
        <KeldButton active title={rental === 'Y' ? 'Book Rental' : 'Book Now'} onPress={onPress} />
      </View>
    </Card>
  )
}

/**
 * "as const" keeps this a tuple of two colours. A plain string array would lose the count in its
 * type.
 */
const shade = ['transparent', theme.colors.blackTransparent] as const
const styles = StyleSheet.create({
  underDots: { height: 56, marginTop: 'auto' },
  heart: { position: 'absolute', top: 12, right: 12, backgroundColor: theme.colors.white },
  price: { color: theme.colors.primary, ...getAppFont('SemiBold') },
})
