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
let namedAfter = 0

/** The names in the app's language. They are kept, since each day of a calendar asks for them. */
export function getCalendarNames(): CalendarNames {
  if (names && namedAfter === getLanguageChanges()) return names
  namedAfter = getLanguageChanges()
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

/** Reads the names before the first calendar needs them. */
export const configureCalendarLocales = () => void getCalendarNames()

/** The first column of a month calendar: 0 for Sunday, 1 for Monday. */
export const getFirstDayOfWeek = (code?: string | null) =>
  LocalesStartsFromSunday.includes(code || getLocalCountry()) ? 0 : 1

/** The letters of the weekdays, in the order of the weeks there. @public */
export function daysOfWeekLocale(country: string) {
  const [sunday, ...others] = getCalendarNames().dayLetters
  return CountriesStartsFromSunday.includes(country) ? [sunday, ...others] : [...others, sunday]
}

/** The weekday letters for the country of a locale; for that of the device where the code names none. @public */
export const getLocalDaysOfWeek = (code?: string | null) =>
  daysOfWeekLocale(code?.split('-')[1] || getLocalCountry())

/** The calendar's key of a day whose month and day may have one digit. */
export function transformDayKey(key: string) {
  const [year, ...monthAndDay] = key.split('-')
  return [year, ...monthAndDay.map((part) => (part.length === 1 ? `0${part}` : part))].join('-')
}
