type FindZone = (latitude: number, longitude: number) => string

let findZone: FindZone | undefined

/** Called by `registerZones`. */
export function setZoneFinder(find: FindZone) {
  findZone = find
}

type Place = { latitude?: number; longitude?: number }

/**
 * The time zone of a space that isn't booked yet: the server returns it for bookings only. If it is empty, the time
 * zone of the phone is used.
 */
export function getZoneOfPlace({ latitude = NaN, longitude = NaN }: Place) {
  const isValid = Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180
  return (isValid && findZone?.(latitude, longitude)) || ''
}
