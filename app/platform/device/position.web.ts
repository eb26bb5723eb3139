import { withinTime } from './withinTime'

export type Position = { latitude: number; longitude: number }

/**
 * A browser asks with a bar that the user may ignore for ever. The app's start waits for the
 * answer, so after 10 s a silent user counts as one who refused.
 */
export async function requestPositionPermission(): Promise<'granted' | 'denied'> {
  try {
    await readPosition()
    return 'granted'
  } catch {
    return 'denied'
  }
}

export async function readPosition({ isPrecise = true, timeout = 10000 } = {}): Promise<Position> {
  const reading = new Promise<GeolocationPosition>((resolve, reject) => {
    if (!navigator.geolocation) throw new Error('This browser knows no position')
    navigator.geolocation.getCurrentPosition(resolve, reject, {
      enableHighAccuracy: isPrecise,
      timeout,
      // The reading that came with the permission serves the next call too.
      maximumAge: 60000,
    })
  })
  const { coords } = await withinTime(reading, timeout)
  return { latitude: coords.latitude, longitude: coords.longitude }
}
