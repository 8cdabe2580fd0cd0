import { Image } from 'expo-image'

export const Logo = ({ width }: { width: number }) => (
  <Image
    source={require('../../../assets/logo.png')}
    accessibilityLabel="Keldra"
    style={{ width, aspectRatio: 768 / 200 }}
  />
)
