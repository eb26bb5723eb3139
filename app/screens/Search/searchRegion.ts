import type { Region } from 'app/platform/map/mapView'
import type { MapViewport } from 'app/records/search/searchFilter'

type StartRegion = { lat: number; lng: number; deltaLng: number }

/** The middle of the United States. */
const DEFAULT_REGION: StartRegion = { lat: 39.8283, lng: -98.5795, deltaLng: 10 }

/** Wraps a longitude into the range from -180 to 180. */
function normalizeLongitude(longitude: number) {
  if (longitude > 180) return longitude - 360
  if (longitude < -180) return longitude + 360
  return longitude
}

/** The initial region of the results map: the middle of the searched box, half as wide. */
export function getStartRegion(viewport?: MapViewport | null): StartRegion {
  if (viewport?.length !== 4) return DEFAULT_REGION
  const [north, west, south, east] = viewport
  // A box that crosses the date line has its west edge in the east.
  const width = west - east >= 180 ? east + 360 - west : east - west
  return {
    lat: north - (north - south) / 2,
    lng: normalizeLongitude(west + width / 2),
    deltaLng: Math.abs(width) / 2,
  }
}

const sides = ['latitude', 'longitude', 'latitudeDelta', 'longitudeDelta'] as const

/** Whether a map has moved. Rounded, because maps report the same region with small differences. */
export const haveRegionsChanged = (a?: Region | null, b?: Region | null) =>
  !!a && !!b && sides.some((side) => a[side].toFixed(6) !== b[side].toFixed(6))
