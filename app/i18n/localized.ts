import { getPreferredLocales } from 'app/platform/device/device'
import { DefaultLocale, normalizeLocale } from './locale'
import { loadTexts } from './loadTexts'
import { findText, type TextGroups } from './textGroups'
import { texts as english } from './texts/en-US'

const RETRY_TIME = 5000

/** The locale that the app speaks, unset until it is first asked for. */
let currentLocale: ReturnType<typeof normalizeLocale> | undefined

/** By locale; empty while a table is on its way. */
const tables: Record<string, TextGroups | undefined> = {}
/** Stays until the table of a new language has come. */
let shownTexts: TextGroups | undefined

let languageChanges = 0
const listeners = new Set<() => void>()

/** How often the app's texts, dates and amounts have changed their language since the start. */
export const getLanguageChanges = () => languageChanges

export function onLanguageChange(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

function tellLanguageChange() {
  shownTexts = tables[getDeviceLocale()]
  languageChanges += 1
  for (const listener of [...listeners]) listener()
}

async function awaitTexts(locale: string, loading: Promise<TextGroups>) {
  try {
    tables[locale] = await loading
  } catch {
    // Without a connection the app goes on in the language that it speaks.
    tables[locale] = shownTexts ?? english
    setTimeout(() => {
      delete tables[locale]
      getTexts(locale)
    }, RETRY_TIME)
  }
  if (locale === currentLocale && tables[locale] !== shownTexts) tellLanguageChange()
}

function getTexts(locale: string) {
  if (!(locale in tables)) {
    const texts = loadTexts(locale) ?? english
    const isLate = texts instanceof Promise
    tables[locale] = isLate ? undefined : texts
    if (isLate) void awaitTexts(locale, texts)
  }
  return tables[locale]
}

/** Whether there is anything to show yet in the language of the device. */
export const hasTexts = () => Boolean(getTexts(getDeviceLocale()) ?? shownTexts)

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
  shownTexts = getTexts(getDeviceLocale())
  currentLocale = locale
  if (getTexts(locale)) tellLanguageChange()
}

/** The text of a dotted key, in English where the language lacks it; an empty text for no such key. */
export function localized(key: string, locale?: string): string {
  // The first lookup fixes the app's locale, also one that names its own.
  const current = getDeviceLocale()
  const texts = locale ? getTexts(locale) : (getTexts(current) ?? shownTexts)
  return findText(texts, key) || findText(english, key) || ''
}

/** What the app's language writes before decimals. */
export const getDecimalSign = () => (/^(de|es|fr)/i.test(getDeviceLocale()) ? ',' : '.')

/** A number as texts hold it: with all its decimals, and without a sign between thousands. */
export const writeNumber = (value: number | string) => String(value).replace('.', getDecimalSign())

/** An amount of money as one types it: "150", or "150.90"; nothing of none. */
export const writeAmount = (value?: number | null) =>
  writeNumber((Number.isInteger(value) ? value : value?.toFixed(2)) ?? '')

type Value = string | number | null | undefined

/** A number to be read, as "2,750". Phones take long over the signs between thousands. */
export function writeValue(value: Value) {
  if (typeof value !== 'number') return String(value ?? '')
  return Math.abs(value) < 1000 ? writeNumber(value) : value.toLocaleString(getDeviceLocale())
}

/** "De" and "que" lose their vowel before another one: "l’offre d’Ana". */
const elide = (text: string, place: string, value: string) =>
  getDeviceLocale().startsWith('fr') && /^[aeiouyàâéèêëîïôùû]/i.test(value)
    ? text.replaceAll(`de ${place}`, `d’${place}`).replaceAll(`que ${place}`, `qu’${place}`)
    : text

/** The text of a key with "{0}", "{1}" … replaced by the values. */
export const localizedWithArgs = (key: string, ...values: Value[]) =>
  values.reduce<string>((text, value, index) => {
    const [place, written] = [`{${index}}`, writeValue(value)]
    return elide(text, place, written).replaceAll(place, () => written)
  }, localized(key))
