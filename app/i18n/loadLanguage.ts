import { findLocaleFacts } from './locale'
import type { Language } from './textGroups'

/** A language of its own beside American English. A browser fetches it when it is first asked for. */
export const loadLanguage = (locale: string): Language | Promise<Language> | undefined =>
  findLocaleFacts(locale)?.load?.()
