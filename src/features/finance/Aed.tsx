/*
 * Writes an amount on one line that shrinks to fit, with a smaller currency mark before it.
 */
import type { ComponentProps } from 'react'
import { numberFormat } from '@/core/amounts'
import { getAppFont, theme } from '@/core/theme'
import { CustomText } from '@/ui/CustomText'

interface AedProps extends Pick<ComponentProps<typeof CustomText>, 'style'> {
  /** A dash stands for an amount that is not known. */
  amount: number | undefined
  /**
   * The currency mark takes half of this but at least 12: 36 gives 18, while the default 20 gives
   * 12 and not 10.
   */
  size?: number
  color?: string
}

/** An amount of money. */
export const Aed = ({ amount, size = 20, color = theme.colors.black, style }: AedProps) => (
  <CustomText
    numberOfLines={1}
    adjustsFontSizeToFit
    style={[{ fontSize: size, color, ...getAppFont('Bold') }, style]}
  >
    <CustomText style={{ fontSize: Math.max(size / 2, 12), ...getAppFont('Medium') }}>AED </CustomText>
    {amount === undefined ? '–' : numberFormat(amount)}
  </CustomText>
)
