import * as SecureStore from 'expo-secure-store'
import type { KeyValueStorage } from './storage'

/** An iPhone may lock while the app still reads and writes. */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK }

/** The phone's encrypted credential storage. */
export const secureStorage: KeyValueStorage = {
  getItem: (key) => SecureStore.getItemAsync(key),
  setItem: (key, value) => SecureStore.setItemAsync(key, value, options),
  removeItem: (key) => SecureStore.deleteItemAsync(key),
}
