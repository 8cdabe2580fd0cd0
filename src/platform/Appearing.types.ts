import type { ViewProps } from 'react-native'

export interface Motion {
  /** It fades, or it slides over this edge of the window. */
  by: 'fading' | 'top' | 'bottom'
  /** In milliseconds, like the delay. */
  duration: number
  delay?: number
  /** The two control points of its Bézier curve. Without them it starts and ends gently. */
  curve?: readonly [x1: number, y1: number, x2: number, y2: number]
}

export interface AppearingProps extends ViewProps {
  entering: Motion
  exiting: Motion
}
