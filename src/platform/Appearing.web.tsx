// The browser animates by itself: the animation library would be a third of all that the sign-in has to fetch.
import { useEffectEvent, useLayoutEffect, useRef, type ComponentRef } from 'react'
import { View } from 'react-native'
import type { AppearingProps, Motion } from './Appearing.types'

/** How a view looks while it is away. The other end of each motion is the view as it stands. */
const away: Record<Motion['by'], Keyframe> = {
  fading: { opacity: 0 },
  top: { transform: 'translateY(-100vh)' },
  bottom: { transform: 'translateY(100vh)' },
}

const timingOf = ({ duration, delay = 0, curve }: Motion) => ({
  duration,
  delay,
  easing: curve ? `cubic-bezier(${curve.join()})` : 'ease-in-out',
})

const wantsNoMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches

function moveIn(view: HTMLElement, motion: Motion) {
  if (wantsNoMotion()) return
  view.animate([{ ...away[motion.by], offset: 0 }], { ...timingOf(motion), fill: 'backwards' })
}

const ancestorsOf = ({ parentElement: parent }: Element): Element[] =>
  parent ? [parent, ...ancestorsOf(parent)] : []

/** React takes a view away at once. So it is put back where it stood, out of everybody's reach, to leave from there. */
function moveOut(view: HTMLElement, motion: Motion) {
  const { opacity, visibility } = getComputedStyle(view)
  if (wantsNoMotion() || visibility === 'hidden') return
  const place = view.getBoundingClientRect()
  const ancestors = ancestorsOf(view)
  const scrolled = Array.from(view.querySelectorAll('*'))
    .map((part) => ({ part, top: part.scrollTop, left: part.scrollLeft }))
    .filter(({ top, left }) => top || left)

  // By then React is done, and nothing has been painted yet.
  queueMicrotask(() => {
    const ground = ancestors.find(({ isConnected }) => isConnected)
    // It is still there if it was only hidden, while something beside it loads.
    if (view.isConnected || !ground) return
    // Put back, an embedded page would be loaded a second time.
    for (const frame of view.querySelectorAll('iframe')) frame.replaceWith(document.createElement('div'))
    for (const animation of view.getAnimations()) animation.cancel()

    const corner = ground.getBoundingClientRect()
    Object.assign(view.style, {
      position: 'absolute',
      inset: `${place.top - corner.top}px auto auto ${place.left - corner.left}px`,
      width: `${place.width}px`,
      height: `${place.height}px`,
      margin: 0,
      opacity,
    })
    view.inert = true
    view.ariaHidden = 'true'
    ground.append(view)
    for (const { part, ...position } of scrolled) part.scrollTo({ ...position, behavior: 'instant' })

    const leaving = view.animate([away[motion.by]], { ...timingOf(motion), fill: 'forwards' })
    leaving.onfinish = leaving.oncancel = () => view.remove()
  })
}

/** A view that moves in when it is first drawn and out when it is taken away, unless the user wants no motion. */
export function Appearing({ entering, exiting, ...rest }: AppearingProps) {
  const view = useRef<ComponentRef<typeof View> & HTMLElement>(null)
  const enter = useEffectEvent((element: HTMLElement) => moveIn(element, entering))
  const exit = useEffectEvent((element: HTMLElement) => moveOut(element, exiting))
  useLayoutEffect(() => {
    const element = view.current!
    enter(element)
    return () => exit(element)
  }, [])
  return <View ref={view} {...rest} />
}
