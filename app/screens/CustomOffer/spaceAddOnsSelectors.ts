/*
 * Reads the add-ons state of one space, with a shared initial state for a space that has no entry,
 * so repeated reads return the same object.
 */
import type { RootState } from 'app/session/rootState'
import { initialAddOns } from './spaceAddOnsSlice'

export const selectSpaceAddOns = (state: RootState, spaceId: string) =>
  state.spaceAddOns[spaceId] ?? initialAddOns
