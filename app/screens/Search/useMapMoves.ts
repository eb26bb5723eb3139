import { useEffect, useRef, useState } from 'react'
import type { Region } from 'app/platform/map/mapView'
import { haveRegionsChanged } from './searchRegion'

const SETTLED_AFTER = 500

/**
 * Follows the region in view. The map's first move ends the fitting to the pins; each later one of the
 * guest's lets them search the new region, until other results come.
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

  // A reset leads away from where the guest has moved the map. An iPhone doesn't tell of it as a move.
  useEffect(() => () => clearTimeout(timer.current), [isReset])

  const followRegion = (region: Region, isOwnMove: boolean) => {
    if (!isReady.current) return
    const last = lastRegion.current
    if (last && !haveRegionsChanged(region, last)) return
    lastRegion.current = region
    if (!last) return
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      if (!isMoved) setIsMoved(true)
      else if (!isOwnMove) setIsSearchOffered(true)
    }, SETTLED_AFTER)
  }

  return {
    isMoved,
    isSearchOffered,
    followRegion,
    startFollowing: () => {
      isReady.current = true
    },
    /** The region to search. After that only a further move offers the search again. */
    takeRegion: () => {
      clearTimeout(timer.current)
      return lastRegion.current
    },
  }
}
