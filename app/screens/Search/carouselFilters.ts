import type { FilterOption } from 'app/records/search/searchSlice'

type FilterDictionary = Record<string, FilterOption>

/** The options by their name, each marked with its section. */
export const reduceFilterList = (
  options: FilterOption[] | undefined,
  section: string,
): FilterDictionary =>
  Object.fromEntries((options ?? []).map((option) => [option.name, { ...option, section }]))

export const decorateCarouselFilter = (
  option: FilterOption,
  dictionary: FilterDictionary,
): FilterOption => ({
  ...option,
  ...dictionary[option.name],
  section: dictionary[option.name]?.section ?? 'features',
})

type Value = string | number | boolean | undefined

/** Missing values come last. */
function ascending(a: Value, b: Value) {
  if (a === b) return 0
  if (a === undefined) return 1
  if (b === undefined) return -1
  return a < b ? -1 : 1
}

/** Chosen options first, then the better ranks, then those with more listings. */
export const sortCarouselFilters = (options: FilterOption[]) =>
  [...options].sort(
    (a, b) =>
      ascending(a.highlighted, b.highlighted) ||
      ascending(a.rank, b.rank) ||
      ascending(b.estimated_total, a.estimated_total) ||
      ascending(a.display_name, b.display_name),
  )
