import type { RootState } from 'app/session/rootState'
import { findInvitation } from './rsvpSlice'

/** The invitation with this public id, or the initial state if it was never loaded. */
export const selectInvitation = (state: RootState, rsvpId: string) =>
  findInvitation(state.rsvps, rsvpId)
