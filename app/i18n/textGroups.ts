import type { Locale } from 'date-fns'

type Group = Record<string, string | undefined>

/** The texts of a language, by the beginning of their keys. A group's module is evaluated on first use. */
export type TextGroups = Record<string, Group | undefined>

/** What is loaded for a language: its texts, and the names of months and weekdays. */
export type Language = { texts: TextGroups; dateNames: Locale }

/** Some groups are split: the texts under "screens.listing" are in "screens_listing" instead of "screens". */
export function findText(groups: TextGroups | undefined, key: string) {
  const [name, part] = key.split('.', 2)
  return groups?.[`${name}_${part}`]?.[key] ?? groups?.[name]?.[key]
}
