import type { TextStore } from './textStore'

/**
 * A write-through cache over a slow store: a value is read once. What the store refuses to write or remove is still
 * changed in the cache, until the app is closed.
 */
export function cachedStore(store: TextStore): TextStore {
  const cache = new Map<string, Promise<string | null>>()
  return {
    getItem(key) {
      const reading = cache.get(key) ?? store.getItem(key)
      cache.set(key, reading)
      reading.catch(() => {
        if (cache.get(key) === reading) cache.delete(key)
      })
      return reading
    },
    setItem(key, value) {
      cache.set(key, Promise.resolve(value))
      return store.setItem(key, value)
    },
    removeItem(key) {
      cache.set(key, Promise.resolve(null))
      return store.removeItem(key)
    },
  }
}
