import type { Coordinate, Region } from 'app/platform/map/mapView'

/** Closer to an edge than this, a pin would be cut off. As a fraction of the map's width and height. */
const NEAR_X = 0.1
const NEAR_Y = 0.03

/** `position` is 0 at one edge of the map, and 1 at the other. A pin just outside the map is kept out of view. */
function getAnchorOnAxis(position: number, near: number) {
  if (position < 0) return position > -near ? 1 : 0.5
  if (position > 1) return position < 1 + near ? 0 : 0.5
  if (position < near) return position / near / 2
  return position > 1 - near ? 1 - (1 - position) / near / 2 : 0.5
}

/** The point of a pin that marks its place. It shifts near the edges of the map, so that the price isn't cut off. */
export function getPinAnchor({ latitude, longitude }: Coordinate, region: Region) {
  const { latitudeDelta, longitudeDelta } = region
  return {
    x: getAnchorOnAxis((longitude - region.longitude) / longitudeDelta + 0.5, NEAR_X),
    y: getAnchorOnAxis((region.latitude - latitude) / latitudeDelta + 0.5, NEAR_Y),
  }
}
