import type { RootState } from 'app/session/rootState'

let readState: (() => RootState) | undefined

/** Hands the events a way to read the store, which they may not import. */
export function connectAnalytics(getState: () => RootState) {
  readState = getState
}

/** The store's state, or nothing before the store exists. */
export const analyticsState = () => readState?.()
