import { useSelector } from 'react-redux'
import type { RootState } from './rootState'

/** `useSelector` with the type of the store's state. */
export const useAppSelector = useSelector.withTypes<RootState>()
