import { IDLE } from 'app/services/values/constants'
import type { RootState } from 'app/session/rootState'
import { findInvitation } from './rsvpSlice'

/** What is known of the event of this public id. */
export const selectInvitation = (state: RootState, rsvpId: string) =>
  findInvitation(state.rsvps, rsvpId)
/** How far the texts of a booking's invitation are saved. */
export const selectInviteSaving = (state: RootState, bookingId: string) =>
  state.rsvps.savedInvites[bookingId] ?? IDLE
