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

// The only module that knows the date library; the others take its functions from here.
export { addDays } from 'date-fns/addDays'
export { startOfDay } from 'date-fns/startOfDay'
export { differenceInCalendarDays, isValid }

/** Month and weekday names of a language. */
type DateLanguage = Locale

/** A point in time. A record's month counts from 0; a text is one of ISO 8601. */
export type DateInput = Date | number | string | { year: number; month: number; day: number }

const languages = new Map<Locale, DateLanguage>()

/** Every language writes "am" and "pm", as the labels of the time slots do. */
function withEnglishHalves(names: Locale) {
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
  withEnglishHalves(getDateNames(locale ?? ''))

type Width = 'wide' | 'abbreviated'

/** The name of a month, 0 for January. */
export const getMonthName = (language: DateLanguage, month: number, width: Width): string =>
  language.localize.month(month as Month, { width }) ?? ''

/** The name of a weekday, 0 for Sunday. */
export const getWeekdayName = (language: DateLanguage, day: number, width: Width): string =>
  language.localize.day(day as Day, { width }) ?? ''

/** The app's language, in which dates are written that name none. Only Americans put the month first. */
function getAppLanguage() {
  const locale = getDeviceLocale()
  return /^en-(?!US)/.test(locale) ? enGB : getLocaleFromString(locale)
}

/** Where the library's tokens differ from the classic ones. */
const libraryTokens: Record<string, string | undefined> = {
  YYYY: 'yyyy',
  YY: 'yy',
  D: 'd',
  DD: 'dd',
  ddd: 'EEE',
  dddd: 'EEEE',
  a: 'aaa',
  A: 'a',
  // The short time of day in the language's own form.
  LT: 'p',
}

const toLibraryPattern = (pattern: string) =>
  pattern.replace(/'[^']*'|LT|([A-Za-z])\1*/g, (token) => libraryTokens[token] ?? token)

/**
 * The point in time that a value stands for; a text without a zone is local time. With a pattern
 * the value is a text of that form. What can't be read gives an invalid date, which is neither
 * before nor after anything.
 */
export function toDate(value: DateInput | null | undefined, pattern?: string): Date {
  if (pattern) {
    const text = String(value).replace(/\b1er\b/, '1')
    return parse(text, toLibraryPattern(pattern), new Date(), { locale: getAppLanguage() })
  }
  if (value instanceof Date) return value
  if (typeof value === 'string') return parseISO(value)
  if (typeof value === 'object' && value) return new Date(value.year, value.month, value.day)
  return new Date(value ?? NaN)
}

/** The time on the clocks of the place, where the text says how far they are from UTC. */
export const toPlaceTime = (text = '') => toDate(text.replace(/[+-]\d\d:\d\d$/, ''))

const MINUTE = 60_000
const clocks = new Map<string, Intl.DateTimeFormat>()

function getClock(timeZone: string) {
  const clock =
    clocks.get(timeZone) ??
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
  clocks.set(timeZone, clock)
  return clock
}

/**
 * How many minutes a zone such as "America/Los_Angeles" is ahead of UTC at a point in time. A zone
 * that the device doesn't know counts as its own.
 *
 * Read off the zone's clock, because the phones' engine can't name the offsets themselves.
 */
export function getZoneOffset(timeZone: string, date: Date) {
  try {
    const parts = getClock(timeZone).format(date).match(/\d+/g) ?? []
    const [month, day, year, hour, minute] = parts.map(Number)
    // Some engines write midnight as 24.
    const shown = Date.UTC(year, month - 1, day, hour % 24, minute)
    return Math.round((shown - Math.floor(+date / MINUTE) * MINUTE) / MINUTE)
  } catch {
    return -date.getTimezoneOffset()
  }
}

/**
 * A point in time, reading as the clocks of a zone show it. It is for writing only: changing
 * it would go by the device's zone.
 */
export function inZone(value: DateInput | null | undefined, timeZone: string): Date {
  const date = new Date(toDate(value))
  const offset = getZoneOffset(timeZone, date)
  const clock = new Date(+date + offset * MINUTE)
  return Object.assign(date, {
    getFullYear: () => clock.getUTCFullYear(),
    getMonth: () => clock.getUTCMonth(),
    getDate: () => clock.getUTCDate(),
    getDay: () => clock.getUTCDay(),
    getHours: () => clock.getUTCHours(),
    getMinutes: () => clock.getUTCMinutes(),
    getTimezoneOffset: () => -offset,
    // How the library copies a date that isn't a plain one.
    [Symbol.for('constructDateFrom')]: (other: DateInput) => inZone(other, timeZone),
  })
}

/**
 * The present moment as the clocks of a space show it, as if it were a time of this device. Whatever is
 * "now" or "today" for a space goes by it: the phone may be far away. Without a zone it is the device's.
 */
export function nowIn(timeZone = '', now = Date.now()) {
  if (!timeZone) return new Date(now)
  const shown = inZone(now, timeZone)
  const [year, month, day] = [shown.getFullYear(), shown.getMonth(), shown.getDate()]
  return new Date(year, month, day, shown.getHours(), shown.getMinutes(), 0, now % MINUTE)
}

/** What a token of either set asks the platform for. */
const shownParts: Record<string, Intl.DateTimeFormatOptions | undefined> = {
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

const ownForms = new Map<string, Intl.DateTimeFormat | undefined>()

/**
 * The language's own form for what an American pattern shows: "MMMM D, YYYY" is "5. Januar 2024" in
 * German and "5 January 2024" in Britain. Only named months that stand beside something else have one.
 */
function getOwnForm({ code }: DateLanguage, pattern: string) {
  const key = `${code} ${pattern}`
  if (!ownForms.has(key)) {
    const tokens = pattern.match(/([A-Za-z])\1*/g) ?? []
    const parts = tokens.map((token) => shownParts[token])
    const isAmerican = code === 'en-GB' ? /MMM\W+d/i.test(pattern) : code !== 'en-US'
    const hasOwn = isAmerican && /MMM/.test(pattern) && parts.length > 1 && parts.every(Boolean)
    const options = Object.assign({ timeZone: 'UTC' }, ...parts)
    ownForms.set(key, hasOwn ? new Intl.DateTimeFormat(code, options) : undefined)
  }
  return ownForms.get(key)
}

/** Before the name of a month, not before "am" and "pm". */
const FIRST_DAY = /\b1(?=\s[^\d\s]{3})/

type Writing = { language?: DateLanguage; timezone?: string | null }

/**
 * A date in the form of a pattern of either token set; the empty text when there is none to write.
 * Americans read the pattern as it is, others in their own order and with their own signs.
 */
export function formatDateAs(
  value: DateInput | null | undefined,
  pattern: string,
  { language = getAppLanguage(), timezone }: Writing = {},
) {
  const date = timezone ? inZone(value, timezone) : toDate(value)
  if (!isValid(date)) return ''
  const ownForm = getOwnForm(language, pattern)
  const text = ownForm
    ? ownForm.format(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()))
    : format(date, toLibraryPattern(pattern), { locale: language })
  return language.code === 'fr' ? text.replace(FIRST_DAY, '1er') : text
}

/** How long ago something was: "5 minutes ago". */
export const formatTimeAgo = (value: DateInput) =>
  formatDistanceToNow(toDate(value), { addSuffix: true, locale: getAppLanguage() })

/** A point in time or a label such as "6:00 pm", on the clock that a locale or country uses. */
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
