import type * as OneSignal from 'react-native-onesignal'
import { optional } from './optional'

const sdk = optional(() => (require('react-native-onesignal') as typeof OneSignal).OneSignal)

export type PushPermission = 'granted' | 'denied' | 'undetermined'

let resolveStarted: (service?: typeof sdk) => void = () => {}

/**
 * Resolves with the SDK after its initialisation, or with undefined in a build without it. On Android an
 * earlier call crashes the app.
 */
const started = new Promise<typeof sdk>((resolve) => {
  resolveStarted = resolve
})

/** For calls that return nothing. They wait for the initialisation. */
const whenStarted = (use: (service: NonNullable<typeof sdk>) => void) =>
  void started.then((service) => service && use(service))

export function initializePush(appId: string) {
  if (appId) sdk?.initialize(appId)
  resolveStarted(appId ? sdk : undefined)
}

export const logInToPush = (userId: string) => whenStarted((service) => service.login(userId))

export const logOutOfPush = () => whenStarted((service) => service.logout())

/** The id under which this device receives notifications, if it receives any. */
export const getPushSubscriptionId = async () =>
  (await (await started)?.User.pushSubscription.getIdAsync()) ?? null

export const getPushUserId = async () => (await (await started)?.User.getOnesignalId()) ?? null

export const addPushTrigger = (key: string, value: string) =>
  whenStarted((service) => service.InAppMessages.addTrigger(key, value))

/** The current permission, without a prompt. */
export async function checkPushPermission(): Promise<PushPermission> {
  const notifications = (await started)?.Notifications
  if (!notifications) return 'denied'
  if (await notifications.getPermissionAsync()) return 'granted'
  return (await notifications.canRequestPermission()) ? 'undetermined' : 'denied'
}

/**
 * Prompts the user. With `fallbackToSettings` a user who has denied it before is led to the system's
 * settings.
 */
export async function requestPushPermission({
  fallbackToSettings = false,
} = {}): Promise<PushPermission> {
  const isGranted = await (await started)?.Notifications.requestPermission(fallbackToSettings)
  return isGranted ? 'granted' : 'denied'
}

export function onPushPermissionChange(listener: (isGranted: boolean) => void) {
  whenStarted((service) => service.Notifications.addEventListener('permissionChange', listener))
  return () =>
    whenStarted((service) =>
      service.Notifications.removeEventListener('permissionChange', listener),
    )
}

/** The package opens the link of a message itself. On iPhones, an https link may open Safari instead of the app. */
export const onPushClick = (listener: () => void) =>
  whenStarted((service) => service.Notifications.addEventListener('click', listener))
