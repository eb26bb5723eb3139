import type { RootState } from 'app/session/rootState'
import { noAddon } from './createAddonSlice'
import { unreadAddOns } from './spaceAddOnsSlice'

/** The add-on that is being written beside the offer for a booking. */
export const selectCreateAddonState = (state: RootState, bookingId: string) =>
  state.createAddon[bookingId] ?? noAddon
export const selectSpaceAddOns = (state: RootState, spaceId: string) =>
  state.spaceAddOns[spaceId] ?? unreadAddOns
