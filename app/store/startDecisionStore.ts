/*
 * Builds a store for tests that runs the watchers of four booking features together, and adds a
 * helper to it. A test opens a booking as one user, dispatches actions, and can then open it as
 * the other. Both sides share the one store, so whoever opened a booking last is the signed-in
 * user.
 */
import { waitFor } from '@testing-library/dom'
import { selectBooking } from 'app/records/bookings/bookingsSelectors'
import { getActiveBookingRequest } from 'app/records/bookings/bookingsSlice'
import { bookingsWatchers } from 'app/screens/Bookings/bookingsState'
import { customOfferWatchers } from 'app/screens/CustomOffer/customOfferState'
import { manageBookingWatchers } from 'app/screens/ManageBooking/manageBookingState'
import { updateBookingWatchers } from 'app/screens/UpdateBooking/updateBookingState'
import { recordOpened } from 'app/services/state/keptById'
import { postContextToState } from 'app/session/userSlice'
import type { Booking } from 'server/seed/bookings'
import { startTestStore } from './startTestStore'

/** For tests: a store in which both sides of a booking decide about it. */
export function startDecisionStore() {
  const { dispatch, getState, stop } = startTestStore([
    ...bookingsWatchers,
    ...manageBookingWatchers,
    ...updateBookingWatchers,
    ...customOfferWatchers,
  ])

  /** Opens a booking as the user who is signed in sees it. */
  async function open(userId: string, { id, state, guestId }: Booking) {
    dispatch(postContextToState({ credentials: { ssoId: userId } }))
    dispatch(recordOpened({ bookingId: id }))
    dispatch(getActiveBookingRequest({ bookingId: id }))
    // Details loaded for the other side don't end the wait, because view_as differs: it is GUEST
    // if userId equals guestId, otherwise HOST.
    await waitFor(() =>
      expect(selectBooking(getState(), id)?.details).toMatchObject({
        booking_id: id,
        obj_state: state,
        view_as: userId === guestId ? 'GUEST' : 'HOST',
      }),
    )
  }
  return { dispatch, getState, stop, open }
}
