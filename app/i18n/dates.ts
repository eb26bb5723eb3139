import type { Day, Locale, Month } from 'date-fns'
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays'
import { format } from 'date-fns/format'
import { formatDistanceToNow } from 'date-fns/formatDistanceToNow'
import { isValid } from 'date-fns/isValid'
import { enGB } from 'date-fns/locale/en-GB'
import { parse } from 'date-fns/parse'
import { parseISO } from 'date-fns/parseISO'
import { CLASSIC_12H_FORMATTING } from './datePatterns'
import { is24HoursCountryFormatting } from './locale'
import { getDateNames, getDeviceLocale } from './localized'
import { clockFromMinutes, minutesFromLabel } from './timeSlots'

// Re-exported: in the app, hardly any other module imports date-fns itself.
export { addDays } from 'date-fns/addDays'
export { startOfDay } from 'date-fns/startOfDay'
export { differenceInCalendarDays, isValid }

/** Month and weekday names of a language. */
type DateLanguage = Locale

/** A point in time. A string is in ISO 8601; the month of an object counts from 0. */
export type DateInput = Date | number | string | { year: number; month: number; day: number }

const languages = new Map<Locale, DateLanguage>()

/** Uses "am" and "pm" in every language, like the labels of the time slots. */
function withEnglishDayPeriods(names: Locale) {
  const language = languages.get(names) ?? {
    ...names,
    localize: { ...names.localize, dayPeriod: enGB.localize.dayPeriod },
    match: { ...names.match, dayPeriod: enGB.match.dayPeriod },
  }
  languages.set(names, language)
  return language
}

/** The names of exactly this locale, else the American ones. */
export const getLocaleFromString = (locale?: string | null) =>
  withEnglishDayPeriods(getDateNames(locale ?? ''))

type Width = 'wide' | 'abbreviated'

/** The name of a month, 0 for January. */
export const getMonthName = (language: DateLanguage, month: number, width: Width): string =>
  language.localize.month(month as Month, { width }) ?? ''

/** The name of a weekday, 0 for Sunday. */
export const getWeekdayName = (language: DateLanguage, day: number, width: Width): string =>
  language.localize.day(day as Day, { width }) ?? ''

/** The default language of dates. English is British, with the day before the month, except in en-US. */
function getAppLanguage() {
  const locale = getDeviceLocale()
  return /^en-(?!US)/.test(locale) ? enGB : getLocaleFromString(locale)
}

/** The tokens of date-fns that differ from the classic ones. */
const dateFnsTokens: Record<string, string | undefined> = {
  YYYY: 'yyyy',
  YY: 'yy',
  D: 'd',
  DD: 'dd',
  ddd: 'EEE',
  dddd: 'EEEE',
  a: 'aaa',
  A: 'a',
  // The short time of day in the format of the language.
  LT: 'p',
}

const toDateFnsPattern = (pattern: string) =>
  pattern.replace(/'[^']*'|LT|([A-Za-z])\1*/g, (token) => dateFnsTokens[token] ?? token)

/**
 * Converts a value to a `Date`. A string without a time zone is local time. With a pattern, the value is a string in
 * that format. Returns an invalid date if the value can't be parsed: it is neither before nor after any other date.
 */
export function toDate(value: DateInput | null | undefined, pattern?: string): Date {
  if (pattern) {
    const text = String(value).replace(/\b1er\b/, '1')
    return parse(text, toDateFnsPattern(pattern), new Date(), { locale: getAppLanguage() })
  }
  if (value instanceof Date) return value
  if (typeof value === 'string') return parseISO(value)
  if (typeof value === 'object' && value) return new Date(value.year, value.month, value.day)
  return new Date(value ?? NaN)
}

/** Parses a time without its UTC offset (as in "+11:00"), so that the date shows the local time of the place. */
export const toPlaceTime = (text = '') => toDate(text.replace(/[+-]\d\d:\d\d$/, ''))

const MINUTE = 60_000
const zoneFormatters = new Map<string, Intl.DateTimeFormat>()

function getZoneFormatter(timeZone: string) {
  const formatter =
    zoneFormatters.get(timeZone) ??
    new Intl.DateTimeFormat('en-US', {
      timeZone,
      hour12: false,
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      second: 'numeric',
    })
  zoneFormatters.set(timeZone, formatter)
  return formatter
}

/**
 * The UTC offset of a time zone such as "America/Los_Angeles" at a point in time, in minutes. For a time zone that
 * the device doesn't know, returns the device's own offset.
 *
 * Computed from the formatted local time, because the JavaScript engine on phones can't format offsets.
 */
export function getZoneOffset(timeZone: string, date: Date) {
  try {
    const parts = getZoneFormatter(timeZone).format(date).match(/\d+/g) ?? []
    const [month, day, year, hour, minute] = parts.map(Number)
    // Some engines format midnight as 24.
    const wallTime = Date.UTC(year, month - 1, day, hour % 24, minute)
    return Math.round((wallTime - Math.floor(+date / MINUTE) * MINUTE) / MINUTE)
  } catch {
    return -date.getTimezoneOffset()
  }
}

