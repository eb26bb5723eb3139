import type { Locale } from 'date-fns'

type Group = Record<string, string | undefined>

/** A language's texts by the beginning of their keys. A group is read when one of its texts is first shown. */
export type TextGroups = Record<string, Group | undefined>

/** What is loaded of a language: its texts, and how its months and weekdays are called. */
export type Language = { texts: TextGroups; dateNames: Locale }

/** The texts of "screens.listing" have a group of their own, "screens_listing", beside that of "screens". */
export function findText(groups: TextGroups | undefined, key: string) {
  const [name, part] = key.split('.', 2)
  return groups?.[`${name}_${part}`]?.[key] ?? groups?.[name]?.[key]
}
