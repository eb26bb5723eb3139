import { useSelector } from 'react-redux'
import type { RootState } from 'app/session/rootState'

/** The locale for formatting dates, times and amounts. */
export const useUserLocale = () => useSelector((state: RootState) => state.language.preferredLang)
