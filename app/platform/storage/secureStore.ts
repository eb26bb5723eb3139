import * as SecureStore from 'expo-secure-store'
import { splittingStore } from './splittingStore'

/** Encrypted at rest. The phones' stores take at most 2048 bytes a value. */
export const secureStore = splittingStore(
  {
    getItem: (key) => SecureStore.getItemAsync(key),
    setItem: (key, value) => SecureStore.setItemAsync(key, value),
    removeItem: (key) => SecureStore.deleteItemAsync(key),
  },
  2000,
)
