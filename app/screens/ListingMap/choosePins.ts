import type { Region } from 'app/platform/map/mapView'
import type { MapPoint } from './mapGeometry'

/**
 * Up to this many pins are all rendered. More would cover each other, and slow down the map.
 * @internal
 */
export const MAX_PINS = 200

// The cells of the grid: each about the size of a pin on a phone.
const COLUMNS = 6
const ROWS = 20
/** Pins are also rendered this far beyond the edges, as a fraction of the map, for the next small move. */
const MARGIN = 0.25

const isNear = (distance: number, span: number) => Math.abs(distance) <= span * (0.5 + MARGIN)

/** Rounded up to a power of two: four cells make one of the next size, so that most pins stay during a zoom. */
const getCellSize = (size: number) => 2 ** Math.ceil(Math.log2(size))

/** The pins to render. If there are too many, only the first in each visible cell of a grid, and the selected one. */
export function choosePins(points: MapPoint[], region: Region, selectedId?: string | null) {
  if (points.length <= MAX_PINS) return points
  const { latitudeDelta, longitudeDelta } = region
  const width = getCellSize(longitudeDelta / COLUMNS)
  const height = getCellSize(latitudeDelta / ROWS)
  const usedCells = new Set<string>()
  return points.filter(({ id, latitude, longitude }) => {
    if (id === selectedId) return true
    if (!isNear(latitude - region.latitude, latitudeDelta)) return false
    if (!isNear(longitude - region.longitude, longitudeDelta)) return false
    const cell = `${Math.floor(longitude / width)} ${Math.floor(latitude / height)}`
    if (usedCells.has(cell)) return false
    usedCells.add(cell)
    return true
  })
}
