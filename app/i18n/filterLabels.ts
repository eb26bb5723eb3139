import { capitalizeFirstLetterText } from './labels'
import { localized, localizedWithArgs } from './localized'
import type { TextKey } from './textKeys'

type ServerFilterOption = { canonical_id: string; display_name: string }

const listNames = [
  'space_types',
  'production_features',
  'indoor_features',
  'outdoor_features',
  'amenities',
  'styles',
  'ranked_space_types',
] as const

type ListName = (typeof listNames)[number]

const localizeOption = <Option extends ServerFilterOption>(option: Option) => {
  // English has no such keys: the server's names are shown.
  const key = `search.keywords.${option.canonical_id.replace('-', '_')}` as TextKey
  return {
    ...option,
    display_name: capitalizeFirstLetterText(localized(key) || option.display_name),
    name: option.canonical_id,
  }
}

type LocalizedFilterOption = ReturnType<typeof localizeOption>
export type LocalizedFilters = Record<ListName, LocalizedFilterOption[]>

/** The search's seven lists of filters in the user's language; missing ones are empty. */
export const localizeAllFilters = (
  filters: Partial<Record<ListName, ServerFilterOption[] | null>>,
) =>
  Object.fromEntries(
    listNames.map((name) => [name, (filters[name] ?? []).map(localizeOption)]),
  ) as LocalizedFilters

const resultsKeys: (TextKey | undefined)[] = [
  'filter.button.no_spaces',
  'filter.button.view_space',
  'filter.button.view_spaces',
]

/** The text of the button that leads to the results. */
export function localizeNumberOfSpaces(count?: number | null) {
  const spaces = count ?? 2
  const key = resultsKeys[Math.min(spaces, 2)]
  return key ? localizedWithArgs(key, spaces) : ''
}
