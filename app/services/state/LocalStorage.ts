import { reportFailure } from 'app/analytics/reportFailure'
import { plainStore } from 'app/platform/storage/plainStore'

type Options<T> = {
  /** Gives the stored value itself, not its JSON text. */
  shouldParseItem?: boolean
  /** What a failed read gives, and a parsing one that finds nothing. */
  defaultValue?: T
}

/** Small values that are no secret and outlive the app's run. It never fails its caller. */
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
