import { getLocalCountry } from './localCountry'
import { CountriesStartsFromSunday, LocalesStartsFromSunday } from './locale'
import { getLanguageChanges, localized, textsUnder } from './localized'

/** The names that a month calendar shows. */
type CalendarNames = {
  /** January first. */
  monthNames: string[]
  monthNamesShort: string[]
  /** Sunday first. */
  dayNames: string[]
  dayNamesShort: string[]
  dayLetters: string[]
  today: string
}

const months = [
  'jan',
  'feb',
  'mar',
  'apr',
  'may',
  'jun',
  'jul',
  'aug',
  'sep',
  'oct',
  'nov',
  'dec',
] as const
const days = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'] as const
const letters = ['sun', 'm', 'tue', 'w', 'thu', 'f', 'sat'] as const

let names: CalendarNames | undefined
let namesVersion = 0

/** The names in the app's language. They are cached, since each day of a calendar reads them. */
export function getCalendarNames(): CalendarNames {
  if (names && namesVersion === getLanguageChanges()) return names
  namesVersion = getLanguageChanges()
  names = {
    monthNames: months.map(textsUnder('calendar.settings.month_names')),
    monthNamesShort: months.map(textsUnder('calendar.settings.month_names.short')),
    dayNames: days.map(textsUnder('calendar.settings.day_names')),
    dayNamesShort: days.map(textsUnder('calendar.settings.day_names.short')),
    dayLetters: letters.map(textsUnder('booking.date_and_time.weekdays')),
    today: localized('calendar.settings.day_names.today'),
  }
  return names
}

/** Fills the cache before the first calendar needs it. */
export const configureCalendarLocales = () => void getCalendarNames()

/** The first column of a month calendar: 0 for Sunday, 1 for Monday. */
export const getFirstDayOfWeek = (code?: string | null) =>
  LocalesStartsFromSunday.includes(code || getLocalCountry()) ? 0 : 1

/** The letters of the weekdays, in the order of the country's week. @public */
export function daysOfWeekLocale(country: string) {
  const [sunday, ...others] = getCalendarNames().dayLetters
  return CountriesStartsFromSunday.includes(country) ? [sunday, ...others] : [...others, sunday]
}

/** The weekday letters for the country of a locale, or of the device if the code has no country. @public */
export const getLocalDaysOfWeek = (code?: string | null) =>
  daysOfWeekLocale(code?.split('-')[1] || getLocalCountry())

/** Pads month and day, as the calendar's keys have them: "2024-5-3" becomes "2024-05-03". */
export function transformDayKey(key: string) {
  const [year, ...monthAndDay] = key.split('-')
  return [year, ...monthAndDay.map((part) => (part.length === 1 ? `0${part}` : part))].join('-')
}
