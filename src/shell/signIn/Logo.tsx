/*
 * Draws the logo at the asked width in a 776:200 ratio.
 */
import { Image } from 'react-native'

export const Logo = ({ width }: { width: number }) => (
  <Image
    source={require('../../../assets/logo.png')}
    accessibilityLabel="Keldra"
    style={{ width, height: (width * 200) / 776 }}
  />
)
