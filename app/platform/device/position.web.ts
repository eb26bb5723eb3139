import { withinTime } from './withinTime'

export type Position = { latitude: number; longitude: number }

/** The reading that came with the permission. A still device may give no second one. */
let fresh: { position: Position; until: number } | undefined
const FRESH = 60000

/**
 * A browser asks with a bar that the user may ignore for ever. The app's start waits for the
 * answer, so after 10 s a silent user counts as one who refused.
 */
export async function requestPositionPermission(): Promise<'granted' | 'denied'> {
  try {
    fresh = { position: await readPosition(), until: Date.now() + FRESH }
    return 'granted'
  } catch {
    return 'denied'
  }
}

export async function readPosition({ isPrecise = true, timeout = 10000 } = {}): Promise<Position> {
  if (fresh && Date.now() < fresh.until) return fresh.position
  const reading = new Promise<GeolocationPosition>((resolve, reject) => {
    if (!navigator.geolocation) throw new Error('This browser knows no position')
    navigator.geolocation.getCurrentPosition(resolve, reject, {
      enableHighAccuracy: isPrecise,
      timeout,
      maximumAge: FRESH,
    })
  })
  const { coords } = await withinTime(reading, timeout)
  return { latitude: coords.latitude, longitude: coords.longitude }
}
