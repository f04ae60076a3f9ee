// Set-up that every unit test needs: stand-ins for the phone's own parts.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
jest.mock('@/platform/secureStorage', () => ({ secureStorage: require('@/platform/storage').storage }))
jest.mock('react-native-device-info', () => require('react-native-device-info/jest/react-native-device-info-mock'))
jest.mock('expo-crypto', () => ({ randomUUID: require('node:crypto').randomUUID }))
