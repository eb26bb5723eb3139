/** Keeps texts under keys. A key that holds nothing gives null. */
export type TextStore = {
  getItem(key: string): Promise<string | null>
  setItem(key: string, value: string): Promise<void>
  removeItem(key: string): Promise<void>
}

/** The browser's own stores answer at once; the phones' later. */
export const fromBrowserStore = (store: () => Storage): TextStore => ({
  getItem: async (key) => store().getItem(key),
  setItem: async (key, value) => store().setItem(key, value),
  removeItem: async (key) => store().removeItem(key),
})
