import { delay } from 'typed-redux-saga'

const CHUNK_SIZE = 100

/** Maps a list. A long one is processed in chunks, so that it doesn't block the UI. */
export function* inChunks<Item, Result>(items: Item[], convert: (item: Item) => Result) {
  const results: Result[] = []
  for (let from = 0; from < items.length; from += CHUNK_SIZE) {
    if (from) yield* delay(0)
    results.push(...items.slice(from, from + CHUNK_SIZE).map((item) => convert(item)))
  }
  return results
}
