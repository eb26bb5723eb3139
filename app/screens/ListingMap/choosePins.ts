import type { Region } from 'app/platform/map/mapView'
import type { MapPoint } from './mapGeometry'

/**
 * So many pins are all drawn. More of them would hide each other, and hold up the map.
 * @internal
 */
export const MAX_PINS = 200

// About the size of a pin on a phone.
const COLUMNS = 6
const ROWS = 20
/** How far beyond the edges there are pins, in parts of the map, for the next small move. */
const MARGIN = 0.25

const isNear = (distance: number, span: number) => Math.abs(distance) <= span * (0.5 + MARGIN)

/** Four places make one of the next size, so that most pins stay while the map is zoomed. */
const placeSize = (size: number) => 2 ** Math.ceil(Math.log2(size))

/** The pins to draw: of very many the first at each place in view, and the selected one. */
export function choosePins(points: MapPoint[], region: Region, selectedId?: string | null) {
  if (points.length <= MAX_PINS) return points
  const { latitudeDelta, longitudeDelta } = region
  const width = placeSize(longitudeDelta / COLUMNS)
  const height = placeSize(latitudeDelta / ROWS)
  const taken = new Set<string>()
  return points.filter(({ id, latitude, longitude }) => {
    if (id === selectedId) return true
    if (!isNear(latitude - region.latitude, latitudeDelta)) return false
    if (!isNear(longitude - region.longitude, longitudeDelta)) return false
    const place = `${Math.floor(longitude / width)} ${Math.floor(latitude / height)}`
    if (taken.has(place)) return false
    taken.add(place)
    return true
  })
}
