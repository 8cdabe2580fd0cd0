/*
 * Draws the app's icon as a circle, whoever the sender is.
 */
import { Image } from 'expo-image'

export const SenderLogo = () => (
  <Image
    source={require('../../../../assets/icon.png')}
    alt=""
    style={{ width: 40, height: 40, borderRadius: 20 }}
  />
)
