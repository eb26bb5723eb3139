import type { TextGroups } from './textGroups'

/** Each is a file of its own, which is fetched when it is first asked for. */
const tables: Record<string, (() => Promise<{ texts: TextGroups }>) | undefined> = {
  'fr-FR': () => import('./texts/fr-FR'),
  'de-DE': () => import('./texts/de-DE'),
  'es-ES': () => import('./texts/es-ES'),
  'en-GB': () => import('./texts/en-GB'),
}

export const loadTexts = (locale: string): TextGroups | Promise<TextGroups> | undefined =>
  tables[locale]?.().then(({ texts }) => texts)
