import { useSelector } from 'react-redux'
import { getDeviceLocale } from 'app/i18n/localized'
import type { RootState } from 'app/session/rootState'

// Components know the store by its type only, so the selectors of the features are out of reach.
export const useIsAuthorized = () => useSelector((state: RootState) => state.auth.isAuthorized)
/** The user's locale, or the app's for a stranger. */
export const usePreferredLang = () =>
  useSelector((state: RootState) => state.language.preferredLang) || getDeviceLocale()
