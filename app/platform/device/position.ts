import * as Location from 'expo-location'
import { withTimeout } from './withTimeout'

export type Position = { latitude: number; longitude: number }

/** Prompts the user if they haven't decided yet. Anything but "granted" counts as denied. */
export const requestPositionPermission = async (): Promise<'granted' | 'denied'> => {
  const { granted } = await Location.requestForegroundPermissionsAsync()
  return granted ? 'granted' : 'denied'
}

const STARTUP_TIMEOUT = 2000

/**
 * Resolves when start-up should go on without a position: indoors, finding it can take 20 seconds. The time begins when
 * the user has answered the permission prompt, which covers the app until then.
 */
export async function startupDeadline(permission: Promise<unknown>) {
  await Promise.allSettled([permission])
  await new Promise((resolve) => {
    setTimeout(resolve, STARTUP_TIMEOUT)
  })
}

/** The current position. Rejects if there is none within `timeout` ms. */
export async function readPosition({ isPrecise = true, timeout = 10000 } = {}): Promise<Position> {
  const accuracy = isPrecise ? Location.Accuracy.High : Location.Accuracy.Low
  // Otherwise Android asks users who keep location off to turn it on, at every start.
  const options = { accuracy, mayShowUserSettingsDialog: false }
  const { coords } = await withTimeout(Location.getCurrentPositionAsync(options), timeout)
  return { latitude: coords.latitude, longitude: coords.longitude }
}
