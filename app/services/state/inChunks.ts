import { delay } from 'typed-redux-saga'

const AT_ONCE = 100

/** Turns a list into another one. A long one is worked through in pieces, so that it holds up no finger. */
export function* inChunks<Item, Result>(items: Item[], convert: (item: Item) => Result) {
  const results: Result[] = []
  for (let from = 0; from < items.length; from += AT_ONCE) {
    if (from) yield* delay(0)
    results.push(...items.slice(from, from + AT_ONCE).map((item) => convert(item)))
  }
  return results
}
