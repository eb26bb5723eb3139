import type { RootState } from 'app/session/rootState'

let readState: (() => RootState) | undefined
let readUserId: (() => Promise<string | null>) | undefined

/** Dependency injection: lets the events read the store and the stored session, which they may not import. */
export function connectAnalytics(getState: () => RootState, getUserId?: typeof readUserId) {
  readState = getState
  readUserId = getUserId
}

/** The store's state; undefined before the store exists. */
export const analyticsState = () => readState?.()

/** The user's id in the stored session, or null when nobody is signed in. */
export const getStoredUserId = async () => (await readUserId?.()) ?? null
