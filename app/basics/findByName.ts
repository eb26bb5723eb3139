/** A text as people compare it: without accents, capitals, blanks and punctuation. A mere "🎉" stays. */
export function comparable(text: string) {
  const letters = text.normalize('NFD').replace(/[^\p{L}\p{N}]/gu, '')
  return (letters || text.trim()).toLowerCase()
}

/** The texts of which a comparable text may be the plural: "weddings", "parties", "Hochzeiten". */
const singularsOf = (word: string) =>
  ['s', 'es', 'n', 'en', 'e']
    .filter((ending) => word.endsWith(ending))
    .map((ending) => word.slice(0, -ending.length))
    .concat(word.replace(/ies$/, 'y'))
    .filter(({ length }) => length >= 4)

/**
 * The items whose name contains the typed text, those that begin with it first. Then come those that contain it only as
 * people compare texts. Where there is none, a plural finds the names that begin or end with its singular. In the middle
 * it would be part of other words: "Taufe" would find "Podcastaufnahme".
 */
export function findByName<Item>(items: Item[], typed: string, nameOf: (item: Item) => string) {
  const text = typed.trim().toLowerCase()
  const word = comparable(typed)
  const singulars = singularsOf(word)
  const find = (...matches: ((name: string) => boolean)[]) => {
    const ranks = items.map((item) => matches.findIndex((isMatch) => isMatch(nameOf(item))))
    return matches.flatMap((_, rank) => items.filter((_item, index) => ranks[index] === rank))
  }
  const found = find(
    (name) => name.toLowerCase().startsWith(text),
    (name) => name.toLowerCase().includes(text),
    (name) => comparable(name).startsWith(word),
    (name) => comparable(name).includes(word),
  )
  if (found.length) return found
  return find(
    (name) => singulars.some((singular) => comparable(name).startsWith(singular)),
    (name) => singulars.some((singular) => comparable(name).endsWith(singular)),
  )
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
