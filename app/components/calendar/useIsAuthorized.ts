import { useSelector } from 'react-redux'
import type { RootState } from 'app/session/rootState'

// Components may import the type of the store, but not the selectors of the features.
export const useIsAuthorized = () => useSelector((state: RootState) => state.auth.isAuthorized)
