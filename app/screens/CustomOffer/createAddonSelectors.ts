import type { RootState } from 'app/session/rootState'

export const selectCreateAddonState = (state: RootState) => state.createAddon
export const selectAllAddons = (state: RootState) => state.createAddon.allAddons
export const selectAddonUpdateId = (state: RootState) => state.createAddon.updateId
