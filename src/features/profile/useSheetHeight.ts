import { useSafeAreaFrame } from 'react-native-safe-area-context'

/** The profile's sheets take each other's place, so they are all as tall. */
export const useSheetHeight = () => Math.max(useSafeAreaFrame().height - 200, 440)
