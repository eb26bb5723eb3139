import { useSelector } from 'react-redux'
import type { RootState } from 'app/session/rootState'

// Components know the store by its type only, so the selectors of the features are out of reach.
export const useIsAuthorized = () => useSelector((state: RootState) => state.auth.isAuthorized)
