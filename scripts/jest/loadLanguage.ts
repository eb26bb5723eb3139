import { findLocaleFacts } from 'app/i18n/locale'
import type { Language } from 'app/i18n/textGroups'

/** Takes the place of the app's own, which lets a test wait for the language. */
export const loadLanguage = (locale: string): Language | undefined =>
  findLocaleFacts(locale)?.load && require(`../../app/i18n/texts/${locale}`)
