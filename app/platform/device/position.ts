import * as Location from 'expo-location'
import { withTimeout } from './withTimeout'

export type Position = { latitude: number; longitude: number }

/** Prompts the user if they haven't decided yet. Anything but "granted" counts as denied. */
export const requestPositionPermission = async (): Promise<'granted' | 'denied'> => {
  const { granted } = await Location.requestForegroundPermissionsAsync()
  return granted ? 'granted' : 'denied'
}

/** Never resolves: start-up waits until the user has answered the system's permission prompt. */
export const startupDeadline = () => new Promise<never>(() => {})

/** The current position. Rejects if there is none within `timeout` ms. */
export async function readPosition({ isPrecise = true, timeout = 10000 } = {}): Promise<Position> {
  const accuracy = isPrecise ? Location.Accuracy.High : Location.Accuracy.Low
  // Otherwise Android asks users who keep location off to turn it on, at every start.
  const options = { accuracy, mayShowUserSettingsDialog: false }
  const { coords } = await withTimeout(Location.getCurrentPositionAsync(options), timeout)
  return { latitude: coords.latitude, longitude: coords.longitude }
}
