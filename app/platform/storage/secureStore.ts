import * as SecureStore from 'expo-secure-store'
import { cachedStore } from './cachedStore'
import { chunkedStore } from './chunkedStore'

/**
 * A push notification or the end of an upload can start the app on a locked iPhone. By default it could not
 * read the session there, and would still show the user as signed out after unlocking.
 */
const readableWhileLocked = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK }

/**
 * Encrypted at rest. Phones take at most 2048 bytes per value, hence the chunks. Decrypting is slow, and every
 * request reads the session, hence the cache.
 */
export const secureStore = cachedStore(
  chunkedStore(
    {
      getItem: (key) => SecureStore.getItemAsync(key),
      setItem: (key, value) => SecureStore.setItemAsync(key, value, readableWhileLocked),
      removeItem: (key) => SecureStore.deleteItemAsync(key),
    },
    2000,
  ),
)
