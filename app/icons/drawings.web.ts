import { useSyncExternalStore } from 'react'
import { createSubject } from 'app/basics/createSubject'
import type { Drawings } from './drawing'
import { startDrawings } from './startDrawings'

/** A browser starts with the drawings of the first screens. The others are large, and load with the other screens. */
let drawings = startDrawings
const DrawingsChanged$ = createSubject<void>()

export function setDrawings(loaded: Drawings) {
  drawings = loaded
  DrawingsChanged$.next()
}

export const useDrawings = () => useSyncExternalStore(DrawingsChanged$.subscribe, () => drawings)
