/** A text as people compare it: without accents, capitals, blanks and punctuation. */
export const comparable = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[^\p{L}\p{N}]/gu, '')
    .toLowerCase()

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
    (name) => word !== '' && comparable(name).startsWith(word),
    (name) => word !== '' && comparable(name).includes(word),
  ]
  const rankOf = (item: Item) => matches.findIndex((isMatch) => isMatch(nameOf(item)))
  const ranks = items.map(rankOf)
  return matches.flatMap((_, rank) => items.filter((_item, index) => ranks[index] === rank))
}
