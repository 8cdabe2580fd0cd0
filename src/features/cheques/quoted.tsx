import { ActivityIndicator } from 'react-native'
import { theme } from '@/core/theme'

/** A charge as the server wrote it, or a wheel while it is asked for. */
export const quoted = (charge: string | undefined, loading = false) =>
  loading ? (
    <ActivityIndicator color={theme.colors.black} accessibilityLabel="Loading" />
  ) : (
    charge && `${charge} AED`
  )
