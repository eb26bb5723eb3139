import { useSelector } from 'react-redux'
import type { RootState } from 'app/session/rootState'
import { getDeviceLocale } from './localized'

/** The locale in which dates and times are written: the user's own, or the app's for a stranger. */
export const useUserLocale = () =>
  useSelector((state: RootState) => state.language.preferredLang) || getDeviceLocale()
