/**
 * Sorts in place, in the order of the given language, or else of the device's. On phones each call of `localeCompare`
 * creates a collator of its own, which blocks the UI for a list as long as that of the countries.
 */
export function sortByText<T>(items: T[], getText: (item: T) => string, language?: string) {
  const collator = new Intl.Collator(language)
  return items.sort((a, b) => collator.compare(getText(a), getText(b)))
}
