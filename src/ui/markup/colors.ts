import { processColor } from 'react-native'
import { theme } from '@/core/theme'

/** Any way to write a colour, as "#rrggbb". One that is mostly transparent counts as none. */
export function colorOf(written = '') {
  // React Native tries every way to part a row of digits into numbers, which takes minutes for a long one.
  if (written.length > 40 || /\d{9}/.test(written)) return undefined
  const argb = processColor(written)
  if (typeof argb !== 'number' || argb >>> 24 < 0x80) return undefined
  return `#${(argb & 0xffffff).toString(16).padStart(6, '0')}`
}

export const paper = '#ffffff'

/** Luminance and contrast as the guidelines for accessible pages (WCAG) define them. */
function luminance(color: string) {
  const light = (at: number) => {
    const share = parseInt(color.slice(at, at + 2), 16) / 255
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4
  }
  return 0.2126 * light(1) + 0.7152 * light(3) + 0.0722 * light(5)
}

function contrast(one: string, other: string) {
  const ratio = (luminance(one) + 0.05) / (luminance(other) + 0.05)
  return Math.max(ratio, 1 / ratio)
}

/** The colour that was asked for if it can be read on this ground, and else the app's black or white. */
export const readableOn = (ground: string, wish: string) =>
  [wish, theme.colors.black].find((color) => contrast(color, ground) >= 3) ?? paper
