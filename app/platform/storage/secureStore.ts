import * as SecureStore from 'expo-secure-store'
import { rememberingStore } from './rememberingStore'
import { splittingStore } from './splittingStore'

/**
 * Encrypted at rest. The phones' stores take at most 2048 bytes a value, and long to decrypt one,
 * which every request needs.
 */
export const secureStore = splittingStore(
  rememberingStore({
    getItem: (key) => SecureStore.getItemAsync(key),
    setItem: (key, value) => SecureStore.setItemAsync(key, value),
    removeItem: (key) => SecureStore.deleteItemAsync(key),
  }),
  2000,
)
