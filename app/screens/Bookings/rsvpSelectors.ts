import type { RootState } from 'app/session/rootState'
import { findInvitation } from './rsvpSlice'

/** What is known of the event of this public id. */
export const selectInvitation = (state: RootState, rsvpId: string) =>
  findInvitation(state.rsvps, rsvpId)
