import type { Coordinate, Region } from 'app/platform/map/mapView'

/** Closer to an edge than this, a pin would be cut off. As a fraction of the map's width and height. */
const NEAR_X = 0.1
const NEAR_Y = 0.03

/** `place` is 0 at one edge of the map, and 1 at the other. A pin just outside the map points away from it. */
function lean(place: number, near: number) {
  if (place < 0) return place > -near ? 1 : 0.5
  if (place > 1) return place < 1 + near ? 0 : 0.5
  if (place < near) return place / near / 2
  return place > 1 - near ? 1 - (1 - place) / near / 2 : 0.5
}

/** The point of a pin that marks its place. It shifts near the edges of the map, so that the price isn't cut off. */
export function getPinAnchor({ latitude, longitude }: Coordinate, region: Region) {
  const { latitudeDelta, longitudeDelta } = region
  return {
    x: lean((longitude - region.longitude) / longitudeDelta + 0.5, NEAR_X),
    y: lean((region.latitude - latitude) / latitudeDelta + 0.5, NEAR_Y),
  }
}
