import { citySeas, toX, toY, worldSeas } from 'app/platform/map/mapSeas'

type Place = { lat: number; lon: number }

/** Ray casting: a place is at sea if an odd number of coastlines lies to the west of it. */
function isAtSea({ lat, lon }: Place) {
  const [x, y] = [toX(lon), toY(lat)]
  const { rings } =
    citySeas.find((area) => x > area.west && x < area.east && y > area.north && y < area.south) ??
    worldSeas
  let coasts = 0
  for (const { xs, ys } of rings) {
    for (let at = 0, before = xs.length - 1; at < xs.length; before = at++) {
      if (ys[at] > y === ys[before] > y) continue
      const share = (y - ys[at]) / (ys[before] - ys[at])
      if (xs[at] + share * (xs[before] - xs[at]) < x) coasts++
    }
  }
  return coasts % 2 === 1
}

/** Moves a place that is in the water towards the centre of its city, until it is on land. */
export function moveToLand(place: Place, middle: { latitude: number; longitude: number }): Place {
  if (!isAtSea(place)) return place
  const nearer = {
    lat: place.lat + (middle.latitude - place.lat) * 0.2,
    lon: place.lon + (middle.longitude - place.lon) * 0.2,
  }
  const hasArrived = Math.abs(nearer.lat - middle.latitude) < 1e-3
  return hasArrived ? nearer : moveToLand(nearer, middle)
}
