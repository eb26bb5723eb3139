import type { TextStore } from './textStore'

/** Reads each value of a slow store once, until it is written. */
export function cachedStore(store: TextStore): TextStore {
  const readings = new Map<string, Promise<string | null>>()
  async function change(key: string, write: () => Promise<void>) {
    readings.delete(key)
    try {
      await write()
    } finally {
      // Whoever read meanwhile may have got the former value.
      readings.delete(key)
    }
  }

  return {
    getItem(key) {
      const reading = readings.get(key) ?? store.getItem(key)
      readings.set(key, reading)
      reading.catch(() => readings.delete(key))
      return reading
    },
    setItem: (key, value) => change(key, () => store.setItem(key, value)),
    removeItem: (key) => change(key, () => store.removeItem(key)),
  }
}
