import { startTransition, useEffect, useState } from 'react'
import type { MapPoint } from './mapGeometry'

const FEW = 12

/** The points that have their pin already, and the next few: many at once would hold up a finger. */
export function useProgressivePins(points: MapPoint[]) {
  const [drawnIds, setDrawnIds] = useState<ReadonlySet<string | null>>(new Set())
  const missing = points.filter(({ id }) => !drawnIds.has(id))
  const later = new Set(missing.slice(FEW))
  const drawn = later.size ? points.filter((point) => !later.has(point)) : points

  useEffect(() => {
    if (missing.length) startTransition(() => setDrawnIds(new Set(drawn.map(({ id }) => id))))
  }, [missing, drawn])
  return drawn
}
