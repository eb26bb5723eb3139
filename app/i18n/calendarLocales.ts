import { setDateLanguage } from './dates'
import {
  convertLocaleCodeToShort,
  CountriesStartsFromSunday,
  DefaultLocale,
  getCountryCode,
  getLocalCountry,
  Locales,
  LocalesStartsFromSunday,
} from './locale'
import { localized } from './localized'

/** The names that a month calendar shows. */
export type CalendarNames = {
  /** January first. */
  monthNames: string[]
  monthNamesShort: string[]
  /** Sunday first. */
  dayNames: string[]
  dayNamesShort: string[]
  today: string
}

const months = 'jan feb mar apr may jun jul aug sep oct nov dec'.split(' ')
const days = 'sun mon tue wed thu fri sat'.split(' ')

function createNames(locale: string): CalendarNames {
  const read = (names: string[], group: string) =>
    names.map((name) => localized(`calendar.settings.${group}.${name}`, locale))
  return {
    monthNames: read(months, 'month_names'),
    monthNamesShort: read(months, 'month_names.short'),
    dayNames: read(days, 'day_names'),
    dayNamesShort: read(days, 'day_names.short'),
    today: localized('calendar.settings.day_names.today', locale),
  }
}

export const calendarENConfigs = createNames('en-US')
export const calendarFRConfigs = createNames('fr-FR')
export const calendarDEConfigs = createNames('de-DE')
export const calendarESConfigs = createNames('es-ES')

/** The registry of the month calendars: their names by locale, and the locale that they use. */
const registered: Record<string, CalendarNames | undefined> = {}
let calendarLocale: string = DefaultLocale

export const getCalendarNames = () => registered[calendarLocale] ?? calendarENConfigs

export function setCalendarLocale(locale: string) {
  calendarLocale = locale
}

function namesFor(code: string) {
  if (code.includes('fr')) return calendarFRConfigs
  if (code.includes('de')) return calendarDEConfigs
  if (code.includes('es')) return calendarESConfigs
  return calendarENConfigs
}

export function configureCalendarLocales() {
  for (const code of Object.keys(Locales)) registered[code] = namesFor(code)
  setCalendarLocale(DefaultLocale)
}

export const setMomentLocale = (locale: string) => setDateLanguage(convertLocaleCodeToShort(locale))

/** The first column of a month calendar: 0 for Sunday, 1 for Monday. */
export const getFirstDayOfWeek = (code?: string | null) =>
  LocalesStartsFromSunday.includes(code || getLocalCountry()) ? 0 : 1

/** The letters above a week's columns, in the order of the country. */
export function daysOfWeekLocale(country: string) {
  const [sunday, ...rest] = ['sun', 'm', 'tue', 'w', 'thu', 'f', 'sat'].map((day) =>
    localized(`booking.date_and_time.weekdays.${day}`),
  )
  return CountriesStartsFromSunday.includes(country) ? [sunday, ...rest] : [...rest, sunday]
}

export const getLocalDaysOfWeek = (code?: string | null) => daysOfWeekLocale(getCountryCode(code))

/** The calendar's key of a day whose month and day may have one digit. */
export function transformDayKey(key: string) {
  const [year, ...monthAndDay] = key.split('-')
  return [year, ...monthAndDay.map((part) => (part.length === 1 ? `0${part}` : part))].join('-')
}
