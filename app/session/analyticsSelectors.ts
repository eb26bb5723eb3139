import type { RootState } from './rootState'

/** The control that started the flow in progress, and what the user set out to do. */
export const selectSource = (state: RootState) => state.analytics.source
export const selectAction = (state: RootState) => state.analytics.action
