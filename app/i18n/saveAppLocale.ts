import { setCalendarLocale, setMomentLocale } from './calendarLocales'
import { normalizeLocale } from './locale'
import { setSavedLocale } from './localized'

/** Changes the language of the whole app: texts, dates and calendars. */
export function saveAppLocale(code?: string | null) {
  const locale = normalizeLocale(code)
  setMomentLocale(locale)
  setCalendarLocale(locale)
  setSavedLocale(locale)
}
