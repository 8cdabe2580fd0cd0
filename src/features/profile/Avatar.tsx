import { Image } from 'expo-image'
import { theme } from '@/core/theme'
import { noPicture } from '@/flows/details/values'

/** A person's photo in a circle. Whoever never chose one has "logo.png" on the server. */
export const Avatar = ({ photo, size }: { photo?: string; size: number }) => (
  <Image
    source={photo && photo !== 'logo.png' ? photo : noPicture}
    placeholder={noPicture}
    placeholderContentFit="cover"
    alt="Profile photo"
    transition={200}
    style={{
      width: size,
      height: size,
      borderRadius: size / 2,
      borderWidth: 3,
      borderColor: theme.colors.white,
      backgroundColor: theme.colors.white,
    }}
  />
)
