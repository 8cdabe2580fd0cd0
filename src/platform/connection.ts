import NetInfo from '@react-native-community/netinfo'

export interface Connection {
  isConnected: boolean
  /** Whether anything answers at the other end; null while that is being found out. */
  isReachable: boolean | null
}

export const watchConnection = (hear: (connection: Connection) => void) =>
  NetInfo.addEventListener(({ isConnected, isInternetReachable }) => {
    if (isConnected !== null) hear({ isConnected, isReachable: isInternetReachable })
  })
