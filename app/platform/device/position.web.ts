import { withTimeout } from './withTimeout'

export type Position = { latitude: number; longitude: number }

type ReadOptions = { isPrecise?: boolean; timeout?: number }

/** The position that came with the permission, cached: a device that doesn't move may return no second one. */
let cached: { position: Position; until: number } | undefined
const MAX_AGE = 60000

async function requestPosition({
  isPrecise = true,
  timeout = 10000,
}: ReadOptions = {}): Promise<Position> {
  const { coords } = await new Promise<GeolocationPosition>((resolve, reject) => {
    if (!navigator.geolocation) throw new Error('This browser knows no position')
    navigator.geolocation.getCurrentPosition(resolve, reject, {
      enableHighAccuracy: isPrecise,
      timeout,
      maximumAge: MAX_AGE,
    })
  })
  return { latitude: coords.latitude, longitude: coords.longitude }
}

/** Browsers ask in a bar that the user can ignore; then this never resolves. */
export async function requestPositionPermission(): Promise<'granted' | 'denied'> {
  try {
    cached = { position: await requestPosition(), until: Date.now() + MAX_AGE }
    return 'granted'
  } catch {
    return 'denied'
  }
}

/** The loader is shown for longer, so this delays nobody. */
const STARTUP_TIMEOUT = 2000

/**
 * Resolves when start-up should go on without a position. It doesn't wait for the permission prompt: nobody
 * shares their location with a page that they haven't seen yet. Without a prompt it waits a while for the
 * position.
 */
export async function startupDeadline(_permission: Promise<unknown>) {
  const permission = await navigator.permissions?.query({ name: 'geolocation' }).catch(() => null)
  if (permission?.state !== 'prompt') {
    await new Promise((resolve) => {
      setTimeout(resolve, STARTUP_TIMEOUT)
    })
  }
}

export async function readPosition(options: ReadOptions = {}): Promise<Position> {
  if (cached && Date.now() < cached.until) return cached.position
  return withTimeout(requestPosition(options), options.timeout ?? 10000)
}
