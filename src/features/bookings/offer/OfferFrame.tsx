import { useState, type ReactNode } from 'react'
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useNavigation } from '@react-navigation/native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { getAppFont, theme } from '@/core/theme'
import { isRefusal, reasonOf } from '@/server/words'
import { barHeight } from '@/ui/Bar'
import { BackButton } from '@/ui/buttons/BackButton'
import { Card } from '@/ui/cards/Card'
import { NoData } from '@/ui/cards/NoData'
import { CustomText } from '@/ui/CustomText'
import { FormScroll } from '@/ui/forms/FormScroll'
import type { Load } from '@/ui/hooks/useLoad'
import { HtmlText } from '@/ui/HtmlText'
import { Loaded } from '@/ui/Loaded'
import { TopBar } from '@/ui/TopBar'
import { DetailsSwiper } from './DetailsSwiper'

const { white, backgroundColor, lightGray2 } = theme.colors
const shoulder = 22

interface OfferFrameProps {
  name: string
  pictures: readonly string[]
  /** Stand under the name, on the picture. */
  lines: readonly (string | false)[]
  /** As markup. */
  description: string
  backID?: string
  children: ReactNode
}

/** The page of anything that can be booked: its pictures, a bar that fills as they leave, and a panel below. */
export function OfferFrame({ name, pictures, lines, description, backID, children }: OfferFrameProps) {
  const { goBack } = useNavigation()
  const { top } = useSafeAreaInsets()
  const height = top + Math.max(useWindowDimensions().height * 0.4, 250)
  const [offset] = useState(() => new Animated.Value(0))
  const gone = height - top - barHeight - shoulder
  const [room, setRoom] = useState(0)
  const fading = (inputRange: number[], outputRange: number[]) =>
    offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' })
  // The words on the picture leave before the bar's come: a page may rest anywhere in between.
  const caption = fading([gone - 150, gone - 90], [1, 0])
  const opacity = fading([gone - 100, gone - 20], [0, 1])

  return (
    <View style={styles.screen}>
      <View style={[styles.bar, { paddingTop: top, height: top + barHeight }]}>
        <Animated.View style={[styles.barGround, { opacity }]} />
        <BackButton onPress={goBack} style={styles.back} testID={backID} />
        <Animated.View aria-hidden style={[styles.barTitle, { opacity }]}>
          <CustomText look="headH5" numberOfLines={1}>
            {name}
          </CustomText>
        </Animated.View>
      </View>
      <FormScroll
        bounces={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => offset.setValue(nativeEvent.contentOffset.y)}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
        // A short page, too, can be scrolled until the bar is there and nothing of the picture shows below it.
        contentContainerStyle={[styles.page, { minHeight: room + gone + shoulder }]}
      >
        <DetailsSwiper pictures={pictures} height={height}>
          <Animated.View style={[styles.caption, { opacity: caption }]}>
            <CustomText look="headH4" role="heading" numberOfLines={2} style={styles.white}>
              {name}
            </CustomText>
            {lines.filter(Boolean).map((line, i) => (
              <CustomText key={i} look="body" numberOfLines={1} style={[styles.white, getAppFont('Medium')]}>
                {line}
              </CustomText>
            ))}
          </Animated.View>
        </DetailsSwiper>
        <View style={styles.panel}>
          {description ? <HtmlText html={description} look="description" /> : null}
          {children}
        </View>
      </FormScroll>
    </View>
  )
}

/** Stands in for the page until its record is there, with a way back and a way to ask again. */
export function AwaitedOffer({ title, load }: { title: string; load: Load<unknown> }) {
  const reason = !load.loading && load.reply && isRefusal(load.reply) && reasonOf(load.reply)
  return (
    <View style={styles.screen}>
      <TopBar title={title} />
      {reason && <NoData message={reason} height={280} />}
      <Loaded load={load}>{() => null}</Loaded>
    </View>
  )
}

/** What there is to know at a glance, two in a row. */
export const Facts = ({ facts }: { facts: readonly (readonly [label: string, value: string])[] }) => (
  <View style={styles.facts}>
    {facts.map(([label, value]) => (
      <View key={label} style={styles.fact}>
        <CustomText look="body2" style={styles.label}>
          {label}
        </CustomText>
        <CustomText look="body" style={getAppFont('SemiBold')}>
          {value || '--'}
        </CustomText>
      </View>
    ))}
  </View>
)

/** A part of the panel with a title of its own: the form, the offers, the schedules. */
export const Section = ({ title, children }: { title: string; children?: ReactNode }) => (
  <Card viewStyle={styles.section}>
    <CustomText look="headH5" role="heading" style={styles.heading}>
      {title}
    </CustomText>
    {children}
  </Card>
)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: white },
  page: { padding: 0 },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    pointerEvents: 'box-none',
  },
  barGround: {
    ...StyleSheet.absoluteFill,
    backgroundColor: white,
    ...theme.topBarShadow,
    shadowOpacity: 0.08,
    elevation: 0,
  },
  back: { padding: 6, borderRadius: 19, backgroundColor: white },
  barTitle: { flex: 1, alignItems: 'center', marginRight: 38 },
  caption: { gap: 3 },
  white: { color: white },
  panel: {
    gap: 16,
    marginTop: -shoulder,
    paddingTop: 24,
    paddingHorizontal: 16,
    borderTopLeftRadius: shoulder,
    borderTopRightRadius: shoulder,
    backgroundColor: white,
  },
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  fact: { flexBasis: '40%', flexGrow: 1, gap: 4, padding: 14, borderRadius: 15, backgroundColor },
  label: { color: lightGray2 },
  section: { padding: 16 },
  heading: { marginBottom: 12, ...getAppFont('Bold') },
})
