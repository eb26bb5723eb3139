import { createSubject } from 'app/basics/createSubject'

export type PushPermission = 'granted' | 'denied' | 'undetermined'

/**
 * Mocks the push service: the page never gets a notification, but its user sees the same screens as on a
 * phone.
 */
let permission: PushPermission = 'undetermined'
let userId: string | null = null
const triggers: Record<string, string> = {}
const permissionChanges = createSubject<boolean>()

export function initializePush(_appId: string) {}

export function logInToPush(id: string) {
  userId = id
}

export function logOutOfPush() {
  userId = null
}

export const getPushSubscriptionId = async (): Promise<string | null> => null

export const getPushUserId = async () => userId

export function addPushTrigger(key: string, value: string) {
  triggers[key] = value
}

export const checkPushPermission = async () => permission

export async function requestPushPermission({
  fallbackToSettings: _ = false,
} = {}): Promise<PushPermission> {
  const wasGranted = permission === 'granted'
  permission = 'granted'
  if (!wasGranted) permissionChanges.next(true)
  return permission
}

export const onPushPermissionChange = permissionChanges.subscribe

export function onPushClick(_listener: () => void) {}
