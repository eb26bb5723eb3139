import { comparable, findByName } from 'app/basics/findByName'
import { capitalizeWords } from 'app/i18n/labels'
import type { FilterChoice } from 'app/records/search/searchFilter'

export function hasExactMatch(entries: FilterChoice[], text: string) {
  const searchText = comparable(text)
  return entries.some((entry) =>
    [entry.name, entry.display_name].some((value) => comparable(value) === searchText),
  )
}

/** The keywords that contain the typed text. Unless one equals it, the typed text itself comes first. */
export function filterData(candidates: FilterChoice[], text: string, chosen: FilterChoice[]) {
  // Keyboards add a space after each word that they complete.
  const query = text.trim()
  if (!query) return []
  const taken = new Set(chosen.map(({ name }) => name))
  const rows = new Map<string, FilterChoice>()
  for (const match of findByName(candidates, query, ({ display_name }) => display_name)) {
    if (!taken.has(match.name) && !rows.has(match.name)) rows.set(match.name, match)
  }
  const found = [...rows.values()]
  return hasExactMatch(found, query)
    ? found
    : [{ name: query, display_name: capitalizeWords(query) }, ...found]
}