/**
 * A `Date` whose getters return the local time of the given time zone. Only for formatting: the setters still use
 * the device's time zone.
 */
export function inZone(value: DateInput | null | undefined, timeZone: string): Date {
  const date = new Date(toDate(value))
  const offset = getZoneOffset(timeZone, date)
  const shifted = new Date(+date + offset * MINUTE)
  return Object.assign(date, {
    getFullYear: () => shifted.getUTCFullYear(),
    getMonth: () => shifted.getUTCMonth(),
    getDate: () => shifted.getUTCDate(),
    getDay: () => shifted.getUTCDay(),
    getHours: () => shifted.getUTCHours(),
    getMinutes: () => shifted.getUTCMinutes(),
    getTimezoneOffset: () => -offset,
    // date-fns copies a date with this function if it isn't a plain `Date`.
    [Symbol.for('constructDateFrom')]: (other: DateInput) => inZone(other, timeZone),
  })
}

/**
 * The current local time in a time zone, as a `Date` in the device's time zone. Use it for "now" and "today" at a
 * space, since the phone may be in another time zone. Defaults to the device's time zone.
 */
export function nowIn(timeZone = '', now = Date.now()) {
  if (!timeZone) return new Date(now)
  const shown = inZone(now, timeZone)
  const [year, month, day] = [shown.getFullYear(), shown.getMonth(), shown.getDate()]
  return new Date(year, month, day, shown.getHours(), shown.getMinutes(), 0, now % MINUTE)
}

/** The options of `Intl.DateTimeFormat` for the tokens of both sets. */
const intlOptions: Record<string, Intl.DateTimeFormatOptions | undefined> = {
  ddd: { weekday: 'short' },
  EEE: { weekday: 'short' },
  dddd: { weekday: 'long' },
  EEEE: { weekday: 'long' },
  D: { day: 'numeric' },
  DD: { day: 'numeric' },
  d: { day: 'numeric' },
  MMM: { month: 'short' },
  MMMM: { month: 'long' },
  YYYY: { year: 'numeric' },
  yyyy: { year: 'numeric' },
}

const localizedFormatters = new Map<string, Intl.DateTimeFormat | undefined>()

/**
 * A formatter that shows the parts of an American pattern in the format of the language: "MMMM D, YYYY" becomes
 * "5. Januar 2024" in German and "5 January 2024" in British English. Only patterns that combine the name of a month
 * with other parts of a date have one.
 */
function getLocalizedFormatter({ code }: DateLanguage, pattern: string) {
  const key = `${code} ${pattern}`
  if (!localizedFormatters.has(key)) {
    const tokens = pattern.match(/([A-Za-z])\1*/g) ?? []
    const parts = tokens.map((token) => intlOptions[token])
    const isForeignFormat = code === 'en-GB' ? /MMM\W+d/i.test(pattern) : code !== 'en-US'
    const isLocalized =
      isForeignFormat && /MMM/.test(pattern) && parts.length > 1 && parts.every(Boolean)
    const options = Object.assign({ timeZone: 'UTC' }, ...parts)
    localizedFormatters.set(key, isLocalized ? new Intl.DateTimeFormat(code, options) : undefined)
  }
  return localizedFormatters.get(key)
}

/** A "1" before the name of a month, but not before "am" or "pm". */
const FIRST_DAY = /\b1(?=\s[^\d\s]{3})/

type FormatOptions = { language?: DateLanguage; timezone?: string | null }

/**
 * Formats a date with a pattern of either token set; returns an empty string for an invalid date. American English
 * uses the pattern as it is, other languages their own order and punctuation.
 */
export function formatDateAs(
  value: DateInput | null | undefined,
  pattern: string,
  { language = getAppLanguage(), timezone }: FormatOptions = {},
) {
  const date = timezone ? inZone(value, timezone) : toDate(value)
  if (!isValid(date)) return ''
  const localizedFormatter = getLocalizedFormatter(language, pattern)
  const text = localizedFormatter
    ? localizedFormatter.format(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()))
    : format(date, toDateFnsPattern(pattern), { locale: language })
  return language.code === 'fr' ? text.replace(FIRST_DAY, '1er') : text
}

/** How long ago something was: "5 minutes ago". */
export const formatTimeAgo = (value: DateInput) =>
  formatDistanceToNow(toDate(value), { addSuffix: true, locale: getAppLanguage() })

/** Formats a point in time, or a label such as "6:00 pm", on the 12-hour or 24-hour clock of a locale or country. */
export function formatTimeUseCountry(
  code: string | null | undefined,
  time: Date | number | string | null | undefined,
) {
  const label = typeof time === 'string' ? time : formatDateAs(time, CLASSIC_12H_FORMATTING)
  const minutes = minutesFromLabel(label)
  return is24HoursCountryFormatting(code) && !Number.isNaN(minutes)
    ? clockFromMinutes(minutes)
    : label
}
