/**
 * Sorts in place, in the order of the language or else of the device. Phones prepare each single
 * `localeCompare` anew, which holds the screen up over a list as long as that of the countries.
 */
export function sortByText<T>(items: T[], getText: (item: T) => string, language?: string) {
  const collator = new Intl.Collator(language)
  return items.sort((a, b) => collator.compare(getText(a), getText(b)))
}
