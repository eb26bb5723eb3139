import type * as OneSignal from 'react-native-onesignal'
import { optional } from './optional'

const sdk = optional(() => (require('react-native-onesignal') as typeof OneSignal).OneSignal)

export type PushPermission = 'granted' | 'denied' | 'undetermined'

export function initializePush(appId: string) {
  if (!sdk) throw new Error('Push notifications are missing in this build')
  sdk.initialize(appId)
}

export const logInToPush = (userId: string) => sdk?.login(userId)

export const logOutOfPush = () => sdk?.logout()

/** The id under which this device gets notifications, when it gets any. */
export const getPushSubscriptionId = async () =>
  (await sdk?.User.pushSubscription.getIdAsync()) ?? null

export const getPushUserId = async () => (await sdk?.User.getOnesignalId()) ?? null

export const addPushTrigger = (key: string, value: string) =>
  sdk?.InAppMessages.addTrigger(key, value)

/** What the user has decided so far. Nobody is asked. */
export async function checkPushPermission(): Promise<PushPermission> {
  if (!sdk) return 'denied'
  if (await sdk.Notifications.getPermissionAsync()) return 'granted'
  return (await sdk.Notifications.canRequestPermission()) ? 'undetermined' : 'denied'
}

/** Asks the user; one who has refused before is led to the system's settings when so wished. */
export async function requestPushPermission({
  fallbackToSettings = false,
} = {}): Promise<PushPermission> {
  const isGranted = await sdk?.Notifications.requestPermission(fallbackToSettings)
  return isGranted ? 'granted' : 'denied'
}

export function onPushPermissionChange(listener: (isGranted: boolean) => void) {
  sdk?.Notifications.addEventListener('permissionChange', listener)
  return () => sdk?.Notifications.removeEventListener('permissionChange', listener)
}

export const onPushClick = (listener: () => void) =>
  sdk?.Notifications.addEventListener('click', listener)
