import type { TextStore } from './textStore'

/** A read-through cache over a slow store: a value is read once, and again after a write. */
export function cachedStore(store: TextStore): TextStore {
  const cache = new Map<string, Promise<string | null>>()
  async function change(key: string, write: () => Promise<void>) {
    cache.delete(key)
    try {
      await write()
    } finally {
      // A read during the write may have cached the previous value.
      cache.delete(key)
    }
  }

  return {
    getItem(key) {
      const reading = cache.get(key) ?? store.getItem(key)
      cache.set(key, reading)
      reading.catch(() => cache.delete(key))
      return reading
    },
    setItem: (key, value) => change(key, () => store.setItem(key, value)),
    removeItem: (key) => change(key, () => store.removeItem(key)),
  }
}
