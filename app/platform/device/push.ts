import type * as OneSignal from 'react-native-onesignal'
import { optional } from './optional'

const sdk = optional(() => (require('react-native-onesignal') as typeof OneSignal).OneSignal)

export type PushPermission = 'granted' | 'denied' | 'undetermined'

let start: (service?: typeof sdk) => void = () => {}

/** The service, or nothing in a build without it. On Android a call before the start ends the app. */
const started = new Promise<typeof sdk>((resolve) => {
  start = resolve
})

export function initializePush(appId: string) {
  if (appId) sdk?.initialize(appId)
  start(appId ? sdk : undefined)
}

export const logInToPush = async (userId: string) => (await started)?.login(userId)

export const logOutOfPush = async () => (await started)?.logout()

/** The id under which this device gets notifications, when it gets any. */
export const getPushSubscriptionId = async () =>
  (await (await started)?.User.pushSubscription.getIdAsync()) ?? null

export const getPushUserId = async () => (await (await started)?.User.getOnesignalId()) ?? null

export const addPushTrigger = async (key: string, value: string) =>
  (await started)?.InAppMessages.addTrigger(key, value)

/** What the user has decided so far. Nobody is asked. */
export async function checkPushPermission(): Promise<PushPermission> {
  const notifications = (await started)?.Notifications
  if (!notifications) return 'denied'
  if (await notifications.getPermissionAsync()) return 'granted'
  return (await notifications.canRequestPermission()) ? 'undetermined' : 'denied'
}

/** Asks the user; one who has refused before is led to the system's settings when so wished. */
export async function requestPushPermission({
  fallbackToSettings = false,
} = {}): Promise<PushPermission> {
  const isGranted = await (await started)?.Notifications.requestPermission(fallbackToSettings)
  return isGranted ? 'granted' : 'denied'
}

export function onPushPermissionChange(listener: (isGranted: boolean) => void) {
  void started.then((service) =>
    service?.Notifications.addEventListener('permissionChange', listener),
  )
  return () =>
    void started.then((service) =>
      service?.Notifications.removeEventListener('permissionChange', listener),
    )
}

export const onPushClick = async (listener: () => void) =>
  (await started)?.Notifications.addEventListener('click', listener)
