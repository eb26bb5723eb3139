import { getPreferredLocales } from 'app/platform/device/device'
import { loadLanguage } from './loadLanguage'
import { DefaultLocale, localeFacts, normalizeLocale, toWholeLocale } from './locale'
import { findText, type Language } from './textGroups'
import type { TextKeyPrefix, TextKey, TextUnder } from './textKeys'
import * as english from './texts/en-US'

const RETRY_TIME = 5000

/** The app's locale; undefined until it is first read. */
let currentLocale: ReturnType<typeof normalizeLocale> | undefined

/** By locale; undefined while a language is loading. */
const languages: Record<string, Language | undefined> = {}
/** Stays until a new language has loaded. */
let shownLanguage: Language | undefined

let languageChanges = 0
const listeners = new Set<() => void>()

/** Counts how often the app's language has changed. Caches of localized texts use it as their version. */
export const getLanguageChanges = () => languageChanges

export function onLanguageChange(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

function notifyLanguageChange() {
  shownLanguage = languages[getDeviceLocale()]
  languageChanges += 1
  for (const listener of [...listeners]) listener()
}

async function awaitLanguage(locale: string, loading: Promise<Language>) {
  try {
    languages[locale] = await loading
  } catch {
    // Without a connection the app keeps its current language, and retries.
    languages[locale] = shownLanguage ?? english
    setTimeout(() => {
      delete languages[locale]
      getLanguage(locale)
    }, RETRY_TIME)
  }
  if (locale === currentLocale && languages[locale] !== shownLanguage) notifyLanguageChange()
}

function getLanguage(locale: string) {
  if (!(locale in languages)) {
    const language = loadLanguage(locale) ?? english
    const isPending = language instanceof Promise
    languages[locale] = isPending ? undefined : language
    if (isPending) void awaitLanguage(locale, language)
  }
  return languages[locale]
}

/** False until the first language has loaded. */
export const hasTexts = () => Boolean(getLanguage(getDeviceLocale()) ?? shownLanguage)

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
  const locale = code ? normalizeLocale(code) : getDeviceLocale()
  if (locale === getDeviceLocale()) return
  shownLanguage = getLanguage(getDeviceLocale())
  currentLocale = locale
  if (getLanguage(locale)) notifyLanguageChange()
}

/** The text of a dotted key, with English as the fallback. Returns an empty string for an unknown key. */
export function localized(key: TextKey, locale?: string): string {
  // Initialises the app's locale, even if this lookup has a `locale` of its own.
  const current = getDeviceLocale()
  const language = locale ? getLanguage(locale) : (getLanguage(current) ?? shownLanguage)
  return findText(language?.texts, key) || findText(english.texts, key) || ''
}

/** A lookup with a key prefix: `textsUnder('a.b')('c')` is `localized('a.b.c')`. */
export const textsUnder =
  <Prefix extends string>(prefix: Prefix) =>
  (rest: TextUnder<Prefix>) =>
    localized(`${prefix}.${rest}` as TextKey)

/** The names of months and weekdays: English ones while the language is loading, or if it has none of its own. */
export const getDateNames = (locale: string) => getLanguage(locale)?.dateNames ?? english.dateNames

export const getDecimalSeparator = () =>
  localeFacts[toWholeLocale(getDeviceLocale())].decimalSeparator

/** A number with all its decimals and the language's decimal separator, but without thousands separators. */
export const formatPlainNumber = (value: number | string) =>
  String(value).replace('.', getDecimalSeparator())

/** An amount of money as the value of an input: "150" or "150.90"; an empty string if there is none. */
export const formatAmountForInput = (value?: number | null) =>
  formatPlainNumber((Number.isInteger(value) ? value : value?.toFixed(2)) ?? '')

type Value = string | number | null | undefined

/** A number for display, as in "2,750". Below 1000 it skips `toLocaleString`, which is slow on phones. */
export function formatValue(value: Value) {
  if (typeof value !== 'number') return String(value ?? '')
  return Math.abs(value) < 1000 ? formatPlainNumber(value) : value.toLocaleString(getDeviceLocale())
}

/** French elision: "de" and "que" lose their vowel before another one, as in "l’offre d’Ana". */
const elide = (text: string, placeholder: string, value: string) =>
  getDeviceLocale().startsWith('fr') && /^[aeiouyàâéèêëîïôùû]/i.test(value)
    ? text
        .replaceAll(`de ${placeholder}`, `d’${placeholder}`)
        .replaceAll(`que ${placeholder}`, `qu’${placeholder}`)
    : text

/** The text of a key with "{0}", "{1}" … replaced by the values. */
export const localizedWithArgs = (key: TextKey, ...values: Value[]) =>
  values.reduce<string>((text, value, index) => {
    const [placeholder, formatted] = [`{${index}}`, formatValue(value)]
    return elide(text, placeholder, formatted).replaceAll(placeholder, () => formatted)
  }, localized(key))

/** The text for a value of the server; an empty string for an unknown one. */
export const localizedValue = (prefix: TextKeyPrefix, value?: string | null, ...values: Value[]) =>
  localizedWithArgs(`${prefix}.${value}` as TextKey, ...values)
