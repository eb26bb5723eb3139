import { getDeviceLocale } from 'app/i18n/localized'
import { useAppSelector } from './useAppSelector'
import { preferredLangSelector } from './userSelectors'

/** The locale in which dates and times are written: the user's own, or the app's for a stranger. */
export const useUserLocale = () => useAppSelector(preferredLangSelector) || getDeviceLocale()
