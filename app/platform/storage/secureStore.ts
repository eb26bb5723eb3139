import * as SecureStore from 'expo-secure-store'
import { cachedStore } from './cachedStore'
import { chunkedStore } from './chunkedStore'

/**
 * A push message or the end of an upload can start the app on an iPhone that is locked. By default it
 * would find no session there, and still show nobody signed in when its user comes.
 */
const readableWhileLocked = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK }

/**
 * Encrypted at rest. The phones' stores take at most 2048 bytes a value, and long to decrypt one,
 * which every request needs.
 */
export const secureStore = chunkedStore(
  cachedStore({
    getItem: (key) => SecureStore.getItemAsync(key),
    setItem: (key, value) => SecureStore.setItemAsync(key, value, readableWhileLocked),
    removeItem: (key) => SecureStore.deleteItemAsync(key),
  }),
  2000,
)
