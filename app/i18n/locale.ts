import type { Language } from './textGroups'

/** What differs between locales, apart from their texts. */
type LocaleFacts = {
  /** The country in the URLs of the company's web pages: "uk" for "en-GB". */
  page: string
  /** The default city of users, if nothing else tells where they are. */
  city: string
  has24Hours: boolean
  /** Whether the month is written before the day. */
  startsWithMonth: boolean
  /** Whether weeks begin on Sunday. */
  startsOnSunday: boolean
  decimalSeparator: '.' | ','
  /** Whether areas are shown in square metres, whatever the country of the space uses. */
  isMetric: boolean
  /** Loads the texts; undefined if the locale uses the American ones. */
  load: (() => Promise<Language>) | undefined
  /** Some texts may still be missing. English is the fallback. */
  isUnfinished?: boolean
}

/** The supported locales. Everything else that differs between them is in their texts. */
export const localeFacts = {
  'en-US': {
    page: 'us',
    city: 'Los Angeles',
    has24Hours: false,
    startsWithMonth: true,
    startsOnSunday: true,
    decimalSeparator: '.',
    isMetric: false,
    load: undefined,
  },
  'en-GB': {
    page: 'uk',
    city: 'London',
    has24Hours: true,
    startsWithMonth: false,
    startsOnSunday: false,
    decimalSeparator: '.',
    isMetric: false,
    load: () => import('./texts/en-GB'),
  },
  'fr-FR': {
    page: 'fr',
    city: 'Paris',
    has24Hours: true,
    startsWithMonth: false,
    startsOnSunday: false,
    decimalSeparator: ',',
    isMetric: false,
    load: () => import('./texts/fr-FR'),
  },
  'de-DE': {
    page: 'de',
    city: 'Berlin',
    has24Hours: true,
    startsWithMonth: false,
    startsOnSunday: false,
    decimalSeparator: ',',
    isMetric: true,
    load: () => import('./texts/de-DE'),
  },
  'es-ES': {
    page: 'es',
    city: 'Barcelona',
    has24Hours: true,
    startsWithMonth: false,
    startsOnSunday: false,
    decimalSeparator: ',',
    isMetric: true,
    load: () => import('./texts/es-ES'),
  },
  'en-CA': {
    page: 'ca',
    city: 'Toronto',
    has24Hours: false,
    startsWithMonth: false,
    startsOnSunday: true,
    decimalSeparator: '.',
    isMetric: false,
    load: undefined,
  },
  'en-AU': {
    page: 'au',
    city: 'Sydney',
    has24Hours: false,
    startsWithMonth: false,
    startsOnSunday: false,
    decimalSeparator: '.',
    isMetric: false,
    load: undefined,
  },
} satisfies Record<string, LocaleFacts>

/** A locale such as "en-US". */
export type LocaleCode = keyof typeof localeFacts
type CountryCode = LocaleCode extends `${string}-${infer Country}` ? Country : never
export type ShortLanguage = LocaleCode extends `${infer Language}-${string}` ? Language : never
type Code = LocaleCode | CountryCode

export const findLocaleFacts = (code?: string | null) =>
  (localeFacts as Record<string, LocaleFacts | undefined>)[code ?? '']

export const localeCodes = Object.keys(localeFacts) as LocaleCode[]

const countryOf = (code: LocaleCode) => code.slice(3) as CountryCode

/** The locales for which a fact is true. */
const localesWith = (fact: 'has24Hours' | 'startsWithMonth' | 'startsOnSunday') =>
  localeCodes.filter((code) => localeFacts[code][fact])

export const byLocale = <Value>(getValue: (code: LocaleCode) => Value) =>
  Object.fromEntries(localeCodes.map((code) => [code, getValue(code)])) as Record<LocaleCode, Value>

/** The supported locales, and bare country codes that are used as country values. */
export const Locales = Object.fromEntries(
  [...localeCodes, ...localeCodes.map(countryOf)].map((code) => [code, code]),
) as { [Key in Code]: Key }

export const isLocale = (code: string): code is Code => Object.hasOwn(Locales, code)

export const DefaultLocale = 'en-US'

export const LocaleToShortMap = byLocale((code) => code.slice(0, 2) as ShortLanguage)

/** Codes whose times are shown on the 24-hour clock. */
const Locales24Timezone: string[] = localesWith('has24Hours').flatMap((code) => [
  countryOf(code),
  code,
])

/** Countries that write the month before the day. */
const LocalesStartsFromMonth: string[] = localesWith('startsWithMonth').map(countryOf)

/** Codes whose month calendars start on Sunday. With only the country code "CA", they start on Monday. */
export const LocalesStartsFromSunday: string[] = ['US', ...localesWith('startsOnSunday')]

/** Countries whose rows of weekday letters start on Sunday. */
export const CountriesStartsFromSunday: string[] = localesWith('startsOnSunday').map(countryOf)

/** The country in the URLs of the company's web pages: "uk" for "en-GB". */
export const CountriesCode = byLocale((code) => localeFacts[code].page)

/** The full locale of a country code: "en-GB" for "GB". */
export const toWholeLocale = (code: Code) =>
  localeCodes.find((whole) => whole.endsWith(code)) ?? DefaultLocale

export const is24HoursCountryFormatting = (code?: string | null) =>
  Locales24Timezone.includes(code ?? '')

/** Takes a country code. Returns false for a full locale, even for "en-US". */
export const isMonthStartsLocale = (country?: string | null) =>
  LocalesStartsFromMonth.includes(country ?? '')

const replaceUnderscore = (code?: string | null) => (code || DefaultLocale).replace('_', '-')

/** Returns a supported code. Any other one becomes "en-US", even if its language is supported, as in "fr-CA". */
export function normalizeLocale(code?: string | null): Code {
  const candidate = replaceUnderscore(code)
  return isLocale(candidate) ? candidate : DefaultLocale
}

export const convertLocaleCodeToShort = (code?: string | null) =>
  (LocaleToShortMap as Record<string, ShortLanguage | undefined>)[code ?? ''] ?? 'en'

/** The first path segment of the company's web pages, such as "uk/"; empty for the American ones. */
export function getCountryFromLocale(code?: string | null) {
  if (!code || code === DefaultLocale) return ''
  const segment = findLocaleFacts(code)?.page
  return segment ? `${segment}/` : ''
}
