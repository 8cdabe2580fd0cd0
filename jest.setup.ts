import { configure } from '@testing-library/react-native'

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual<{ default: object }>('react-native-safe-area-context/jest/mock').default,
)
// It takes the test for a phone, and warns about it. Nobody can be notified here.
jest.mock('expo-notifications', () => ({}))

// The machine may be busy with other checks.
configure({ asyncUtilTimeout: 5000 })
