import { getCountry } from 'app/platform/device/device'

const languageCodes = ['fr-FR', 'en-US', 'en-GB', 'en-AU', 'en-CA', 'de-DE', 'es-ES'] as const
const countryCodes = ['US', 'GB', 'FR', 'DE', 'ES', 'CA', 'AU'] as const

/** A locale such as "en-US". */
export type LocaleCode = (typeof languageCodes)[number]

type Code = LocaleCode | (typeof countryCodes)[number]

/** The supported locales, and bare country codes that are used as country values. */
export const Locales = Object.fromEntries(
  [...languageCodes, ...countryCodes].map((code) => [code, code]),
) as { [Key in Code]: Key }

export const isLocale = (code: string): code is Code => Object.hasOwn(Locales, code)

export const DefaultLocale = 'en-US'

const LocaleToShortMap: Record<LocaleCode, 'en' | 'fr' | 'de' | 'es'> = {
  'en-US': 'en',
  'en-GB': 'en',
  'en-AU': 'en',
  'en-CA': 'en',
  'fr-FR': 'fr',
  'de-DE': 'de',
  'es-ES': 'es',
}

/** Codes whose times are shown on the 24-hour clock. */
const Locales24Timezone: string[] = ['GB', 'en-GB', 'FR', 'fr-FR', 'DE', 'de-DE', 'ES', 'es-ES']

/** Countries that write the month before the day. */
const LocalesStartsFromMonth: string[] = ['US']

/** Codes whose month calendars start on Sunday. */
export const LocalesStartsFromSunday: string[] = ['US', 'en-US', 'en-CA']

/** Countries whose rows of weekday letters start on Sunday. */
export const CountriesStartsFromSunday: string[] = ['US', 'CA']

/** The country's part of the addresses of the company's web pages. */
export const CountriesCode: Record<LocaleCode, string> = {
  'en-AU': 'au',
  'en-CA': 'ca',
  'de-DE': 'de',
  'es-ES': 'es',
  'fr-FR': 'fr',
  'en-GB': 'uk',
  'en-US': 'us',
}

export const getLocalCountry = () => getCountry() ?? ''

export const getLocalCountryOrDefault = (country?: string | null) => country || getLocalCountry()

/** The country of a locale; the device's own when the code names none. */
export const getCountryCode = (locale?: string | null) => locale?.split('-')[1] || getLocalCountry()

export const is24HoursCountryFormatting = (code?: string | null) =>
  Locales24Timezone.includes(code ?? '')

/** Takes a country: a whole locale code counts as one that writes the day first. */
export const isMonthStartsLocale = (country?: string | null) =>
  LocalesStartsFromMonth.includes(country ?? '')

const replaceUnderscore = (code?: string | null) => (code || DefaultLocale).replace('_', '-')

/** A supported code; any other, also one of a supported language, becomes "en-US". */
export function normalizeLocale(code?: string | null): Code {
  const candidate = replaceUnderscore(code)
  return isLocale(candidate) ? candidate : DefaultLocale
}

export const convertLocaleCodeToShort = (code?: string | null) =>
  (LocaleToShortMap as Record<string, 'en' | 'fr' | 'de' | 'es' | undefined>)[code ?? ''] ?? 'en'

/** The country's segment before the path of a web page; the American pages have none. */
export function getCountryFromLocale(code?: string | null) {
  if (!code || code === DefaultLocale) return ''
  const segment = (CountriesCode as Record<string, string | undefined>)[code]
  return segment ? `${segment}/` : ''
}
