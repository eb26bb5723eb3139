/** A text as people compare it: without accents, capitals, blanks and punctuation. A mere "🎉" stays. */
export function comparable(text: string) {
  const letters = text.normalize('NFD').replace(/[^\p{L}\p{N}]/gu, '')
  return (letters || text.trim()).toLowerCase()
}

/**
 * The items whose name contains the typed text, those that begin with it first. Then come those that contain it only as
 * people compare texts.
 */
export function findByName<Item>(items: Item[], typed: string, nameOf: (item: Item) => string) {
  const text = typed.trim().toLowerCase()
  const word = comparable(typed)
  const matches: ((name: string) => boolean)[] = [
    (name) => name.toLowerCase().startsWith(text),
    (name) => name.toLowerCase().includes(text),
    (name) => comparable(name).startsWith(word),
    (name) => comparable(name).includes(word),
  ]
  const rankOf = (item: Item) => matches.findIndex((isMatch) => isMatch(nameOf(item)))
  const ranks = items.map(rankOf)
  return matches.flatMap((_, rank) => items.filter((_item, index) => ranks[index] === rank))
}

/** The item whose whole name was typed, as people compare texts. One that is also spelled like it wins. */
export function findSameName<Item>(items: Item[], typed: string, nameOf: (item: Item) => string) {
  const text = typed.trim().toLowerCase()
  const word = comparable(typed)
  return (
    items.find((item) => nameOf(item).toLowerCase() === text) ??
    items.find((item) => comparable(nameOf(item)) === word)
  )
}
