import { useFonts } from 'expo-font'
import { Figtree_300Light } from '@expo-google-fonts/figtree/300Light'
import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular'
import { Figtree_500Medium } from '@expo-google-fonts/figtree/500Medium'
import { Figtree_600SemiBold } from '@expo-google-fonts/figtree/600SemiBold'
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold'
import { Figtree_800ExtraBold } from '@expo-google-fonts/figtree/800ExtraBold'

/** The app's typeface under the names that its styles use. A face that cannot be read holds nobody up. */
export function useAppFonts() {
  const [loaded, error] = useFonts({
    'LamaSans-Light': Figtree_300Light,
    'LamaSans-Regular': Figtree_400Regular,
    'LamaSans-Medium': Figtree_500Medium,
    'LamaSans-SemiBold': Figtree_600SemiBold,
    'LamaSans-Bold': Figtree_700Bold,
    'LamaSans-ExtraBold': Figtree_800ExtraBold,
  })
  return loaded || error !== null
}
