import {
  CLASSIC_12H_FORMATTING,
  LDML_12H_FORMATTING,
  LDML_12H_FORMATTING_SHORT,
  LDML_24H_FORMATTING,
  LDML_24H_FORMATTING_SHORT,
} from './datePatterns'
import {
  type DateInput,
  formatTimeUseCountry,
  getLocaleFromString,
  toDate,
  formatDateAs,
} from './dates'
import { getCountryCode } from './localCountry'
import { is24HoursCountryFormatting, isMonthStartsLocale } from './locale'
import { getDeviceLocale, localized } from './localized'

type MaybeDate = DateInput | null | undefined
type MaybeLocale = string | null | undefined

const startsWithMonth = (locale: MaybeLocale) => isMonthStartsLocale(getCountryCode(locale))

/** "January 5, 2024" or "5 January, 2024". */
export function localizeCommonDateString(date: MaybeDate, locale?: MaybeLocale, short = false) {
  const month = short ? 'MMM' : 'MMMM'
  return formatDateAs(date, startsWithMonth(locale) ? `${month} D, YYYY` : `D ${month}, YYYY`)
}

/** "Fri, Jan 5, 2024" or "Fri, 5 Jan, 2024". */
export const localizeDateTimePanel = (date: MaybeDate, locale?: MaybeLocale) =>
  formatDateAs(date, startsWithMonth(locale) ? 'ddd, MMM D, YYYY' : 'ddd, D MMM, YYYY')

/** "Jan 5" or "5 Jan". Takes a country code, not a locale. */
export const localizeBookingDate = (date: MaybeDate, country: string) =>
  formatDateAs(date, isMonthStartsLocale(country) ? 'MMM D' : 'D MMM')

/** A listing's opening hours, as in "9:00 am - 5:00 pm", "Closed" or "All day". */
export function localizeOpHourItem(
  value: string | string[] | null | undefined,
  locale?: MaybeLocale,
) {
  const text = Array.isArray(value) ? value[0] : value
  if (!text) return ''
  if (text === 'Closed') return localized('common.placeholders.operating_hours.closed')
  if (text.includes('All day')) return localized('common.placeholders.operating_hours.all_day')
  // Hours that are all in the afternoon stay as the server sends them.
  if (!text.includes('am')) return text
  return text
    .split(' - ')
    .map((label) => formatTimeUseCountry(locale, label))
    .join(' - ')
}

type OpHours = { key: string; value?: string | string[] | null }

export const localizeOpHours = <Row extends OpHours>(rows: Row[], locale?: MaybeLocale) =>
  rows.map((row) => ({ ...row, value: localizeOpHourItem(row.value, locale) }))

/** Both times in the given time zone. */
export const localizeTimesRange = (
  start: MaybeDate,
  end: MaybeDate,
  timezone: string,
  locale?: MaybeLocale,
) =>
  [start, end]
    .map((time) => formatDateAs(time, CLASSIC_12H_FORMATTING, { timezone }))
    .map((label) => formatTimeUseCountry(locale, label))
    .join(' - ')

type TimeText = {
  value: MaybeDate
  currentLocale?: MaybeLocale
  /** Defaults to the device's time zone. */
  timezone?: string | null
  /** Leaves out the minutes of a whole hour. */
  shortenedTime?: boolean
}

export function formatTimeByLocale({ value, currentLocale, timezone, shortenedTime }: TimeText) {
  const shortened = shortenedTime && formatDateAs(value, 'mm', { timezone }) === '00'
  const [short, full] = is24HoursCountryFormatting(currentLocale)
    ? [LDML_24H_FORMATTING_SHORT, LDML_24H_FORMATTING]
    : [LDML_12H_FORMATTING_SHORT, LDML_12H_FORMATTING]
  return formatDateAs(value, shortened ? short : full, { timezone })
}

/** The time of day in the app's language and the device's time zone. */
export const formatTimeOfDay = (value: MaybeDate) =>
  formatTimeByLocale({ value, currentLocale: getDeviceLocale() })

type TimestampText = {
  timestamp: number | string | Date | null | undefined
  currentLocale?: MaybeLocale
  shortenedMonth?: boolean
  hideYear?: boolean
  timezone?: string | null
}

/** A date in the language of the locale, even if the app's language is another one. */
export function localizeTimestampDateString({
  timestamp,
  currentLocale,
  shortenedMonth = false,
  hideYear = false,
  timezone,
}: TimestampText) {
  if (!timestamp) return ''
  const month = shortenedMonth ? 'MMM' : 'MMMM'
  const day = startsWithMonth(currentLocale) ? `${month} d` : `d ${month}`
  const language = getLocaleFromString(currentLocale)
  return formatDateAs(timestamp, hideYear ? day : `${day}, yyyy`, { language, timezone })
}

/** The calendar day in the device's time zone. Months count from 1. */
export function getYearMonthDayFromDateString(text: DateInput) {
  const date = toDate(text)
  return { y: date.getFullYear(), m: date.getMonth() + 1, d: date.getDate() }
}
