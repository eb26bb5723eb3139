import type { Coordinate, Region } from 'app/platform/map/mapView'

/** How near to an edge a pin would be cut, in parts of the map's width and height. */
const NEAR_X = 0.1
const NEAR_Y = 0.03

/** `place`: 0 at one edge of the map, 1 at the other. A pin outside turns away from the map. */
function lean(place: number, near: number) {
  if (place < 0) return place > -near ? 1 : 0.5
  if (place > 1) return place < 1 + near ? 0 : 0.5
  if (place < near) return place / near / 2
  return place > 1 - near ? 1 - (1 - place) / near / 2 : 0.5
}

/** Where a listing's place lies in its pin, so that no edge of the map cuts the price. */
export function getPinAnchor({ latitude, longitude }: Coordinate, region: Region) {
  const { latitudeDelta, longitudeDelta } = region
  return {
    x: lean((longitude - region.longitude) / longitudeDelta + 0.5, NEAR_X),
    y: lean((region.latitude - latitude) / latitudeDelta + 0.5, NEAR_Y),
  }
}
