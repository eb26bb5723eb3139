import { normalizeLocale } from './locale'
import { setSavedLocale } from './localized'

/** Changes the language of the whole app: texts, dates, amounts and calendars. */
export const saveAppLocale = (code?: string | null) => setSavedLocale(normalizeLocale(code))
