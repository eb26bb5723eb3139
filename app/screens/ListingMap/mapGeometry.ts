/*
 * Turns listings into plain map points, and holds the small calculations on them: the region that
 * encloses them, their GeoJSON form and a tolerant comparison of places. The comparison is
 * relative, so that tiny rounding differences in coordinates don't count as a move.
 */
import type { Coordinate, Region } from 'app/platform/map/mapView'
import type { ListingCardModel } from 'app/services/listings/convertListingItemProps'

/** A listing on the map. Only search results have `isFavorited`. */
export type MapListing = ListingCardModel & { isFavorited?: boolean }

export type MapPoint = Coordinate & {
  id: string | null
  title: string
  showInstantBook: boolean
  showFavorited: boolean
  price?: MapListing['price']
}

/** Skips listings without coordinates: a map can't show them, and 0, 0 is in the sea. */
export function getMapPoints(listings: MapListing[]) {
  return listings.flatMap((listing): MapPoint[] => {
    const { lat: latitude, lon: longitude } = listing.location
    // Also rejects null and NaN, while a real 0 passes. The type checker doesn't narrow on this
    // test, hence the assertions below.
    if (!Number.isFinite(latitude) || !Number.isFinite(longitude)) return []
    return [
      {
        id: listing.id,
        title: listing.title,
        latitude: latitude!,
        longitude: longitude!,
        showInstantBook: listing.isInstantBookActive,
        showFavorited: Boolean(listing.isFavorited),
        price: listing.price,
      },
    ]
  })
}

/** The smallest region that contains all points. */
export function regionAround(points: MapPoint[]): Region {
  // Needs at least one point, as `Math.min()` of nothing is Infinity. A single point gives deltas
  // of 0.
  const latitudes = points.map(({ latitude }) => latitude)
  const longitudes = points.map(({ longitude }) => longitude)
  const [south, north] = [Math.min(...latitudes), Math.max(...latitudes)]
  const [west, east] = [Math.min(...longitudes), Math.max(...longitudes)]
  return {
    latitude: (south + north) / 2,
    longitude: (west + east) / 2,
    latitudeDelta: north - south,
    longitudeDelta: east - west,
  }
}

/**
 * GeoJSON puts longitude first. `index` is the point's position in the caller's list.
 */
export const pointToGeoJSONFeature = (point: MapPoint, index: number) => ({
  type: 'Feature' as const,
  geometry: { type: 'Point' as const, coordinates: [point.longitude, point.latitude] },
  properties: { point_count: 0, index, ...point },
})

/**
 * Relative to the old value: at 37.5, the default threshold tolerates a difference of 0.000000375.
 * From an old value of 0, any other number is significant, because the division gives Infinity.
 */
export const didValueChangeSignificantly = (newValue: number, oldValue: number, threshold = 1e-8) =>
  Math.abs(newValue - oldValue) / Math.abs(oldValue) > threshold

export const areLocationsEqual = (a: Coordinate, b: Coordinate) =>
  !didValueChangeSignificantly(a.latitude, b.latitude) &&
  !didValueChangeSignificantly(a.longitude, b.longitude)
