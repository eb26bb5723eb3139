import { setCalendarLocale, setMomentLocale } from './calendarLocales'
import { DefaultLocale, isLocale, replaceUnderscore } from './locale'
import { setSavedLocale } from './localized'

/** Changes the language of the whole app: texts, dates and calendars. */
export function saveAppLocale(code?: string | null) {
  const candidate = replaceUnderscore(code)
  const locale = isLocale(candidate) ? candidate : DefaultLocale
  setMomentLocale(locale)
  setCalendarLocale(locale)
  setSavedLocale(locale)
}
