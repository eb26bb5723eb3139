import type { TextStore } from './textStore'

const mark = 'parts:'

/**
 * A text store over one that takes only short values. A longer value is kept in parts under keys of
 * their own; the key itself then names them. It is written last, so that a write that breaks off
 * leaves the former value whole.
 */
export function chunkedStore(store: TextStore, limit: number): TextStore {
  const partKeys = (head: string | null) => {
    if (!head?.startsWith(mark)) return []
    const [name, count] = head.slice(mark.length).split(':')
    return Array.from({ length: Number(count) }, (_, index) => `${name}.${index}`)
  }
  const removeAll = (keys: string[]) => Promise.all(keys.map((key) => store.removeItem(key)))

  return {
    async getItem(key) {
      const head = await store.getItem(key)
      const keys = partKeys(head)
      if (keys.length === 0) return head
      const parts = await Promise.all(keys.map((part) => store.getItem(part)))
      return decodeURIComponent(parts.join(''))
    },
    async setItem(key, value) {
      const previous = partKeys(await store.getItem(key))
      // Encoded, every character counts one byte.
      const encoded = encodeURIComponent(value)
      if (encoded.length <= limit && !value.startsWith(mark)) {
        await store.setItem(key, value)
      } else {
        const name = `${key}.${Date.now().toString(36)}${Math.random().toString(36).slice(2, 8)}`
        const parts = encoded.match(new RegExp(`.{1,${limit}}`, 'g')) ?? []
        await Promise.all(parts.map((part, index) => store.setItem(`${name}.${index}`, part)))
        await store.setItem(key, `${mark}${name}:${parts.length}`)
      }
      await removeAll(previous)
    },
    async removeItem(key) {
      const previous = partKeys(await store.getItem(key))
      await store.removeItem(key)
      await removeAll(previous)
    },
  }
}
