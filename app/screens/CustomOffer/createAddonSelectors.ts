import type { RootState } from 'app/session/rootState'

export const selectCreateAddonState = (state: RootState) => state.createAddon
export const selectAllAddons = (state: RootState) => state.createAddon.allAddons
/** Of which space those are; another one's say nothing. */
export const selectAddonsSpaceId = (state: RootState) => state.createAddon.addonsSpaceId
export const selectHaveAddonsFailed = (state: RootState) => state.createAddon.haveAddonsFailed
