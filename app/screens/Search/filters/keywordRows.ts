import { capitalizeWords } from 'app/i18n/labels'
import type { FilterChoice } from 'app/records/search/searchFilter'

export function hasExactMatch(entries: FilterChoice[], text: string) {
  const searchText = text.toLowerCase()
  return entries.some((entry) =>
    [entry.name, entry.display_name].some((value) => value.toLowerCase() === searchText),
  )
}

/** The keywords that contain the typed text. Unless one equals it, the typed text itself comes first. */
export function filterData(candidates: FilterChoice[], text: string, chosen: FilterChoice[]) {
  // Keyboards add a space after each word that they complete.
  const query = text.trim()
  if (!query) return []
  const searchText = query.toLowerCase()
  const taken = new Set(chosen.map(({ name }) => name))
  const matches = candidates.filter(
    ({ name, display_name }) => display_name.toLowerCase().includes(searchText) && !taken.has(name),
  )
  const begins = ({ display_name }: FilterChoice) =>
    display_name.toLowerCase().startsWith(searchText)
  const rows = new Map<string, FilterChoice>()
  for (const match of [...matches.filter(begins), ...matches.filter((one) => !begins(one))]) {
    if (!rows.has(match.name)) rows.set(match.name, match)
  }
  const found = [...rows.values()]
  return hasExactMatch(found, query)
    ? found
    : [{ name: query, display_name: capitalizeWords(query) }, ...found]
}
