import type * as OneSignal from 'react-native-onesignal'
import { optional } from './optional'

const sdk = optional(() => (require('react-native-onesignal') as typeof OneSignal).OneSignal)

export type PushPermission = 'granted' | 'denied' | 'undetermined'

let start: (service?: typeof sdk) => void = () => {}

/** The service, or nothing in a build without it. On Android a call before the start ends the app. */
const started = new Promise<typeof sdk>((resolve) => {
  start = resolve
})

/** For what only tells the service something. */
const tell = (use: (service: NonNullable<typeof sdk>) => void) =>
  void started.then((service) => service && use(service))

export function initializePush(appId: string) {
  if (appId) sdk?.initialize(appId)
  start(appId ? sdk : undefined)
}

export const logInToPush = (userId: string) => tell((service) => service.login(userId))

export const logOutOfPush = () => tell((service) => service.logout())

/** The id under which this device gets notifications, when it gets any. */
export const getPushSubscriptionId = async () =>
  (await (await started)?.User.pushSubscription.getIdAsync()) ?? null

export const getPushUserId = async () => (await (await started)?.User.getOnesignalId()) ?? null

export const addPushTrigger = (key: string, value: string) =>
  tell((service) => service.InAppMessages.addTrigger(key, value))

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
  tell((service) => service.Notifications.addEventListener('permissionChange', listener))
  return () =>
    tell((service) => service.Notifications.removeEventListener('permissionChange', listener))
}

export const onPushClick = (listener: () => void) =>
  tell((service) => service.Notifications.addEventListener('click', listener))
