import type { TextStore } from './textStore'

const prefix = 'parts:'

/**
 * Chunked storage, over a store that limits the length of a value. A longer value is split into chunks with
 * keys of their own, and the main key refers to them. The main key is written last, so that an interrupted
 * write leaves the previous value intact.
 */
export function chunkedStore(store: TextStore, limit: number): TextStore {
  const chunkKeys = (head: string | null) => {
    if (!head?.startsWith(prefix)) return []
    const [name, count] = head.slice(prefix.length).split(':')
    return Array.from({ length: Number(count) }, (_, index) => `${name}.${index}`)
  }
  // What can't be read can still be replaced and removed.
  const readChunkKeys = async (key: string) => chunkKeys(await store.getItem(key).catch(() => null))
  const removeAll = (keys: string[]) => Promise.all(keys.map((key) => store.removeItem(key)))

  return {
    async getItem(key) {
      const head = await store.getItem(key)
      const keys = chunkKeys(head)
      if (keys.length === 0) return head
      const chunks = await Promise.all(keys.map((chunk) => store.getItem(chunk)))
      return decodeURIComponent(chunks.join(''))
    },
    async setItem(key, value) {
      const previous = await readChunkKeys(key)
      // URI-encoded, every character takes one byte.
      const encoded = encodeURIComponent(value)
      if (encoded.length <= limit && !value.startsWith(prefix)) {
        await store.setItem(key, value)
      } else {
        const name = `${key}.${Date.now().toString(36)}${Math.random().toString(36).slice(2, 8)}`
        const chunks = encoded.match(new RegExp(`.{1,${limit}}`, 'g')) ?? []
        await Promise.all(chunks.map((chunk, index) => store.setItem(`${name}.${index}`, chunk)))
        await store.setItem(key, `${prefix}${name}:${chunks.length}`)
      }
      await removeAll(previous)
    },
    async removeItem(key) {
      const previous = await readChunkKeys(key)
      await store.removeItem(key)
      await removeAll(previous)
    },
  }
}
