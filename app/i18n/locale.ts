import type { Language } from './textGroups'

/** All that tells a locale from the others. */
type LocaleFacts = {
  /** The country's part of the addresses of the company's web pages. */
  page: string
  /** Where somebody is taken to be of whom nothing else is known. */
  city: string
  has24Hours: boolean
  /** Whether the month is written before the day. */
  startsWithMonth: boolean
  /** Whether weeks begin on Sunday. */
  startsOnSunday: boolean
  decimalSign: '.' | ','
  /** Whether areas are told in square metres, whatever the country of a space measures in. */
  isMetric: boolean
  /** Without it the texts are the American ones. */
  load: (() => Promise<Language>) | undefined
  /** Texts may still be missing. English ones show instead. */
  isUnfinished?: boolean
}

/** The languages of the app, each as one country speaks it. Everything else that differs stands in its texts. */
export const localeFacts = {
  'en-US': {
    page: 'us',
    city: 'Los Angeles',
    has24Hours: false,
    startsWithMonth: true,
    startsOnSunday: true,
    decimalSign: '.',
    isMetric: false,
    load: undefined,
  },
  'en-GB': {
    page: 'uk',
    city: 'London',
    has24Hours: true,
    startsWithMonth: false,
    startsOnSunday: false,
    decimalSign: '.',
    isMetric: false,
    load: () => import('./texts/en-GB'),
  },
  'fr-FR': {
    page: 'fr',
    city: 'Paris',
    has24Hours: true,
    startsWithMonth: false,
    startsOnSunday: false,
    decimalSign: ',',
    isMetric: false,
    load: () => import('./texts/fr-FR'),
  },
  'de-DE': {
    page: 'de',
    city: 'Berlin',
    has24Hours: true,
    startsWithMonth: false,
    startsOnSunday: false,
    decimalSign: ',',
    isMetric: true,
    load: () => import('./texts/de-DE'),
  },
  'es-ES': {
    page: 'es',
    city: 'Barcelona',
    has24Hours: true,
    startsWithMonth: false,
    startsOnSunday: false,
    decimalSign: ',',
    isMetric: true,
    load: () => import('./texts/es-ES'),
  },
  'en-CA': {
    page: 'ca',
    city: 'Toronto',
    has24Hours: false,
    startsWithMonth: false,
    startsOnSunday: true,
    decimalSign: '.',
    isMetric: false,
    load: undefined,
  },
  'en-AU': {
    page: 'au',
    city: 'Sydney',
    has24Hours: false,
    startsWithMonth: false,
    startsOnSunday: false,
    decimalSign: '.',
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

/** What is so in some of the locales. */
const where = (fact: 'has24Hours' | 'startsWithMonth' | 'startsOnSunday') =>
  localeCodes.filter((code) => localeFacts[code][fact])

export const byLocale = <Value>(read: (code: LocaleCode) => Value) =>
  Object.fromEntries(localeCodes.map((code) => [code, read(code)])) as Record<LocaleCode, Value>

/** The supported locales, and bare country codes that are used as country values. */
export const Locales = Object.fromEntries(
  [...localeCodes, ...localeCodes.map(countryOf)].map((code) => [code, code]),
) as { [Key in Code]: Key }

export const isLocale = (code: string): code is Code => Object.hasOwn(Locales, code)

export const DefaultLocale = 'en-US'

export const LocaleToShortMap = byLocale((code) => code.slice(0, 2) as ShortLanguage)

/** Codes whose times are shown on the 24-hour clock. */
const Locales24Timezone: string[] = where('has24Hours').flatMap((code) => [countryOf(code), code])

/** Countries that write the month before the day. */
const LocalesStartsFromMonth: string[] = where('startsWithMonth').map(countryOf)

/** Codes whose month calendars start on Sunday. A phone that is only set to Canada starts them on Monday. */
export const LocalesStartsFromSunday: string[] = ['US', ...where('startsOnSunday')]

/** Countries whose rows of weekday letters start on Sunday. */
export const CountriesStartsFromSunday: string[] = where('startsOnSunday').map(countryOf)

/** The country's part of the addresses of the company's web pages. */
export const CountriesCode = byLocale((code) => localeFacts[code].page)

/** The locale of a bare country. */
export const toWholeLocale = (code: Code) =>
  localeCodes.find((whole) => whole.endsWith(code)) ?? DefaultLocale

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
  (LocaleToShortMap as Record<string, ShortLanguage | undefined>)[code ?? ''] ?? 'en'

/** The country's segment before the path of a web page; the American pages have none. */
export function getCountryFromLocale(code?: string | null) {
  if (!code || code === DefaultLocale) return ''
  const segment = findLocaleFacts(code)?.page
  return segment ? `${segment}/` : ''
}
