import Animated, {
  Easing,
  FadeIn,
  FadeOut,
  SlideInDown,
  SlideInUp,
  SlideOutDown,
  SlideOutUp,
} from 'react-native-reanimated'
import type { AppearingProps, Motion } from './Appearing.types'

const waysIn = { fading: FadeIn, top: SlideInUp, bottom: SlideInDown }
const waysOut = { fading: FadeOut, top: SlideOutUp, bottom: SlideOutDown }

function animationOf(ways: typeof waysIn | typeof waysOut, { by, duration, delay = 0, curve }: Motion) {
  const animation = new ways[by]().duration(duration).delay(delay)
  return curve ? animation.easing(Easing.bezier(...curve)) : animation
}

/** A view that moves in when it is first drawn and out when it is taken away, unless the user wants no motion. */
export const Appearing = ({ entering, exiting, ...rest }: AppearingProps) => (
  <Animated.View entering={animationOf(waysIn, entering)} exiting={animationOf(waysOut, exiting)} {...rest} />
)
