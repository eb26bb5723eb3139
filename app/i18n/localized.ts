import { getPreferredLocales } from 'app/platform/device/device'
import { loadLanguage } from './loadLanguage'
import { DefaultLocale, localeFacts, normalizeLocale, toWholeLocale } from './locale'
import { findText, type Language } from './textGroups'
import type { TextBeginning, TextKey, TextUnder } from './textKeys'
import * as english from './texts/en-US'

const RETRY_TIME = 5000

/** The locale that the app speaks, unset until it is first asked for. */
let currentLocale: ReturnType<typeof normalizeLocale> | undefined

/** By locale; empty while a language is on its way. */
const languages: Record<string, Language | undefined> = {}
/** Stays until a new language has come. */
let shown: Language | undefined

let languageChanges = 0
const listeners = new Set<() => void>()

/** How often the app's texts, dates and amounts have changed their language since the start. */
export const getLanguageChanges = () => languageChanges

export function onLanguageChange(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

function tellLanguageChange() {
  shown = languages[getDeviceLocale()]
  languageChanges += 1
  for (const listener of [...listeners]) listener()
}

async function awaitLanguage(locale: string, loading: Promise<Language>) {
  try {
    languages[locale] = await loading
  } catch {
    // Without a connection the app goes on in the language that it speaks.
    languages[locale] = shown ?? english
    setTimeout(() => {
      delete languages[locale]
      getLanguage(locale)
    }, RETRY_TIME)
  }
  if (locale === currentLocale && languages[locale] !== shown) tellLanguageChange()
}

function getLanguage(locale: string) {
  if (!(locale in languages)) {
    const language = loadLanguage(locale) ?? english
    const isLate = language instanceof Promise
    languages[locale] = isLate ? undefined : language
    if (isLate) void awaitLanguage(locale, language)
  }
  return languages[locale]
}

/** Whether there is anything to show yet in the language of the device. */
export const hasTexts = () => Boolean(getLanguage(getDeviceLocale()) ?? shown)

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
  shown = getLanguage(getDeviceLocale())
  currentLocale = locale
  if (getLanguage(locale)) tellLanguageChange()
}

/** The text of a dotted key, in English where the language lacks it; an empty text for no such key. */
export function localized(key: TextKey, locale?: string): string {
  // The first lookup fixes the app's locale, also one that names its own.
  const current = getDeviceLocale()
  const language = locale ? getLanguage(locale) : (getLanguage(current) ?? shown)
  return findText(language?.texts, key) || findText(english.texts, key) || ''
}

/** Finds the texts whose keys begin alike by the rest of it. */
export const textsUnder =
  <Beginning extends string>(beginning: Beginning) =>
  (rest: TextUnder<Beginning>) =>
    localized(`${beginning}.${rest}` as TextKey)

/** How a language calls months and weekdays: in English where it has none of its own, or while it is on its way. */
export const getDateNames = (locale: string) => getLanguage(locale)?.dateNames ?? english.dateNames

/** What the app's language writes before decimals. */
export const getDecimalSign = () => localeFacts[toWholeLocale(getDeviceLocale())].decimalSign

/** A number as texts hold it: with all its decimals, and without a sign between thousands. */
export const formatPlainNumber = (value: number | string) =>
  String(value).replace('.', getDecimalSign())

/** An amount of money as one types it: "150", or "150.90"; nothing of none. */
export const formatAmountForInput = (value?: number | null) =>
  formatPlainNumber((Number.isInteger(value) ? value : value?.toFixed(2)) ?? '')

type Value = string | number | null | undefined

/** A number to be read, as "2,750". Phones take long over the signs between thousands. */
export function formatValue(value: Value) {
  if (typeof value !== 'number') return String(value ?? '')
  return Math.abs(value) < 1000 ? formatPlainNumber(value) : value.toLocaleString(getDeviceLocale())
}

/** "De" and "que" lose their vowel before another one: "l’offre d’Ana". */
const elide = (text: string, place: string, value: string) =>
  getDeviceLocale().startsWith('fr') && /^[aeiouyàâéèêëîïôùû]/i.test(value)
    ? text.replaceAll(`de ${place}`, `d’${place}`).replaceAll(`que ${place}`, `qu’${place}`)
    : text

/** The text of a key with "{0}", "{1}" … replaced by the values. */
export const localizedWithArgs = (key: TextKey, ...values: Value[]) =>
  values.reduce<string>((text, value, index) => {
    const [place, written] = [`{${index}}`, formatValue(value)]
    return elide(text, place, written).replaceAll(place, () => written)
  }, localized(key))

/** What the app calls a value of the server's: the empty text for one that it doesn't know. */
export const localizedValue = (
  beginning: TextBeginning,
  value?: string | null,
  ...values: Value[]
) => localizedWithArgs(`${beginning}.${value}` as TextKey, ...values)
