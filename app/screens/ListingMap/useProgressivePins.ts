import { startTransition, useEffect, useState } from 'react'
import type { MapPoint } from './mapGeometry'

const BATCH_SIZE = 12

/** Renders new pins in small batches, since many at once would block the UI. */
export function useProgressivePins(points: MapPoint[]) {
  const [renderedIds, setRenderedIds] = useState<ReadonlySet<string | null>>(new Set())
  const missing = points.filter(({ id }) => !renderedIds.has(id))
  const deferred = new Set(missing.slice(BATCH_SIZE))
  const rendered = deferred.size ? points.filter((point) => !deferred.has(point)) : points

  useEffect(() => {
    if (missing.length) startTransition(() => setRenderedIds(new Set(rendered.map(({ id }) => id))))
  }, [missing, rendered])
  return rendered
}
