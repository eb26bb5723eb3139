/*
 * Serves the full set from the start, so `setDrawings` has nothing to replace.
 */
import { allDrawings } from './allDrawings'
import type { Drawings } from './drawing'

export const setDrawings = (_drawings: Drawings) => {}

export const useDrawings = () => allDrawings
