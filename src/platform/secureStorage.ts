import * as SecureStore from 'expo-secure-store'
import type { KeyValueStorage } from './storage'

/** The phone's encrypted credential storage. */
export const secureStorage: KeyValueStorage = {
  getItem: (key) => SecureStore.getItemAsync(key),
  setItem: (key, value) => SecureStore.setItemAsync(key, value),
  removeItem: (key) => SecureStore.deleteItemAsync(key),
}
