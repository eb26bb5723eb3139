import { withTimeout } from './withTimeout'

export type Position = { latitude: number; longitude: number }

type Reading = { isPrecise?: boolean; timeout?: number }

/** The reading that came with the permission. A still device may give no second one. */
let fresh: { position: Position; until: number } | undefined
const FRESH = 60000

async function ask({ isPrecise = true, timeout = 10000 }: Reading = {}): Promise<Position> {
  const { coords } = await new Promise<GeolocationPosition>((resolve, reject) => {
    if (!navigator.geolocation) throw new Error('This browser knows no position')
    navigator.geolocation.getCurrentPosition(resolve, reject, {
      enableHighAccuracy: isPrecise,
      timeout,
      maximumAge: FRESH,
    })
  })
  return { latitude: coords.latitude, longitude: coords.longitude }
}

/** A browser asks with a bar that the user may ignore for ever: then this never ends. */
export async function requestPositionPermission(): Promise<'granted' | 'denied'> {
  try {
    fresh = { position: await ask(), until: Date.now() + FRESH }
    return 'granted'
  } catch {
    return 'denied'
  }
}

/** The loader is shown for longer, so that nobody waits for it. */
const PATIENCE = 2000

/** Nobody tells where they are to a page that they have not seen. Who has allowed it before isn't asked. */
export async function startMayGoOn() {
  const permission = await navigator.permissions?.query({ name: 'geolocation' }).catch(() => null)
  if (permission?.state !== 'prompt') {
    await new Promise((resolve) => {
      setTimeout(resolve, PATIENCE)
    })
  }
}

export async function readPosition(reading: Reading = {}): Promise<Position> {
  if (fresh && Date.now() < fresh.until) return fresh.position
  return withTimeout(ask(reading), reading.timeout ?? 10000)
}
