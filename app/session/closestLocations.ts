import type { Metro } from './envConfig'

const radians = (degrees: number) => (degrees * Math.PI) / 180

/** The great-circle distance in kilometres between two points given in degrees. */
function CalcCrow(latitude1: number, longitude1: number, latitude2: number, longitude2: number) {
  const north = Math.sin(radians(latitude2 - latitude1) / 2) ** 2
  const east = Math.sin(radians(longitude2 - longitude1) / 2) ** 2
  const chord = north + east * Math.cos(radians(latitude1)) * Math.cos(radians(latitude2))
  return 2 * 6371 * Math.asin(Math.min(1, Math.sqrt(chord)))
}

/** The metros by their distance from the point, nearest first; those without a centre come last. */
export function findClosestLocations(metros: Metro[], latitude: number, longitude: number) {
  const distance = ({ map_center: centre }: Metro) =>
    centre ? CalcCrow(centre.latitude, centre.longitude, latitude, longitude) : Infinity
  return metros
    .map((metro) => ({ metro, away: distance(metro) }))
    .sort((a, b) => (a.away === b.away ? 0 : a.away - b.away))
    .map(({ metro }) => metro)
}
