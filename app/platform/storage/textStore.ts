/** Keeps texts under keys. A key that holds nothing gives null. */
export type TextStore = {
  getItem(key: string): Promise<string | null>
  setItem(key: string, value: string): Promise<void>
  removeItem(key: string): Promise<void>
}

/**
 * The browser's own stores answer at once; the phones' later. What a full or forbidden one does not
 * take lasts until the page is closed.
 */
export function fromBrowserStore(store: () => Storage): TextStore {
  const refused = new Map<string, string>()
  const read = (key: string) => {
    try {
      return store().getItem(key)
    } catch {
      return null
    }
  }
  return {
    getItem: async (key) => refused.get(key) ?? read(key),
    async setItem(key, value) {
      try {
        store().setItem(key, value)
        refused.delete(key)
      } catch {
        refused.set(key, value)
      }
    },
    async removeItem(key) {
      refused.delete(key)
      // A store that can't be asked holds nothing for the app either.
      if (read(key) !== null) store().removeItem(key)
    },
  }
}
