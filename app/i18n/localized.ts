import { getPreferredLocales } from 'app/platform/device/device'
import { DefaultLocale, normalizeLocale } from './locale'
import { texts as german } from './texts/de-DE'
import { texts as british } from './texts/en-GB'
import { texts as american } from './texts/en-US'
import { texts as spanish } from './texts/es-ES'
import { texts as french } from './texts/fr-FR'

type Texts = Record<string, string | undefined>

const fallback: Texts = american
const tables: Record<string, Texts | undefined> = {
  'fr-FR': french,
  'de-DE': german,
  'es-ES': spanish,
  'en-GB': british,
}

/** The locale that the app speaks, unset until it is first asked for. */
let currentLocale: ReturnType<typeof normalizeLocale> | undefined

/** The app's locale: the device's own until another one is saved. */
export function getDeviceLocale() {
  if (!currentLocale) {
    const [{ languageCode = DefaultLocale, countryCode = undefined } = {}] = getPreferredLocales()
    const isWhole = languageCode.includes('-')
    currentLocale = normalizeLocale(isWhole ? languageCode : `${languageCode}-${countryCode}`)
  }
  return currentLocale
}

export function setSavedLocale(code?: string | null) {
  if (code) currentLocale = normalizeLocale(code)
}

/** The text of a dotted key, in English where the language lacks it; an empty text for no such key. */
export function localized(key: string, locale?: string): string {
  // The first lookup fixes the app's locale, also one that names its own.
  const current = getDeviceLocale()
  const table = tables[locale ?? current]
  return table?.[key] || fallback[key] || ''
}

/** The text of a key with "{0}", "{1}" … replaced by the values. */
export const localizedWithArgs = (key: string, ...values: (string | number | null | undefined)[]) =>
  values.reduce<string>(
    (text, value, index) => text.replaceAll(`{${index}}`, () => String(value)),
    localized(key),
  )
