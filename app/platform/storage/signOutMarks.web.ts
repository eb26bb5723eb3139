import { hashText } from 'app/basics/hashText'

/**
 * Each tab holds a session of its own, which a duplicated or reopened tab brings along. Whoever
 * signs out means all of them, so that leaves a mark which every tab sees. It outlasts the session, and
 * so carries only a sum over the user's id, by which nobody is found again.
 */
const keyOf = (userId: string) => `signedOut-${hashText(userId)}`

/** Where a browser forbids the store, the tabs know nothing of each other. */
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

/** Hears of the marks that other tabs leave. */
export function onSignOutMark(listener: () => void) {
  window.addEventListener('storage', listener)
  return () => window.removeEventListener('storage', listener)
}
