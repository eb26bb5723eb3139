import { hashText } from 'app/basics/hashText'

/**
 * Each tab has its own session, which is copied to duplicated and reopened tabs. Signing out has to end all
 * of them, so it leaves a mark in `localStorage` that every tab sees. The mark outlasts the session, so it
 * contains only a hash of the user's id, which identifies nobody.
 */
const keyOf = (userId: string) => `signedOut-${hashText(userId)}`

/** Where the browser blocks storage, tabs know nothing of each other. */
function attempt<Result>(run: (store: Storage) => Result) {
  try {
    return run(window.localStorage)
  } catch {
    return undefined
  }
}

export const markSignedOut = (userId: string) =>
  attempt((store) => store.setItem(keyOf(userId), 'true'))

export const unmarkSignedOut = (userId: string) =>
  attempt((store) => store.removeItem(keyOf(userId)))

export const isMarkedSignedOut = (userId: string) =>
  Boolean(attempt((store) => store.getItem(keyOf(userId))))

/** Calls the listener when another tab may have left a mark. Returns the unsubscribe function. */
export function onSignOutMark(listener: () => void) {
  window.addEventListener('storage', listener)
  return () => window.removeEventListener('storage', listener)
}
