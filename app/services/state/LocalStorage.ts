import { reportFailure } from 'app/analytics/reportFailure'
import { plainStore } from 'app/platform/storage/plainStore'

type Options<T> = {
  /** Returns the parsed value instead of its JSON text. */
  shouldParseItem?: boolean
  /** Returned if reading fails, or if a value to be parsed is missing. */
  defaultValue?: T
}

/** Persistent storage for small values that are no secret. Errors are reported, and never thrown. */
export const LocalStorage = {
  async setItem(key: string, value: unknown): Promise<void> {
    try {
      const text = JSON.stringify(value)
      if (text === undefined) throw new Error('Not a value of JSON')
      await plainStore.setItem(key, text)
    } catch (error) {
      reportFailure('LocalStorage.setItem', error)
    }
  },
  async getItem<T = string | null>(
    key: string,
    { shouldParseItem = false, defaultValue = '' as T }: Options<T> = {},
  ): Promise<T> {
    try {
      const text = await plainStore.getItem(key)
      if (!shouldParseItem) return text as T
      return text ? JSON.parse(text) : defaultValue
    } catch (error) {
      reportFailure('LocalStorage.getItem', error)
      return defaultValue
    }
  },
}
