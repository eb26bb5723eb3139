import type { TextGroups } from './textGroups'
import { texts as german } from './texts/de-DE'
import { texts as british } from './texts/en-GB'
import { texts as spanish } from './texts/es-ES'
import { texts as french } from './texts/fr-FR'

/** Each is read when it is first asked for. */
const tables: Record<string, (() => TextGroups) | undefined> = {
  'fr-FR': () => french,
  'de-DE': () => german,
  'es-ES': () => spanish,
  'en-GB': () => british,
}

/** The texts of a language other than American English: at once, or in a browser later. */
export const loadTexts = (locale: string): TextGroups | Promise<TextGroups> | undefined =>
  tables[locale]?.()
