import { useEffect, useRef, useState } from 'react'
import type { Region } from 'app/platform/map/mapView'
import { haveRegionsChanged } from './searchRegion'

const DEBOUNCE_MS = 500

/**
 * Tracks the visible region, debounced. The map's first move ends the fitting to the pins. After each later
 * move by the guest, a search of the new region is offered until other results arrive.
 */
export function useMapMoves(results: unknown, isReset: boolean) {
  const isReady = useRef(false)
  const lastRegion = useRef<Region>(null)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [isMoved, setIsMoved] = useState(false)
  const [isSearchOffered, setIsSearchOffered] = useState(false)

  const [shownResults, setShownResults] = useState(results)
  if (shownResults !== results) {
    setShownResults(results)
    setIsSearchOffered(false)
  }

  // A reset moves the map away, so a pending offer is cancelled. iOS doesn't report the reset as a move.
  useEffect(() => () => clearTimeout(timer.current), [isReset])

  const handleRegionChange = (region: Region, isProgrammatic: boolean) => {
    if (!isReady.current) return
    const last = lastRegion.current
    if (last && !haveRegionsChanged(region, last)) return
    lastRegion.current = region
    if (!last) return
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      if (!isMoved) setIsMoved(true)
      else if (!isProgrammatic) setIsSearchOffered(true)
    }, DEBOUNCE_MS)
  }

  return {
    isMoved,
    isSearchOffered,
    handleRegionChange,
    handleMapReady: () => {
      isReady.current = true
    },
    /** Returns the region to search, and cancels a pending offer: only another move offers the search again. */
    takeRegion: () => {
      clearTimeout(timer.current)
      return lastRegion.current
    },
  }
}
