import * as Location from 'expo-location'
import { withTimeout } from './withTimeout'

export type Position = { latitude: number; longitude: number }

/** Asks when the user has not decided yet. Only "granted" counts. */
export const requestPositionPermission = async (): Promise<'granted' | 'denied'> => {
  const { granted } = await Location.requestForegroundPermissionsAsync()
  return granted ? 'granted' : 'denied'
}

/** The system asks in front of the app, whose start waits until that is answered. */
export const startMayGoOn = () => new Promise<never>(() => {})

/** One reading. It fails when none arrives within `timeout` ms. */
export async function readPosition({ isPrecise = true, timeout = 10000 } = {}): Promise<Position> {
  const accuracy = isPrecise ? Location.Accuracy.High : Location.Accuracy.Low
  // Android would ask whoever keeps the phone's location off to turn it on, at every start.
  const quietly = { accuracy, mayShowUserSettingsDialog: false }
  const { coords } = await withTimeout(Location.getCurrentPositionAsync(quietly), timeout)
  return { latitude: coords.latitude, longitude: coords.longitude }
}
