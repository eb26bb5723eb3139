import { useSelector } from 'react-redux'
import type { RootState } from './rootState'

/** Reads a value of the store and draws the component anew when it changes. */
export const useAppSelector = useSelector.withTypes<RootState>()
