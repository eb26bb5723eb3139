import { useSelector } from 'react-redux'
import type { RootState } from 'app/session/rootState'

/** The locale in which dates and times are written. */
export const useUserLocale = () => useSelector((state: RootState) => state.language.preferredLang)
