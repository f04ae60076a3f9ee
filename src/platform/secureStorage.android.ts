import * as SecureStore from 'expo-secure-store'
import { type KeyValueStorage, storage } from './storage'

/** Names the service in use, once the first one is given up. */
const SERVICE = 'secureService'

async function inUse() {
  const keychainService = await storage.getItem(SERVICE)
  return keychainService === null ? {} : { keychainService }
}

/**
 * The phone's encrypted credential storage. Each service has a key of its own in Android's key store. One that has gone
 * bad there encrypts nothing any more, and nobody could log in: a new service takes its place.
 */
export const secureStorage: KeyValueStorage = {
  getItem: async (key) => SecureStore.getItemAsync(key, await inUse()),
  async setItem(key, value) {
    try {
      await SecureStore.setItemAsync(key, value, await inUse())
    } catch (error) {
      console.warn('Another key has to encrypt:', error)
      const keychainService = String(Date.now())
      await SecureStore.setItemAsync(key, value, { keychainService })
      await storage.setItem(SERVICE, keychainService)
    }
  },
  removeItem: async (key) => SecureStore.deleteItemAsync(key, await inUse()),
}
