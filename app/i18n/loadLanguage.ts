import { findLocaleFacts } from './locale'
import type { Language } from './textGroups'

/** The texts of a locale; undefined if it uses the American ones. A browser fetches them on first use. */
export const loadLanguage = (locale: string): Language | Promise<Language> | undefined =>
  findLocaleFacts(locale)?.load?.()
