import { type CalendarTypeEnum } from 'app/basics/enumerations'
import { CLASSIC_DEFAULT_FORMATTING } from './datePatterns'
import { getLocaleFromString, getMonthName, getWeekdayName, toDate, formatDateAs } from './dates'
import { getCountryCode } from './localCountry'
import { CountriesStartsFromSunday, LocaleToShortMap } from './locale'
import { getDeviceLocale, localized, localizedWithArgs } from './localized'

type MaybeLocale = string | null | undefined

/** The text lookups of this module. */
const LocalizationModule = { localized, localizedWithArgs }

export const getDateLocale = (locale?: MaybeLocale) =>
  getLocaleFromString(locale || getDeviceLocale())

const startsOnSunday = (locale: MaybeLocale) =>
  CountriesStartsFromSunday.includes(getCountryCode(locale))

const withoutDot = (name: string) => name.replace('.', '')

type DateText = {
  date: string
  preferredLocale?: MaybeLocale
  shortened?: boolean
  includeYear?: boolean
}

/** "January 5, 2024" or "5 January 2024". @internal */
export function localizeCommonDateStringV2({
  date,
  preferredLocale,
  shortened = false,
  includeYear = true,
}: DateText) {
  const month = shortened ? 'MMM' : 'MMMM'
  const pattern =
    getCountryCode(preferredLocale) === 'US'
      ? `${month} d${includeYear ? "',' yyyy" : ''}`
      : `d ${month}${includeYear ? ' yyyy' : ''}`
  return formatDateAs(date, pattern, { language: getDateLocale(preferredLocale) })
}

const isSameMonth = (a: Date, b: Date) =>
  a.getMonth() === b.getMonth() && a.getFullYear() === b.getFullYear()

/** The day of the month in the notation of the language: "1", "1." or "1er". */
function formatDay(date: Date, language: string) {
  const day = date.getDate()
  if (language === 'de') return `${day}.`
  return language === 'fr' && day === 1 ? '1er' : `${day}`
}

/** The chosen days by month, as in "Mar 5, 7, Apr 2". Years show where they are needed. */
export function formatMultidateSearchSelection(
  dates: string[],
  locale?: MaybeLocale,
  hideYear = false,
  today = new Date(),
) {
  if (dates.length === 1) {
    return localizeCommonDateStringV2({
      date: dates[0],
      preferredLocale: locale,
      includeYear: !hideYear,
    })
  }
  const sorted = dates.map((date) => toDate(date)).sort((a, b) => +a - +b)
  const showYears = sorted.some(
    (date, index) =>
      date.getFullYear() > today.getFullYear() ||
      (index > 0 &&
        date.getMonth() === sorted[index - 1].getMonth() &&
        !isSameMonth(date, sorted[index - 1])),
  )
  const { code } = getDateLocale(locale)
  const months: Date[][] = []
  for (const date of sorted) {
    const last = months.at(-1)
    if (last && isSameMonth(last[0], date)) last.push(date)
    else months.push([date])
  }
  return months
    .map(([first, ...others], index) => {
      const month = formatDateAs(first, 'MMM', { language: getDateLocale(locale) })
      const days = [first, ...others].map((date) => formatDay(date, code)).join(', ')
      const text = locale === 'en-US' ? `${month} ${days}` : `${days} ${month}`
      const year = first.getFullYear()
      const endsYear = months[index + 1]?.[0].getFullYear() !== year
      const comma = code.startsWith('en') ? ',' : ''
      return showYears && endsYear ? `${text}${comma} ${year}` : text
    })
    .join(', ')
}

/** The names of weekdays, 0 for Sunday, in the order of the locale's week. */
function getLocalizedDowsFromArray(
  locale: MaybeLocale,
  dows: number[],
  width: 'wide' | 'abbreviated' = 'abbreviated',
) {
  const positionInWeek = (day: number) => (day === 0 && !startsOnSunday(locale) ? 7 : day)
  return [...dows]
    .sort((a, b) => positionInWeek(a) - positionInWeek(b))
    .map((day) => getWeekdayName(getDateLocale(locale), day, width))
}

/** Weekdays and months, as in "Mon, Wed in March". */
export function formatFlexibleSearchSelection(
  dows: number[],
  months: string[],
  locale?: MaybeLocale,
) {
  const onlyDay = dows.length === 1 && !months.length
  const days = onlyDay
    ? getLocalizedDowsFromArray(locale, dows, 'wide')
    : getLocalizedDowsFromArray(locale, dows).map(withoutDot)
  const names = months.map((month) => {
    const index = Number(month.split('-')[1]) - 1
    return months.length === 1
      ? getMonthName(getDateLocale(locale), index, 'wide')
      : withoutDot(getMonthName(getDateLocale(locale), index, 'abbreviated'))
  })
  if (!days.length || !names.length) return [...days, ...names].join(', ')
  return LocalizationModule.localizedWithArgs(
    'screens.search_date_time.flexible_selection_display',
    days.join(', '),
    names.join(', '),
  )
}

const languages: string[] = Object.values(LocaleToShortMap)

/** The seven weekday buttons of a flexible search, in the order of the locale's week. */
export function getDowsLocalized(locale?: MaybeLocale) {
  const [language] = (locale ?? 'en').split('-')
  const letters = language !== 'en' && languages.includes(language) ? 2 : 1
  const days = startsOnSunday(locale) ? [0, 1, 2, 3, 4, 5, 6] : [1, 2, 3, 4, 5, 6, 0]
  return days.map((value) => ({
    display: getWeekdayName(getDateLocale(locale), value, 'abbreviated').slice(0, letters),
    value,
  }))
}

export function getMonthsHeaderLocalized(locale?: MaybeLocale, dows?: number[] | null) {
  if (!dows?.length) {
    return LocalizationModule.localized(
      'screens.search_date_time.flexible_panel.months_header.none_selected',
    )
  }
  if (dows.length > 3) {
    return LocalizationModule.localized(
      'screens.search_date_time.flexible_panel.months_header.many_selected',
    )
  }
  return LocalizationModule.localizedWithArgs(
    'screens.search_date_time.flexible_panel.months_header.some_selected',
    getLocalizedDowsFromArray(locale, dows).join(', '),
  )
}

export const getNextSixMonthsLocalized = (locale?: MaybeLocale, today = new Date()) =>
  [0, 1, 2, 3, 4, 5].map((ahead) => {
    const month = new Date(today.getFullYear(), today.getMonth() + ahead, 1)
    return {
      monthDisplay: getMonthName(getDateLocale(locale), month.getMonth(), 'wide'),
      value: formatDateAs(month, 'YYYY-MM'),
      yearDisplay: formatDateAs(month, 'YYYY'),
    }
  })

export const getIsForTodayOnly = (dates: string[], today: Date) =>
  dates.length === 1 && dates[0] === formatDateAs(today, CLASSIC_DEFAULT_FORMATTING)

type TimeChoice<Calendar> = {
  startTime: string
  startIndex: number | null
  endTime: string
  endIndex: number | null
  calendarType: CalendarTypeEnum
  calendar: Calendar
}

/** Clears the times unless the guest has confirmed them. */
export function getPostFilterRequestPayloadBase<
  Calendar extends { timeSelected?: boolean } | null | undefined,
>(choice: TimeChoice<Calendar>): TimeChoice<Calendar> {
  const { startTime, startIndex, endTime, endIndex, calendarType, calendar } = choice
  return {
    ...(calendar?.timeSelected
      ? { startTime, startIndex, endTime, endIndex }
      : { startTime: '', startIndex: null, endTime: '', endIndex: null }),
    calendarType,
    calendar,
  }
}
