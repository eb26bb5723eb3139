import { acquireTabLock } from 'app/platform/device/tabLock'
import { secureStore } from 'app/platform/storage/secureStore'
import { EncryptedSessionKey } from './serializedSession'

/**
 * The storage key of a session whose sign-out waits until everything is saved. Only the page that waits reads it from
 * there. For a new tab, and after a reload or a crash, nobody is signed in.
 */
const PendingSignOutKey = 'corvantiaPendingSignOut'

/** Held while this page waits. A duplicated tab, whose storage is a copy, must not end the session meanwhile. */
let lock: Promise<() => void> | undefined

export const isSignOutPending = () => lock !== undefined

/** Where this page finds its session. */
export const getSessionKey = () => (lock ? PendingSignOutKey : EncryptedSessionKey)

/** Moves the stored session to where only this page finds it. */
export async function startPendingSignOut() {
  const session = await secureStore.getItem(EncryptedSessionKey).catch(() => null)
  if (!session) return
  await secureStore.setItem(PendingSignOutKey, session).catch(() => {})
  lock ??= acquireTabLock(PendingSignOutKey)
  await secureStore.removeItem(EncryptedSessionKey).catch(() => {})
}

/** Resolves when no other tab waits any more: the lock is then granted to this one. */
export const untilOtherTabsAreDone = () => lock

export function stopPendingSignOut() {
  void lock?.then((release) => release())
  lock = undefined
}

export const forgetInterruptedSignOut = () =>
  secureStore.removeItem(PendingSignOutKey).catch(() => {})

/** Removes and returns a session whose sign-out was interrupted: by a reload, a crash, or by the next sign-in. */
export async function takeInterruptedSignOut() {
  const read = () => secureStore.getItem(PendingSignOutKey).catch(() => null)
  if (!(await read())) return null
  const release = await acquireTabLock(PendingSignOutKey)
  const session = await read()
  await forgetInterruptedSignOut()
  release()
  return session
}
