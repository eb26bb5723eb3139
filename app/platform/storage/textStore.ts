/** A key-value store for strings. A missing key returns null. */
export type TextStore = {
  getItem(key: string): Promise<string | null>
  setItem(key: string, value: string): Promise<void>
  removeItem(key: string): Promise<void>
}

/**
 * Makes `localStorage` or `sessionStorage` asynchronous, as the phones' stores are. If storage is full or
 * blocked, a value stays in memory until the page is closed.
 */
export function fromBrowserStore(store: () => Storage): TextStore {
  const unsaved = new Map<string, string>()
  const read = (key: string) => {
    try {
      return store().getItem(key)
    } catch {
      return null
    }
  }
  return {
    getItem: async (key) => unsaved.get(key) ?? read(key),
    async setItem(key, value) {
      try {
        store().setItem(key, value)
        unsaved.delete(key)
      } catch {
        unsaved.set(key, value)
      }
    },
    async removeItem(key) {
      unsaved.delete(key)
      // Storage that can't be read has nothing to remove.
      if (read(key) !== null) store().removeItem(key)
    },
  }
}
